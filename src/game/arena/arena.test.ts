/** The arena's screens against the real server. */
import { expect, test, vi } from 'vitest';
import { configFile } from '#config/index';
import { Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { ArenaPlayerInfoView } from '#game/common/players';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { Side } from '#game/data/records';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { expectStoreInStep } from '#tests/checks/inStep';
import { textsUnder } from '#tests/checks/promises';
import { logIn } from '#tests/headless/logIn';
import type { ArenaEnemyView } from './ArenaEnemyView';
import type { ArenaRecordInfoItem } from './ArenaRecordInfoItem';
import type { ArenaRecordInfoView } from './ArenaRecordInfoView';
import type { ArenaRecordView } from './ArenaRecordView';
import { timeText } from './season';

async function inArena(setUp?: (player: Player) => void) {
  const game = await logIn({ preset: 'day3', setUp });
  const { stage } = game;
  const rest = async (seconds = 1) => {
    await game.settle();
    await vi.dynamicImportSettled();
    await stage.play(seconds);
  };
  const tap = async (...names: string[]) => {
    for (const name of names) {
      stage.tap(name);
      await rest();
    }
  };
  await stage.open(ViewType.PKView);
  await stage.play(1);
  await tap('PKView/arena');
  await rest();
  return Object.assign(game, { tap, rest });
}

test('a cancelled search shows no opponent; without a ticket, "Fight" offers tickets first', async () => {
  const { stage, server, tap, rest } = await inArena();
  server.edit('tester', ({ arena }) => Object.assign(arena.today, { fights: 3 }));
  expect(stage.text('ArenaMainView/time')).toMatch(/^Season Countdown/);
  await tap('ArenaMainView/challenge', 'ArenaSearchView/cancel');
  await rest(3);
  expect(stage.isOpen(ViewType.ArenaEnemyView)).toBe(false);

  await tap('ArenaMainView/challenge');
  await rest(2);
  await tap('ArenaEnemyView/fight', 'ArenaTicketView/redeem');
  expect(stage.text('exchange/limit')).toBe('Limit: 4');
  await rest(1);
  await tap('CommonRewardView/anywhere');
  Data.ArenaData.buyTicketCnt = 0;
  await tap('ArenaTicketView/buy');
  expect(stage.toasts, 'a pack that is sold out is not paid for').toEqual(['No enough chances']);
  await tap('ArenaTicketView/close');
  // One ticket is enough for a fight.
  Data.ArenaData.arenaTickets = 1;
  await tap('ArenaEnemyView/fight');
  expect(stage.isOpen(ViewType.FightView)).toBe(true);
});

test('an opponent shows his equipment, also where the server sends only its levels', async () => {
  const { stage, line, tap, rest } = await inArena();
  const change = (offer: object) => {
    const { enemyHeroes }: { enemyHeroes?: Side } = offer;
    for (const hero of enemyHeroes?.heroes ?? []) Object.assign(hero, { equip: [{ pos: 1, level: 25 }] });
    return offer;
  };
  line.next(ServerMsg.arena_fight_show, { change });
  await tap('ArenaMainView/challenge');
  await rest(2);
  const marks = stage.findAll('ArenaEnemyView/equipment').filter((mark) => mark.activeInHierarchy);
  expect(marks.map((mark) => mark.getComponent(Sprite)?.path)).toContain('images/commonItem/hero/equip_quality_3');
});

test('after the free searches, another opponent costs gold', async () => {
  const { stage, server, tap, rest } = await inArena();
  const offer = () => stage.view<ArenaEnemyView>(ViewType.ArenaEnemyView);
  await tap('ArenaMainView/challenge');
  await rest(2);
  expect(offer().freeNodeC.active).toBe(true);
  server.edit('tester', ({ arena }) => Object.assign(arena.today, { changes: 99 }));
  await tap('ArenaEnemyView/change');
  await rest(2);
  const price = offer().data.refreshCost;
  expect([price > 0, offer().freeNodeC.active]).toEqual([true, false]);
  for (const [gold, searches] of [
    [price - 1, false],
    [price, true],
  ] as const) {
    Data.PlayerData.gold = gold;
    await tap('ArenaEnemyView/change');
    expect(stage.isOpen(ViewType.ArenaSearchView)).toBe(searches);
  }
});

test('a refused search goes on until it is cancelled', async () => {
  const { stage, line, tap, rest } = await inArena();
  line.next(ServerMsg.arena_fight_show, { refuse: 40001 });
  await tap('ArenaMainView/challenge');
  await rest(5);
  expect([stage.isOpen(ViewType.ArenaSearchView), stage.isOpen(ViewType.ArenaEnemyView)]).toEqual([true, false]);
  await tap('ArenaSearchView/cancel');
  expect(stage.isOpen(ViewType.ArenaSearchView)).toBe(false);
});

test('a fight takes its ticket at the start; its result and the record tell the points and who still stood', async () => {
  const { stage, server, tap, rest } = await inArena((player) => {
    player.level = 150;
    player.goods.arenaTicket = 2;
  });
  server.edit('tester', ({ arena }) => Object.assign(arena.today, { fights: 99 }));
  await tap('ArenaMainView/challenge');
  await rest(2);
  await tap('ArenaEnemyView/fight');
  await rest(3);
  await tap('FightView/start');
  expect(Data.ArenaData.arenaTickets).toBe(1);
  await stage.until(() => stage.shows('own/change'), 240);
  const [gained, lost] = ['own', 'other'].map((side) => stage.text(`${side}/change`));
  const points = ['own', 'other'].map((side) => stage.text(`${side}/points`));
  const otherTexts = textsUnder(stage.find('other'));
  expect([gained, lost]).toEqual([expect.stringMatching(/^\(\+\d+\)$/), expect.stringMatching(/^\(-\d+\)$/)]);
  await rest();
  await tap('confirm', 'ArenaMainView/record');
  expect(`(${stage.text('fight1/points')})`).toBe(gained);
  await tap('fight1');
  const { SelfItem, OtherItem } = stage.view<ArenaRecordInfoView>(ViewType.ArenaRecordInfoView);
  expect(points).toEqual([SelfItem, OtherItem].map(({ data }) => String(data.ps)));
  expect(otherTexts).toContain(String(OtherItem.data.tg));
  const areDown = ({ teamList }: ArenaRecordInfoItem) => teamList.map(({ data }) => data.isDie);
  expect([areDown(SelfItem), areDown(OtherItem)]).toEqual([Array(5).fill(false), Array(5).fill(true)]);
});

test('a promotion is shown once, and the badge on the main screen changes when the promotion is closed', async () => {
  const game = await inArena(({ arena }) => Object.assign(arena, { score: 1000 }));
  const { stage, server, tap, rest } = game;
  const closeFight = () => {
    EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, true);
    return rest().then(() => rest());
  };
  server.edit('tester', ({ arena }) => Object.assign(arena, { score: 2250 }));
  Data.ArenaData.arenaGrade = 10;
  await closeFight();
  expect([stage.text('ArenaBadgeUpView/badgeName'), stage.text('ArenaMainView/badgeName')]).toEqual([
    'Emperor',
    'Trainee',
  ]);
  await tap('ArenaBadgeUpView/anywhere');
  expect(stage.text('ArenaMainView/badgeName')).toBe('Emperor');
  await closeFight();
  expect(stage.isOpen(ViewType.ArenaBadgeUpView)).toBe(false);
});

test('a new season is announced, and the record of shown promotions starts again', async () => {
  const { stage, player } = await inArena((player) => {
    player.createdAt -= 20 * 86_400_000;
    player.arena.score = 1000;
    player.clientData[Const.ARENA_ACTIVITY_BADGE_RECORD] = 7;
  });
  expect(stage.shows('ArenaBadgeUpView/newSeason')).toBe(true);
  expect(player.clientData).toMatchObject({ 32000: Data.ArenaData.seasonGrade, 32100: 1 });
});

test('an attack lights the dot of the record until it is read, whichever answer reports it', async () => {
  const { stage, tap, rest } = await inArena();
  const isLit = () => stage.shows('record/red');
  const before = isLit();
  stage.time.jump(24 * 3_600_000);
  Http._ins.getReq(ServerMsg.backpack_show, '');
  await rest();
  expect([before, isLit()]).toEqual([false, true]);
  await tap('ArenaMainView/back');
  expect(stage.shows('PKView/arena/red')).toBe(true);
  await tap('PKView/arena', 'ArenaMainView/record');
  expect([stage.isOpen(ViewType.ArenaRecordView), isLit()]).toEqual([true, false]);
  const ages = stage.view<ArenaRecordView>(ViewType.ArenaRecordView).RecordList.listData.map(({ c }) => c);
  expect(ages.length).toBeGreaterThan(1);
  expect(ages, 'the newest first').toEqual(ages.toSorted((a, b) => a - b));
});

test('the defence is saved only with five heroes, and neither it nor its pet touches the main troop', async () => {
  const game = await inArena();
  const { stage, tap } = game;
  const before = structuredClone([Data.HeroData.troop, Data.PetTeamTroop]);
  const { troop } = game.player;
  const cells = () => stage.find('heroList/content').children.map(({ name }) => Number(name.replace('hero', '')));
  await tap('ArenaMainView/lineup');
  const [leaver] = troop;
  const joiner = cells().find((id) => !troop.includes(id)) ?? 0;
  await tap(`heroList/hero${leaver}`, 'ArenaTroopView/start');
  expect(stage.toasts).toContain('Fewer than 5 heroes are deployed.');

  const gap = troop.indexOf(leaver) + 1;
  expect(stage.shows(`ArenaTroopView/slot${gap}`)).toBe(false);
  await tap(`heroList/hero${joiner}`);
  expect(stage.shows(`ArenaTroopView/slot${gap}`)).toBe(true);

  await tap('ArenaTroopView/pet');
  // The first pet, which is the main troop's, is chosen already.
  const pet = stage.find('pets/content').children[1].name;
  await tap(pet, 'petPicker/confirm');
  game.line.next(ServerMsg.arena_save_troop, { delay: 1000 });
  stage.tap('ArenaTroopView/start');
  await stage.play(0.5);
  await tap('ArenaTroopView/start');
  expect(stage.toasts).toEqual(['Saved']);
  const saved = { troop: troop.with(troop.indexOf(leaver), joiner), pet: Number(pet.replace('pet', '')) % 1000 };
  expect(game.player.arena.defence).toEqual(saved);
  expect(Data.ArenaSaveTroop).toEqual(saved.troop);
  expectStoreInStep(Data, game);
  expect([Data.HeroData.troop, Data.PetTeamTroop]).toEqual(before);

  await tap('ArenaMainView/lineup', 'ArenaTroopView/start');
  expect(game.player.arena.defence, 'saved as it was shown').toEqual(saved);
});

test('a defence whose saving got no answer is in the editor after a re-sync', async () => {
  const { server, player, rest } = await inArena();
  const troop = player.troop.toReversed();
  server.edit('tester', ({ arena }) => Object.assign(arena.defence, { troop }));
  Http._ins.refetchState();
  await rest();
  expect(Data.ArenaSaveTroop).toEqual(troop);
});

test("a badge's reward can still be claimed when the badge itself is lost again", async () => {
  const { stage, tap } = await inArena(({ arena }) => Object.assign(arena, { score: 1000, bestBadge: 2, claimed: [] }));
  await tap('ArenaMainView/rewards');
  expect(stage.shows('badge2/claim')).toBe(true);
  const next = configFile.arenaRankRewards[Data.ArenaData.arenaGrade];
  expect(textsUnder(stage.find('ArenaRewardView'))).toContain(`1000/${next.fraction}`);
});

test.each([
  ['day', 'tab1', configFile.arenaDayRewards, 'dayCountDown'],
  ['season', 'tab2', configFile.arenaWeekRewards, 'countdown'],
] as const)("the %s's prizes stand in its own tab, with the time until they are paid", async (...row) => {
  const [, tab, [{ rewardNum }], countdown] = row;
  const { stage, tap } = await inArena();
  // The first place of the range from 4 to 10.
  Global.arenaData = { ...Global.arenaData, rank: 4 };
  Object.assign(Data.ArenaData, { dayCountDown: 5000, countdown: 500_000 });
  await tap('ArenaMainView/rewards', `ArenaRewardView/${tab}`);
  expect(textsUnder(stage.find('ranks/from1'))).toEqual(expect.arrayContaining(rewardNum.map(String)));
  expect([3, 4, 11].map((first) => stage.shows(`ranks/from${first}/own`))).toEqual([false, true, false]);
  expect(stage.text('ArenaRewardView/time')).toContain(timeText(Data.ArenaData[countdown]));
});

test("another player's card opens the page of each hero, and the player can be reported once, with a reason", async () => {
  const { stage, tap, rest, serverLog } = await inArena();
  await tap('ladder/rank1', 'ArenaPlayerInfoView/report', 'reason2', 'GratitudeView/report');
  expect(serverLog.at(-1)).toContain('for reason 2');
  await rest(2);
  await tap('ArenaPlayerInfoView/report');
  expect(stage.toasts).toEqual(['You have reported this player.']);
  await tap('ArenaPlayerInfoView/hero1');
  await rest();
  expect(stage.view<{ data: object }>(ViewType.HeroInfoView).data).toMatchObject({ isOther: true, showListType: 4 });
});

test("each hero on another player's card has his own stars and equipment", async () => {
  const { stage } = await inArena();
  const [t, s, e] = [
    [101, 0, 102, 302, 104],
    [3, 0, 1, 7, 2],
    [[9], [], [0, 12], [], [45]],
  ];
  await stage.open(ViewType.ArenaPlayerInfoView, { u: 7, h: 101, n: 'Ann', g: 40, p: 5000, t, s, e });
  const shown = stage.view<ArenaPlayerInfoView>(ViewType.ArenaPlayerInfoView).teamList.map(({ data }) => data);
  expect(shown.map(({ id, star, equip }) => [id, star, equip])).toEqual(t.map((id, slot) => [id, s[slot], e[slot]]));
});
