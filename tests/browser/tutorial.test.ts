/** The first minutes, led by the hand alone. */
import { expect, test } from 'vitest';
import { Const } from '#game/data/Const';
import { play } from './harness/play';
import { FIGHT_MS } from './steps';

const HAND = 'GuideNode/cover';
const PAGES = ['ShopHighQView/confirm', 'CommonRewardView/anywhere', 'HeroLvUpView/anywhere', 'win/anywhere'];
const STEPS_WITH_HAND = 27;

test.each(['tall', 'desktop'] as const)(
  'a new account is led through the tutorial in a %s window',
  async (window) => {
    const game = await play({ preset: 'new', window });
    for (let steps = 0; steps < STEPS_WITH_HAND; ) {
      const next = await game.fastForward(() => game.firstInReach([HAND, ...PAGES], FIGHT_MS));
      await game.tap(next);
      if (next === HAND) steps++;
    }
    await game.see('FightView/start');
    await game.calm();
    expect(game.player.clientData[Const.GUIDE_END]).toBe(1);
    expect(game.problems).toEqual([]);
  },
  300_000,
);
