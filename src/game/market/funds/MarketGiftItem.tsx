/** One milestone of a fund. */
import { type Label, type Node, partsOf } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { BalancedText, Box, type Candy, CandyButton, color, Row, Stamp, Text } from '#game/common/widgets';
import type { FundRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ServerMsg } from '#game/network/ServerMsg';
import { claim } from '../claim';
import { SHEET } from '../MarketSheet';
import { clearedOf, type Fund, isBought, isClaimed } from './funds';

export interface Milestone {
  fund: Fund;
  row: FundRow;
}

export class MarketGiftItem extends BaseItem<Milestone> {
  goods!: CommonRewardItem;
  goal!: Label;
  progress!: Label;
  candy!: Candy;
  stamp!: Node;

  onData() {
    const { fund, row } = this.data;
    const paint = this.isReached ? color.enough : color.tooLittle;
    this.node.name = `milestone${row.id}`;
    this.goods.data = { icon: row.rewardType, num: row.rewardNum };
    i18nUtil.t(this.goal, fund.texts.milestone, { 1: row.num });
    this.progress.string = `(<color=${paint}>${clearedOf(fund)}</color>/${row.num})`;
    this.candy.paint = this.isReached && isBought(fund) ? 'green' : 'grey';
    this.stamp.active = isClaimed(fund, row);
    this.candy.node.active = !this.stamp.active;
  }

  onClickGet() {
    playClickSound();
    const { fund, row } = this.data;
    if (!isBought(fund)) Toast.show(i18n.t(fund.texts.notBought));
    else if (this.isReached && !isClaimed(fund, row)) claim(ServerMsg[fund.claim], `id=${row.id}`);
  }

  private get isReached() {
    return clearedOf(this.data.fund) >= this.data.row.num;
  }
}

export function MilestoneLine() {
  const parts = partsOf(MarketGiftItem);
  return (
    <Box w={SHEET.w} h={124}>
      <MarketGiftItem parts={parts} />
      <Row w={SHEET.w} h={124} />
      <Goods item={parts.goods} x={16} y={14} size={92} />
      <BalancedText name="goal" label={parts.goal} x={126} y={42} w={290} h={62} size={25} anchor="start" strong />
      <Text name="progress" label={parts.progress} x={126} y={88} size={26} rich strong />
      <Stamp name="claimed" ref={parts.stamp} x={SHEET.w - 90} y={60} size={25} />
      <CandyButton
        name="claim"
        x={SHEET.w - 162}
        y={26}
        size={[148, 70]}
        text="COMMON_GET"
        candy={parts.candy}
        click={[MarketGiftItem, 'onClickGet']}
      />
    </Box>
  );
}
