import { TREASURE_MAP } from '#config/holiday';
import { addDeed, deedsEver, markDeeds } from '#server/player/deeds';
import { markAsSeen } from '#server/player/presets';
import { secondsToEvent } from '#server/testing/eventDates';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

/** Moves the clock to the event. The first request begins its round, so the player's deeds come only after it. */
const travel: Step = async (game) => {
  game.site.passTime(secondsToEvent('holiday', game.site.server.now()));
  await given((player) => {
    atSection(4, 2)(player);
    markAsSeen(player);
    player.rounds = {};
    player.deedsBefore.today = markDeeds(player);
    player.holidayDay.paidBefore = deedsEver(player, 'payment');
  })(game);
  await given((player) => {
    player.goods[TREASURE_MAP] = 24;
    Object.assign(player.holidayRing, { score: 24, luckyPoint: 52, randIdx: 7, keepBottom: 9 });
    addDeed(player, 'arenaFight', 3);
    addDeed(player, 'quickPatrol', 2);
    addDeed(player, 'heroGained', 6);
    addDeed(player, 'payment', 30);
  })(game);
};

const hub = [travel, 'btnNational', see('ring/luck')];
const claimed = (name: string) => [name, see('CommonRewardView/tapToClose'), 'CommonRewardView/anywhere', wait(1.5)];

export default {
  'gift/NationalDayView': [...hub, ...claimed('gift1/box')],
  'gift/NationalDayView-present': [...hub, 'gift5/box'],
  'gift/NationalDayView-missions': [...hub, 'tab_1', ...claimed('goal5/claim')],
  'gift/NationalDayView-bonus': [...hub, 'tab_2', ...claimed('online1/claim'), ...claimed('topUp1/claim')],
  'gift/NationalDayView-packs': [...hub, 'tab_3', wait(0.5)],
  'gift/NationalDayGiftView': [...hub, 'maps/plus'],
  'gift/NationalDayLotteryHelpView': [...hub, 'lottery/help'],
} satisfies Stops;
