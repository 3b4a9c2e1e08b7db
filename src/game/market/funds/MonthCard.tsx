/** A month card: something at once, then something every day. Its button buys it, or claims the day's reward. */
import { Component, Label, Mask, type Node, partsOf, type Ref, refs, Sprite } from '#engine';
import { Prize, PrizeItem } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { getPriceLabById } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import {
  Box,
  type Candy,
  CandyButton,
  color,
  Flat,
  Heading,
  Icon,
  light,
  Row,
  Stamp,
  Text,
  Title,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getCardBuyCfgBByCycle, getCardBuyCfgSByCycle } from '#game/data/lookups/purchases';
import { MarketProduct, type MonthCardRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { claim } from '../claim';

const KINDS = {
  smc: {
    product: MarketProduct.SmallCard,
    flag: 'smallCanGot',
    rowOf: getCardBuyCfgSByCycle,
    text: 'SHOP_FUFEI19',
    mark: 'monthCard',
    paint: color.blue,
  },
  bmc: {
    product: MarketProduct.BigCard,
    flag: 'bigCanGot',
    rowOf: getCardBuyCfgBByCycle,
    text: 'SHOP_FUFEI18',
    mark: 'monthCardLarge',
    paint: '#ff9a2b',
  },
} as const;
type CardType = keyof typeof KINDS;

const DAY = 86_400;
const CARD = { w: 288, h: 672 };
const SLOT = { count: 4, size: 92, step: 102 };

export class MonthCard extends Component {
  type: CardType = 'smc';
  time!: Label;
  headline!: Label;
  atOnceIcons: Sprite[] = [];
  atOnceCounts: Label[] = [];
  slots: PrizeItem[] = [];
  candy!: Candy;
  caption!: Label;
  dot!: Node;
  stamp!: Node;

  redraw() {
    const { product, flag, rowOf } = KINDS[this.type];
    const canClaim = Boolean(Data.VipData[flag]);
    const isClaimed = this.isActive && !canClaim;
    this.showTime();
    this.dot.active = canClaim;
    this.stamp.active = isClaimed;
    this.candy.node.active = !isClaimed;
    this.candy.paint = this.isActive ? 'green' : 'blue';
    if (this.isActive) i18nUtil.t(this.caption, 'COMMON_GET');
    else i18nUtil.t(this.caption, 'COMMON_NULL', { 1: getPriceLabById(product) });
    this.showRewards(rowOf(Math.max(1, this.record.cy)), isClaimed ? 'taken' : 'ahead');
  }

  showTime() {
    if (this.isActive) i18nUtil.t(this.time, 'SHOP_FUFEI21', { 1: Math.ceil(this.record.v / DAY) });
    else i18nUtil.t(this.time, 'SHOP_FUFEI20');
    this.time.color = this.isActive ? color.enough : color.tooLittle;
  }

  onClickCard() {
    playClickSound();
    if (this.isActive) claim(ServerMsg.vip_card_got, `type=${this.type}`);
    else WXPayManager._ins.pay({ purchaseId: KINDS[this.type].product });
  }

  private get record() {
    return Data.VipData[this.type] ?? { v: 0, cy: 0 };
  }

  private get isActive() {
    return this.record.v > 0;
  }

  /** Shows the rewards of a level. Without a row, none are shown. */
  private showRewards(row: MonthCardRow | undefined, state: 'taken' | 'ahead') {
    this.headline.string = String(row?.diamondNum ?? '');
    for (const [i, icon] of this.atOnceIcons.entries()) {
      icon.path = row?.rewardType[i] ? getRwdPath(row.rewardType[i]) : '';
      this.atOnceCounts[i].string = String(row?.rewardNum[i] ?? '');
    }
    const daily = rewardDataToList(row?.dayRewardType, row?.dayRewardNum);
    for (const [i, slot] of this.slots.entries()) {
      slot.node.active = i < daily.length;
      if (slot.node.active) slot.data = { ...daily[i], state };
    }
  }
}

export function MonthCardPart({ type, card, x, y }: { type: CardType; card: Ref<MonthCard>; x: number; y: number }) {
  const { text, mark, paint } = KINDS[type];
  const atOnceCounts = refs(Label, 2);
  const own = partsOf(MonthCard);
  const [atOnceIcons, slots] = [refs(Sprite, 2), refs(PrizeItem, SLOT.count)];
  const { w, h } = CARD;
  const middle = w / 2;
  return (
    <Box name={type} x={x} y={y} w={w} h={h}>
      <MonthCard
        ref={card}
        parts={own}
        type={type}
        atOnceIcons={atOnceIcons}
        atOnceCounts={atOnceCounts}
        slots={slots}
      />
      <Row w={w} h={h} />
      <Box x={2} y={2} w={w - 4} h={140}>
        <Mask radius={21} />
        <Flat w={w} h={95} paint={color.ink} radius={0} />
        <Flat w={w} h={90} paint={paint} radius={0} />
        <Flat w={w} h={4} paint={light(paint, 0.5)} radius={0} />
      </Box>
      <Title text={text} x={middle} y={47} w={w - 24} h={76} size={26} />
      <Text name="time" label={own.time} x={middle} y={120} size={24} anchor="middle" max={w - 24} strong />
      <Icon icon={mark} x={72} y={184} size={104} />
      <Icon icon="gem" x={146} y={184} size={50} />
      <Title name="headline" label={own.headline} x={174} y={185} anchor="start" max={100} paint={color.yellow} />
      <Heading text="SHOP_FUFEI22" x={middle} y={254} w={w - 30} size={21} />
      {atOnceIcons.map((sprite, i) => [
        <Icon sprite={sprite} x={44 + i * 132} y={296} size={52} />,
        <Text label={atOnceCounts[i]} x={74 + i * 132} y={297} size={27} max={68} strong />,
      ])}
      <Heading text="SHOP_FUFEI23" x={middle} y={344} w={w - 30} size={21} />
      {slots.map((slot, i) => (
        <Prize
          item={slot}
          x={middle - SLOT.step + 5 + (i % 2) * SLOT.step}
          y={372 + Math.floor(i / 2) * SLOT.step}
          size={SLOT.size}
        />
      ))}
      <Stamp name="claimed" ref={own.stamp} x={middle} y={618} size={32} />
      <CandyButton
        name="button"
        x={22}
        y={578}
        size={[244, 80]}
        label={own.caption}
        candy={own.candy}
        dot={own.dot}
        click={[MonthCard, 'onClickCard']}
      />
    </Box>
  );
}
