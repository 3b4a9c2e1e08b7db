/** An offer to exchange a festival's goods for something better. */
import { Label, Node, partsOf, refs, Sprite } from '#engine';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { FestivalExchangeRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { type CommonRewardItem, Goods } from '../cells';
import { confirmPricesAreCurrent } from '../spending';
import { getRwdPath } from '../utils/goodsPictures';
import { Box, type Candy, CandyButton, color, Icon, Row, rowPaint, Tappable, Text } from '../widgets';
import { takeGoods } from './FestivalList';
import { LIST_WIDTH } from './ListDialog';

export class FestivalExchangeItem extends BaseItem<FestivalExchangeRow> {
  reward!: CommonRewardItem;
  costs: Node[] = [];
  costIcons: Sprite[] = [];
  costLabels: Label[] = [];
  limitLab!: Label;
  candy!: Candy;
  over!: Node;

  onData() {
    const { id, rewardType, rewardNum, useHat, exchange } = this.data;
    this.node.name = `trade${id}`;
    this.reward.data = { icon: rewardType[0], num: rewardNum[0] };
    for (const [slot, node] of this.costs.entries()) {
      node.active = slot < useHat.length;
      if (!node.active) continue;
      const owned = getGoodsNum(useHat[slot]);
      this.costIcons[slot].path = getRwdPath(useHat[slot]);
      this.costLabels[slot].string = `${owned}/${exchange[slot]}`;
      this.costLabels[slot].color = owned >= exchange[slot] ? color.enough : color.tooLittle;
    }
    i18nUtil.t(this.limitLab, 'HERO_BUFF_349', { 1: this.left });
    this.candy.paint = this.left > 0 ? 'blue' : 'grey';
    this.over.active = this.left <= 0;
  }

  onClickExchange() {
    playClickSound();
    const { id, useHat, exchange } = this.data;
    if (this.left <= 0) Toast.show(i18n.t('christma_94'));
    else if (useHat.some((goods, slot) => getGoodsNum(goods) < exchange[slot])) Toast.show(i18n.t('christma_50'));
    else if (confirmPricesAreCurrent())
      Http._ins.postReq(ServerMsg.snow_exchange, `id=${id}`, takeGoods, undefined, { once: true });
  }

  onClickCostPreview(_: unknown, place: string) {
    playClickSound();
    showPreviewGoods({ icon: this.data.useHat[Number(place) - 1], num: 0 });
  }

  private get left() {
    return this.data.limit - (Data.DEggData.exchangeGot?.[this.data.id] ?? 0);
  }
}

const LOOKS = {
  row: {
    h: 144,
    reward: { x: 316, y: 16, size: 106 },
    cost: (slot: number) => ({ x: 10 + slot * 120, y: 8, w: 116, h: 122 }),
    icon: { x: 58, y: 44, size: 80 },
    count: { x: 58, y: 104, anchor: 'middle', max: 112 },
    limit: { x: 550, y: 32, anchor: 'middle', max: 176 },
    button: { x: 461, y: 52, size: [178, 72], text: 'HERO_BUFF_135' },
  },
  card: {
    h: 236,
    reward: { x: 18, y: 20, size: 112 },
    cost: (slot: number) => ({ x: 140, y: 14 + slot * 64, w: 176, h: 62 }),
    icon: { x: 30, y: 31, size: 56 },
    count: { x: 62, y: 32, max: 108 },
    limit: { x: 18, y: 186, max: 110 },
    button: { x: 134, y: 152, size: [174, 68], text: 'CJ_HD32' },
  },
} as const;

/** A row across the list, or a card of half its width. */
export function Trade({ shape }: { shape: 'row' | 'card' }) {
  const [look, w] = [LOOKS[shape], LIST_WIDTH[shape]];
  const [costs, costIcons, costLabels] = [refs(Node, 2), refs(Sprite, 2), refs(Label, 2)];
  const parts = partsOf(FestivalExchangeItem);
  return (
    <Box w={w} h={look.h}>
      <FestivalExchangeItem parts={parts} costs={costs} costIcons={costIcons} costLabels={costLabels} />
      <Row w={w} h={look.h} />
      <Row ref={parts.over} w={w} h={look.h} paint={rowPaint.over} />
      {costs.map((cost, slot) => (
        <Tappable
          name={`cost${slot + 1}`}
          ref={cost}
          {...look.cost(slot)}
          click={[FestivalExchangeItem, 'onClickCostPreview', String(slot + 1)]}
        >
          <Icon sprite={costIcons[slot]} {...look.icon} />
          <Text label={costLabels[slot]} {...look.count} size={25} strong />
          {shape === 'row' && slot > 0 && <Text string="+" x={-2} y={44} size={30} anchor="middle" strong />}
        </Tappable>
      ))}
      {shape === 'row' && <Icon icon="arrowRight" x={276} y={66} size={40} />}
      <Goods item={parts.reward} {...look.reward} />
      <Text name="limit" label={parts.limitLab} {...look.limit} size={24} paint={color.muted} strong />
      <CandyButton
        name="trade"
        {...look.button}
        candy={parts.candy}
        click={[FestivalExchangeItem, 'onClickExchange']}
      />
    </Box>
  );
}
