/** The perks hub, and the festival of a new zone. */
import { DAY_MS } from '#server/core/calendar';
import { addDeed } from '#server/player/deeds';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

/** The account's third day, on which all six sub-events run. */
const thirdDay: Step = async (game) => {
  await given((player) => {
    atSection(4, 2)(player);
    markAsSeen(player);
    Object.assign(player, { createdAt: game.site.server.now() - 2 * DAY_MS, rounds: {}, races: {} });
    for (const days of [player.perks.draws, player.perks.signs]) Object.assign(days, { count: 3, last: 0 });
    Object.assign(player.perks, { topUps: { count: 1, last: 0 }, levelGot: {} });
    for (const hero of player.heroes.slice(0, 4)) hero.star = 3;
  })(game);
  await given((player) => addDeed(player, 'payment', 12))(game);
};

const perks = (page: string) => [thirdDay, 'btnPerks', `tab_${page}`, wait(0.8)];
const zone = (page?: string) => [thirdDay, 'BtnNewZone', ...(page ? [`tab_${page}`] : []), wait(0.6)];
const claimed = (name: string) => [name, see('CommonRewardView/tapToClose'), 'CommonRewardView/anywhere', wait(1.5)];

export default {
  'gift/PerksView': [thirdDay, 'btnPerks', wait(0.5)],
  'gift/PerksView-locked': [
    thirdDay,
    given((player) => Object.assign(player.perks.draws, { count: 120 })),
    'btnPerks',
    see('carnival/unlockTip'),
  ],
  'gift/PerksView-sign': perks('welfareSign'),
  'gift/PerksView-growth': [...perks('welfareLevel'), ...claimed('row1/claim')],
  'gift/PerksView-rebate': perks('welfarePurchase'),
  'gift/NewZoneView': [...zone(), ...claimed('row1/claim')],
  'gift/NewZoneView-strong': zone('grandStrong'),
  'gift/NewZoneView-recharge': [...zone('grandRecharge'), ...claimed('goals/freeGift')],
  'gift/NewZoneView-luxury': zone('grandGift'),
  'gift/NewZoneBuyView': [...zone('grandGift'), 'luxury/unlock'],
  'gift/NewZoneDateView': [...zone(), 'NewZoneView/calendar'],
  'gift/NewZoneRankView': [...zone(), 'race/ranking', wait(0.6)],
  'gift/NewZoneRankView-power': [...zone('grandPower'), 'race/ranking', wait(0.6), 'own/chest', wait(0.5)],
} satisfies Stops;
