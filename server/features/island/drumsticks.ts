/** Three ways to get drumsticks: a video, diamonds, and a pack for money. */

import { configFile } from '#config/index';
import { DRUMSTICK_OFFERS } from '#config/island';
import { DrumstickBuyType as Way } from '#game/data/tables';
import type { Feature } from '../../core/Feature';
import { NOT_FOR_SALE } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { videosLeft, watchVideo } from '../../player/videos';
import { FESTIVAL, runningBoard } from './state';

const LIST = 'drumsticks';
const VIDEO = { name: 'drumstick', perDay: DRUMSTICK_OFFERS[Way.Ad].perDay };

function offerOf(id: Way) {
  const { perDay, count } = DRUMSTICK_OFFERS[id];
  return { id, limit: perDay, goods: { drumstick: count } };
}

export const purchasesLeft = (player: Player, now: number) => ({
  [Way.Ad]: videosLeft(player, VIDEO, now),
  [Way.Diamond]: FESTIVAL.left(player, LIST, offerOf(Way.Diamond), now),
  [Way.RMB]: FESTIVAL.left(player, LIST, offerOf(Way.RMB), now),
});

export const drumstickPacks = configFile.beastBuyDrumsticks
  .flatMap(({ buyId }) => buyId)
  .map((key) => FESTIVAL.pack(LIST, key, offerOf(Way.RMB), (atOrder) => FESTIVAL.requireRunning(atOrder)));

export const handlers: Feature = {
  beast_buy_drumstick(call) {
    const { player, form, now } = call;
    runningBoard(call);
    if (form.flag('useVideo') || form.flag('share')) {
      watchVideo(player, VIDEO, now);
      return { rewards: grant(player, offerOf(Way.Ad).goods) };
    }
    form.oneOf('useDiamond', ['true']);
    const row = configFile.beastBuyDrumsticks.find(({ buyType }) => buyType === Way.Diamond) ?? refuse(NOT_FOR_SALE);
    return { rewards: FESTIVAL.sell(call, LIST, offerOf(Way.Diamond), { diamond: row.buyNum }) };
  },
};
