/** Steps that several tests take. */
import type { Game } from './harness';
import { nextFrame } from './harness/frames';

/** No fight lasts longer. */
export const FIGHT_MS = 90_000;

export async function logInAs(game: Game, name: string) {
  await game.type('nameBox', name);
  await game.tap('nameForm/login');
}

/** From the home screen into the running fight. The first stages have no stage screen in between. */
export async function startFight(game: Game) {
  await game.tap('BattleView/challenge');
  const button = await game.firstInReach(['FightView/start', 'BarrierView/challenge']);
  if (button === 'BarrierView/challenge') await game.tap(button);
  await game.tap('FightView/start');
  await game.see('speed');
}

/** Sits through the fight that is starting or running, and tells which page ends it. */
export async function fightResult(game: Game) {
  await nextFrame(game.page);
  const page = await game.fastForward(() => game.firstInReach(['win/anywhere', 'lose/upgradeHeroes'], FIGHT_MS));
  return page === 'win/anywhere' ? 'win' : 'lose';
}

/** A copy of the client's store. */
export const storeOf = (game: Game) => game.page.evaluate(() => window.game.Data);

export const timeScale = (game: Game) => game.page.evaluate(() => window.game.director.timeScale);
