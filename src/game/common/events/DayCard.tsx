/** A day of an event's calendar: its goods, and a button or a stamp. */
import { type Children, type Label, type Node, partsOf } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';
import type { GoodsEntry } from '../utils/rewardLists';
import { Box, CandyButton, Cells, color, Row, Stamp, Title } from '../widgets';
import { type MarkedGoods, MarkedReward } from './CycleMonthRewardItem';
import { ROW_PAINTS } from './frame';

export interface Day {
  day: number;
  goods: GoodsEntry[];
  state: 'ahead' | 'ready' | 'claimed';
  isToday?: boolean;
}

export class DayItem<Entry = unknown> extends BaseItem<Entry> {
  rewards!: BaseContent<MarkedGoods>;
  dayLabel!: Label;
  lit!: Node;
  over!: Node;
  claim!: Node;
  stamp!: Node;

  onClickBtnGot() {}

  protected showDay({ day, goods, state, isToday = false }: Day) {
    const [canGet, isClaimed] = [state === 'ready', state === 'claimed'];
    this.node.name = `day${day}`;
    playAppear(this);
    i18nUtil.t(this.dayLabel, 'SIGN_DAY', { 1: day });
    this.rewards.setData(goods.map((one) => ({ ...one, canGet, geted: isClaimed })));
    this.lit.active = canGet || isToday;
    this.over.active = isClaimed && !isToday;
    this.claim.active = canGet;
    this.stamp.active = isClaimed;
  }
}

interface DayCardProps {
  Item: new () => DayItem;
  w: number;
  h: number;
  /** Day, goods and button stand side by side, not under each other. */
  isLying?: boolean;
  /** Placed from its corner. */
  children?: Children;
}

/** The `item` of a `List` or of `Cells`. */
export function DayCard({ Item, w, h, isLying, children }: DayCardProps) {
  const parts = partsOf(Item);
  const middle = h / 2 - 3;
  const [head, goods, foot] = isLying
    ? [
        { x: 76, y: middle },
        { x: 152, y: middle, anchor: 'start' as const },
        { x: w - 104, y: middle },
      ]
    : [
        { x: w / 2, y: 30 },
        { x: w / 2, y: middle - 6 },
        { x: w / 2, y: h - 44 },
      ];
  const button = [Math.min(172, w - 24), 62] as const;
  return (
    <Box w={w} h={h}>
      <Item parts={parts} />
      <Row w={w} h={h} paint={ROW_PAINTS.open} />
      <Row ref={parts.lit} w={w} h={h} paint={ROW_PAINTS.ready} />
      <Row ref={parts.over} w={w} h={h} paint={ROW_PAINTS.got} />
      <Title {...head} name="day" label={parts.dayLabel} size={30} max={128} paint={color.ink} edge={0} drop={0} />
      <Cells
        {...goods}
        cells={parts.rewards}
        item={<MarkedReward size={88} />}
        gap={14}
        max={isLying ? w - 352 : w - 24}
      />
      <CandyButton
        name="claim"
        ref={parts.claim}
        x={foot.x - button[0] / 2}
        y={foot.y - button[1] / 2}
        size={button}
        paint="green"
        text="COMMON_GET"
        click={[DayItem, 'onClickBtnGot']}
      />
      <Stamp {...foot} name="stamp" ref={parts.stamp} size={23} />
      {children}
    </Box>
  );
}
