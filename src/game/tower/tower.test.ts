/** The towers' screens and fights against the real server. */
import { expect, test, vi } from 'vitest';
import { kingTimes, TOWER_ENERGY, TOWER_FLOORS } from '#config/tower';
import { clock, Sprite } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import { isTowerLocked, isTowerOpenToday } from '#game/common/towerTimes';
import { weekdayToday } from '#game/common/utils/weekday';
import { classPath } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { FightView } from '#game/main/FightView';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { asEdition } from '#tests/headless/edition';
import { logIn } from '#tests/headless/logIn';
import { inReach } from '#tests/headless/Monkey';
import { openGame } from '#tests/headless/openGame';
import type { TowerView } from './TowerView';
import { blessingOf, floorsOf, MAIN_TOWER } from './towers';

/** A floor so high that no jump is offered, and so low that it can be won. */
const FLOOR = 55;

async function inTower(state: Partial<Player['tower']> = {}, secondsWaited = 0) {
  const cleared = [FLOOR - 1, 0, 0, 0];
  const game = await logIn({
    preset: 'day3',
    setUp: ({ tower }) => Object.assign(tower, { cleared, refillSince: clock.now() - 1000 * secondsWaited, ...state }),
  });
  const { stage } = game;
  const tap = async (...names: string[]) => {
    for (const name of names) {
      stage.tap(name);
      await game.settle();
      await vi.dynamicImportSettled();
      await stage.play(1);
    }
  };
  const until = async (name: string) => {
    for (let second = 0; second < 200 && !inReach(name); second++) await stage.play(1);
  };
  await stage.open(ViewType.ActivityView);
  await stage.play(1);
  await tap('ActivityView/tower');
  const sideTower = (isOpen: boolean) =>
    kingTimes.slice(1).find(({ openTime }) => openTime.includes(weekdayToday()) === isOpen)?.id;
  return Object.assign(game, { tap, until, sideTower });
}

test('each tower has a stage that unlocks it, and the side towers have weekdays of their own', async () => {
  const stage = await openGame();
  const place = { map: 1, largeLevel: 1, smallLevel: 7 };
  const towers = [[], [1, 7], [2, 7], [6, 7]].map((openTime, tower) => ({
    id: tower + 1,
    unlockCondition: 5 + tower,
    openTime,
  }));
  Object.assign(Data, { barrierConfig: [{ id: 7, ...place }], barrierData: place, kingTimes: towers });
  expect([0, 1, 2, 3].filter(isTowerLocked)).toEqual([2, 3]);

  const openOn = (day: number) => {
    stage.time.jump(new Date(2027, 0, 3 + day, 12).getTime() - clock.now());
    return [0, 1, 2, 3].filter(isTowerOpenToday);
  };
  // The 4th of January 2027 is a Monday.
  expect([1, 2, 3, 6, 7].map(openOn)).toEqual([[0, 1], [0, 2], [0], [0, 3], [0, 1, 2, 3]]);
});

test('the current floor stands in the middle, with three above it; the ranking lists each climber once', async () => {
  const { stage, tap } = await inTower();
  expect(stage.find(`floor${FLOOR}`).toWorld().y).toBeCloseTo(stage.find('floors').toWorld().y);
  const shown = [
    `floor${FLOOR - 1}/cleared`,
    `floor${FLOOR - 1}/taken`,
    `floor${FLOOR}/challenge`,
    `floor${FLOOR + 1}/clouds`,
    `floor${FLOOR}/taken`,
    `floor${FLOOR + 4}`,
  ];
  expect(shown.map((name) => stage.shows(name))).toEqual([true, true, true, true, false, false]);
  await tap('TowerView/ranking');
  // The first three stand on the podium.
  expect(['place3', 'rank3', 'rank4'].map((name) => stage.shows(`TowerRankView/${name}`))).toEqual([true, false, true]);
});

test('a tower whose last floor is won has no challenge left', async () => {
  const top = TOWER_FLOORS[MAIN_TOWER].length;
  const { stage } = await inTower({ cleared: [top, 0, 0, 0] });
  expect([stage.shows(`floor${top}/cleared`), stage.shows('TowerView/challenge')]).toEqual([true, false]);
});

test('a locked side tower says what opens it, a refused one stays closed, and after a refused challenge the tabs work', async () => {
  const { stage, line, tap, sideTower } = await inTower();
  const { unlockCondition } = Data.kingTimes[3];
  Data.kingTimes[3].unlockCondition = Data.barrierConfig.length;
  await tap('tower4');
  const { map, largeLevel } = Data.barrierConfig[Data.barrierConfig.length - 1];
  expect(stage.toasts).toEqual([`Clear Stage ${map}-${largeLevel} to unlock`]);
  Data.kingTimes[3].unlockCondition = unlockCondition;

  line.next(ServerMsg.tower_check_open, { refuse: 40001 });
  await tap(`tower${sideTower(true)}`);
  expect([Data.TowerCurSel, stage.text('TowerView/title')]).toEqual([0, 'Throne Tower']);

  line.next(ServerMsg.tower_fight_show, { refuse: 40001 });
  await tap('challenge', `tower${sideTower(true)}`);
  expect([Data.TowerCurSel + 1, stage.shows('floor1/challenge'), stage.shows('energy')]).toEqual([
    sideTower(true),
    true,
    false,
  ]);
});

test('a challenge keeps its tower, though another one that was asked for before opens late', async () => {
  const { stage, line, tap, sideTower } = await inTower();
  line.next(ServerMsg.tower_check_open, { delay: 4000 });
  stage.tap(`tower${sideTower(true)}`);
  await stage.play(3);
  await tap('challenge');
  expect([Data.TowerCurSel, stage.isOpen(ViewType.FightView)]).toEqual([MAIN_TOWER, true]);
});

test('without energy the challenge offers a video', async () => {
  const { stage, line, tap } = await inTower({ energy: 0 });
  await tap('challenge');
  expect([stage.shows('TowerEnergyView'), line.count(ServerMsg.tower_jump_check)]).toEqual([true, 0]);
  await tap('TowerEnergyView/claim');
  expect([stage.shows('TowerEnergyView'), stage.text('energy'), Data.ADCDList[10] > 0]).toEqual([false, '5', true]);
});

test('energy for a share is reported as such, and counts at once even if its dialog was closed before the answer', async () => {
  const { stage, line, tap, settle } = await inTower({ energy: 0 });
  // A share counts only if the player was away for some seconds.
  const open = async () => stage.time.advance(5000);
  const sharing = { isRewarded: true, offerInMenu() {}, open, ask: async () => true };
  asEdition('wx', { showVideo: async () => 'failed', sharing });
  await tap('challenge');
  line.next(ServerMsg.tower_add_energy, { delay: 2000 });
  stage.tap('TowerEnergyView/claim');
  await stage.play(0.5);
  stage.tap('TowerEnergyView/close');
  await stage.play(0.5);
  await settle();
  expect(line.sent.find(({ path }) => path === ServerMsg.tower_add_energy)?.body).toMatch(/^share=true/);
  expect(stage.text('energy')).toBe('5');
});

test('when the wait for energy ends, the server is asked once and the next wait begins', async () => {
  const { stage, line } = await inTower({ energy: 2 }, TOWER_ENERGY.refillSeconds - 20);
  for (let second = 0; second < 25; second++) {
    await stage.play(1);
    TimerManager.update();
  }
  expect([stage.text('energy'), stage.text('energyTime').slice(0, 4)]).toEqual(['3', '29:5']);
  expect(line.count(ServerMsg.tower_show)).toBe(2);
});

test('a side tower asks for no energy, blesses its class in the fight, and stays chosen after it', async () => {
  const { stage, tap, sideTower } = await inTower({ cleared: [0, 4, 4, 4], energy: 0 });
  await tap(`tower${sideTower(true)}`);
  const { classNodes } = stage.view<TowerView>(ViewType.TowerView);
  expect(classNodes.map((node) => [node.getComponent(Sprite)?.path, node.grey])).toEqual(
    [1, 2, 3].map((tower) => [classPath(Number(blessingOf(tower).target)), tower !== Data.TowerCurSel]),
  );
  await tap('TowerView/help');
  expect(stage.text('TowerHelpView')).toContain(stage.text('TowerView/title'));
  UIView._ins.destroyView(ViewType.TowerHelpView);
  await tap('challenge');
  const { modeBonuses } = stage.view<FightView>(ViewType.FightView).bout?.fight ?? {};
  expect(modeBonuses).toEqual([
    { target: ['1', '4', '3'][Data.TowerCurSel - 1], attributes: ['damagePre', 'lifeLimit'], nums: [0.2, 0.25] },
  ]);
  expect(stage.text('blessing')).toMatch(/ATK\+20%.*HP \+25%/);
  await stage.play(2);
  await tap('FightView/back');
  expect([Data.TowerCurSel + 1, stage.shows('floor5/challenge')]).toEqual([sideTower(true), true]);
  await tap('TowerView/back');
  const isDark = (tower?: number) => stage.find(`ActivityView/keep${tower}`).grey;
  expect([true, false].map((isOpen) => isDark(sideTower(isOpen)))).toEqual([false, true]);
});

test('each floor has guards of its own, and a fight takes the last energy, which comes back with a win', async () => {
  const { stage, tap, until } = await inTower({ energy: 1 });
  const guards = () => stage.view<FightView>(ViewType.FightView).bout?.fight?.side(CAMP.OTHER).troop;
  await tap('challenge');
  await stage.play(2);
  for (const [won, button] of ['start', 'next'].entries()) {
    await until(button);
    expect(Data.PlayerData.tEnergy).toBe(1);
    await tap(button);
    expect([Data.PlayerData.tEnergy, guards()]).toEqual([0, floorsOf(MAIN_TOWER)[FLOOR - 1 + won].heroId]);
  }
});

test('a strong troop jumps over the easy floors, and the tower shows where it has arrived', async () => {
  const game = await inTower({ cleared: [0, 0, 0, 0] });
  const { stage, tap } = game;
  await tap('challenge');
  const offer = stage.text('TowerJumpView');
  await tap('TowerJumpView/confirm');
  const [cleared] = game.player.tower.cleared;
  expect(offer).toContain(`Floor ${cleared + 1}`);
  expect([cleared > 0, stage.isOpen(ViewType.CommonRewardView)]).toEqual([true, true]);
  expect(stage.shows(`floor${cleared + 1}/challenge`)).toBe(true);
});

test('a win that the server never heard of is paid when the tower is next opened', async () => {
  const game = await inTower();
  await game.tap('challenge');
  await game.stage.play(2);
  game.line.next(ServerMsg.tower_fight_finish, { forGood: 'cutRequest' });
  await game.tap('start');
  await game.until('retry');
  await game.tap('FightView/leave', 'TowerView/back', 'ActivityView/tower');
  expect([game.player.tower.cleared[0], game.stage.shows(`floor${FLOOR + 1}/challenge`)]).toEqual([FLOOR, true]);
});
