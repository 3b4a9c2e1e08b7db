/** Whatever the first half of a double tap has put under the finger, the second half leaves it alone. */
import { expect, test } from 'vitest';
import { middleOf } from '#engine/locate';
import { UIView } from '#game/module/UIView';
import { grant } from '#server/player/goods';
import { markAsSeen } from '#server/player/presets';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';

const GAP_SECONDS = 0.25;
/** By then a celebration takes taps. */
const REST_SECONDS = 2;

/** After each button: the screens that are open, and what the player has. */
async function walk(buttons: string[], taps: number) {
  const game = await enterMainScene({
    stage: { fps: 20 },
    setUp(player) {
      atSection(1, 7)(player);
      markAsSeen(player);
      const cards = Object.fromEntries(player.heroes.map(({ uuid }) => [`hero_${uuid}`, 9]));
      grant(player, { ...cards, gold: 90_000, exp: 90_000, diamond: 500 });
    },
  });
  const { stage } = game;
  const trail = [];
  for (const name of buttons) {
    const point = middleOf(stage.find(name.replace('<id>', String(game.player.heroes[0].uuid))));
    for (const isTapped of [true, taps > 1]) {
      if (isTapped) stage.tapAt(point);
      await stage.play(GAP_SECONDS);
    }
    await stage.play(REST_SECONDS);
    const { goods, level, heroes } = game.player;
    const screens = [...UIView._ins.winMap.keys()].filter((path) => stage.isOpen(path));
    trail.push({ name, screens, goods, level, heroes, isRoster: stage.shows('levelUp') });
  }
  return trail;
}

test.each([
  'chest quick byDiamonds CommonRewardView/anywhere OnhookView/preview OnhookPreviewView/veil collect',
  'challenge BarrierView/close MenuNode/player btnLanguage SettingLaguageView/close SettingView/close',
  'btn_card card<id> evolve HeroStarUpView/confirm HeroStarUpEndView/anywhere HeroInfoView/back',
  'btn_card card<id> HeroInfoView/skill SkillInfoView/veil allAttributes',
  'btn_card quickEvolve evolveAll manual',
])('double taps do what single ones do: %s', async (way) => {
  const buttons = way.split(' ');
  expect(await walk(buttons, 2)).toEqual(await walk(buttons, 1));
});
