/** The hubs of the snow festival and the New Year event, and their pages. */
import type { FestivalTheme } from '#game/data/records';
import { addDeed, markDeeds } from '#server/player/deeds';
import { FESTIVALS } from '#server/player/festivals';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { secondsToEvent } from '#server/testing/eventDates';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

type Change = (player: Player, note: (list: string, ...ids: number[]) => void) => void;

/** Opens the hub on a day of the festival. The first request begins the round, so `change` comes only after it. */
function hub(theme: FestivalTheme, change?: Change, day = 3): Step[] {
  const travel: Step = async (game) => {
    game.site.passTime(secondsToEvent(theme, game.site.server.now(), day));
    await given((player) => {
      atSection(4, 2)(player);
      markAsSeen(player);
      player.rounds = {};
    })(game);
    await given((player) => {
      const note = (list: string, ...ids: number[]) => {
        for (const id of ids) FESTIVALS[theme].note(player, list, id, game.site.server.now());
      };
      Object.assign(player.goods, { year_3: 26, christmas_7: 26, year_5: 54, christmas_4: 54 });
      note('days', 1, 3);
      note('trades', 2, 2);
      note('packs', 5, 5);
      change?.(player, note);
    })(game);
  };
  return [travel, 'btnSnow', wait(0.6)];
}

const exhausted: Change = (_, note) => note('grand', 1, 2, 2);
const onTheWay = (points: number, isBought = false) =>
  hub('island', (player) => {
    player.islandPass = { points, isBought };
    addDeed(player, 'drumstick', 12);
    addDeed(player, 'golem', 1);
    addDeed(player, 'bossDamage', 126_000);
  });
const snow = (place: string, change?: Change) => [...hub('snow', change), `DEggMainView/${place}`];
const island = (place: string, change?: Change) => [...hub('island', change), `NewYearMainView/${place}`];
/** The pass with just enough points for a level. */
const pass = [...onTheWay(240), 'NewYearMainView/pass'];
/** Waits for the view with the prizes, and closes the reveals of rare ones that come before it. */
const dealt =
  (view: string): Step =>
  async (game) => {
    const isOver = () =>
      game.page.evaluate((name) => {
        const { UIView } = window.game;
        const reveals = ['shop/ShopHighQView', 'shop/ShopArtifactHighQView'] as const;
        if (reveals.some((reveal) => UIView._ins.isShow(reveal))) UIView._ins.onBackPressed();
        return UIView._ins.layerMap.uiLayer.find(name)?.find('layout')?.active;
      }, view);
    while (!(await isOver())) await wait(0.3)(game);
    await wait(0.5)(game);
  };

export default {
  'dEgg/DEggMainView': hub('snow'),
  'dEgg/DEggSignView': snow('sign'),
  'dEgg/DEggExchangeView': snow('exchange'),
  'dEgg/DEggGiftView': snow('packs'),
  'dEgg/DEggMapView': [...snow('map', (_, note) => note('golems', 1, 2)), see('current/level'), wait(0.4)],
  'dEgg/DEggMapView-beaten': [...snow('map', (_, note) => note('golems', 1, 2, 3, 4)), wait(1)],
  'fight/FightViewSnow': [...snow('map'), 'challenge', see('plaque'), wait(1.6)],
  'dEgg/DEggDeerView': snow('reindeer'),
  'dEgg/DEggDeerView-exhausted': snow('reindeer', exhausted),
  'dEgg/DeggRateView': [...snow('reindeer'), 'DEggDeerView/help'],
  'dEgg/DEggGetView': [...snow('reindeer'), 'ten', dealt('DEggGetView')],
  'dEgg/DEggMainView-collecting': hub('snow', undefined, 10),
  'newYear/NewYearMainView': hub('island'),
  'dEgg/DEggMapView-island': [...island('map', (_, note) => note('golems', 1, 2)), see('current/level'), wait(0.4)],
  'fight/FightViewSnow-island': [...island('map'), 'challenge', see('plaque'), wait(1.6)],
  'newYear/NewYearSignView': island('sign'),
  'newYear/NewYearWordView': island('exchange'),
  'newYear/NewYearGiftView': island('packs'),
  'newYear/NewYearWishView': island('wish'),
  'newYear/NewYearGetView': [...island('wish'), 'one', dealt('NewYearGetView')],
  'newYear/NewYearTaskComplete': [
    ...island('wish', (player) => {
      // The stop before this one has already drawn today, so its draws are moved to yesterday.
      player.deedsBefore.today = markDeeds(player);
      addDeed(player, 'festivalDraw', 2);
    }),
    ...['one', see('NewYearTaskComplete'), wait(0.7)],
  ],
  'newYear/NewYearBPView': pass,
  'newYear/NewYearBPView-highest': [...onTheWay(1300, true), 'NewYearMainView/pass'],
  'newYear/NewYearBPUnlockView': [...pass, 'NewYearBPView/unlock'],
  'newYear/NewYearBPTaskView': [...pass, 'NewYearBPView/tasks'],
  'newYear/NewYearBPTaskView-achievements': [...pass, 'NewYearBPView/tasks', 'achievements'],
  'newYear/NewYearMainView-collecting': hub('island', undefined, 10),
} satisfies Stops;
