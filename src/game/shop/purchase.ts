/** Buys the boxes of the summoning shop, and tells the other screens what they brought. */

import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { claimByVideo } from '#game/common/videoClaim';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { Rewards } from '#game/data/records';
import { optional, rewards } from '#game/data/shapes';
import { BuyType, ShopBox } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { FormOf } from '#game/network/endpoints';
import { type Answer, expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { type DrawCount, type FreeBox, getBoxConfigById, getBoxDataById, type PaidDraw } from './boxes';

export type BoxForm = FormOf<typeof ServerMsg.shop_buy>;

/** The least time between two taps that buy something. */
export const GUARD_SECONDS = 0.5;
const RICH_TEXT = 2;

/** The answer to a purchase. `triggerRewards` holds the bonuses of the progress bar. */
export type BoxAnswer = Answer<Record<'rewards' | 'triggerRewards', Rewards | undefined>>;

/** Buys a box. `present` stores the answer and shows its goods; after that an event tells the other screens. */
export function buyBox(lock: RequestLock, body: BoxForm, present: (answer: BoxAnswer) => void) {
  lock.postReq(
    ServerMsg.shop_buy,
    body,
    expecting({ rewards: optional(rewards), triggerRewards: optional(rewards) }, (answer) => {
      present(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_SHOP_INFO);
    }),
  );
}

/** Claims a free box. `send` is called with the body of the request, unless the box is not ready or its video fails. */
export function claimFreeBox({ uuid, slot, videoType }: FreeBox, send: (body: BoxForm) => void) {
  const { remainCnt = 0, firstFree = 0, buyType } = getBoxDataById(uuid);
  const isPlain = uuid !== ShopBox.EpicRecruit && buyType !== BuyType.Video;
  claimByVideo({ slot, videoType, left: remainCnt, isFree: firstFree > 0, isPlain }, (field) =>
    send(isPlain ? `uuid=${uuid}` : `uuid=${uuid}&${field}`),
  );
}

/** Pays for a draw. If scrolls or orbs are missing, they are first offered for diamonds. */
export function payForDraw(draw: PaidDraw, count: DrawCount, send: (body: BoxForm) => void, onShortage?: () => void) {
  const row = getBoxConfigById(draw.uuid);
  // Until the last draw is answered, the scrolls on the screen may be spent, and this one would cost diamonds.
  if (!row || Http._ins.isAsking(ServerMsg.shop_buy) || !confirmPricesAreCurrent()) return;
  const priceIn = (buyType: BuyType) => row.price[row.buyType.indexOf(buyType)];
  const buy = () => send(count === 10 ? `uuid=${draw.uuid}&b10=true` : `uuid=${draw.uuid}`);

  const held = getGoodsNum(draw.token.goods);
  // A draw that is sold for diamonds alone has no price in scrolls.
  const price = priceIn(draw.token.buyType) ?? 0;
  if (price * count <= held) return buy();

  // The diamonds are the price of a whole draw, however many scrolls it takes.
  const missing = Math.max(1, count - held);
  const diamonds = priceIn(BuyType.Diamond) * missing;
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
    desType: RICH_TEXT,
    title: () => i18n.t(draw.shortage.title),
    des: () => i18n.t(draw.shortage.offer, { 1: diamonds, 2: missing, 3: count }),
    endFunc() {
      if (diamonds <= Data.PlayerData.diamond) return buy();
      showDiamondShortage();
      onShortage?.();
    },
  });
}

/** The data with which the result screens are opened. */
export const goodsOf = (answer: BoxAnswer) => ({
  rewards: answer.rewards ?? {},
  extraRewards: answer.triggerRewards ?? {},
});
