/** Steps that several tests take. */
import { Const } from '#game/data/Const';
import type { Game } from './harness';
import { nextFrame } from './harness/frames';

const HAND = 'GuideNode/cover';
/** What may appear between two steps of the tutorial, each with the button that leads on. */
const PAGES = [
  ...['loginNode', 'trouble/retry', 'ShopHighQView/confirm'],
  ...['CommonRewardView/anywhere', 'HeroLvUpView/anywhere', 'win/anywhere', 'OnhookView/close'],
];

/** Taps wherever the tutorial's hand points, up to its end, in a game that runs fast. Returns how many taps it took. */
export function followHand(game: Game) {
  const nextTap = async () => (game.player.clientData[Const.GUIDE_END] ? 'none' : game.inReach([HAND, ...PAGES]));
  return game.fastForward(async () => {
    for (let hands = 0; ; ) {
      await game.calm();
      const next = await game.until(nextTap, 'the tutorial goes on');
      if (next === 'none') return hands;
      // The hand may come meanwhile, and cover the page.
      if ((await game.tapUnlessCovered(next)) && next === HAND) hands++;
    }
  });
}

/** From the home screen into the running fight. The first stages have no stage screen in between. */
export async function startFight(game: Game) {
  await game.tap('BattleView/challenge');
  const button = await game.firstInReach(['FightView/start', 'BarrierView/challenge']);
  if (button === 'BarrierView/challenge') await game.tap(button);
  await game.tap('FightView/start');
  await game.see('speed');
}

/** Waits for the end of the fight that is starting or running, and returns its result. */
export async function fightResult(game: Game) {
  await nextFrame(game.page);
  const page = await game.fastForward(() => game.firstInReach(['win/anywhere', 'lose/upgradeHeroes']));
  return page === 'win/anywhere' ? 'win' : 'lose';
}

/** Taps what pays a reward, and closes the popup once it has played. */
export async function takeReward(game: Game, button: string) {
  await game.tap(button);
  await game.see('CommonRewardView/tapToClose');
  await game.tap('CommonRewardView/anywhere');
}

/** A copy of the client's store. */
export const storeOf = (game: Game) => game.page.evaluate(() => window.game.Data);

export const timeScale = (game: Game) => game.page.evaluate(() => window.game.director.timeScale);
