/** What opens by itself on the home screen: news that cannot wait, a gift just earned, and one offer a day. */
import { clock, storage } from '#engine';
import { type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { builtEntries, isAvailable } from './declared';

const OFFER_DAY_KEY = 'firstShowDay';

export function firstLoadShow() {
  if (!tutorial.isGuideEnd('GuideFirst')) return;
  if (builtEntries().some((entry) => entry.openNews?.()) || Global.IsGiftShow) return;
  const offer = cheapestOffer();
  if (!offer) return;
  Global.IsGiftShow = true;
  const today = String(new Date(clock.now()).getDate());
  if (storage.get(OFFER_DAY_KEY) === today) return;
  storage.set(OFFER_DAY_KEY, today);
  show(offer);
}

/** Opens the gift that an answer has announced, and says whether there was one. */
export function showEarnedGift() {
  if (!Data.IsShowGiftView) return false;
  Data.IsShowGiftView = false;
  const gift = builtEntries().find((entry) => idOf(entry) === LeftEntry.LimitGift);
  if (gift && isAvailable(gift)) show(gift);
  return true;
}

/** At equal prices the lower id wins. */
function cheapestOffer(): HomeEntry | undefined {
  return builtEntries()
    .flatMap((entry) => (entry.offerPrice && isAvailable(entry) ? [{ entry, price: entry.offerPrice() }] : []))
    .sort((a, b) => a.price - b.price || idOf(a.entry) - idOf(b.entry))[0]?.entry;
}

const idOf = ({ place }: HomeEntry) => (place.area === 'left' ? place.id : 0);
const show = ({ screen }: HomeEntry) => UIView._ins.showView(screen, LayerType.uiLayer);
