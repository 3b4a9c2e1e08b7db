/** The hubs and their tiles. */
import { expect, test } from 'vitest';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { ACTIVITY_UUID, Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { logIn } from '#tests/headless/logIn';

const TOWER_MARK = Const.UNLOCK_ACTIVITY + ACTIVITY_UUID.TOWER;

async function hub(view: ViewType, prepare?: () => void) {
  const game = await logIn({ preset: 'day1' });
  prepare?.();
  await game.stage.open(view);
  await game.stage.play(1);
  return game;
}

test('a hub lists the modes in their order, and says what a locked one waits for', async () => {
  const { stage, line } = await hub(ViewType.ActivityView, () => Object.assign(Data.activityConfig1[2], { hide: 0 }));
  const names = ['tower', 'cave', 'abyss', 'elite', 'trials'].filter((name) => stage.shows(name));
  expect(names.sort((a, b) => stage.find(b).y - stage.find(a).y)).toEqual(['tower', 'trials', 'cave', 'elite']);
  expect([stage.shows('tower/lock'), stage.text('cave/hint')]).toEqual([false, 'Clear Stage 3-4 to unlock']);
  stage.tap('cave');
  expect([stage.toasts, line.count(ServerMsg.cave_show)]).toEqual([['Event not start yet'], 0]);
});

test('the red dot of a mode goes out at the first visit, even if the server refuses it', async () => {
  const game = await hub(ViewType.ActivityView);
  expect(game.stage.shows('tower/red')).toBe(true);
  game.line.next(ServerMsg.tower_show, { refuse: 40001 });
  game.stage.tap('tower');
  await game.settle();
  expect([game.stage.shows('tower'), game.stage.shows('tower/red'), game.player.clientData[TOWER_MARK]]).toEqual([
    true,
    false,
    2,
  ]);
});

test('a mode that waits for its date counts down, and stays shut until then', async () => {
  const { stage } = await hub(ViewType.ActivityView, () => {
    Data.PlayerData.clientData[TOWER_MARK] = 0;
    Data.FuncOpenCD[ACTIVITY_UUID.TOWER] = 90_061;
  });
  stage.tap('tower');
  expect([stage.text('tower/time'), stage.toasts]).toEqual(['Event Countdown: 1d 2h', ['Event not start yet']]);
  Data.FuncOpenCD[ACTIVITY_UUID.TOWER] = 0;
  EventCenter.dispatchEvent(EventConst.UPDATE_FUNC_ONOP_CD, { func: '1', time: 0, isEnd: true });
  expect(stage.text('tower/time')).toBe('Event Time: Unlimited');
});

test('the tile of the abyss counts down to the next round', async () => {
  const { stage } = await hub(ViewType.ActivityView, () => Object.assign(Data.AbyssData, { valid: 93_784 }));
  expect(stage.text('abyss/time')).toBe('Refreshes in: 1D02:03:04');
});

test('the tile of the arena shows when the season ends, and a red dot for news', async () => {
  const { stage } = await hub(ViewType.PKView, () => {
    Data.PlayerData.clientData[Const.UNLOCK_ACTIVITY + ACTIVITY_UUID.ARENA] = 2;
    Object.assign(Data.ArenaData, { type: 1, countdown: 2 * 3600, recordDot: 1 });
  });
  expect([stage.text('arena/time'), stage.shows('arena/red'), stage.shows('pinnacle/red')]).toEqual([
    'Season Countdown: 2h 0m',
    true,
    false,
  ]);
});
