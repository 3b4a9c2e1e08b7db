import { expect, test, vi } from 'vitest';
import { CAVE_GRADES, caveTypeId, LOOT, SCOUTING } from '#config/cave';
import { ENERGY } from '#config/energy';
import { director, Label } from '#engine';
import { isReachable } from '#engine/locate';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { MineEnemy } from '#game/data/records';
import { HeroClass } from '#game/data/tables';
import { keepReport } from '#game/fight/requests/keptReports';
import { chooseSpeed } from '#game/fight/speed';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { QueueStatus } from '#game/rules/cave';
import { searchPrice } from '#server/features/cave/scouting';
import { markAsSeen } from '#server/player/presets';
import { withCaves } from '#server/testing/caves';
import { RIVALS } from '#server/world/rivals';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { inReach } from '#tests/headless/Monkey';
import type { MineBarrierView } from './MineBarrierView';

const [{ hours }] = CAVE_GRADES;
const gold = (quality: number) => caveTypeId('gold', quality, 5);
const MINABLE = { type: gold(1), isCleared: true };
const HELD = { type: gold(1), holder: { uid: RIVALS[0].uid, loot: 777 } };

async function onMap(...caves: Parameters<typeof withCaves>[1][]) {
  const game = await enterMainScene({
    preset: 'day3',
    setUp(player) {
      markAsSeen(player);
      withCaves(player, ...caves);
    },
  });
  const { stage } = game;
  const see = async (name: string) => {
    for (let second = 0; second < 120 && !stage.shows(name); second += 0.5) {
      await vi.dynamicImportSettled();
      await stage.play(0.5);
    }
    expect(stage.shows(name), name).toBe(true);
  };
  const tap = async (...names: string[]) => {
    for (const name of names) {
      await see(name);
      await stage.until(() => inReach(name));
      stage.tap(name);
      await game.settle();
      await vi.dynamicImportSettled();
      // A fight takes longer to open, as its banner comes first.
      await stage.play(name.endsWith('/fight') ? 3 : 0.7);
    }
  };
  await tap('btn_active', 'ActivityView/cave');
  await stage.play(0.5);
  return { game, stage, line: game.line, see, tap };
}

const fighterNotIn = (troop: number[]) =>
  listedHeroes({ by: 'heroType', value: HeroClass.Fighter }).find(({ uuid }) => !troop.includes(uuid))?.uuid;

test('two teams of guards need two troops, then the miners are chosen; the main troop and its pet do not change', async () => {
  const { game, stage, see, tap } = await onMap({ type: gold(3), d: 1 });
  const { troop, pet } = game.player;
  const fresh = fighterNotIn(troop);
  chooseSpeed(2);
  // The pet has another place on its board than at the login.
  Data.PetData.pets?.unshift(0);
  await tap('cave1', 'MineBarrierView/step1');
  const { enemyTeam } = stage.view<MineBarrierView>(ViewType.MineBarrierView).data.enemyData;
  const power = enemyTeam[1].heroes.reduce((sum, hero) => sum + hero.power, 0);
  expect(isWritten(power, textsUnder(stage.find('MineBarrierView'))), `the second team's power ${power}`).toBe(true);
  await tap('MineBarrierView/fight', 'troopEditor/start', 'win/anywhere');
  expect([Data.MineFightTeamTroop, stage.shows(`hero${troop[0]}/lock`), stage.shows('petMine/pet')]).toEqual([
    [0, 0, 0, 0, 0],
    true,
    false,
  ]);
  expect([director.timeScale, stage.shows('MineFightView/speed')]).toEqual([2, false]);
  await stage.play(1);
  await tap('petMine/window');
  expect(stage.shows(`pet${Data.MineFightUsedPet[0]}/lock`)).toBe(true);
  await tap('petPicker/cancel');
  await tap('troopEditor/back', 'CommonTipView/cancel', `hero${fresh}`, 'troopEditor/start', 'win/anywhere');
  await see('MineExploitView');
  expect(director.timeScale).toBe(1);
  expect([game.player.troop, game.player.pet, Data.PetTeamTroop[1] % 1000, Data.MineFightUsedTroop]).toEqual([
    troop,
    pet,
    pet,
    [],
  ]);
});

test('with some guards beaten, "get resources" after a loss asks before it leaves the fight', async () => {
  const { game, stage, line, tap } = await onMap({ type: gold(3), d: 1 });
  const fresh = fighterNotIn(game.player.troop);
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start', 'win/anywhere');
  await stage.play(2);
  line.next(ServerMsg.cave_mine_fight_end, { change: (data) => ({ ...(data as object), flag: 1 }) });
  await tap(`hero${fresh}`, 'troopEditor/start', 'getResources', 'CommonTipView/cancel');
  expect(stage.shows('lose')).toBe(true);
  await tap('getResources', 'CommonTipView/confirm');
  expect(stage.shows('ShopView')).toBe(true);
});

test('after a lost stage the same troop is ready for another try, and the player can leave without a question', async () => {
  const { game, stage, tap } = await onMap({ type: gold(3), d: 200 });
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start', 'lose/anywhere');
  expect([Data.MineFightTeamTroop, Data.MineFightUsedTroop]).toEqual([game.player.troop, []]);
  await stage.play(2);
  await tap('troopEditor/back');
  expect(stage.shows('MineView/cave1')).toBe(true);
});

test('five miners start a mine, are busy for the next, and its queue pays when the time is up', async () => {
  const { game, stage, line, see, tap } = await onMap(MINABLE, MINABLE);
  await tap('scout', 'MineSearchTipView/cancel', 'cave1');
  expect(textsUnder(stage.find('MineExploitView'))).toContain(`Mining requires ${hours} hour(s).`);
  const miners = stage
    .find('heroList/content')
    .children.slice(0, 6)
    .map(({ name }) => name);
  await tap(...miners.slice(0, 4), 'dig');
  expect(stage.toasts).toEqual(['The number of miners is less than 5.']);
  await tap(miners[4], miners[5], 'seat2');
  expect(['seat1', 'seat2'].map((seat) => textsUnder(stage.find(seat)).length)).toEqual([1, 0]);
  await tap(miners[5], 'petSeat/window');
  const pet = stage.find('pets/content').children[0].name;
  await tap(pet, 'petPicker/confirm');
  const rate = stage.text('rate/value');
  const signs = () => ['minable', 'mining'].filter((sign) => stage.shows(`cave1/${sign}`));
  await tap('dig');
  expect(signs()).toEqual(['mining']);
  const mineFor = (seconds: number) => game.server.edit('tester', ({ cave }) => (cave.digs[0].since -= seconds * 1000));
  mineFor(3600);
  await tap('queue1');
  expect(Number(stage.text('MineExploitingView/mined'))).toBeCloseTo(Number.parseFloat(rate), -1);
  expect(game.player.cave.digs[0].troop.map((uuid) => `hero${uuid}`)).toEqual([0, 5, 2, 3, 4].map((i) => miners[i]));
  expect(game.player.cave.digs[0].pet).toBe(Number(pet.replace('pet', '')) % 1000);
  expect([stage.text('MineExploitingView/rate'), line.count(ServerMsg.cave_refresh)]).toEqual([rate, 0]);

  await tap('MineExploitingView/close', 'cave2', miners[0]);
  expect([stage.shows(`${miners[0]}/busy`), stage.text('power/value')]).toEqual([true, '0']);
  await tap('MineExploitView/back');

  mineFor((hours - 1) * 3600 - 20);
  await tap('MineView/back', 'ActivityView/cave');
  expect(stage.text('queue1/time')).toBe(`${hours - 1}h 59m`);
  await see('queue1/total');
  const total = Number(stage.text('queue1/total'));
  // The screen has promised an amount for each hour.
  expect(Number.parseFloat(rate) * hours).toBeCloseTo(total, -1);
  const expected = Data.PlayerData.gold + total;
  // The dot is lit as after a login.
  Data.caveDot = 1;
  await tap('queue1');
  expect([Data.PlayerData.gold, stage.shows('cave1'), stage.shows('queue1/null')]).toEqual([expected, false, true]);
  await tap('MineView/back');
  expect([stage.shows('ActivityView/cave'), stage.shows('ActivityView/cave/red')]).toEqual([true, false]);
});

test('a search brings another map, says what the next one costs, and takes the last gold', async () => {
  const { game, stage, line, tap } = await onMap();
  game.server.edit('tester', ({ cave }) => (cave.searchesToday = SCOUTING.free));
  await tap('scout');
  await stage.play(2);
  await game.settle();
  expect([Data.MineData.mines.length > 0, stage.text('MineView/price')]).toEqual([
    true,
    String(searchPrice(game.player)),
  ]);
  for (const [missing, searches] of [
    [1, 1],
    [0, 2],
  ]) {
    Data.MineData.mines = [];
    Data.PlayerData.gold = Data.MineData.refreshGold - missing;
    await tap('scout');
    await stage.play(2);
    expect(line.count(ServerMsg.cave_refresh)).toBe(searches);
  }
});

test('while a search waits for the report of the last fight, a tap pays for no second one', async () => {
  const { game, stage, line } = await onMap();
  keepReport({ url: ServerMsg.cave_mine_fight_end, body: 'id=1&win=true' });
  line.next(ServerMsg.cave_mine_fight_end, { delay: 4000 });
  stage.tap('scout');
  await stage.play(3);
  stage.tap('scout');
  await stage.play(5);
  await game.settle();
  expect([line.count(ServerMsg.cave_refresh), stage.shows('scouting')]).toEqual([1, false]);
});

test('a looted cave is still on the map when the player returns, then shrinks away; a won raid is not cancelled', async () => {
  const { stage, line, see, tap } = await onMap(HELD);
  const { gold: before, maxEnergy } = Data.PlayerData;
  await tap('cave1', 'MineBarrierView/close', 'cave1', 'MineBarrierView/fight', 'troopEditor/back');
  expect(line.count(ServerMsg.cave_plunder_cancel)).toBe(2);

  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start');
  await see('win/rewards');
  await stage.play(0.7);
  stage.tap('win/anywhere');
  await stage.play(0.2);
  expect([stage.shows('cave1'), stage.shows('cave1/occupier')]).toEqual([true, false]);
  await stage.play(1);
  expect([stage.shows('cave1'), Global.mineActData.pos, Data.PlayerData.gold - before]).toEqual([false, null, 777]);
  expect(stage.text('stamina/amount')).toBe(`${maxEnergy - LOOT.energy}/${maxEnergy}`);
  expect([stage.text('staminaTime'), line.count(ServerMsg.cave_plunder_cancel)]).toEqual([
    expect.stringMatching(`^${ENERGY.refillSeconds / 60 - 1}:`),
    2,
  ]);

  const secondsShown = () =>
    stage
      .text('staminaTime')
      .split(':')
      .reduce((sum, part) => 60 * sum + Number(part), 0);
  const atFirst = secondsShown();
  await stage.play(20);
  expect(atFirst - secondsShown()).toBeCloseTo(20, -1);
});

test('on a slow line, whoever leaves before the preview of a raid has come keeps nobody out of that cave', async () => {
  const { game, stage, line } = await onMap(HELD);
  Data.MineData.recordDot = 1;
  line.next(ServerMsg.cave_mine_show, { delay: 4000 });
  for (const name of ['cave1', 'log', 'back']) {
    stage.tap(`MineView/${name}`);
    await stage.play(name === 'cave1' ? 3 : 0.5);
  }
  expect([Data.MineData.recordDot, stage.shows('MineView')]).toEqual([1, false]);
  await game.settle();
  expect([game.player.cave.loot, line.count(ServerMsg.cave_plunder_cancel)]).toEqual([undefined, 1]);
});

test('on a slow line, whoever turns back at once after the start of a raid keeps his stamina', async () => {
  const { game, stage, line, tap } = await onMap(HELD);
  const before = game.player.goods.energy;
  await tap('cave1', 'MineBarrierView/fight');
  line.next(ServerMsg.fight_attr, { delay: 900 });
  stage.tap('troopEditor/start');
  await stage.play(0.6);
  await tap('troopEditor/back');
  expect([stage.shows('troopEditor'), game.player.goods.energy]).toEqual([false, before]);
});

test('a lost raid releases the cave, also when the player leaves by "upgrade heroes"', async () => {
  const [strongest] = RIVALS.slice(-1);
  const { stage, line, see, tap } = await onMap({ type: gold(1), holder: { uid: strongest.uid, loot: 777 } });
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start');
  await see('upgradeHeroes');
  // A raid has one try.
  expect(stage.shows('lose/restart')).toBe(false);
  await tap('upgradeHeroes');
  expect([stage.shows('HeroView'), line.count(ServerMsg.cave_plunder_cancel)]).toEqual([true, 1]);
});

test('a cave whose occupier fields nobody can be raided, and the raid is won', async () => {
  const { stage, line, tap } = await onMap(HELD);
  line.next(ServerMsg.cave_mine_show, {
    change(data) {
      const [team] = (data as MineEnemy).enemyTeam;
      return { ...data, enemyTeam: [{ ...team, heroes: [], troop: [0, 0, 0, 0, 0] }] };
    },
  });
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start');
  await stage.play(2);
  expect(line.sent.findLast(({ path }) => path === ServerMsg.cave_mine_plunder)?.body).toMatch('win=true');
});

test.each(['cutRequest', 'cutAnswer'] as const)('a won raid is paid once when its report meets %s', async (fault) => {
  const { game, stage, line, see, tap } = await onMap(HELD);
  const before = Data.PlayerData.gold;
  // The second fault is for the report that goes out as the player leaves.
  line.next(ServerMsg.cave_mine_plunder, { forGood: fault }, { forGood: fault });
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start');
  await see('retry');
  UIView._ins.getViewComponent<{ onClickClose(): void }>(ViewType.MineFightView)?.onClickClose();
  await stage.play(60);
  await game.settle();
  expect([Data.PlayerData.gold - before, game.player.goods.gold - before, stage.shows('cave1')]).toEqual([
    777,
    777,
    false,
  ]);
});

test.each(['cave1', 'queue1'])(
  'when a mine is started, or stopped from %s, and the answer is lost, the map shows what the server has',
  async (way) => {
    const { game, stage, line, tap } = await onMap(MINABLE);
    await tap('cave1');
    const miners = stage.find('heroList/content').children.slice(0, 5);
    await tap(...miners.map(({ name }) => name));
    for (const [request, button, view] of [
      [ServerMsg.cave_mine_exploit, ['dig'], 'MineExploitView'],
      [ServerMsg.cave_mine_interrupt, [way, 'giveUp', 'CommonTipView/confirm'], 'MineExploitingView'],
    ] as const) {
      line.next(request, { forGood: 'cutAnswer' });
      await tap(...button);
      await stage.play(20);
      await game.settle();
      expect([view, stage.shows(view), stage.shows('MineView/cave1')]).toEqual([
        view,
        false,
        game.player.cave.digs.length > 0,
      ]);
    }
    expect(game.player.cave.digs).toEqual([]);
  },
);

test('with too little stamina a raid offers more, and its preview can be closed without a connection', async () => {
  const { stage, line, tap } = await onMap(HELD);
  await tap('cave1');
  Data.PlayerData.energy = LOOT.energy - 1;
  await tap('MineBarrierView/fight', 'EnergyGetView/close');
  Data.PlayerData.energy = LOOT.energy;
  // A raid needs no free queue.
  for (const queue of Data.MineData.queues) queue.status = QueueStatus.Mining;
  await tap('MineBarrierView/fight', 'troopEditor/back', 'cave1');
  line.next(ServerMsg.cave_plunder_cancel, { forGood: 'cutRequest' });
  await tap('MineBarrierView/close');
  expect([stage.shows('MineBarrierView'), stage.shows('MineView')]).toEqual([false, true]);
});

test('a raid whose start got no answer is started again without more stamina', async () => {
  const { game, stage, line, see, tap } = await onMap(HELD);
  game.server.edit('tester', ({ goods }) => (goods.energy = LOOT.energy));
  Data.PlayerData.energy = LOOT.energy;
  line.next(ServerMsg.cave_mine_check, { forGood: 'cutAnswer' });
  await tap('cave1', 'MineBarrierView/fight', 'troopEditor/start');
  await stage.play(20);
  expect([game.player.goods.energy, Data.PlayerData.energy]).toEqual([0, 0]);
  await tap('troopEditor/start');
  await see('win/rewards');
});

test('a revenge takes its stamina at the start, also from a player who then leaves', async () => {
  const { game, stage, tap } = await onMap(HELD);
  game.server.edit('tester', ({ cave }) =>
    cave.log.unshift({ uid: RIVALS[0].uid, at: game.server.now(), type: gold(1), taken: 5 }),
  );
  await tap('MineView/log');
  expect(stage.find('MineMessageView/taken').getComponent(Label)?.color, 'lost goods are red').toBe('#ff4848');
  await tap('MineMessageView/revenge', 'MineBarrierView/fight', 'troopEditor/start');
  const { energy, maxEnergy } = Data.PlayerData;
  expect(energy).toBe(maxEnergy - LOOT.energy);
  await tap('MineFightView/exit');
  expect(stage.text('stamina/amount')).toBe(`${energy}/${maxEnergy}`);
});

test('a tap on the header of the map does not reach the cave behind it', async () => {
  const { stage } = await onMap(...new Array(8).fill(MINABLE));
  expect([1, 8].map((place) => isReachable(stage.find(`cave${place}`)))).toEqual([true, false]);
});
