/** The boss board's screens against the real server. */
import { expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { BOARD, DRUMSTICK_OFFERS } from '#config/island';
import { audio, random } from '#engine';
import { Data } from '#game/data/Data';
import { DrumstickBuyType, NYGridType } from '#game/data/tables';
import { formatNum } from '#game/i18n/numberFormat';
import { formatTime } from '#game/i18n/timeFormat';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Board } from '#server/features/island/state';
import type { Player } from '#server/player/Player';
import { headingFor, ONE_BOMB_FROM_THE_END, withBoard } from '#server/testing/bossBoard';
import { secondsToEvent } from '#server/testing/eventDates';
import type { Fault } from '#server/testing/FlakyLine';
import { goodsInRow, goodsUnder, pricesOn, textsUnder } from '#tests/checks/promises';
import { logIn } from '#tests/headless/logIn';
import type { NewYearBossRanksView } from '../NewYearBossRanksView';
import { inBands } from './NewYearBossRanksItem';
import { openBossBoard } from './openBoard';
import { Ring } from './Ring';

/** The answer is lost for good, also when the client sends the request again. */
const LOST: Fault = { forGood: 'cutAnswer' };
const MOST = BOARD.drumsticks.most;
/** The number of turns to play. Set `BOARD_TURNS=3000` for a long run. */
const TURNS = Number(process.env.BOARD_TURNS ?? 150);

async function onBoard(changes: Partial<Board> = {}, setUp?: (player: Player) => void) {
  const game = await logIn({ preset: 'day8', stage: { fps: 10 } });
  const { stage, server } = game;
  const edit = (change: (player: Player) => void) => server.edit('tester', change);
  const isFree = () => !UIView._ins.clickBlock.active;
  const rest = async () => {
    await game.settle();
    await vi.dynamicImportSettled();
    await stage.play(1);
    await stage.until(isFree);
  };
  const tap = async (...names: string[]) => {
    for (const name of names) {
      stage.tap(name);
      await rest();
    }
  };
  const reopen = async () => {
    UIView._ins.destroyView(ViewType.NewYearBossView);
    openBossBoard(new RequestLock());
    await rest();
    await stage.until(() => stage.isOpen(ViewType.NewYearBossView) && isFree());
  };
  stage.time.jump(secondsToEvent('island', server.now(), 1) * 1000);
  await reopen();
  edit((player) => {
    withBoard(player, changes);
    setUp?.(player);
  });
  await reopen();

  const expectBoardOfServer = () => {
    const { cell = 1, cells, life, energy, beaten = 0, fire, fuse } = game.player.island.board ?? {};
    const ring = stage.find('GridNode').getComponent(Ring);
    expect({
      props: ring?.cells.map(({ item }) => (item.isBare ? '' : item.Image.path.split('icon_')[1])),
      walker: [stage.find('walker').x, stage.find('walker').y + 10],
      texts: ['bossLevel', 'life', 'energy', 'drumsticks/held'].map((name) => stage.text(name)),
      markers: [stage.shows('burning'), stage.shows('timeBomb') && stage.text('timeBomb/turns')],
    }).toEqual({
      props: cells,
      walker: [ring?.cell(cell).node.x, ring?.cell(cell).node.y],
      texts: [
        `Lv.${beaten + 1}`,
        String(life),
        expect.stringContaining(`${energy}/20`),
        `${game.player.goods.drumstick ?? 0}/${MOST}`,
      ],
      markers: [fire !== undefined, fuse !== undefined && String(fuse.turns)],
    });
  };
  const closeRewards = async () => {
    await stage.until(() => stage.shows('CommonRewardView/tapToClose'));
    await tap('CommonRewardView/anywhere');
  };
  const takeChest = async () => {
    await stage.play(1);
    const { beaten = 0 } = game.player.island.board ?? {};
    const chest = configFile.beastLevels[beaten - 1];
    expect(stage.text('NewYearBossEndView/level')).toContain(` ${beaten} `);
    expect(goodsUnder(stage.find('NewYearBossEndView'))).toEqual(goodsInRow(chest.rewardType, chest.rewardNum));
    await tap('NewYearBossEndView/claim');
    await closeRewards();
  };
  return Object.assign(game, { edit, rest, tap, reopen, expectBoardOfServer, closeRewards, takeChest });
}

test(`after each of ${TURNS} turns the screen shows the server's board`, { timeout: TURNS * 4000 }, async () => {
  const { stage, edit, tap, expectBoardOfServer, takeChest } = await onBoard();
  let chests = 0;
  for (let turn = 0; turn < TURNS; turn++) {
    if (turn % 100 === 0)
      edit(({ island, goods }) => {
        goods.drumstick = 101;
        if (island.board) island.board.beaten %= 20;
      });
    await tap('start');
    stage.run(random.between(0, 1));
    await tap('start');
    await stage.play(0.5);
    if (stage.isOpen(ViewType.NewYearBossEndView)) {
      chests++;
      await takeChest();
    }
    expectBoardOfServer();
  }
  expect(chests).toBeGreaterThan(3);
});

test('the segment under the pointer is sent, and while the turn plays its finds are not yet counted', async () => {
  const roulette = [
    { num: [1, 4], width: 1 },
    { num: [2, 2], width: 998 },
    { num: [3], width: 1 },
  ];
  const game = await onBoard({ ...headingFor(NYGridType.Spirit), roulette });
  await game.tap('start');
  expect(game.stage.findAll('segment').map((segment) => game.stage.text(segment))).toEqual(['1/4', '2', '3']);
  expect(game.stage.text('overlay')).toMatch(/1 2 3/);
  await game.stage.until(() => Math.abs(game.stage.find('pointer').x) < 300);
  game.stage.tap('start');
  await game.stage.until(() => game.stage.shows('stepCount'));
  expect([game.stage.text('stepCount'), game.stage.text('drumsticks/held')]).toEqual(['2', `5/${MOST}`]);
  await game.rest();
  game.expectBoardOfServer();
});

test('a turn is played whatever the server writes beside an event without details', async () => {
  const game = await onBoard(headingFor(NYGridType.Spirit));
  const change = (data: object) => Object.assign(data, { beastEvent: [{ eventType: 'addDrumstick', extra: '' }] });
  game.line.next(ServerMsg.beast_run, { change });
  await game.tap('start');
  game.stage.tap('start');
  await game.stage.until(() => game.stage.shows('stepCount'));
  await game.rest();
  game.expectBoardOfServer();
});

test('the drumsticks have a red dot while no more of them fit', async () => {
  const game = await onBoard();
  const dots: boolean[] = [];
  for (const drumstick of [MOST - 1, MOST]) {
    game.edit(({ goods }) => Object.assign(goods, { drumstick }));
    await game.reopen();
    dots.push(game.stage.shows('drumsticks/red'));
  }
  expect(dots).toEqual([false, true]);
});

test('a refused turn changes nothing, and a turn whose answer was lost is shown later, with its chest', async () => {
  const game = await onBoard(ONE_BOMB_FROM_THE_END);
  game.line.next(ServerMsg.beast_run, { refuse: ErrorCode.Refused });
  await game.tap('start', 'start');
  expect(game.stage.text('start')).toBe('Start');
  game.expectBoardOfServer();

  game.line.next(ServerMsg.beast_run, LOST);
  await game.tap('start', 'start');
  await game.rest();
  await game.takeChest();
  game.expectBoardOfServer();
  expect(Data.PlayerData.diamond).toBe(game.player.goods.diamond);
});

test.each([
  ['its answer is lost', [LOST], true],
  ['it is refused every time', Array<Fault>(2).fill({ refuse: ErrorCode.Refused }), false],
])('the chest lets the board go on when %s', async (_, faults, isPaid) => {
  const game = await onBoard({ ...ONE_BOMB_FROM_THE_END, life: 50 });
  const before = game.player.goods.diamond;
  game.line.next(ServerMsg.beast_got_reward, ...faults);
  await game.tap('start');
  game.stage.tap('start');
  await game.stage.until(() => game.stage.shows('hurt'));
  expect(game.stage.text('hurt')).toContain(String(Data.NewYearBossData.beastEvent?.[0].extra?.damage));
  await game.rest();
  await game.rest();
  expect(game.stage.text('life')).toBe('0');
  await game.tap('NewYearBossEndView/claim');
  expect([game.stage.isOpen(ViewType.NewYearBossEndView), game.stage.text('start')]).toEqual([false, 'Start']);
  expect([Data.PlayerData.diamond, game.player.goods.diamond]).toEqual(Array(2).fill(before + (isPaid ? 10 : 0)));
});

test('a chest that the tables do not know lets the board go on', async () => {
  const game = await onBoard(ONE_BOMB_FROM_THE_END);
  Data.beastLevelsConfig.shift();
  await game.tap('start', 'start');
  await game.rest();
  expect([game.stage.isOpen(ViewType.NewYearBossEndView), game.stage.text('start')]).toEqual([false, 'Start']);
  game.expectBoardOfServer();
});

test('screens closed at any moment of a winning turn leave no input block, and the store matches the server', async () => {
  const game = await onBoard();
  const volume = audio.musicVolume;
  for (let seconds = 0; seconds < 9; seconds += 0.3) {
    game.edit((player) => withBoard(player, ONE_BOMB_FROM_THE_END));
    await game.reopen();
    game.line.next(ServerMsg.beast_got_reward, { delay: 500 });
    await game.tap('start');
    game.stage.tap('start');
    await game.stage.play(seconds);
    UIView._ins.destroyView(ViewType.NewYearBossView);
    UIView._ins.destroyView(ViewType.NewYearBossEndView);
    expect([UIView._ins.clickBlock.active, audio.musicVolume], `after ${seconds} s`).toEqual([false, volume]);
    await game.rest();
    UIView._ins.destroyView(ViewType.NewYearBossEndView);
    expect(Data.PlayerData.diamond).toBe(game.player.goods.diamond);
    expect(Data.NewYearBossData.beastInfo?.beastLevel).toBe(game.player.island.board?.beaten);
  }
});

test('without a drumstick the shop opens, and what is bought there shows on the board', async () => {
  const price = configFile.beastBuyDrumsticks.find(({ buyType }) => buyType === DrumstickBuyType.Diamond)?.buyNum;
  const { stage, line, tap, closeRewards } = await onBoard({}, ({ goods }) =>
    Object.assign(goods, { drumstick: 0, diamond: price }),
  );
  // Other servers send the new number of drumsticks only in the board's record.
  line.next(ServerMsg.beast_buy_drumstick, { change: (answer) => ({ ...answer, snow: undefined }) });
  const { [DrumstickBuyType.Diamond]: diamonds, [DrumstickBuyType.RMB]: pack } = DRUMSTICK_OFFERS;
  Object.assign(Data.NewYearBossData.beastInfo?.drumstickBuyLimit ?? {}, { [DrumstickBuyType.Ad]: 0 });
  Http._ins.refetchState();
  expect(stage.text('drumsticks/next')).toBe(formatTime(BOARD.drumsticks.refillSeconds * 1000, true));
  await tap('start');
  expect(pricesOn(stage.find('offer2/buy'))).toEqual([String(price)]);
  await tap('offer2/buy');
  await closeRewards();
  expect(Data.PlayerData.diamond).toBe(0);
  expect(['offer2/limit', 'balances/drumstick', 'drumsticks/held'].map((name) => stage.text(name))).toEqual([
    'Limit: 3',
    String(diamonds.count),
    `${diamonds.count}/${MOST}`,
  ]);
  for (const { buyType, rewardNum } of configFile.beastBuyDrumsticks)
    expect(stage.text(`offer${buyType}`)).toContain(`×${rewardNum} `);
  await tap('offer3/buy');
  await stage.until(() => stage.text('drumsticks/held') === `${diamonds.count + pack.count}/${MOST}`);
  expect(stage.text('offer3/limit')).toBe('Limit: 1');
});

test('after a refused upgrade the button still works; the result shows the old and the new damage', async () => {
  const levels = { bomb: 10, fireBomb: 9, timeBomb: 10 };
  const { stage, line, tap } = await onBoard({ levels }, ({ goods }) => Object.assign(goods, { drawing: 4 }));
  expect(stage.shows('NewYearBossView/enhance/red')).toBe(true);
  line.next(ServerMsg.beast_prop_upgrade, { refuse: ErrorCode.Refused });
  await tap('NewYearBossView/enhance', 'NewYearBossUpgradeView/enhance', 'NewYearBossUpgradeView/enhance');
  await stage.until(() => stage.shows('roll/tapToClose'));
  expect(['result/before', 'result/after', 'fireBomb/level'].map((name) => stage.text(name))).toEqual([
    '1500~1100',
    '1800~1300',
    'Lv.9',
  ]);
  expect(stage.text('roll/result')).toContain('Level 9 10 Damage');
  await tap('roll/anywhere');
  await stage.play(0.5);
  expect([stage.text('fireBomb/level'), stage.shows('NewYearBossView/enhance/red')]).toEqual(['Max Level', false]);
});

test('a bomb on the board tells its level, and an enhancement costs as many drawings as the screen says', async () => {
  const levels = { bomb: 10, fireBomb: 10, timeBomb: 3 };
  const { stage, tap } = await onBoard({ levels }, ({ goods }) => Object.assign(goods, { drawing: 9 }));
  stage.tap('grid_5/NewYearDropItem');
  await stage.play(0.5);
  expect(stage.text('NewYearBossView')).toContain('Time Bomb Lv.3 ');
  await tap('NewYearBossView/anywhere');
  await tap('NewYearBossView/enhance');
  const price = Number(stage.text('NewYearBossUpgradeView/price').slice(1));
  await tap('NewYearBossUpgradeView/enhance');
  expect(stage.text('NewYearBossUpgradeView/held')).toBe(String(9 - price));
});

test("a round's outcome waits until the server knows that it was seen, and is shown once", async () => {
  const game = await onBoard();
  game.edit(({ league }) => Object.assign(league, { outcome: { lastLevel: 2, nextLevel: 3, lastRank: 4 } }));
  game.line.next(ServerMsg.beast_read, { refuse: ErrorCode.Refused });
  await game.reopen();
  expect(game.stage.isOpen(ViewType.NewYearBossRanksEndView)).toBe(false);
  await game.tap('ranking');
  await game.stage.until(() => game.stage.isOpen(ViewType.NewYearBossRanksEndView));
  expect(game.stage.text('NewYearBossRanksEndView')).toBe('Gale Zone 4 Promotion to Storm Zone Confirm');
  await game.reopen();
  expect(game.line.count(ServerMsg.beast_read)).toBe(2);
});

test('the chests and the gifts of the ranks are those that will be paid', async () => {
  const { stage, tap } = await onBoard({ beaten: 3 }, ({ league }) => {
    Object.assign(league, { division: 2, best: 3 });
    league.entry = { index: 0, endsAt: Number.MAX_SAFE_INTEGER, score: 1, d: 0 };
  });
  await tap('NewYearBossView/rewards');
  expect([3, 4].map((level) => [stage.shows(`level${level}/got`), stage.shows(`level${level}/now`)])).toEqual([
    [true, false],
    [false, true],
  ]);
  for (const { id, rewardType, rewardNum } of Data.beastLevelsConfig.slice(0, 6)) {
    expect(goodsUnder(stage.find(`level${id}`))).toEqual(goodsInRow(rewardType, rewardNum));
    expect(textsUnder(stage.find(`level${id}`))).toContain(`Lv.${id}`);
  }
  await tap('NewYearBossRwdView/close', 'ranking', 'rank2/gift');
  expect(stage.text('NewYearBossRanksView/division')).toBe('Gale Zone');
  const { list = [] } = stage.view<NewYearBossRanksView>(ViewType.NewYearBossRanksView).data;
  for (const { rank, n, g, zone, score } of list.slice(0, 5))
    expect(textsUnder(stage.find(`rank${rank}`))).toEqual(
      expect.arrayContaining([n, String(g), `Server: ${zone}`, formatNum(score)]),
    );
  const gift = Data.beastRankRewardsConfig.find(({ areaType, ranking }) => areaType === 2 && ranking === 2);
  expect(stage.text('chestTip')).toBe(gift?.rewardNum.join(' '));
  await tap('NewYearBossRanksView/anywhere', 'NewYearBossRanksView/rewards');
  expect([3, 4].map((division) => stage.shows(`division${division}/reached`))).toEqual([true, false]);
  for (const { id, rewardType, rewardNum } of Data.beastMatchRewardsConfig)
    expect(goodsUnder(stage.find(`division${id}`))).toEqual(goodsInRow(rewardType, rewardNum));
});

test('a group shows which ranks are promoted, stay and are demoted', async () => {
  await logIn();
  const card = { u: 1, h: 1, n: '', g: 1, p: 1, t: [], s: [], e: [], score: 1 };
  const bands = (level: number, length: number) =>
    inBands({ level, maxLevel: level, list: Array.from({ length }, (_, i) => ({ ...card, rank: i + 1 })) })
      .map(({ _status, _start, _end }) => `${_start ? '(' : ''}${_status}${_end ? ')' : ''}`)
      .join('');
  expect([bands(1, 3), bands(3, 16), bands(4, 20)]).toEqual([
    '(111)',
    '(1111)22222222222(3)',
    '22222222222222(333333)',
  ]);
});
