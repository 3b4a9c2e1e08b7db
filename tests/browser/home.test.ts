/** The home screen by real taps: map, stage screen, goal and the way into the next chapter. */
import { expect, test } from 'vitest';
import { atSection } from '../headless/campaign';
import { rememberLook } from './harness/look';
import { play } from './harness/play';

test('a new player finds the troop at work, looks at the stages and goes back with the back key', async () => {
  const game = await play({ setUp: atSection(1, 3) });
  await game.see('section3', '1-3');
  await game.see('strip/loot');
  await game.shot('main/BattleView-start', 0);

  await game.tap('section5');
  await game.see('BarrierView/title', 'Stage: 1-5');
  await game.tap('rewardCell');
  await game.see('goodsTip');
  await game.shot('main/BarrierView-ahead');
  await game.tap('BarrierView/close');

  await game.tap('pin');
  await game.see('BarrierView/challenge');
  await game.shot('main/BarrierView');
  await game.page.keyboard.press('Escape');
  await game.gone('BarrierView');
  await game.page.keyboard.press('Escape');
  await game.see('CommonTipView', /Quit Game/);
  expect(game.problems).toEqual([]);
  await game.tap('CommonTipView/confirm');
  await game.page.waitForURL('about:blank');
});

test('a double tap enters only one new chapter, and a reload stays in it', async () => {
  const game = await play({ setUp: atSection(1, 15, { next: 1 }) });
  await game.shot('main/FingerShow', 1500);

  await game.tap('nextChapter', 2);
  await game.see('BarrierNextView');
  await game.shot('main/BarrierNextView', 500);
  await game.see('NextMapAddView/finds');
  await game.shot('main/NextMapAddView', 900);
  await game.tap('NextMapAddView/anywhere');
  await game.see('section1', '2-1');

  game.site.passTime(3600);
  await game.reload();
  await game.see('section1', '2-1');
  await game.see('chest/riches');
  await game.shot('main/BattleView');
  expect(game.problems).toEqual([]);
});

test('the menu stays at the foot of a window that grows, also after it was folded up', async () => {
  const game = await play();
  const { page } = game;
  await game.calm();
  const expectSameMenu = await rememberLook(game, 60);
  const section = await game.find('section1');
  await page.evaluate(() => {
    const sides = ['innerWidth', 'innerHeight'].map((side) => [side, Object.getOwnPropertyDescriptor(window, side)]);
    for (const [side] of sides) Object.defineProperty(window, side as string, { value: 0, configurable: true });
    window.visualViewport?.dispatchEvent(new Event('resize'));
    Object.defineProperties(window, Object.fromEntries(sides));
  });
  expect(await game.find('section1')).toEqual(section);
  await page.setViewportSize({ width: 750, height: 1500 });
  await expectSameMenu();
});
