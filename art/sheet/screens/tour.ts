/** Walks through the stops in one page, and leaves a screenshot of each. */
import type { Language } from '#game/i18n/wording';
import { type Game, launchGame, type WINDOWS } from '#tests/browser/harness/index';
import { allStops, isBeforeLogin } from './allStops';
import { given, midGame, type Step } from './steps';

export interface Edition {
  language: Language;
  window: keyof typeof WINDOWS;
}

/** Below `screenshots/`, without the ending. */
export const pictureOf = (name: string, { language, window }: Edition) => `tour/${language}-${window}/${name}`;

/** A stop that cannot be reached does not end the tour. Returns what went wrong. */
export async function tour(names: string[], edition: Edition): Promise<string[]> {
  const game = await launchGame({ ...edition, stopAtLogin: true, preset: 'guided', setUp: midGame });
  const failures: string[] = [];
  const visit = async (name: string, steps: Step[]) => {
    try {
      for (const step of steps) await (typeof step === 'string' ? game.tap(step) : step(game));
      await game.shot(pictureOf(name, edition));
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
