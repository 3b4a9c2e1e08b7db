/** What opens by itself on the home screen: news that cannot wait, a gift just earned, and one offer a day. */
import { clock, storage } from '#engine';
import { LeftEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import type { ViewType } from '#game/module/ViewType';
import { declaredEntries, isAvailable } from './declared';

const OFFER_DAY_KEY = 'firstShowDay';

/** Says whether something has opened. */
export function firstLoadShow(): boolean {
  if (!tutorial.isGuideEnd('GuideFirst')) return false;
  if (declaredEntries.some((entry) => entry.openNews?.())) return true;
  const offer = Global.IsGiftShow ? undefined : cheapestOffer();
  if (!offer) return false;
  Global.IsGiftShow = true;
  const today = String(new Date(clock.now()).getDate());
  if (storage.get(OFFER_DAY_KEY) === today) return false;
  storage.set(OFFER_DAY_KEY, today);
  show(offer);
  return true;
}

/** Opens the gift that an answer has announced, and says whether there was one. */
export function showEarnedGift() {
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

const show = ({ screen }: { screen: ViewType }) => UIView._ins.showView(screen, LayerType.uiLayer);
