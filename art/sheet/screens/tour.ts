/** Walks through the stops in one page, and leaves a screenshot of each. */
import type { Language } from '#game/i18n/wording';
import { type Game, launchGame, type WINDOWS } from '#tests/browser/harness/index';
import { allStops, isBeforeLogin } from './allStops';
import { goHome, midGame, type Step } from './steps';

export interface Edition {
  language: Language;
  window: keyof typeof WINDOWS;
}

/** The wait before a screenshot in another language, which is short because the screen is already open. */
const RESTING_MS = 100;
/** The first login is refused on purpose, and that may come before the toast has loaded. */
const REFUSED_EARLY = /^Toast show without prefab/;

/** The path of a stop's picture below `screenshots/`, without the extension. */
export const pictureOf = (name: string, { language, window }: Edition) => `tour/${language}-${window}/${name}`;

/**
 * Every stop is walked to once, and seen in all languages: an open screen follows a switch.
 * A stop that cannot be reached does not end the tour. Returns what went wrong.
 */
export async function tour(names: string[], window: Edition['window'], languages: Language[]): Promise<string[]> {
  const [usual, ...others] = languages;
  const game = await launchGame({ language: usual, window, stopAtLogin: true, preset: 'guided', setUp: midGame });
  const failures: string[] = [];
  const visit = async (name: string, steps: Step[]) => {
    try {
      for (const step of steps) await (typeof step === 'string' ? game.tap(step) : step(game));
      await game.shot(pictureOf(name, { language: usual, window }));
      for (const language of others) {
        await speak(game, language);
        await game.shot(pictureOf(name, { language, window }), RESTING_MS);
      }
      if (others.length > 0) await speak(game, usual);
    } catch (error) {
      failures.push(`${window} ${name}: ${String(error).split('\n', 1)}`);
    }
  };
  try {
    for (const name of names) if (isBeforeLogin(name)) await visit(name, allStops[name]);
    await game.page.goto(`${game.site.address}/?uname=tester`);
    await game.started();
    for (const name of names) if (!isBeforeLogin(name)) await visit(name, [goHome, ...allStops[name], arriveAt(name)]);
    return [...failures, ...new Set(game.problems.filter((problem) => !REFUSED_EARLY.test(problem)))];
  } finally {
    await game.close();
  }
}

const speak = ({ page }: Game, language: Language) =>
  page.evaluate((name) => window.game.chooseLanguage(name), language);

/** "hero/HeroView-manual" is a picture of "HeroView", and a mode's "fight/FightViewHard" one of "FightView". */
const arriveAt = (name: string) => (game: Game) => game.see(name.replace(/^.*\/|(?<=\/FightView).*$|-.*$/g, ''));
