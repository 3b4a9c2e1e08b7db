/** One of the seven days with its present. A ring marks a present that can be taken, a tick one that was taken. */
import { type Label, Mask, type Node, partsOf, type Ref } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { goodsInfo } from '#game/common/previews/goodsInfo';
import {
  At,
  BalancedText,
  Box,
  color,
  Disc,
  Flat,
  Icon,
  light,
  type Placed,
  Pulse,
  Rays,
  Slab,
  Title,
} from '#game/common/widgets';
import type { SignDay } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';

const LOOKS = {
  today: { frame: '#8fd6ff', head: '#48aef5', day: '#82ffff', edge: '#0d2f42', name: '#0d2f42' },
  other: { frame: '#ffedc6', head: '#dca866', day: '#ffffff', edge: '#8b5228', name: '#523c2f' },
};
const SMALL = { w: 202, h: 224, size: 104, x: 101, y: 108 };
const LARGE = { w: 630, h: 176, size: 128, x: 353, y: 86 };

export class SignDayItem extends BaseItem<SignDay & { isToday: boolean }> {
  todayFrame!: Node;
  circle!: Node;
  gotTip!: Node;
  day!: Label;
  goodsName!: Label;
  goods!: CommonRewardItem;

  onData() {
    const { day, gotType, rewardType, rewardNum, isToday } = this.data;
    const look = LOOKS[isToday ? 'today' : 'other'];
    this.todayFrame.active = isToday;
    this.circle.active = isToday && gotType <= 0;
    this.gotTip.active = gotType > 0;
    this.goods.data = { icon: rewardType, num: rewardNum };
    i18nUtil.t(this.day, 'SIGN_DAY', { 1: day });
    i18nUtil.t(this.goodsName, 'COMMON_NULL', { 1: () => goodsInfo(rewardType).name });
    this.day.color = look.day;
    this.day.outlineColor = look.edge;
    this.goodsName.color = look.name;
  }
}

export function DaySlot({ item, isLarge, ...at }: Placed & { item: Ref<SignDayItem>; isLarge: boolean }) {
  const { w, h, size, x, y } = isLarge ? LARGE : SMALL;
  const parts = partsOf(SignDayItem);
  const frame = ({ frame, head }: typeof LOOKS.today, node?: Ref<Node>) => (
    <Slab ref={node} x={2.5} y={2.5} w={w - 5} h={h - 5} radius={28} paint={frame} cutY={8} deep={head}>
      <Box x={2.5} y={2.5} w={w - 10} h={h - 18}>
        <Mask radius={25} />
        {isLarge ? (
          <Rays x={x - 5} y={y - 5} r={400} paint={light(frame, 0.6)} count={18} />
        ) : (
          <Flat w={w} h={37} paint={head} radius={0} />
        )}
      </Box>
    </Slab>
  );
  return (
    <Box {...at} w={w} h={h}>
      <SignDayItem ref={item} parts={parts} />
      {frame(LOOKS.other)}
      {frame(LOOKS.today, parts.todayFrame)}
      <Title name="day" label={parts.day} {...(isLarge ? { x: 112, y, size: 42 } : { x, y: 24, size: 27 })} max={180} />
      <At name="circle" ref={parts.circle} x={x} y={y}>
        <Pulse swell={1.06} />
        <Disc r={size * 0.63} paint="#fffbe0" />
        <Disc r={size * 0.6} paint={color.yellow} />
      </At>
      <Goods item={parts.goods} x={x - size / 2} y={y - size / 2} size={size} />
      <BalancedText
        name="name"
        label={parts.goodsName}
        {...(isLarge ? { x: 522, y, size: 26, h: 110 } : { x, y: 188, size: 22, h: 52 })}
        w={184}
        strong
      />
      <At name="gotTip" ref={parts.gotTip} x={x} y={y}>
        <Disc r={size * 0.45} paint={color.ink} opacity={90} />
        <Icon icon="check" size={size * 0.86} />
      </At>
    </Box>
  );
}
