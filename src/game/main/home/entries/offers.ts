/** What opens by itself on the home screen: news that cannot wait, a gift just earned, and one offer a day. */
import { clock, storage } from '#engine';
import { LeftEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';
import { declaredEntries, isAvailable } from './declared';

const OFFER_DAY_KEY = 'firstShowDay';

/** These three say whether something has opened. */
export const openNews = () => declaredEntries.some((entry) => entry.openNews?.());

export function showDailyOffer(): boolean {
  const offer = Global.IsGiftShow ? undefined : cheapestOffer();
  if (!offer) return false;
  Global.IsGiftShow = true;
  const today = String(new Date(clock.now()).getDate());
  if (storage.get(OFFER_DAY_KEY) === today) return false;
  storage.set(OFFER_DAY_KEY, today);
  show(offer);
  return true;
}

/** The gift that an answer has announced. */
export function showEarnedGift(): boolean {
  if (!Data.IsShowGiftView) return false;
  Data.IsShowGiftView = false;
  const gift = offers().find(({ id }) => id === LeftEntry.LimitGift);
  if (gift) show(gift);
  return gift !== undefined;
}

/** At equal prices the lower id wins. */
const cheapestOffer = () => offers().sort((a, b) => a.price() - b.price() || a.id - b.id)[0];

const offers = () =>
  declaredEntries.flatMap((entry) => {
    const { place, offer } = entry;
    return place.area === 'left' && offer && isAvailable(entry) ? [{ id: place.id, ...offer }] : [];
  });

/** Nobody waits for it, so no mask says that it loads. */
function show({ screen }: { screen: ViewType }) {
  const withoutMask = true;
  UIView._ins.showView(screen, LayerType.uiLayer, undefined, withoutMask);
}
