/** The second tap of a double tap does not press what the first one has brought under the finger. */
import { expect, test } from 'vitest';
import { middleOf } from '#engine/locate';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { addDeed } from '#server/player/deeds';
import { grant } from '#server/player/goods';
import { markAsSeen } from '#server/player/presets';
import { atSection } from './campaign';
import { enterMainScene } from './enterMainScene';

const GAP_SECONDS = 0.25;
/** After this long, a celebration that has just opened takes taps. */
const REST_SECONDS = 2;

/** Taps the buttons, and returns for each which screens are open then and what the player has. */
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

test.each([
  ['a daily quest', ViewType.TaskView, { index: 1 }, 'claim', ServerMsg.task_got, 500],
  // Takes longer, because the player closes the reward before he taps again.
  ['a level of the pass', ViewType.MarketView, { first: 3 }, 'level7/claim', ServerMsg.battle_pass_got, 1000],
] as const)(
  'a player who taps twice a second until %s shows as claimed stays on the page',
  async (_, page, data, button, request, reactionMs) => {
    const { stage, line, settle } = await enterMainScene({
      stage: { fps: 20 },
      setUp(player) {
        atSection(3, 9)(player);
        markAsSeen(player);
        addDeed(player, 'idleClaim');
        player.pass.free = [1, 2, 3, 4, 5, 6];
        player.goods.season = 840;
      },
    });
    await stage.open<ViewType>(page, data);
    await settle();
    await stage.play(1);
    const place = middleOf(stage.find(button));
    line.goBad(1, [{ delay: 1150 }]);
    let answeredAt = stage.time.now();
    while (stage.time.now() < answeredAt + reactionMs) {
      stage.tapAt(place);
      for (let frame = 0; frame < 10; frame++) {
        await stage.play(0.05);
        if (!Http._ins.isIdle) answeredAt = stage.time.now();
      }
    }
    await settle();
    expect(line.count(request)).toBe(1);
    expect([page, ViewType.MarketBpBuyView].map((view) => stage.isOpen(view))).toEqual([true, false]);
  },
);
