/** A hero in the list of miners: free, chosen, or digging elsewhere. */
import { type Node, partsOf, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { FIGHTER_CARD, FighterCard, type FighterItem } from '#game/common/cells';
import { At, color, Flat, Icon, Tag, Tappable } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Hero } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';

/** Puts a hero into a slot of the mining team; 0 empties the slot. */
export function setMiner(index: number, uuid: number) {
  const before = Data.MineExploitTroop[index];
  Data.MineExploitTroop[index] = uuid;
  EventCenter.dispatchEvent(EventConst.CHANGE_MINE_TROOP, { uuid: uuid || before, changeType: uuid ? 1 : 2, index });
  EventCenter.dispatchEvent(EventConst.UPDATE_MINE_TROOP_ITEM);
}

export class MineSelectHeroItem extends BaseItem<{ heroData: Hero }> {
  card!: FighterItem;
  grayNode!: Node;
  selectedNode!: Node;
  exploitingNode!: Node;

  private get isExploiting() {
    return !Data.MineExploitCanUsedTroop.includes(this.data.heroData.uuid);
  }

  override onLoad() {
    EventCenter.onEvent(EventConst.UPDATE_MINE_TROOP_ITEM, this.updateSelect, this);
  }

  override onDestroy() {
    EventCenter.offEvent(EventConst.UPDATE_MINE_TROOP_ITEM, this.updateSelect, this);
  }

  override onData() {
    this.node.name = `hero${this.data.heroData.uuid}`;
    this.card.show(this.data.heroData);
    this.updateSelect();
  }

  onClickItem() {
    playClickSound();
    const { uuid } = this.data.heroData;
    const team = Data.MineExploitTroop;
    if (team.includes(uuid)) setMiner(team.indexOf(uuid), 0);
    else if (!this.isExploiting && team.includes(0)) setMiner(team.indexOf(0), uuid);
  }

  private updateSelect() {
    this.selectedNode.active = Data.MineExploitTroop.includes(this.data.heroData.uuid);
    this.exploitingNode.active = this.isExploiting;
    this.grayNode.active = this.selectedNode.active || this.isExploiting;
  }
}

export function minerCell(heroData: Hero): Node {
  const { w, h } = FIGHTER_CARD;
  const parts = partsOf(MineSelectHeroItem);
  const item = ref(MineSelectHeroItem);
  const tag = { x: w / 2, max: 94, scale: 1.15 };
  const cell = (
    <Tappable w={w} h={h} click={[MineSelectHeroItem, 'onClickItem']}>
      <FighterCard item={parts.card} />
      <Flat ref={parts.grayNode} x={5} y={5} w={w - 10} h={h - 10} radius={20} paint={color.night} alpha={0.42} />
      <At name="selected" ref={parts.selectedNode}>
        <Icon icon="check" x={w / 2} y={54} size={62} />
        <Tag {...tag} text="MINING_TIPS37" y={96} paint={color.enough} />
      </At>
      <Tag {...tag} name="busy" ref={parts.exploitingNode} text="MINING_TIPS33" y={68} paint={color.blue} />
      <MineSelectHeroItem ref={item} parts={parts} />
    </Tappable>
  );
  item.value.data = { heroData };
  return cell;
}
