import { expect, test } from 'vitest';
import { Label, prefab } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { color } from '#game/common/widgets';
import type { HeroChangeTipView } from '#game/gift/cycle/HeroChangeTipView';
import { SwapPage } from '#game/gift/cycle/SwapPage';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import { type LoginOptions, logIn, plainProtocol } from '#tests/headless/logIn';

async function swapScreen(options?: LoginOptions) {
  const game = await logIn({
    ...options,
    setUp(player) {
      grant(player, { hero_105: 1, hero_302: 1, hero_404: 1, substitutionStone: 1 });
    },
  });
  const tap = async (...names: string[]) => {
    for (const name of names) {
      game.stage.tap(name);
      await game.stage.play(0.7);
    }
  };
  await game.stage.open(ViewType.HeroChangeView);
  const stars = () => game.player.heroes.filter(({ uuid }) => [105, 302].includes(uuid)).map(({ star }) => star);
  await tap('HeroChangeView/right', 'hero302', 'confirm');
  return Object.assign(game, { tap, stars });
}

test('a slot accepts neither the hero of the other slot nor one with the same number of stars', async () => {
  const { stage, tap } = await swapScreen();
  await tap('HeroChangeView/left', 'hero302', 'confirm', 'hero404', 'confirm');
  expect([stage.shows('HeroChangeSelView'), stage.shows('swap'), stage.shows('hero102')]).toEqual([true, false, false]);
});

test.each([undefined, 'cutAnswer'] as const)('a swap is made once and empties the slots; fault: %s', async (fault) => {
  const { stage, tap, stars, line } = await swapScreen();
  await tap('HeroChangeView/left', 'hero105', 'confirm');
  const [price] = stage.find('cost').getComponentsInChildren(Label);
  expect([price.string, price.color]).toEqual(['1', color.white]);
  await tap('swap');
  const { before, after } = stage.view<HeroChangeTipView>(ViewType.HeroChangeTipView);
  expect([before, after].map((heads) => heads.map(({ data }) => data.star))).toEqual([
    [3, 2],
    [2, 3],
  ]);
  if (fault) line.next(ServerMsg.hero_new_hero_subs, fault);
  await tap('confirm');
  await stage.until(() => stage.shows('HeroChangeEndView'));
  expect([stars(), stage.shows('HeroChangeView/hint')]).toEqual([[2, 3], true]);
});

test('after a lost answer of a server without repeats, no second swap can undo the first, whose result still comes', async () => {
  const { stage, tap, line } = await swapScreen({ changeLogin: plainProtocol });
  line.next(ServerMsg.hero_new_hero_subs, 'cutAnswer');
  line.next(ServerMsg.player_log, { delay: 3000 });
  await tap('HeroChangeView/left', 'hero105', 'confirm', 'swap', 'HeroChangeTipView/confirm', 'swap');
  expect(stage.isOpen(ViewType.HeroChangeTipView)).toBe(false);
  await stage.until(() => stage.shows('HeroChangeEndView'));
});

test('a hero who is chosen just as the result of a lost swap comes is not shown in it', async () => {
  const { stage, tap, line } = await swapScreen({ changeLogin: plainProtocol });
  line.next(ServerMsg.hero_new_hero_subs, 'cutAnswer');
  line.next(ServerMsg.player_log, { delay: 3000 });
  await tap('HeroChangeView/left', 'hero105', 'confirm', 'swap', 'HeroChangeTipView/confirm');
  await tap('HeroChangeView/right', 'hero404');
  await stage.until(() => Http._ins.isSure);
  await tap('confirm');
  await stage.until(() => stage.shows('HeroChangeEndView'));
  expect(stage.view(ViewType.HeroChangeEndView)).toMatchObject({ data: { heroId1: 105, heroId2: 302 } });
});

test('a panel ignores heroes that are chosen for another panel or in the market', async () => {
  const { stage, tap } = await swapScreen();
  const page = stage.mount(prefab(() => <SwapPage h={700} />));
  page.active = false;
  await tap('HeroChangeView/left', 'hero105', 'confirm');
  EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_SURE_CHANGE, 1);
  page.active = true;
  expect([stage.shows('Item_8/name'), stage.shows('HeroChangeView/swap')]).toEqual([false, true]);
});
