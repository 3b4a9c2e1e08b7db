/** Walks through the stops in one page, and leaves a screenshot of each. */
import type { Language } from '#game/i18n/wording';
import { nextFrame } from '#tests/browser/harness/frames';
import { type Game, launchGame, WINDOWS } from '#tests/browser/harness/index';
import { allStops, isBeforeLogin } from './allStops';
import { given, midGame, type Step } from './steps';

export interface Edition {
  language: Language;
  window: keyof typeof WINDOWS;
}

/** The screen has come in already when it changes its language or its window. */
const RESTING_MS = 100;

/** Below `screenshots/`, without the ending. */
export const pictureOf = (name: string, { language, window }: Edition) => `tour/${language}-${window}/${name}`;

/**
 * Every stop is walked to once, and seen in all editions: an open screen follows a new language and a new window.
 * A stop that cannot be reached does not end the tour. Returns what went wrong.
 */
export async function tour(names: string[], editions: Edition[]): Promise<string[]> {
  const [usual] = editions;
  const game = await launchGame({ ...usual, stopAtLogin: true, preset: 'guided', setUp: midGame });
  const failures: string[] = [];
  const visit = async (name: string, steps: Step[]) => {
    try {
      for (const step of steps) await (typeof step === 'string' ? game.tap(step) : step(game));
      for (const edition of editions) {
        if (edition !== usual) await change(game, edition);
        await game.shot(pictureOf(name, edition), edition === usual ? undefined : RESTING_MS);
      }
      if (editions.length > 1) await change(game, usual);
    } catch (error) {
      failures.push(`${name}: ${String(error).split('\n', 1)}`);
    }
  };
  try {
    for (const name of names) if (isBeforeLogin(name)) await visit(name, allStops[name]);
    await game.page.goto(`${game.site.address}/?uname=tester`);
    await game.started();
    for (const name of names) if (!isBeforeLogin(name)) await visit(name, [goHome, ...allStops[name], arriveAt(name)]);
    return [...failures, ...new Set(game.problems)];
  } finally {
    await game.close();
  }
}

async function change({ page }: Game, { language, window: shape }: Edition) {
  await page.setViewportSize(WINDOWS[shape]);
  await page.evaluate((name) => window.game.useLanguage(name), language);
  await nextFrame(page);
}

/** "hero/HeroView-manual" is a picture of "HeroView", and a mode's "fight/FightViewHard" one of "FightView". */
const arriveAt = (name: string) => (game: Game) => game.see(name.replace(/^.*\/|(?<=\/FightView).*$|-.*$/g, ''));

export async function goHome(game: Game) {
  await closeAll(game);
  await given(midGame)(game);
  // The last stop's account may have brought up more meanwhile, such as the tutorial.
  await closeAll(game);
}

function closeAll(game: Game) {
  return game.page.evaluate(() => {
    const views = window.game.UIView._ins;
    // It would go on behind the next stops.
    window.game.Data.SmithyAutoForging = false;
    const stays = (path: string) => /\/(MenuNode|BattleView|UserIdView)$/.test(path);
    for (const path of [...views.winMap.keys()].reverse()) if (!stays(path)) views.destroyView(path);
    views.hideLoading();
    views.getViewComponent<{ showBattleView(): void }>('common/MenuNode')?.showBattleView();
  });
}
