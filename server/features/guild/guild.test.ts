import { describe, expect, test } from 'vitest';
import {
  corpsAskBoxs,
  corpsGrades,
  corpsHuntingRankRewards,
  corpsHuntingRewards,
  corpsJoinLimits,
  corpsSignDraws,
  MEDALS,
} from '#config/guild';
import { ChatMsgType, CorpStatus, CorpsMemberPost, JoinType } from '#game/data/Const';
import type { CorpsEntry, CorpsRecord, Enemy, PlayerCard } from '#game/data/records';
import { Trial } from '#game/data/tables/trials';
import type { EndpointKey } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import { deedsToday } from '../../player/deeds';
import type { Push } from '../../service/GameServer';
import { type Fields, TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';
import { addMedals, gradeOf, guildOfPlayer, isComputer } from './Guild';
import { REFUSALS } from './words';

const { Master, Elite, Member } = CorpsMemberPost;
const DAY = 24 * 3600;
const SETTINGS = { flag: 2, icon: 3, notice: '', verify: JoinType.Auto, level: 1 };
/** Of the computer players' guilds, the first is open and the third wants applications. */
const [OPEN, APPROVING] = [10_001, 10_003];

const uidOf = (client: TestClient) => client.player.uid;
const guildOf = (client: TestClient) => client.call<{ corps: CorpsRecord }>('corps_show').corps;
const postOf = (client: TestClient) => guildOf(client).corpsBasic?.position;
const search = (client: TestClient, cid: string | number) =>
  client.call<{ corpsSearchList: CorpsEntry[] }>('corps_search', { cid }).corpsSearchList;

/** Ann leads, Olga is an officer, Bob a member, and Eve stands outside. Nobody else can come in. */
function founded() {
  const ann = new TestClient({ preset: 'day1' }, 'ann');
  const [olga, bob, eve] = ['olga', 'bob', 'eve'].map((name) => ann.another(name, 'day1'));
  const cid = ann.call<{ corps: CorpsRecord }>('corps_create', { ...SETTINGS, name: 'Owls' }).corps.corpsBasic?.id ?? 0;
  for (const member of [olga, bob]) member.call('corps_join', { cid });
  ann.call('corps_update_post', { fid: uidOf(olga), position: Elite });
  ann.call('corps_update', { ...SETTINGS, verify: JoinType.Application });
  const pushes: Push[] = [];
  ann.server.pushes.on('push', (push) => pushes.push(push));
  const heard = (client: TestClient) => pushes.filter(({ uid }) => uid === uidOf(client)).map(({ type }) => type);
  return { ann, olga, bob, eve, cid, heard };
}

describe('rights', () => {
  test('every action needs the right post in the guild, and a refusal changes nothing', () => {
    const { ann, olga, bob, eve, cid } = founded();
    eve.call('corps_join', { cid });
    const leaders: [EndpointKey, Fields][] = [
      ['corps_update', SETTINGS],
      ['corps_rename', { name: 'Mine' }],
      ['corps_update_post', { fid: uidOf(bob), position: Master }],
      ['corps_remove', { fid: uidOf(ann) }],
      ['corps_remove', { fid: uidOf(olga) }],
    ];
    const officers: typeof leaders = [
      ['corps_request_record', {}],
      ['corps_verify_request', { all: true, agree: true }],
      ['corps_remove', { fid: uidOf(bob) }],
    ];
    const members: typeof leaders = [
      ['corps_send', { msg: 'Hello' }],
      ['corps_help', { fid: uidOf(bob) }],
      ...(['corps_member_list', 'corps_ask', 'corps_sign', 'corps_quit', 'corps_hunting_show'] as const).map(
        (endpoint): (typeof leaders)[number] => [endpoint, {}],
      ),
    ];
    const before = guildOf(ann);
    const refusals = (client: TestClient, deeds: typeof leaders) =>
      new Set(deeds.map(([endpoint, fields]) => client.send(endpoint, fields).errmsg));

    expect(refusals(olga, leaders)).toEqual(new Set([REFUSALS.right.en]));
    expect(refusals(bob, [...leaders, ...officers])).toEqual(new Set([REFUSALS.right.en]));
    expect(refusals(eve, [...leaders, ...officers, ...members])).toEqual(new Set([REFUSALS.guild.en]));
    expect(guildOf(ann)).toEqual(before);
  });

  test('chat messages reach the other members, and never an outsider', () => {
    const { ann, olga, bob, eve, cid, heard } = founded();
    bob.call('corps_send', { msg: 'secret%26<b>' });
    expect([ann, olga, bob, eve].map(heard)).toEqual([['corps:chat'], ['corps:chat'], [], []]);
    expect(guildOf(ann).corpsMsgList?.[0]).toMatchObject({ uid: uidOf(bob), msg: 'secret&<b>', at: ann.now });
    expect(JSON.stringify([guildOf(eve), search(eve, cid), eve.call('corps_basic')])).not.toContain('secret');
  });
});

test('every change to a guild is told to its other members at once, and to a member who is removed', () => {
  const { ann, olga, bob, eve, cid, heard } = founded();
  ann.edit(({ goods }) => Object.assign(goods, { diamond: 500 }));
  const settings = { ...SETTINGS, verify: JoinType.Application };
  const everyone = { all: true, agree: true };
  const deeds: [TestClient, EndpointKey, Fields, news: string[]][] = [
    [ann, 'corps_update', { ...settings, flag: 3 }, ['basic']],
    [ann, 'corps_update', { ...settings, notice: 'Hoot' }, ['basic', 'chat']],
    [ann, 'corps_rename', { name: 'Bats' }, ['basic', 'chat']],
    [bob, 'corps_sign', {}, ['medal']],
    [bob, 'corps_ask', {}, ['ask']],
    [ann, 'corps_help', { fid: uidOf(bob) }, ['ask', 'medal']],
    [eve, 'corps_join', { cid }, ['basic']],
    // The push "join" comes with a computer member's greeting.
    [ann, 'corps_verify_request', everyone, ['basic', 'chat', 'join']],
    [ann, 'corps_update_post', { fid: uidOf(bob), position: Elite }, ['basic', 'chat']],
    [ann, 'corps_remove', { fid: uidOf(bob) }, ['ask', 'basic', 'chat']],
  ];
  for (const [client, endpoint, fields, news] of deeds) {
    const before = heard(olga).length;
    client.call(endpoint, fields);
    const told = heard(olga).slice(before).sort();
    expect([endpoint, told]).toEqual([endpoint, news.map((type) => `corps:${type}`)]);
  }
  expect(heard(bob).at(-1)).toBe('corps:remove');
});

test('when a computer member writes in the chat, the other members are told to fetch it', () => {
  const { ann, heard } = founded();
  const bob = ann.another('ben', 'day1');
  for (const client of [ann, bob]) {
    if (client === ann) client.call('corps_quit');
    client.call('corps_join', { cid: OPEN });
  }
  const before = heard(bob).length;
  const said = () => guildOf(bob).corpsMsgList?.filter(({ type }) => type === ChatMsgType.Talk).length ?? 0;
  const lines = said();
  ann.passTime(8 * 3600);
  ann.call('corps_member_list');
  expect([heard(bob).slice(before).includes('corps:join'), said()]).toEqual([true, lines + 1]);
});

describe('coming and going', () => {
  test('founding costs diamonds and needs a free, decent name', () => {
    const { ann, eve } = founded();
    const founder = ann.another('lea', 'day1');
    const { diamond } = eve.player.goods;
    const refusal = (name: string) => eve.send('corps_create', { ...SETTINGS, name }).errmsg;
    expect([' \u200b', 'OWLS', 'pond patrol', 'Admin'].map(refusal)).toEqual(
      [REFUSALS.name, REFUSALS.freeName, REFUSALS.freeName, REFUSALS.suchWords].map(({ en }) => en),
    );
    expect(eve.call('corps_create', { ...SETTINGS, name: 'Bats' }).diamond).toBe(diamond - 500);
    expect(refusal('Cats')).toBe(REFUSALS.secondGuild.en);

    eve.edit((player) => Object.assign(player.goods, { diamond: 400 }));
    const renamed = (name: string) => eve.send('corps_rename', { name }).data?.corpsBasic?.name;
    expect(['Bats', 'OWLS', 'BATS', 'Cats'].map(renamed)).toEqual([undefined, undefined, 'BATS', 'Cats']);
    expect(founder.call('corps_create', { ...SETTINGS, name: 'Bats' }).corps).toBeDefined();
  });

  test('an applicant is let in by an officer and welcomed once, and all other applications end', () => {
    const { ann, olga, eve, cid, heard } = founded();
    const other = ann.another('lea', 'leader');
    for (const id of [cid, guildOf(other).corpsBasic?.id ?? 0]) eve.call('corps_join', { cid: id });
    expect([search(eve, 'owl')[0].status, guildOf(olga).corpsRequestDot]).toEqual([CorpStatus.Applied, 1]);

    olga.call('corps_verify_request', { fid: uidOf(eve), all: false, agree: true });
    expect(heard(eve)).toEqual(['corps:join']);
    expect([guildOf(eve).firstJoinCorps, guildOf(eve).firstJoinCorps, postOf(eve)]).toEqual([1, 0, Member]);
    const { corpsRequestList } = other.call<{ corpsRequestList: PlayerCard[] }>('corps_request_record');
    expect(corpsRequestList.map(({ u }) => u)).not.toContain(uidOf(eve));
  });

  test('a new member sees at once the medals that the guild has earned today', () => {
    const { eve } = founded();
    const { corps } = eve.call<{ corps: CorpsRecord }>('corps_join', { cid: OPEN });
    expect(corps.corpsBasic?.medal).toBeGreaterThan(0);
    expect(guildOf(eve).corpsBasic).toEqual(corps.corpsBasic);
  });

  test('an applicant is told when the guild refuses, and when it is disbanded', () => {
    const { ann, olga, bob, eve, cid, heard } = founded();
    eve.call('corps_join', { cid });
    olga.call('corps_verify_request', { all: true, agree: false });
    expect([heard(eve), search(eve, cid)[0].status]).toEqual([['corps:join'], CorpStatus.CanApply]);

    eve.call('corps_join', { cid });
    for (const client of [bob, ann]) client.call('corps_quit');
    expect(heard(eve)).toEqual(['corps:join', 'corps:join']);
  });

  test('the list of guilds stays as it is, also when one of them has closed, until the player asks for another', () => {
    const { ann, eve, cid } = founded();
    const idsOf = ({ corpsRecommendList = [] }: CorpsRecord) =>
      corpsRecommendList.map(({ corpsBasic }) => corpsBasic.id);
    const shown = idsOf(guildOf(eve));
    expect(shown).toContain(cid);
    ann.call('corps_update', { ...SETTINGS, verify: JoinType.Cannot });
    expect(idsOf(guildOf(eve))).toEqual(shown);
    const others = idsOf(eve.call('corps_refresh'));
    expect(others).not.toContain(cid);
    expect(idsOf(guildOf(eve))).toEqual(others);
  });

  test('a guild that is closed, full or asks for a higher level takes nobody', () => {
    const { ann, eve, cid } = founded();
    const refusalUnder = (settings: Fields) => {
      ann.call('corps_update', { ...SETTINGS, ...settings });
      return eve.send('corps_join', { cid }).errmsg;
    };
    expect([refusalUnder({ verify: JoinType.Cannot }), refusalUnder({ level: 9 })]).toEqual([
      REFUSALS.entry.en,
      REFUSALS.level.en,
    ]);
    eve.edit((player) => Object.assign(player, { level: corpsJoinLimits[8].teamLevel }));
    expect(search(eve, cid)[0].status).toBe(CorpStatus.CanJoin);

    ann.call('corps_update', { ...SETTINGS, verify: JoinType.Application });
    for (let guest = 0; guest < 19; guest++) ann.another(`guest${guest}`, 'day1').call('corps_join', { cid });
    const { corpsBasic, corpsRequestList } = ann.call('corps_verify_request', { all: true, agree: true });
    expect([corpsBasic?.members, corpsRequestList]).toEqual([20, expect.arrayContaining([expect.anything()])]);
    expect(refusalUnder({})).toBe(REFUSALS.room.en);
  });

  test("a computer players' guild approves in a minute", () => {
    const client = new TestClient({ preset: 'day1' });
    client.call('corps_join', { cid: APPROVING });
    client.passTime(59);
    expect(postOf(client)).toBeUndefined();
    client.passTime(1);
    expect(postOf(client)).toBe(Member);
  });

  test("a player who is let in during another request learns of the guild's boss from its answer", () => {
    const client = new TestClient({ preset: 'day1' });
    client.call('corps_join', { cid: APPROVING });
    client.passTime(60);
    expect(client.call('backpack_show').due).toMatchObject({ corpsHuntingInfo: { dot: 1 } });
  });

  test('a player who is still waiting for an approval can found a guild', () => {
    const client = new TestClient({ preset: 'day1' });
    client.call('corps_join', { cid: APPROVING });
    client.passTime(120);
    client.call('corps_create', { ...SETTINGS, name: 'Owls' });
    expect(postOf(client)).toBe(Master);
  });

  test('after a transfer the old leader only leaves the guild; when the new one does, it is disbanded and its name is free', () => {
    const { ann, olga, bob, eve, cid, heard } = founded();
    ann.call('corps_update_post', { fid: uidOf(bob), position: Master });
    ann.call('corps_quit');
    expect([ann, olga, bob].map(postOf)).toEqual([undefined, Elite, Master]);
    bob.call('corps_quit');
    expect([heard(olga).at(-1), postOf(olga), search(eve, cid)]).toEqual(['corps:disband', undefined, []]);
    eve.call('corps_create', { ...SETTINGS, name: 'Owls' });
  });

  test('the leadership goes to an applicant only while the leader stays away', () => {
    const { ann, bob } = founded();
    bob.call('corps_apply_president');
    ann.passTime(2 * DAY);
    guildOf(ann);
    ann.passTime(3 * DAY);
    expect(postOf(bob)).toBe(Member);
    bob.call('corps_apply_president');
    expect([bob, ann].map(postOf)).toEqual([Master, Member]);
  });

  test("when the leader's role is deleted, the officer who was there last takes over, before any plain member", () => {
    const { ann, olga, bob, eve, cid } = founded();
    ann.call('corps_update_post', { fid: uidOf(bob), position: Elite });
    eve.call('corps_join', { cid });
    ann.call('corps_verify_request', { all: true, agree: true });
    for (const officer of [olga, bob]) {
      ann.passTime(DAY);
      guildOf(officer);
    }
    ann.call('zone_delete');
    ann.passTime(DAY);
    const officers = guildOf(eve).corpsMember?.filter(({ post }) => post < Member);
    expect(officers?.map(({ u, post }) => [u, post])).toEqual([
      [uidOf(bob), Master],
      [uidOf(olga), Elite],
    ]);
  });

  test('a guild has four officers at most', () => {
    const client = new TestClient({ preset: 'leader' });
    const plain = guildOf(client).corpsMember?.filter(({ post }) => post === Member) ?? [];
    const promote = ({ u }: { u: number | string }) =>
      client.send('corps_update_post', { fid: u, position: Elite }).errmsg;
    // One of the preset's members is an officer already.
    expect(plain.slice(0, 4).map(promote)).toEqual(['', '', '', REFUSALS.moreOfficers.en]);
  });

  test("an application for the leadership ends when the applicant's role is deleted", () => {
    const { ann, olga, bob } = founded();
    bob.call('corps_apply_president');
    bob.call('zone_delete');
    olga.passTime(3 * DAY);
    expect([olga, ann].map(postOf)).toEqual([Elite, Master]);
  });
});

describe("a member's day", () => {
  test('a player who looks at the list of members appears there as online now', () => {
    const { ann, bob } = founded();
    ann.passTime(240);
    const { corpsMember = [] } = ann.call<CorpsRecord>('corps_member_list');
    const [own, other] = [ann, bob].map((client) => corpsMember.find(({ u }) => u === uidOf(client))?.updateAt ?? 0);
    expect(own - other).toBe(240);
  });

  test('a chest fills with one help of each member and with time, is paid once, and the next has to wait', () => {
    const { ann, olga, bob, heard } = founded();
    // Time has to help also where no computer player is a member.
    const computer = guildOf(ann).corpsMember?.find(({ u }) => isComputer(Number(u)));
    ann.call('corps_remove', { fid: computer?.u ?? 0 });
    const fid = uidOf(bob);
    const [{ boxId }] = bob.call('corps_ask').corpsAskList ?? [];
    const { medal = 0 } = guildOf(ann).corpsBasic ?? {};
    const { corpsAskList = [], corpsBasic } = ann.call('corps_help', { fid });
    expect(corpsAskList.map(({ uid }) => uid)).not.toContain(fid);
    expect(corpsBasic?.medal).toBe(medal + MEDALS.help);
    expect(guildOf(ann).corpsMember?.find(({ u }) => u === uidOf(ann))?.metal, "the helper's own").toBe(MEDALS.help);
    expect([ann, bob].map((client) => client.send('corps_help', { fid }).errmsg)).toEqual([
      REFUSALS.helpNeeded.en,
      REFUSALS.ownHelp.en,
    ]);
    const helps = () => guildOf(olga).corpsAskList?.find(({ uid }) => uid === fid)?.currentTime;
    expect(helps()).toBe(1);
    ann.passTime(600);
    expect([helps(), helps()]).toEqual([2, 2]);
    expect(bob.send('corps_ask_got').errcode).not.toBe(0);

    ann.passTime(3000);
    guildOf(olga);
    expect(heard(bob)).toContain('corps:dot');
    expect(bob.call('corps_ask_got').rewards).toEqual(rewardsOfRow(corpsAskBoxs[boxId - 1]));
    expect([bob.send('corps_ask_got').errcode, bob.send('corps_ask').errmsg]).toEqual([40003, REFUSALS.askYet.en]);
    // The client's count-down may end a second early.
    bob.passTime(7 * 3600 - 1);
    expect(bob.call('corps_ask').corpsAskExist).toBe(1);
  });

  test("the wheel pays once a day, even after a change of guild, and medals raise the guild's level", () => {
    const { ann, olga, bob } = founded();
    const { corpsDrawId, rewards, corpsSignDot } = bob.call('corps_sign');
    const slot = corpsSignDraws.find(({ id }) => id === corpsDrawId);
    expect([Object.values(rewards ?? {}).length, slot !== undefined, corpsSignDot]).toEqual([1, true, 0]);
    expect(deedsToday(bob.player, 'guildSign')).toBe(1);
    bob.call('corps_quit');
    bob.call('corps_join', { cid: OPEN });
    expect(bob.send('corps_sign').errmsg).toBe(REFUSALS.secondSign.en);

    expect(ann.send('corps_hunting_show').errmsg).toBe(REFUSALS.trialYet.en);
    for (const _day of [1, 2]) {
      for (const member of [ann, olga]) member.call('corps_sign');
      ann.passTime(DAY);
    }
    expect(ann.call('corps_hunting_show').corpsHuntingInfo).toMatchObject({ dot: 1, maxHurt: 0 });
    ann.edit(({ uid }, { world }) => {
      const guild = guildOfPlayer(world, uid) ?? expect.unreachable();
      const { grade, medal } = guild;
      addMedals(guild, gradeOf(guild).medal - medal + 5);
      expect(guild).toMatchObject({ grade: grade + 1, medal: 5 });
      addMedals(guild, 1_000_000);
    });
    const { grade, medal, needMedal } = guildOf(ann).corpsBasic ?? {};
    expect([grade, medal]).toEqual([corpsGrades.length, needMedal]);
  });
});

describe('the boss', () => {
  function fight(client: TestClient, h: number, { seconds = 45, logged = h } = {}) {
    client.call('hero_update_troop', { troop: client.player.troop, pt: { 1: 0 } });
    client.passTime(seconds);
    return { h, check: { 601000: [{ type: 1, reduceHp: logged }] }, endedAt: client.now };
  }

  const hunt = (...fought: Parameters<typeof fight>) => fought[0].send('corps_hunting_hurt', fight(...fought));

  test('each box is paid once a week, and the next week has the other boss', () => {
    const client = new TestClient({ preset: 'day3' });
    const { id } = client.call('corps_hunting_show').corpsHuntingInfo ?? {};
    const boxes = corpsHuntingRewards.filter(({ bossType }) => bossType === id);
    const third = boxes[2].damageValue;
    expect(hunt(client, third - 1).data).toMatchObject({ rewards: rewardsOfRows(boxes.slice(0, 2)), new: 1 });
    const { medal } = guildOf(client).corpsBasic ?? {};
    expect(hunt(client, third).data.rewards).toEqual(rewardsOfRow(boxes[2]));
    expect(guildOf(client).corpsBasic?.medal, 'only the first hunt of a day brings medals').toBe(medal);
    expect(client.send('corps_hunting_hurt', { h: third, check: {} }).errcode).toBe(ErrorCode.Silent);
    const weaker = hunt(client, 100).data;
    expect([weaker.rewards, weaker.new, weaker.corpsHuntingInfo?.maxHurt]).toEqual([{}, 0, third]);

    client.passTime(7 * DAY);
    const next = client.call('corps_hunting_show').corpsHuntingInfo;
    expect([next?.id, next?.maxHurt, next?.hurtRewardGot]).toEqual([3 - (id ?? 0), 0, {}]);
    expect(guildOf(client).corpsMember?.find(({ u }) => u === uidOf(client))?.metal).toBe(0);
    expect(client.call('corps_hunting_rank', { type: 1 }).myRank).toMatchObject({ rank: 0, score: 0 });
  });

  test('a hunt that is reported again ends no fight of another mode', () => {
    const client = new TestClient({ preset: 'day3' });
    const trial = { act: Trial.Gold, id: 1 + (client.player.trials.won[Trial.Gold] ?? 0) };
    const { enemyHeroes } = client.call<Enemy>('fam_fight_show', trial);
    const report = fight(client, 5000);
    client.call('corps_hunting_hurt', report);
    client.call('fight_update', { troop: client.player.troop });
    client.passTime(45);
    expect(client.send('corps_hunting_hurt', report).errcode).toBe(ErrorCode.Silent);
    const won = { ...trial, win: true, check: wonLog(enemyHeroes.heroes) };
    expect(client.call('fam_fight_end', won).flag).toBe(0);
  });

  test('damage that cannot have been dealt is refused', () => {
    const client = new TestClient({ preset: 'day3' });
    const withoutStart = client.send('corps_hunting_hurt', { h: 1, check: { 601000: [{ reduceHp: 1 }] } });
    const doubted = [
      hunt(client, 1e6, { seconds: 1 }),
      hunt(client, 1e9, { seconds: 3600 }),
      hunt(client, 1e5, { logged: 5 }),
    ];
    expect([withoutStart, ...doubted].map(({ errmsg }) => errmsg)).toEqual(Array(4).fill(REFUSALS.suchDamage.en));
  });

  test("each day's rank is mailed once to those who have fought in that week, also while they are away", () => {
    const hunter = new TestClient({ preset: 'day3' });
    const idler = hunter.another('idler', 'day3');
    hunter.call('corps_quit');
    hunter.call('corps_join', { cid: APPROVING });
    hunter.passTime(60);
    const rank = hunt(hunter, 50_000).data.corpsHuntingInfo?.corpsRank;
    const [row] = corpsHuntingRankRewards.filter(({ ranking: [first, last] }) => first === 6 && last === 10);
    expect(rank, 'the last one that this reward goes to').toBe(10);
    const mailOf = (client: TestClient) => {
      guildOf(client);
      return client.player.mailbox.mails.filter(({ rewards }) => rewards.legionCoin).map(({ rewards }) => rewards);
    };
    hunter.passTime(2 * DAY);
    expect([mailOf(idler), mailOf(hunter)]).toEqual([[], Array(2).fill(rewardsOfRow(row))]);
    hunter.passTime(30 * DAY);
    expect(mailOf(hunter)).toHaveLength(7);
  });
});
