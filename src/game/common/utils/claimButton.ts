/** Gives a claim or buy button the look for its kind of price. Only what is free is green. */
import type { Label, Sprite } from '#engine';
import { BtnGotType } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import type { ButtonPaint, Candy } from '../widgets';
import { getRwdPath } from './goodsPictures';

export { BtnGotType };

interface Look {
  paint: ButtonPaint;
  textKey: string;
  currency?: string;
}

const LOOKS: Partial<Record<BtnGotType, Look>> = {
  [BtnGotType.RMB]: { paint: 'blue', textKey: 'COMMON_NULL' },
  [BtnGotType.Diamond]: { paint: 'blue', textKey: 'COMMON_NULL', currency: 'diamond' },
  [BtnGotType.Gold]: { paint: 'blue', textKey: 'COMMON_NULL', currency: 'gold' },
  [BtnGotType.Share]: { paint: 'blue', textKey: 'COMMON_INVITE' },
};
/** The look for free goods, and for any kind of price that is not listed above. */
const FREE: Look = { paint: 'green', textKey: 'SHOP_FREE' };

/** `price` is an amount, or for real money a text. */
export function setNormalGotBtn(button: Candy, coin: Sprite, label: Label, kind: BtnGotType, price: string | number) {
  const { paint, textKey, currency } = LOOKS[kind] ?? FREE;
  button.paint = paint;
  coin.node.active = currency !== undefined;
  if (currency) coin.path = getRwdPath(currency);
  i18nUtil.t(label, textKey, { 1: kind === BtnGotType.Gold ? formatNum(Number(price)) : price });
}
