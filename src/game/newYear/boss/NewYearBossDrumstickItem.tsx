/** One offer of drumsticks. */

import { type Label, Mask, Node, partsOf, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getPriceLabById } from '#game/common/utils/prices';
import { claimByVideo } from '#game/common/videoClaim';
import { WXPayManager } from '#game/common/WXPayManager';
import {
  At,
  CandyButton,
  color,
  Flat,
  Icon,
  PaidButton,
  Rays,
  Row,
  showPrice,
  Tag,
  Text,
  Title,
} from '#game/common/widgets';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isVip } from '#game/data/lookups/purchases';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { DrumstickBuyType, type DrumstickOfferRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import type { FormOf } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { beastInfo } from './record';

const VIDEO = { slot: VIDEO_SLOT.drumstick, videoType: 'drumstick', waitText: 'HERO_BUFF_370' };
/** The titles, by `DrumstickBuyType` from 1. */
const TITLES = ['HERO_BUFF_276', 'HERO_BUFF_277', 'CJ_HD16'];
// biome-ignore format: x, y, size, turn
const HEAPS = [
  [[0, 0, 116, 0]],
  [[-26, 8, 92, -14], [30, -4, 92, 12]],
  [[-40, 12, 82, -22], [40, 8, 82, 18], [0, -16, 92, 0]],
];

export class NewYearBossDrumstickItem extends BaseItem<DrumstickOfferRow> {
  Title!: Label;
  GotCnt!: Label;
  RemainLab!: Label;
  CostCnt!: Label;
  PriceLab!: Label;
  /** The looks of the offers: a heap and a button for each way to pay. */
  faces!: Node[];
  AdNode!: Node;
  VipNode!: Node;

  readonly #buying = new RequestLock();

  override onData() {
    const { buyType, rewardNum, buyNum, buyId } = this.data;
    this.node.name = `offer${buyType}`;
    this.node.grey = this.left <= 0;
    for (const [index, face] of this.faces.entries()) face.active = index + 1 === buyType;
    i18nUtil.t(this.Title, TITLES[buyType - 1]);
    this.GotCnt.string = `×${rewardNum}`;
    i18nUtil.t(this.RemainLab, 'ONHOOK_REMAIN_COUNT', { 1: this.left });
    this.VipNode.active = isVip();
    this.AdNode.active = !isVip();
    showPrice(this.CostCnt, formatNum(buyNum), { enough: buyNum <= Data.PlayerData.diamond });
    if (buyType === DrumstickBuyType.RMB) this.PriceLab.string = getPriceLabById(buyId[0]);
  }

  onClickBtnGot() {
    if (this.#buying.locked) return;
    playClickSound();
    const { buyType, buyNum, buyId } = this.data;
    if (this.left <= 0) Toast.show(i18n.t('LIMIT_VIDEO'));
    else if (buyType === DrumstickBuyType.Ad) claimByVideo(VIDEO, (field) => this.buy(field, startCooldown));
    else if (buyType === DrumstickBuyType.RMB) WXPayManager._ins.pay({ purchaseId: buyId[0] });
    else if (buyNum > Data.PlayerData.diamond) showDiamondShortage();
    else if (confirmPricesAreCurrent()) this.buy('useDiamond=true');
  }

  private get left() {
    return beastInfo().drumstickBuyLimit[this.data.buyType] ?? 0;
  }

  private buy(field: FormOf<typeof ServerMsg.beast_buy_drumstick>, onBought?: () => void) {
    const take = expecting({ rewards }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
      onBought?.();
      EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
    });
    this.#buying.postReq(ServerMsg.beast_buy_drumstick, field, take);
  }
}

function startCooldown() {
  Data.ADCDList[VIDEO.slot] = Data.constConfig.videoInterval;
}

export function DrumstickOffer() {
  const item = partsOf(NewYearBossDrumstickItem);
  const faces = refs(Node, 3);
  const buy = {
    name: 'buy',
    x: 16,
    y: 266,
    size: [176, 88],
    click: [NewYearBossDrumstickItem, 'onClickBtnGot'],
  } as const;
  const buttons = [
    <>
      <CandyButton ref={item.AdNode} {...buy} paint="green" text="HERO_BUFF_279" mark="camera" />
      <CandyButton ref={item.VipNode} {...buy} paint="green" text="HERO_BUFF_279" mark="crown">
        <Tag text="VIP_PRIVILEGE" x={88} y={88} size={20} paint={color.violet} max={160} />
      </CandyButton>
    </>,
    <PaidButton {...buy} paint="blue" text="HERO_BUFF_135" mark="gem" amount={{ label: item.CostCnt }} />,
    <CandyButton {...buy} label={item.PriceLab} />,
  ];
  return (
    <Row w={208} h={380}>
      <NewYearBossDrumstickItem parts={item} faces={faces} />
      <Text label={item.Title} x={104} y={32} size={27} anchor="middle" max={184} strong />
      <Flat x={14} y={58} w={180} h={156} radius={20} paint="#ffe3b0">
        <Mask radius={20} />
        <Rays x={90} y={78} r={130} paint="#fff1cf" count={12} />
      </Flat>
      {buttons.map((button, way) => (
        <At ref={faces[way]}>
          {HEAPS[way].map(([x, y, size, turn]) => (
            <Icon icon="food" x={104 + x} y={130 + y} size={size} turn={turn} />
          ))}
          {button}
        </At>
      ))}
      <Title label={item.GotCnt} x={182} y={192} size={36} anchor="end" edge={0.26} />
      <Text
        name="limit"
        label={item.RemainLab}
        x={104}
        y={240}
        size={24}
        anchor="middle"
        paint={color.muted}
        max={184}
        strong
      />
    </Row>
  );
}
