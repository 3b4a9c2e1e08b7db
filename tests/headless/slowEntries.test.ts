import { expect, test } from 'vitest';
import { middleOf } from '#engine/locate';
import { jumpToStatueView } from '#game/common/jumps';
import { Data } from '#game/data/Data';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { secondsToEvent } from '#server/testing/eventDates';
import { expectStoreInStep } from '#tests/checks/inStep';
import { enterMainScene } from './enterMainScene';
import { enterForTaps, followTaps } from './followTaps';
import { silenceConsole } from './silenceConsole';
import { TAP_PATHS } from './tapPaths';

/** These show what the tap has brought, and may come over whatever the player has opened meanwhile. */
const RESULTS: string[] = [
  ViewType.CommonRewardView,
  ViewType.RewardView,
  ViewType.ShopHeroGetView,
  ViewType.HeroLvUpView,
  ViewType.HeroStarUpEndView,
  ViewType.HeroEquipResetEndView,
  ViewType.StatueLvUpView,
  ViewType.CorpsFirstInView,
];

/** These spend, claim, restock or move on for good: touches wait for their answer, however long it takes. */
const HOLDING: string[] = [
  ServerMsg.abyss_open_box,
  ServerMsg.barrier_next,
  ServerMsg.beast_run,
  ServerMsg.cave_mine_exploit,
  ServerMsg.cave_refresh,
  ServerMsg.corps_sign,
  ServerMsg.pets_sys_statue_levelUp,
  ServerMsg.practice_draw,
  ServerMsg.smithy_forge_equip,
  ServerMsg.snow_draw,
  ServerMsg.snow_rabbit_task,
  ServerMsg.snow_sign_got,
  ServerMsg.task_got,
  ServerMsg.week_got,
];

test.each([
  ['btnPerks', ViewType.PerksView, undefined],
  ['BtnNewZone', ViewType.NewZoneView, undefined],
  ['sevenDaysNode', ViewType.SevenDaysView, undefined],
  ['smithyNode', ViewType.BlacksmithView, undefined],
  ['btnSnow', ViewType.DEggMainView, 'snow'],
  ['btnNational', ViewType.NationalDayView, 'holiday'],
  ['btnAccrued', ViewType.AccruedView, 'topUp'],
  ['btn_active ActivityView/tower', ViewType.TowerView, undefined],
  ['btn_pk PKView/pinnacle', ViewType.PvpMainView, undefined],
] as const)('on a very slow line %s does not open its screen over another tab', async (taps, screen, event) => {
  const game = await enterMainScene({ preset: 'day3' });
  const { stage, server, line, settle } = game;
  if (event) stage.time.jump(secondsToEvent(event, server.now()) * 1000);
  Http._ins.refetchState();
  await settle();
  await stage.play(1.5);

  line.goBad(1, [{ delay: 4000 }]);
  for (const name of taps.split(' ')) {
    stage.tap(name);
    await stage.play(2.6);
  }
  stage.tapAt(middleOf(stage.find('MenuNode/btn_card')));
  await settle();
  await stage.play(0.7);
  expect([stage.isOpen(screen), stage.isOpen(ViewType.HeroView)]).toEqual([false, true]);
  expectStoreInStep(Data, game);
});

test("on a very slow line a task's way to the chapter's goals does not open them over another tab", async () => {
  const { stage, line, settle } = await enterMainScene({ preset: 'day3' });
  line.next(ServerMsg.statue_show, { delay: 4000 });
  jumpToStatueView();
  await stage.play(2.6);
  stage.tapAt(middleOf(stage.find('MenuNode/btn_card')));
  await settle();
  await stage.play(0.7);
  expect([stage.isOpen(ViewType.StatueView), stage.isOpen(ViewType.HeroView)]).toEqual([false, true]);
});

test('on a dead line the player can go on after a while, instead of waiting for a page until the request fails', async () => {
  const { stage, line } = await enterMainScene({ preset: 'day3' });
  line.next(ServerMsg.hangup_rewards_show, 'silence');
  stage.tap('chest');
  await stage.play(3);
  stage.tapAt(middleOf(stage.find('MenuNode/btn_card')));
  await stage.until(() => stage.isOpen(ViewType.HeroView));
  expect(Http._ins.isIdle).toBe(false);
});

test.each(TAP_PATHS)(
  'on a slow line touches wait for the page behind a button, but not for long: %s',
  async (_endpoint, taps, account) => {
    silenceConsole();
    const game = await enterForTaps(1, account);
    const openPages = () => [...UIView._ins.winMap.keys()].filter((path) => UIView._ins.isShow(path));
    const late: string[] = [];
    const held: string[] = [];
    let before = openPages();
    game.line.goBad(1, [{ delay: 4000 }]);
    await followTaps(game, taps, async () => {
      const shown = openPages();
      const canTap = !Http._ins.isIdle && !UIView._ins.clickBlock.active;
      const hasOpened = shown.some((path) => !before.includes(path));
      await game.stage.play(2.3);
      const [asked] = game.line.sent.slice(-1);
      const isHeld = !Http._ins.isIdle && UIView._ins.clickBlock.active;
      if (isHeld && !HOLDING.includes(asked.path)) held.push(asked.path);
      await game.settle();
      await game.stage.play(0.7);
      before = openPages();
      if (canTap && !hasOpened) late.push(...before.filter((path) => ![...shown, ...RESULTS].includes(path)));
    });
    expect(late).toEqual([]);
    expect(held).toEqual([]);
  },
);
