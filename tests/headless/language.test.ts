/** The screens that outlive a change of language say what they would have said had they been opened in it. */
import { expect, test } from 'vitest';
import { useLanguage } from '#game/i18n/language';
import { markAsSeen } from '#server/player/presets';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';

async function pages(switches: 'first' | 'last') {
  const { stage } = await enterMainScene({
    setUp(player) {
      atSection(1, 7)(player);
      markAsSeen(player);
    },
    stage: { fps: 20 },
  });
  const look = async () => {
    const texts = [];
    for (const [button, screen] of [
      ['btn_card', 'HeroView'],
      ['manual', 'HeroView'],
      ['btn_battle', 'BattleView/goal'],
    ]) {
      stage.tap(button);
      await stage.play(1);
      texts.push(stage.text(screen), stage.text('MenuNode'));
    }
    return texts;
  };
  if (switches === 'last') await look();
  await useLanguage('zh');
  return [stage.text('BattleView/challenge'), ...(await look())];
}

test('home, roster, collection and menu follow a change of language', async () => {
  const switched = await pages('last');
  expect(switched).toEqual(await pages('first'));
  expect(switched.join(' ').replace(/tester|Lv\./g, '')).not.toMatch(/[a-z]{3}/i);
});
