/** A reward on its way to the player: ringed while it waits, ticked once taken, with a lock while shut. */
import { type Node, partsOf, type Ref } from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import type { CommonRewardItem, GoodsRecord } from '../CommonRewardItem';
import { At, Box, color, Flat, Icon, type Placed, Pulse } from '../widgets';
import { Goods } from './Goods';

export type PrizeState = 'ahead' | 'ready' | 'taken' | 'locked';

/** The lock's place and size, as shares of the cell's. It lies lower if a voucher's hours stand in the corner. */
const PADLOCK = { x: 0.14, y: 0.16, underHours: 0.5, size: 0.42 };

export interface PrizeRecord extends GoodsRecord {
  state?: PrizeState;
}

export class PrizeItem extends BaseItem<PrizeRecord> {
  goods!: CommonRewardItem;
  ring!: Node;
  tick!: Node;
  lock!: Node;
  padlock!: Node;

  onData() {
    const { state, ...goods } = this.data;
    this.goods.node.active = true;
    this.goods.data = goods;
    this.ring.active = state === 'ready';
    this.tick.active = state === 'taken';
    this.lock.active = state === 'locked';
    this.padlock.y = -this.node.height * (this.goods.TimeNode.active ? PADLOCK.underHours : PADLOCK.y);
  }
}

export interface PrizeProps extends Placed {
  size?: number;
  /** Set its `data`. Left out where the prize is the `item` of a list. */
  item?: Ref<PrizeItem>;
  /** False: a tap opens nothing. */
  preview?: boolean;
}

export function Prize({ size = 96, item, preview, children, ...at }: PrizeProps) {
  const parts = partsOf(PrizeItem);
  const around = (out: number) => ({
    x: -out,
    y: -out,
    w: size + out * 2,
    h: size + out * 2,
    radius: size * 0.17 + out,
  });
  const ring = (
    <Flat name="ready" {...around(5)} paint="#fffbe0" line={4} ink="#f08a1d" active={false}>
      <Pulse swell={1.04} />
    </Flat>
  );
  const tick = (
    <At name="taken" active={false}>
      <Flat {...around(-2)} paint={color.night} alpha={0.5} />
      <Icon icon="check" x={size / 2} y={size / 2 - 2} size={size * 0.7} />
    </At>
  );
  const lock = (
    <At name="locked" active={false}>
      <Flat {...around(-2)} paint={color.night} alpha={0.3} />
      <Icon ref={parts.padlock} icon="lock" x={size * PADLOCK.x} size={size * PADLOCK.size} />
    </At>
  );
  return (
    <Box name="prize" {...at} w={size} h={size}>
      <PrizeItem ref={item} parts={parts} ring={ring} tick={tick} lock={lock} />
      {ring}
      <Goods item={parts.goods} size={size} preview={preview} active={false} />
      {[tick, lock]}
      {children}
    </Box>
  );
}
