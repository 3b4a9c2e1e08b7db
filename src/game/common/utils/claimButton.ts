/** Dresses a claim or buy button by the kind of its price. */
import { Label, type Node, Sprite } from '#engine';
import { BtnGotType } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { getRwdPath } from './goodsPictures';

export { BtnGotType };

export const GotBtn_BtnBgYellow = 'images/commonBtn/seven_btn_1';
export const GotBtn_BtnBgBlue = 'images/commonBtn/seven_btn_2';
export const GotBtn_OutlineColorYellow = '#B63C00';
export const GotBtn_OutlineColorBlue = '#295487';

interface Price {
  textKey: string;
  amount?: string | number;
  currency?: string;
}

/** `value` is an amount, or for real money the price as a text. */
export function setNormalGotBtn(
  background: Node | null | undefined,
  icon: Node | null | undefined,
  label: Node | null | undefined,
  kind: BtnGotType,
  value: string | number = 0,
) {
  const [backgroundSprite, iconSprite] = [background?.getComponent(Sprite), icon?.getComponent(Sprite)];
  const caption = label?.getComponent(Label);
  if (!backgroundSprite || !iconSprite || !caption) return;
  const price = priceOf(kind, value);
  backgroundSprite.path = price ? GotBtn_BtnBgBlue : GotBtn_BtnBgYellow;
  caption.outlineColor = price ? GotBtn_OutlineColorBlue : GotBtn_OutlineColorYellow;
  iconSprite.node.active = Boolean(price?.currency);
  if (price?.currency) iconSprite.path = getRwdPath(price.currency);
  i18nUtil.t(caption, price?.textKey ?? 'SHOP_FREE', { 1: price?.amount ?? '' });
}

/** Nothing for what is free. */
export function priceOf(kind: BtnGotType, value: string | number): Price | undefined {
  if (kind === BtnGotType.RMB) return { textKey: 'COMMON_NULL', amount: value };
  if (kind === BtnGotType.Diamond) return { textKey: 'COMMON_NULL', amount: value, currency: 'diamond' };
  if (kind === BtnGotType.Gold) return { textKey: 'COMMON_NULL', amount: formatNum(Number(value)), currency: 'gold' };
  return kind === BtnGotType.Share ? { textKey: 'COMMON_INVITE' } : undefined;
}
