/**
 * At every stop of the tour: what is left open over midnight, in a window that grows meanwhile, shows the same texts and
 * red dots in the same places as when it is opened afresh, and the buttons there do what they promise.
 */
import { expect, test } from 'vitest';
import { clock, DESIGN_HEIGHT, director, screen } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { UIView } from '#game/module/UIView';
import { Http } from '#game/network/Http';
import { secondsToNextDay } from '#server/core/calendar';
import { ButtonTrial } from './ButtonTrial';
import { type Quarter, quarterOf } from './quarters';
import { ScreensInMemory } from './ScreensInMemory';
import { silenceConsole } from './silenceConsole';
import { startTour, stopsByFile } from './TourGame';
import { OF_THE_MOMENT, type Sight, sightsUnder } from './texts';

/** What these show cannot be opened a second time. */
const LEFT_OUT = [
  // The steps have put something there that the account does not have.
  'main/BattleView-everyEntry',
  // These show something that was drawn at random.
  ...['guide/RandomNameView', 'pvp/PvpTowerView', 'pvp/PvpFightPreView', 'mine/MineView-scouting'],
  // These tell what a tap has just changed.
  ...['gift/HeroChangeEndView', 'newYear/NewYearBossUpgradeView-result', 'newYear/NewYearTaskComplete'],
  // Another week has another boss.
  'fight/FightViewBoss',
  // Opened again, the trial shows its highest difficulty.
  'resBattle/ResBarrierView-sweep',
  // The first time, the result of the league's round covers these pages.
  ...['newYear/NewYearBossRanksView', 'newYear/NewYearBossRanksView-reward', 'newYear/NewYearBossRanksView-help'],
  // A fight that begins by itself, and forging that goes on by itself.
  ...['batFight/BatFightView', 'blacksmith/BlacksmithView-auto'],
];

/**
 * Screens that may look different after midnight: the first turns to the day's quests, the second is fetched anew when
 * the week ends, those of the abyss keep their round until the player enters the next, and the day's shares are fetched
 * with their tab.
 */
const OTHERWISE_AT_MIDNIGHT =
  /^(newYear\/NewYearBPTaskView-achievements|task\/TaskView-weekly|abyss\/.*|invite\/InviteShareView-.*)$/;

/** The height of a long phone's screen. */
const TALL = 1624;
/** How far apart a bobbing thing may be seen. */
const BOBBING = 12;
/** A tip stays where it is until the next tap, and other guilds are offered each time. */
const MAY_MOVE = /[tT]ip\/|ShopView\/help\/|\/guilds\//;

/** Buttons there delete the account, leave the game or change its language. */
const NOT_TRIED = /guide|setting\/(?!Setting(Name|Head|Hero))/;

function sightsByScreen() {
  const open = [...UIView._ins.winMap].filter(([, view]) => view.activeInHierarchy);
  return new Map(open.map(([path, view]) => [path, lasting(sightsUnder(view))]));
}

const lasting = (sights: Record<string, Sight>) =>
  Object.fromEntries(Object.entries(sights).filter(([place]) => !OF_THE_MOMENT.test(place)));

/** Off the screen, a list that was opened in a lower window has fewer rows. */
function differences(left: Record<string, Sight>, fresh: Record<string, Sight>) {
  return Object.keys({ ...left, ...fresh }).filter((place) => {
    const [before, now] = [left[place], fresh[place]];
    if (!before || !now) return Math.abs((before ?? now).y - screen.height / 2) < screen.height / 2;
    return before.text !== now.text || (Math.abs(before.y - now.y) > BOBBING && !MAY_MOVE.test(place));
  });
}

export function testTour(quarter: Quarter) {
  const files = quarterOf(stopsByFile, quarter);
  test.each(files)('screens and buttons are right, also after midnight: %s', async (_, stops) => {
    silenceConsole();
    const { game, tour } = await startTour();
    // Each product has a price of its own, so that a mix-up shows.
    Global.shopProductConf = Data.commodityConfig.map(({ productKey, commodityPrice }, index) => ({
      productKey,
      formattedPrice: commodityPrice > 0 ? `$${index + 1}.99` : '',
      priceAmountMicros: commodityPrice * 1_000_000,
    }));
    const { stage } = game;
    const trial = new ButtonTrial(game);
    const screens = new ScreensInMemory();
    for (const [name, steps] of Object.entries(stops)) {
      if (LEFT_OUT.includes(name)) continue;
      const way = await tour.arrive(steps);
      if (way === 'fight') continue;

      screens.note();
      const before = sightsByScreen();
      director.resize(TALL);
      stage.time.jump((secondsToNextDay(clock.now()) - 2) * 1000);
      await stage.play(9);
      const left = sightsByScreen();
      Http._ins.refetchState();
      await stage.play(1);
      await tour.lookAgain(way);
      const fresh = sightsByScreen();

      if (!OTHERWISE_AT_MIDNIGHT.test(name)) {
        for (const [path, sights] of fresh) {
          const places = differences(left.get(path) ?? sights, sights);
          const pick = (from = sights) => places.map((place) => ({ place, ...from[place] }));
          expect.soft(pick(left.get(path)), `${name}: ${path}`).toEqual(pick());
        }
        const [top] = [...before.keys()].slice(-1);
        const isStale = way.isWhole && left.has(top) && !UIView._ins.getView(top);
        expect.soft(isStale, `${name}: ${top} has stayed open, and nothing leads there any more`).toBe(false);
      }
      expect.soft(takeErrors(), name).toEqual([]);
      director.resize(DESIGN_HEIGHT);

      if (!NOT_TRIED.test(name)) expect.soft(await trial.run(tour.dark), name).toEqual([]);
      takeErrors();
    }
    await tour.arrive([]);
    expect(await screens.closed(), 'closed, but still in memory').toEqual([]);
  });
}
