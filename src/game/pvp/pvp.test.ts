import { expect, test, vi } from 'vitest';
import { isReachable } from '#engine/locate';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import type { PinnacleChallenge } from '#game/data/records';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ErrorCode } from '#game/network/envelope';
import { ServerMsg } from '#game/network/ServerMsg';
import { challengesLeft } from '#server/features/pinnacle/state';
import type { Player } from '#server/player/Player';
import { isWritten, textsUnder } from '#tests/checks/promises';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { logIn } from '#tests/headless/logIn';
import type { PvpFightPreView } from './PvpFightPreView';
import type { PvpPlayerInfoView } from './PvpPlayerInfoView';
import type { PvpTowerView } from './PvpTowerView';
import tile from './pvp.tile';
import { blockingLock } from './requests';

async function enter(setUp?: (player: Player) => void, begin = logIn) {
  const game = await begin({ preset: 'day3', setUp, stage: { fps: 15 } });
  const { stage } = game;
  async function tap(...names: string[]) {
    for (const name of names) {
      await stage.until(() => stage.shows(name), 400);
      await stage.play(0.5);
      stage.tap(name);
      await game.settle();
    }
    await stage.play(0.5);
  }
  async function challenge() {
    await tap('PvpMainView/challenge', 'floor2/fight');
    await stage.until(() => stage.shows('FightView/order') && !stage.shows('startBanner'), 400);
  }
  const sent = (path: string) => new URLSearchParams(game.line.sent.findLast((one) => one.path === path)?.body);
  tile.open(blockingLock());
  return { game, stage, tap, sent, challenge };
}

/** Gives the player three teams of two heroes, far stronger than the lowest places of the ladder. */
function strong(player: Player) {
  const ids = player.heroes.map(({ uuid }) => uuid);
  const troops = [0, 2, 4].map((first) => [ids[first], 0, ids[first + 1], 0, 0]);
  player.level = 150;
  player.pinnacle.attack = { troops, pets: [player.kennel.board.find(Boolean) ?? 0] };
}

test('a new order moves the heroes but not the pets, and all three rounds are reported with their survivors', async () => {
  const { game, stage, tap, sent, challenge } = await enter(strong);
  const { troops, pets } = game.player.pinnacle.attack;
  await challenge();
  await tap('FightView/order');
  const { otherHeroes, data } = stage.view<PvpFightPreView>(ViewType.PvpFightPreView);
  expect(otherHeroes.map(({ cards }) => cards.map((card) => card.data.id))).toEqual(
    data.enemyData.enemyTeam.map(({ troop }) => troop),
  );
  stage.drag('listbg3', 'listbg1');
  await tap('PvpFightPreView/save');
  // The tab of the last team is open.
  expect(stage.shows(`hero${troops[0][0]}/deployed`)).toBe(true);
  await tap('team1', 'FightView/start');
  expect(game.line.count(ServerMsg.pinnacle_fight_start), 'only the tab of the last team begins the match').toBe(0);
  // The button has new words now, and takes no tap for a moment.
  await stage.play(1);
  game.line.next(ServerMsg.pinnacle_fight_end, {
    change: (end) => ({ ...(end as object), rAdd: 3, sAdd: 40, hrAdd: 5 }),
  });
  await tap('FightView/start');
  expect(game.player.pinnacle.attack).toEqual({ troops: troops.toReversed(), pets: [pets[0], 0, 0] });

  await stage.until(() => stage.shows('won/statistics'), 400);
  expect(['place', 'income', 'best'].map((fact) => stage.text(`won/${fact}`))).toEqual([
    expect.stringContaining('+3'),
    expect.stringContaining('+40'),
    expect.stringContaining('5'),
  ]);
  await tap('won/statistics');
  const report = sent(ServerMsg.pinnacle_fight_end);
  expect([report.get('record'), report.get('alive'), report.get('eAlive')]).toEqual(
    [[1, 1, 1], troops.flat().map((id) => Number(id > 0)), new Array(15).fill(0)].map((list) => `[${list}]`),
  );
  expect(Object.keys(JSON.parse(report.get('check') ?? ''))).toHaveLength(15);
  expect(stage.text('PvpRecordInfoView/score')).toBe('3:0');
  await tap('round2/view');
  expect(stage.isOpen(ViewType.BattleResult1)).toBe(true);
});

test("a newcomer's first visit lights the dot of the lowest stage's reward", async () => {
  const { stage, tap } = await enter(({ pinnacle }) => Object.assign(pinnacle, { best: 0 }));
  await tap('PvpMainView/help');
  expect(stage.shows('rewards/red')).toBe(true);
});

test('each stage up to the best one ever reached has a reward to claim', async () => {
  const { stage, tap } = await enter(({ pinnacle }) => Object.assign(pinnacle, { best: 90 }));
  await tap('PvpMainView/rewards');
  expect([1, 2, 3, 4].map((row) => stage.text(`stage${row}/claim`))).toEqual(['Claim', 'Claim', 'Claim', 'Incomplete']);
});

test('red dots mark the record until it is read, and the chest until it is emptied', async () => {
  const { stage, tap } = await enter(({ pinnacle }) => {
    pinnacle.hasUnseenMatch = true;
    pinnacle.box.coins = 1e6;
  });
  for (const [button, screen] of [
    ['chest', ViewType.CommonRewardView],
    ['record', ViewType.PvpRecordView],
  ] as const) {
    const isLit = () => stage.shows(`PvpMainView/${button}/red`);
    await stage.until(isLit);
    await tap(`PvpMainView/${button}`);
    expect([stage.isOpen(screen), isLit()]).toEqual([true, false]);
    UIView._ins.destroyView(screen);
  }
});

test('the chest glows as soon as it is full', async () => {
  const { stage } = await enter();
  await stage.until(() => stage.shows('PvpMainView'));
  const { ceil = 0 } = Data.PvpMainData;
  const glowsWith = (store: number) => {
    Data.PvpMainData.store = store;
    EventCenter.dispatchEvent(EventConst.PVP_UPDATE_MAIN);
    return stage.shows('PvpMainView/full');
  };
  expect([ceil - 1, ceil].map(glowsWith)).toEqual([false, true]);
});

test("a player's first challenge shows a pointing hand, and needs a hero in each team", async () => {
  const { stage, tap, challenge } = await enter();
  await challenge();
  expect([stage.shows('PvpFightSelHeroFinger'), stage.text('start')]).toEqual([true, 'Next']);
  await tap('start');
  expect([stage.shows('PvpFightSelHeroFinger'), stage.toasts]).toEqual([false, ['At least one hero per team']]);
});

test('a win that does not count says so, and leaves the rank as it was', async () => {
  const { game, stage, tap, challenge } = await enter(strong);
  await challenge();
  const { rank } = Data.PvpMainData;
  const onEvent = vi.fn();
  game.line.next(ServerMsg.pinnacle_fight_end, { change: () => ({ status: 1, gold: 1 }) });
  await tap('start');
  EventCenter.onEvent(EventConst.GET_NEW_HERO, onEvent, onEvent);
  await stage.until(() => stage.shows('won/void'), 400);
  EventCenter.offOwner(onEvent);
  expect([Data.PvpMainData.rank, Data.PlayerData.gold === 1, onEvent.mock.calls]).toEqual([rank, false, []]);
});

test('a team that the opponent has left empty loses its round, but one round does not win the match', async () => {
  const { game, stage, tap, sent, challenge } = await enter((player) => {
    strong(player);
    player.level = 1;
  });
  const empty = { heroes: [], troop: [0, 0, 0, 0, 0] };
  game.line.next(ServerMsg.pinnacle_fight_show, {
    change: (data) => {
      const { enemyTeam } = data as PinnacleChallenge;
      return { ...(data as object), enemyTeam: enemyTeam.with(1, { ...enemyTeam[1], ...empty }) };
    },
  });
  await challenge();
  await tap('start');
  await stage.until(() => stage.shows('lost'), 400);
  expect(sent(ServerMsg.pinnacle_fight_end).get('record')).toBe('[0,1,0]');
  const shields = [1, 2, 3].flatMap((round) => [`mine${round}`, `other${round}`]);
  expect(shields.filter((shield) => stage.shows(`${shield}/broken`))).toEqual(['mine1', 'other2', 'mine3']);
});

test('a match whose answers were all lost still ends with its real result', async () => {
  const { game, stage, tap, challenge } = await enter(strong);
  await challenge();
  game.line.next(ServerMsg.pinnacle_fight_end, { forGood: 'cutAnswer' });
  await tap('start', 'trouble/retry', 'win/anywhere');
  expect([game.player.deeds.pinnacleFight, stage.isOpen(ViewType.PvpMainView)]).toEqual([1, true]);
  await tap('PvpMainView/record');
  expect([stage.text('match0/outcome'), stage.shows('match0/defended')]).toEqual(['Win', false]);
});

test('a win that could not be sent changes the open ladder when the connection is back', async () => {
  const { game, stage, tap, challenge } = await enter(strong, enterMainScene);
  await challenge();
  const { rank = 0 } = Data.PvpMainData;
  await tap('start');
  game.line.down = true;
  await stage.until(() => stage.shows('trouble/leave'), 400);
  stage.tap('trouble/leave');
  await stage.play(120);
  game.line.down = false;
  await stage.until(() => Number(Data.PvpMainData.rank) < rank);
  expect(game.player.deeds.pinnacleFight).toBe(1);
});

test("after a refresh the new opponents show even without the player's own entry, and the button waits", async () => {
  const { game, stage, tap } = await enter();
  await tap('PvpMainView/challenge');
  expect(['floor2/fight', 'floor3/here', 'floor3/fight'].map((name) => stage.shows(name))).toEqual([true, true, false]);
  await tap('floor2/player');
  const { troops } = stage.view<PvpPlayerInfoView>(ViewType.PvpPlayerInfoView).data;
  const texts = textsUnder(stage.find('PvpPlayerInfoView'));
  expect(
    troops.filter((team) => !isWritten(team?.p ?? 0, texts)),
    'teams whose power is missing',
  ).toEqual([]);
  await tap('PvpPlayerInfoView/close');
  expect(stage.text('challenges')).toBe(`Challenge: ${challengesLeft(game.player)}`);
  game.line.next(ServerMsg.pinnacle_defend_show, { refuse: ErrorCode.Silent });
  await tap('refresh', 'refresh');
  expect([stage.shows('floor3'), stage.text('refresh')]).toEqual([false, '(3)Refresh']);

  Data.PvpMainData.fightCnt = 0;
  await tap('floor2/fight');
  const [{ buyDiamond, buyNum }] = Data.pinnacleBuyCntsConfig;
  const offer = textsUnder(stage.find('PvpFightTipView'));
  expect(
    [buyDiamond, buyNum].filter((number) => !isWritten(number, offer)),
    'missing in the offer',
  ).toEqual([]);
});

test('whoever taps "Challenge" again on a slow line still meets the players whom the rows show', async () => {
  const { game, stage } = await enter();
  await stage.until(() => stage.shows('PvpMainView/challenge'));
  game.line.goBad(1, [{ delay: 3000 }]);
  for (const seconds of [5.7, 1]) {
    stage.tap('PvpMainView/challenge');
    await stage.play(seconds);
  }
  await game.settle();
  const { list } = stage.view<PvpTowerView>(ViewType.PvpTowerView).data;
  const { offers } = game.player.pinnacle;
  expect(list.slice(0, offers.length).map(({ uid }) => uid)).toEqual(offers.map(({ uid }) => uid));
});

test('defence teams swap with their pets; Cancel and a closed editor leave what was saved', async () => {
  const { game, stage, tap } = await enter();
  await tap('lineup', 'team1/edit', 'PvpTroopView/pet');
  const [pet] = stage.findAll('petPicker/content')[0].children;
  const powerBefore = stage.text('PvpTroopView/power');
  await tap(pet.name, 'petPicker/confirm');
  expect(stage.text('PvpTroopView/power')).not.toBe(powerBefore);
  await tap('PvpTroopView/start');
  const saved = game.player.pinnacle.defence;
  expect(saved.pets.map(Boolean)).toEqual([true, false, false]);

  await tap('team1/edit', 'PvpTroopView/reset', 'PvpTroopView/start');
  expect(stage.toasts.at(-1)).toBe('At least one hero per team');
  await tap('PvpTroopView/back', 'adjust', 'team1/sort', 'team2/to', 'PvpTroopTipView/cancel');
  await tap('adjust', 'team1/sort', 'team3/to', 'PvpTroopTipView/save');
  expect(game.player.pinnacle.defence).toEqual({ troops: saved.troops.toReversed(), pets: saved.pets.toReversed() });

  game.line.next(ServerMsg.pinnacle_defend_save, { refuse: ErrorCode.Silent });
  await tap('adjust', 'team1/sort', 'team3/to', 'PvpTroopTipView/save');
  expect(Data.PvpDefenseTeamTroop).toEqual(saved.troops);
  await tap('PvpTroopTipView/close');
  expect(Data.PvpDefenseTeamTroop).toEqual(saved.troops.toReversed());
});

test('a tap on the header of the ladder does not reach the island behind it', async () => {
  const { stage } = await enter();
  await stage.until(() => stage.shows('PvpMainView'), 400);
  await stage.play(1);
  expect(['island2/sign', 'island3/sign'].map((sign) => isReachable(stage.find(sign)))).toEqual([true, false]);
});
