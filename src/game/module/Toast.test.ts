import { expect, it } from 'vitest';
import { director } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { openGame } from '#tests/headless/openGame';
import { GOOD_NEWS } from './goodNews';
import { SoundType } from './SoundType';
import { Toast } from './Toast';

it('shows each toast for two real seconds, the later over the earlier', async () => {
  const stage = await openGame();
  director.timeScale = 2;
  Toast.show('first');
  stage.run(0.5);
  expect(stage.find('Toast').opacity).toBe(255);
  Toast.show('second');
  stage.run(1.4);
  expect(stage.toasts).toEqual(['first', 'second']);
  stage.run(0.2);
  expect(stage.toasts).toEqual(['second']);
});

it('the plate of a toast fits a long text at once, within the screen', async () => {
  const stage = await openGame();
  Toast.show('No');
  Toast.show('You are already in this Server. Please choose another one. '.repeat(2));
  const [short, long] = stage.findAll('Toast');
  expect(short.width).toBe(380);
  expect(long.width).toBeGreaterThan(450);
  expect(long.width).toBeLessThan(702);
  expect(long.height).toBeGreaterThan(short.height + 70);
});

it('a refusal and a success have their own sounds, in any language', async () => {
  const stage = await openGame();
  i18n.init('zh');
  expect(GOOD_NEWS.filter((key) => !i18n.has(key))).toEqual([]);
  for (const key of ['HERO_BUFF_296', 'HERO_BUFF_297']) Toast.show(i18n.t(key));
  expect(stage.sounds).toEqual([SoundType.notice, SoundType.done]);
});
