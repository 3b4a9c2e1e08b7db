/** The seven-day event, the weekly and monthly events, and the top-up event. */
import { CyclePageType as Page } from '#game/data/tables';
import { DAY_MS } from '#server/core/calendar';
import { addDeed } from '#server/player/deeds';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { secondsToCyclePage, secondsToEvent } from '#server/testing/eventDates';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

/** Moves the clock to an event. The first request begins the event's round, so `change` comes only after it. */
function on(date: (now: number) => number, change: (player: Player, now: number) => void): Step[] {
  const travel: Step = async (game) => {
    game.site.passTime(date(game.site.server.now()));
    await given((player) => {
      atSection(4, 2)(player);
      markAsSeen(player);
      player.rounds = {};
    })(game);
    await given((player) => change(player, game.site.server.now()))(game);
  };
  return [travel];
}

function played(player: Player) {
  addDeed(player, 'summon', 28);
  addDeed(player, 'wish', 5);
  addDeed(player, 'heroGained', 9, 4);
  addDeed(player, 'arenaFight', 8, 'won');
  addDeed(player, 'payment', 34);
  Object.assign(player.goods, { crystal: 640, substitutionStone: 12 });
  for (const one of player.heroes) one.star = one.uuid === 105 ? 7 : 4;
}

const week = (page: Page, weekday?: number) => [
  ...on((now) => secondsToCyclePage(page, now, weekday), played),
  'cycleNode',
];
const page = (id: Page) => [...week(id), `page${id}`, wait(0.5)];
const claimed = (name: string) => [name, see('CommonRewardView/tapToClose'), 'CommonRewardView/anywhere', wait(1.5)];
const pick = (side: string, id: number) => [side, `candidates/hero${id}`, 'HeroChangeSelView/confirm'];

export default {
  'gift/SevenDaysView': [
    ...on(
      () => 0,
      (player, now) => {
        Object.assign(player, { createdAt: now - 3 * DAY_MS, rounds: {} });
        addDeed(player, 'summon', 14);
      },
    ),
    'sevenDaysNode',
    ...claimed('task11/action'),
  ],
  'gift/CycleActivityView': [...week(Page.HeroRecruit), ...claimed('goal1/claim')],
  'gift/CycleActivityView-packs': page(Page.RecruitShop),
  'gift/CycleActivityView-replaceEmpty': page(Page.HeroChange),
  'gift/CycleActivityView-replace': [...page(Page.HeroChange), ...pick('left', 105), ...pick('right', 302)],
  'gift/CycleActivityView-monthly': [...week(Page.HeroRecruit), 'CycleActivityView/monthly', wait(0.5)],
  'gift/CycleActivityView-soon': [...week(Page.CrystalCollect, 0), wait(0.5)],
  'gift/CycleActivityView-cryolite': [...week(Page.CrystalCollect), ...claimed('offer6/buy')],
  'gift/CycleActivityView-merchant': page(Page.Business),
  'gift/CycleActivityView-crystalPacks': page(Page.CrystalShop),
  'gift/CycleActivityView-wishes': page(Page.Artifact),
  'gift/CycleActivityView-boxes': page(Page.RecruitBusiness),
  'gift/AccruedView': [...on((now) => secondsToEvent('topUp', now), played), 'btnAccrued', ...claimed('goal1/claim')],
} satisfies Stops;
