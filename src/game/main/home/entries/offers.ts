/**
 * What opens by itself on the home screen: news that must not wait, a gift that was just earned, and one offer a day.
 */
import { clock, storage } from '#engine';
import { LeftEntry, type Opening } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';
import { declaredEntries, isAvailable } from './declared';

const OFFER_DAY_KEY = 'firstShowDay';

export function openNews(): Opening {
  for (const entry of declaredEntries) {
    const opening = entry.openNews?.();
    if (opening) return opening;
  }
}

export function showDailyOffer(): Opening {
  const offer = Global.IsGiftShow ? undefined : cheapestOffer();
  if (!offer) return;
  Global.IsGiftShow = true;
  const today = String(new Date(clock.now()).getDate());
  if (storage.get(OFFER_DAY_KEY) === today) return;
  storage.set(OFFER_DAY_KEY, today);
  return show(offer);
}

/** Opens the gift that an answer has announced. */
export function showEarnedGift(): Opening {
  if (!Data.IsShowGiftView) return;
  Data.IsShowGiftView = false;
  const gift = offers().find(({ id }) => id === LeftEntry.LimitGift);
  return gift && show(gift);
}

/** The offer with the lowest price; of equal ones, that with the lowest id. */
const cheapestOffer = () => offers().sort((a, b) => a.price() - b.price() || a.id - b.id)[0];

const offers = () =>
  declaredEntries.flatMap((entry) => {
    const { place, offer } = entry;
    return place.area === 'left' && offer && isAvailable(entry) ? [{ id: place.id, ...offer }] : [];
  });

const show = ({ screen }: { screen: ViewType }) => UIView._ins.showView(screen, LayerType.uiLayer);
