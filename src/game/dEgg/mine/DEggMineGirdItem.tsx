/** One cell of one layer of the board: its earth or rock, shaped to join its neighbours, and what lies in it. */
import { type Node, partsOf, type Sprite, tween } from '#engine';
import { At, Icon, type Placed } from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import { type Cell, type GirdDir, GirdType, isGirdStone } from '#game/rules/mining';
import { CELL, getGirdPosition, picturePath } from './shaft/measures';

export interface GirdEntry {
  type: GirdType;
  dirs: GirdDir[];
  cell: Cell;
}

/** What a cell is made of: earth, rock or darkness, as the code of a cell with nothing in it. */
export function matterOf(code: GirdType) {
  if (code === GirdType.Space || code === GirdType.Black) return code;
  return isGirdStone(code) ? GirdType.Stone : GirdType.Clod;
}

export class DEggMineGirdItem extends BaseItem<GirdEntry> {
  body!: Node;
  block!: Sprite;
  Gird!: Sprite;

  override onData() {
    const { type, dirs, cell } = this.data;
    this.node.name = `cell${cell.join('_')}`;
    this.node.position = getGirdPosition(cell);
    this.body.stopTweens();
    Object.assign(this.body, { active: type !== GirdType.Space, opacity: 255, scale: 1 });
    if (type === GirdType.Space) return;
    const joins = dirs.reduce((bits, side) => bits | (1 << side), 0);
    this.block.path = picturePath(`block_${matterOf(type)}_${joins}`);
    this.Gird.path = picturePath(`gird_${type}`);
  }

  fadeOut(seconds: number) {
    tween(this.body).to(seconds, { opacity: 0 }).start();
  }
}

export function GirdCell(at: Placed) {
  const item = partsOf(DEggMineGirdItem);
  return (
    <At {...at} width={CELL.pitch} height={CELL.pitch}>
      <DEggMineGirdItem parts={item} />
      <Icon ref={item.body} sprite={item.block} size={CELL.size}>
        <Icon sprite={item.Gird} size={CELL.pitch} />
      </Icon>
    </At>
  );
}
