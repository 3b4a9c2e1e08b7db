import { describe, expect, test, vi } from 'vitest';
import { GUILD_CONSTS, MEDALS } from '#config/guild';
import { clock, RichText } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import type { Fight } from '#game/battle/rules/Fight';
import { getCorpsJoinLimits } from '#game/common/utils/wordedLookups';
import { CorpsMemberPost, JoinType } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getCorpsHelpByUid } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import type { ChatMessage, CorpsRecord } from '#game/data/records';
import type { FightScreen } from '#game/fight/FightScreen';
import { formatNum } from '#game/i18n/numberFormat';
import { timeAgo } from '#game/i18n/timeFormat';
import { ExBaseList } from '#game/module/ExBaseList';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { handlePush } from '#game/network/pushes';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { type Guild, type GuildContext, guildOfPlayer, type Member, memberOf } from '#server/features/guild/Guild';
import { appoint, removeMember } from '#server/features/guild/membership';
import type { PresetName } from '#server/player/presets';
import type { Fault } from '#server/testing/FlakyLine';
import { TestClient } from '#server/testing/TestClient';
import { isLit, textsUnder } from '#tests/checks/promises';
import { isOnScreen } from '#tests/headless/buttons';
import { corpsBasicWith, messageWith } from '#tests/headless/corps';
import { deliverPushes } from '#tests/headless/deliverPushes';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { CorpsBanner } from './Banner';
import { CorpsBossBoxItem } from './boss/CorpsBossBoxItem';
import { CorpsBossRewardRankItem } from './boss/CorpsBossRewardRankItem';
import { boxesOf } from './boss/hunt';
import type { CorpsBossRankView } from './CorpsBossRankView';
import type { CorpsInfoView } from './CorpsInfoView';
import { chat } from './chat/CorpsChatProxy';
import { CorpsApplyItem } from './members/CorpsApplyItem';

const { ChatProxy, ChatMsgData } = chat;
const GUILD_THAT_ADMITS_ALL = 10_001;

async function openTab(preset: PresetName) {
  const game = await enterMainScene({ preset });
  /** Taps one control after another, and waits each time for the requests and for the screen that opens. */
  const tap = async (...names: string[]) => {
    for (const name of names) {
      await game.stage.until(() => game.stage.shows(name));
      await game.stage.play(0.6);
      game.stage.tap(name);
      await game.settle();
    }
    await game.stage.play(0.6);
  };
  await tap('btn_soon');
  return Object.assign(game, { tap });
}

describe('the chat store', () => {
  test.each([
    ['a|emoji3|b', "a<img src='images/corps/emoji/chat_emoji_3' width=30 height=30/>b"],
    ['emoji16|xemoji3|a', 'emoji16xemoji3a'],
    ['<img src="x"/>&', '&lt;img src="x"/&gt;&amp;'],
    ['<|color=#f00>', '&lt;color=#f00&gt;'],
  ])('turns only emoji codes into markup: %s', (msg, markup) => expect(ChatProxy.getContent(msg)).toBe(markup));

  test('shows the newest hundred messages, with the time over the oldest and wherever it reads differently', async () => {
    await enterMainScene();
    const secondsAgo = (seconds: number) => messageWith({ at: clock.now() - 1000 * seconds });
    const corpsMsgList = Array.from({ length: 150 }, (_, index) => secondsAgo(index < 50 ? 70 : 7200 + index));
    Data.CorpsData = { corpsBasic: corpsBasicWith(), corpsMsgList };
    const timeLines = () => ChatMsgData.corpsChatList.flatMap(({ showTimeLine }, index) => (showTimeLine ? index : []));
    ChatProxy.updateCorpsMsgList();
    expect(timeLines()).toEqual([49, 99]);
    for (const seconds of [65, 5]) ChatProxy.addCorpsMsg(secondsAgo(seconds));
    expect([timeLines(), ChatMsgData.corpsChatList.length, corpsMsgList.length]).toEqual([[0, 51, 99], 100, 152]);
  });

  test('goes on showing the time after a message of the player on a server that writes seconds', async () => {
    const { stage } = await enterMainScene();
    Data.CorpsData = { corpsBasic: corpsBasicWith(), corpsMsgList: [] };
    ChatProxy.updateCorpsMsgList();
    ChatProxy.addCorpsMsg(ChatProxy.getChatMsgData('Hello'));
    stage.time.jump(3_600_000);
    ChatProxy.addCorpsMsg(messageWith({ at: Math.floor(clock.now() / 1000) }));
    expect(ChatMsgData.corpsChatList.map(({ showTimeLine }) => showTimeLine)).toEqual([true, true]);
  });
});

describe("a member's page", () => {
  test('shows what was sent, keeps what was typed meanwhile, and has the requests above the oldest message', async () => {
    const { stage, line, settle } = await openTab('day3');
    for (let said = 0; said < 40; said++)
      handlePush(JSON.stringify({ type: 'corps:chat', content: JSON.stringify(messageWith()) }));
    stage.type('chatBox', '<b>tea</b> & cake');
    line.next(ServerMsg.corps_send, { delay: 1000 });
    stage.tap('send');
    stage.type('chatBox', '<b>tea</b> & cake and more');
    await settle();
    stage.run(0.1);
    const said = stage
      .find('messages')
      .getComponentsInChildren(RichText)
      .map(({ plainText }) => plainText);
    expect([said.filter((text) => text !== 'Hello'), stage.text('chatBox/typed')]).toEqual([
      expect.arrayContaining(['<b>tea</b> & cake']),
      'and more',
    ]);

    const asked = Data.CorpsData.corpsAskList?.at(-1)?.uid;
    expect(isLit(stage.find(`ask${asked}/help`))).toBe(true);
    const { name, currentTime, needTime } = Data.CorpsData.corpsAskList?.at(-1) ?? {};
    expect(stage.text(`ask${asked}`)).toBe(`${name} 's Chest Request ${currentTime}/${needTime} Help`);
    expect(textsUnder(stage.find('messages'))).toContain(messageWith().name);
    stage.find('chat').getComponent(ExBaseList)?.scrollToIndex(Number.POSITIVE_INFINITY);
    stage.run(0.1);
    stage.tap(`ask${asked}/help`);
    await settle();
    await stage.play(0.6);
    expect(stage.shows(`ask${asked}`)).toBe(false);
  });

  test('what was said although the answer was lost leaves the box, so that nobody says it twice', async () => {
    const { stage, line, tap } = await openTab('day3');
    for (const fault of ['cutRequest', 'cutAnswer'] as const) {
      stage.type('chatBox', 'Tea is ready ');
      line.next(ServerMsg.corps_send, { forGood: fault });
      await tap('send');
      const holdsTea = ['messages', 'chatBox'].map((name) => stage.text(name).includes('Tea'));
      expect(holdsTea, fault).toEqual(fault === 'cutAnswer' ? [true, false] : [false, true]);
    }
    stage.type('chatBox', 'And so is the cake');
    line.next(ServerMsg.corps_send, { forGood: 'cutAnswer' });
    stage.tap('send');
    await tap('btn_battle', 'btn_soon');
    expect(stage.text('chatBox'), 'after a visit to another tab').not.toContain('cake');
  });

  test('the time over a message goes on while the chat stays open', async () => {
    const { stage } = await openTab('day3');
    expect(stage.text('message/time')).toBe('Just now');
    stage.time.advance(3600 * 1000);
    await stage.play(1);
    expect(stage.text('message/time')).toBe('1h ago');
  });

  test('messages pushed while the guild is being fetched stay in the chat, each as often as it was sent', async () => {
    const { line, settle } = await openTab('day3');
    const [early, late] = ['In the answer, too', 'Too late for it'].map((msg) => messageWith({ msg }));
    const push = (message: ChatMessage) =>
      handlePush(JSON.stringify({ type: 'corps:chat', content: JSON.stringify(message) }));
    const answerAfter = (message: ChatMessage): Fault => ({
      change({ corps }: { corps?: CorpsRecord }) {
        push(message);
        return { corps: { ...corps, corpsMsgList: [early] } };
      },
    });
    line.next(ServerMsg.corps_show, answerAfter(early), answerAfter(late));
    for (let fetches = 0; fetches < 2; fetches++) handlePush('{"type":"corps:join"}');
    await settle();
    push(early);
    const twice = messageWith({ msg: 'Ha' });
    for (let said = 0; said < 2; said++) push(twice);
    expect(ChatMsgData.corpsChatList.map(({ msg }) => msg)).toEqual([twice.msg, twice.msg, late.msg, early.msg]);
  });

  test('when many members act at once, their news is fetched together', async () => {
    const { line, settle } = await openTab('day3');
    const types = ['corps:ask', 'corps:medal', 'corps:join'];
    const { length } = line.sent;
    for (let deeds = 0; deeds < 20; deeds++) for (const type of types) handlePush(JSON.stringify({ type }));
    await settle();
    // The first fetch was under way when later news came, so its kind is fetched twice.
    expect(line.sent.length - length).toBe(types.length + 1);
  });

  test('a chest that has filled is collected by the page, once', async () => {
    const game = await openTab('day3');
    deliverPushes(game);
    await game.tap('CorpsMainNode/sign', 'CorpsSignView/sign', 'CommonRewardView/anywhere', 'CorpsMainNode/ask');
    const { diamond } = game.player.goods;
    const promised = getCorpsHelpByUid(Data.PlayerData.uid)?.rewards.diamond ?? 0;
    game.stage.time.advance(3600 * 1000);
    await game.tap('members', 'CommonRewardView/anywhere');
    expect([Data.PlayerData.diamond, Data.CorpsData.corpsAskExist]).toEqual([diamond + promised, 0]);
  });

  test('the wheel stops on the slot that was drawn; a refusal closes it and frees the input', async () => {
    const { stage, line, tap } = await openTab('day3');
    line.next(ServerMsg.corps_sign, { change: (data) => ({ ...data, corpsDrawId: 6 }) });
    await tap('CorpsMainNode/sign');
    const counts = Data.corpsSignDrawsConfig.map((_, slot) => stage.text(`slot${slot}`).split(' ').at(-1));
    expect(counts).toEqual(Data.corpsSignDrawsConfig.map(({ num }) => String(num)));
    expect(stage.text('CorpsSignView/medals')).toBe(`+${MEDALS.sign}`);
    await tap('CorpsSignView/sign');
    await stage.until(() => stage.shows('CommonRewardView'));
    expect(stage.find('disk').angle + stage.find('slot5').angle).toBe(-360);

    for (const view of [ViewType.CommonRewardView, ViewType.CorpsSignView]) UIView._ins.destroyView(view);
    await stage.open(ViewType.CorpsSignView);
    await tap('CorpsSignView/sign', 'members');
    expect([stage.shows('CorpsSignView'), stage.shows('CorpsMenberView')]).toEqual([false, true]);
  });

  test('an elite answers applicants, who then leave the list, and can remove plain members only', async () => {
    const { stage, server, tap } = await openTab('leader');
    server.edit('tester', ({ uid }, { world }) => {
      const own = guildOfPlayer(world, uid)?.members.find((member) => member.uid === uid);
      Object.assign(own ?? {}, { post: CorpsMemberPost.Elite });
    });
    const basic = corpsBasicWith(Data.CorpsData.corpsBasic);
    const areApplicantsAnnounced = (members: number) => {
      updateData({ corpsBasic: { ...basic, position: CorpsMemberPost.Elite, members } });
      return stage.shows('members/red');
    };
    expect([basic.membersLimit, basic.members].map(areApplicantsAnnounced), 'only while there is room').toEqual([
      false,
      true,
    ]);
    await tap('members', 'applications');
    const waiting = () => stage.find('CorpsApplicationView').getComponentsInChildren(CorpsApplyItem).length;
    const before = waiting();
    await tap('CorpsApplicationView/accept');
    expect([before > 1, waiting()]).toEqual([true, before - 1]);
    const { members } = Data.CorpsData.corpsBasic ?? {};
    await tap('ignoreAll');
    expect(Data.CorpsData.corpsBasic?.members).toBe(members);
    expect(['accept', 'nobody'].map((name) => stage.shows(`CorpsApplicationView/${name}`))).toEqual([false, true]);

    await tap('CorpsApplicationView/close');
    expect(stage.text('CorpsMenberView')).toContain(`(${members}/${basic.membersLimit})`);
    const others = Data.CorpsData.corpsMember?.filter(({ u }) => u !== Data.PlayerData.uid) ?? [];
    for (const post of [CorpsMemberPost.Elite, CorpsMemberPost.Member]) {
      const { u, n, p, metal, updateAt } = others.find((member) => member.post === post) ?? others[0];
      expect(textsUnder(stage.find(`member${u}`))).toEqual(
        expect.arrayContaining([n, formatNum(p), String(metal), timeAgo(updateAt)]),
      );
      await tap(`member${u}`);
      expect(stage.shows('CorpsPlayerInfoView/remove')).toBe(post === CorpsMemberPost.Member);
      expect(stage.text('CorpsPlayerInfoView')).toContain(
        post === CorpsMemberPost.Member ? 'Positions：Member' : 'Positions：Officers',
      );
      await tap('CorpsPlayerInfoView/close');
    }
  });

  test('applicants who are answered one after another on a slow line all get their answer', async () => {
    const { stage, settle, line, tap } = await openTab('leader');
    await tap('members', 'applications');
    const buttons = stage.findAll('CorpsApplicationView/accept');
    const answers = line.count(ServerMsg.corps_verify_request);
    line.next(ServerMsg.corps_verify_request, { delay: 3000 });
    for (const button of [...buttons, buttons[0]]) {
      stage.tap(button);
      await stage.play(0.3);
    }
    await settle();
    await stage.play(0.3);
    expect([buttons.length > 1, line.count(ServerMsg.corps_verify_request) - answers]).toEqual([true, buttons.length]);
    expect(stage.shows('CorpsApplicationView/nobody')).toBe(true);
  });

  test('open applications gain whoever applies, and nobody moves when one of them joins another guild', async () => {
    const game = await openTab('leader');
    deliverPushes(game);
    await game.tap('members');
    // As the page opens, other members act. Their news is still being fetched when the next player applies.
    game.line.next(ServerMsg.corps_basic, { delay: 1500 });
    game.stage.tap('applications');
    for (let deeds = 0; deeds < 2; deeds++) handlePush('{"type":"corps:medal"}');
    await game.stage.until(() => game.stage.shows('CorpsApplicationView'));
    const guests = ['bob', 'eve'].map(
      (name) => new TestClient({ preset: 'day1' }, name, { server: game.server, serverLog: [], clock: { now: 0 } }),
    );
    const applicants = () => game.stage.findAll('CorpsApplicationView/accept').map(({ path }) => path);
    const joins = async (guest: TestClient, cid: unknown) => {
      guest.call('corps_join', { cid: Number(cid) });
      await game.stage.play(0.5);
    };
    const before = applicants();
    for (const guest of guests) await joins(guest, Data.CorpsData.corpsBasic?.id);
    await game.settle();
    const after = applicants();
    await joins(guests[0], GUILD_THAT_ADMITS_ALL);
    expect([after.length, applicants()]).toEqual([before.length + 2, after]);
  });

  test('repeated taps on "ignore" turn away one applicant, and not the next one too', async () => {
    const { stage, line, settle, tap } = await openTab('leader');
    await tap('members', 'applications');
    const places = stage.findAll('CorpsApplicationView/ignore').map((button) => button.toWorld());
    const answers = line.count(ServerMsg.corps_verify_request);
    line.next(ServerMsg.corps_verify_request, { delay: 1000 });
    const top = places.reduce((one, other) => (one.y > other.y ? one : other));
    for (let taps = 0; taps < 5; taps++) {
      stage.tapAt(top);
      await stage.play(0.4);
    }
    await settle();
    expect([places.length > 1, line.count(ServerMsg.corps_verify_request) - answers]).toEqual([true, 1]);
  });

  test('saving the settings keeps the motto, and takes the emblem that a short drag has brought to the middle', async () => {
    const { stage, tap } = await openTab('leader');
    const before = Data.CorpsData.corpsBasic;
    await tap('settings', 'changeBanner');
    stage.drag('emblems', { x: -66, y: 0 });
    await tap('CorpsChangeIconView/save', 'verify/left', 'verify/left', 'limit/left');
    expect(stage.text('CorpsCreateView/limit')).toContain(getCorpsJoinLimits(9));
    await tap('CorpsCreateView/save');
    expect(Data.CorpsData.corpsBasic).toEqual({ ...before, icon: 4, verify: 3, level: 9 });
  });

  test('when settings are saved one after another on a slow line, the last ones win', async () => {
    const { stage, line, settle } = await openTab('leader');
    line.goBad(1, [{ delay: 5000 }]);
    for (const way of ['left', 'right', 'left']) {
      for (const name of ['settings', `verify/${way}`, 'CorpsCreateView/save', 'CorpsCreateView/close']) {
        stage.tap(name);
        await stage.play(0.4);
      }
    }
    await settle();
    expect(Data.CorpsData.corpsBasic?.verify).toBe(1);
  });

  test('a member who has become leader without a push is asked whether to disband the guild, not whether to leave', async () => {
    const { stage, server, tap } = await openTab('day3');
    server.edit('tester', ({ uid }, { world }) => {
      for (const member of guildOfPlayer(world, uid)?.members ?? [])
        member.post = member.uid === uid ? CorpsMemberPost.Master : CorpsMemberPost.Member;
    });
    await tap('members', 'CorpsMenberView/exit');
    expect(stage.shows('CorpsDisbandView')).toBe(true);
  });

  test('a member made leader while leaving does not disband the guild; a removed member sees the join page', async () => {
    const { stage, server, tap, settle } = await openTab('day3');
    const change = (act: (context: GuildContext, guild: Guild, member: Member) => void) =>
      server.edit('tester', ({ uid }, context) => {
        const guild = guildOfPlayer(context.world, uid);
        const member = guild && memberOf(guild, uid);
        if (member) act({ ...context, now: server.now() }, guild, member);
      });
    await tap('members', 'CorpsMenberView/exit');
    change((context, guild, member) => appoint(context, guild, member, CorpsMemberPost.Master));
    handlePush('{"type":"corps:basic"}');
    await settle();
    await tap('CommonTipView/confirm');
    expect([stage.shows('CorpsDisbandView'), Data.CorpsData.corpsBasic?.position]).toEqual([true, 1]);

    await tap('CorpsDisbandView/keep');
    change((context, guild, { uid }) => {
      appoint(context, guild, guild.members[0], CorpsMemberPost.Master);
      removeMember(context, guild, uid);
    });
    handlePush('{"type":"corps:remove"}');
    await settle();
    expect(['CorpsMenberView', 'CorpsMainNode', 'CorpsJoinNode'].map((name) => stage.shows(name))).toEqual([
      false,
      false,
      true,
    ]);
  });
});

test("a member's card shows an appointment, and closes when he is removed, even if the answers are lost", async () => {
  const { stage, line, tap, settle } = await openTab('leader');
  const { u, n } = Data.CorpsData.corpsMember?.find(({ post }) => post === CorpsMemberPost.Member) ?? {};
  await tap('members', `member${u}`);
  const decide = async (button: string, request: string) => {
    line.next(request, { forGood: 'cutAnswer' });
    await tap(`CorpsPlayerInfoView/${button}`);
    expect(stage.text('CommonTipView')).toContain(n);
    await tap('CommonTipView/confirm');
    await stage.play(20);
    await settle();
  };
  await decide('appoint', ServerMsg.corps_update_post);
  expect(stage.text('CorpsPlayerInfoView/appoint')).toBe('Demote Officers');
  for (const post of [CorpsMemberPost.Member, CorpsMemberPost.Elite]) {
    await tap('CorpsPlayerInfoView/appoint', 'CommonTipView/confirm');
    expect(Data.CorpsData.corpsMember?.find((member) => member.u === u)?.post).toBe(post);
  }
  await tap('CorpsPlayerInfoView/transfer');
  expect(stage.shows('CommonTipView'), 'a question before the guild is handed over').toBe(true);
  await tap('CommonTipView/cancel');
  await decide('remove', ServerMsg.corps_remove);
  expect([stage.shows('CorpsPlayerInfoView'), stage.shows(`member${u}`)]).toEqual([false, false]);
});

test('a guild is disbanded only by its exact name', async () => {
  const { stage, tap } = await openTab('leader');
  const { name = '' } = Data.CorpsData.corpsBasic ?? {};
  await tap('members', 'CorpsMenberView/exit');
  for (const typed of [name.toLowerCase(), name]) {
    stage.type('CorpsDisbandView/nameBox', typed);
    await tap('CorpsDisbandView/disband');
    expect(stage.shows('CommonTipView/confirm'), typed).toBe(typed === name);
  }
  await tap('CommonTipView/confirm');
  expect(stage.shows('CorpsJoinNode')).toBe(true);
});

test('each guild shows whom it accepts; the text of a search is escaped; an application marks its guild', async () => {
  const { stage, tap } = await openTab('day1');
  for (const { corpsBasic: guild } of Data.CorpsData.corpsRecommendList?.slice(0, 5) ?? [])
    expect(stage.text(`corps${guild.id}`)).toContain(
      `${guild.name} ${guild.members}/${guild.membersLimit} Limit: ${getCorpsJoinLimits(guild.level)}`,
    );
  stage.type('searchBox', 'x&cid=10003');
  await tap('search');
  expect(stage.shows('corps10003')).toBe(false);
  stage.type('searchBox', 'late');
  await tap('search', 'corps10003');
  await stage.until(() => stage.shows('CorpsInfoView'));
  const { corpsBasic } = stage.view<CorpsInfoView>(ViewType.CorpsInfoView).data;
  expect(stage.text('CorpsInfoView')).toContain(`Lv.${corpsBasic.grade} `);
  expect(stage.text('CorpsInfoView')).toContain(` ${corpsBasic.members}/${corpsBasic.membersLimit} `);
  UIView._ins.destroyView(ViewType.CorpsInfoView);
  await tap('corps10003/join');
  const [members, limit] = stage.text('corps10003').match(/\d+(?=\/)|(?<=\/)\d+/g) ?? [];
  expect(Number(members)).toBeLessThan(Number(limit));
  expect([stage.text('searchBox/typed'), stage.text('corps10003/join')]).toEqual(['late', 'Requested']);
});

test('on a slow line a player can apply to one guild right after another', async () => {
  const { stage, server, line, settle } = await openTab('day1');
  const guilds = [10_001, 10_002];
  server.edit('tester', (_, { world }) => {
    for (const id of guilds) Object.assign(world.get('guild', id) ?? {}, { verify: JoinType.Application });
  });
  line.next(ServerMsg.corps_join, { delay: 2000 });
  for (const id of guilds) {
    stage.tap(`corps${id}/join`);
    await stage.play(0.3);
  }
  await settle();
  expect(guilds.map((id) => stage.text(`corps${id}/join`))).toEqual(['Requested', 'Requested']);
});

test('an approval that comes while the player is founding a guild closes the editor', async () => {
  const { stage, tap, settle } = await openTab('day1');
  stage.type('searchBox', '10003');
  await tap('search', 'corps10003/join', 'CorpsJoinNode/create');
  await stage.until(() => stage.shows('CorpsCreateView'));
  expect(stage.text('CorpsCreateView/create')).toContain(String(GUILD_CONSTS.corpsCreateCostDiamond));
  stage.time.advance(60_000);
  handlePush('{"type":"corps:join"}');
  await settle();
  await stage.until(() => stage.shows('CorpsFirstInView'));
  expect(stage.text('CorpsFirstInView')).toContain(Data.CorpsData.corpsBasic?.name);
  await stage.play(0.6);
  expect(stage.shows('CorpsCreateView')).toBe(false);
});

test('a new name for the guild costs what its button says, and ends the question even if the answer is lost', async () => {
  const { stage, line, tap, settle } = await openTab('leader');
  await tap('rename');
  await stage.until(() => stage.shows('nameBox'));
  const [{ diamond }, price] = [Data.PlayerData, Number(stage.text('CorpsChangeNameView/change').match(/\d+/)?.[0])];
  // News of the guild may come while its old name stands in the box, to be changed a little.
  stage.type('nameBox', Data.CorpsData.corpsBasic?.name ?? '');
  handlePush('{"type":"corps:basic"}');
  await settle();
  expect(stage.shows('CorpsChangeNameView')).toBe(true);
  // Phones put a blank after a word that they have completed.
  stage.type('nameBox', 'Marmots ');
  line.next(ServerMsg.corps_rename, { forGood: 'cutAnswer' });
  await tap('CorpsChangeNameView/change');
  expect([Data.CorpsData.corpsBasic?.name, diamond - Data.PlayerData.diamond]).toEqual(['Marmots', price]);
  expect(stage.shows('CorpsChangeNameView')).toBe(false);
});

test("a text that the host's keyboard hands over is cut like a typed one", async () => {
  const { stage, tap } = await openTab('leader');
  usePlatform(
    Object.assign(new FakePlatform(), { setInputCallback: (onText: (text: string) => void) => onText('军'.repeat(9)) }),
  );
  await tap('rename');
  await stage.until(() => stage.shows('nameBox'));
  await stage.play(0.6);
  stage.type('nameBox', 'x');
  expect(stage.text('nameBox/typed')).toBe('军'.repeat(8));
});

test('the page names the rank in the trial, and who has asked for help cannot ask again', async () => {
  const { stage, tap } = await openTab('day3');
  updateData({ corpsSignDot: 0, corpsAskCoolDown: 0, corpsHuntingInfo: { ...Data.CorpBossData, corpsRank: 1 } });
  const mayAsk = [0, 1].map((corpsAskExist) => {
    updateData({ corpsAskExist });
    return isLit(stage.find('CorpsMainNode/ask'));
  });
  expect([stage.text('trial/note'), mayAsk]).toEqual(['Server Ranking: 1', [true, false]]);
  updateData({ corpsAskCoolDown: 7384 });
  expect(stage.text('CorpsMainNode/ask')).toContain('02:03:04');
  const { grade, medal, needMedal, members, membersLimit } = corpsBasicWith(Data.CorpsData.corpsBasic);
  expect(textsUnder(stage.find('CorpsMainNode'))).toEqual(
    expect.arrayContaining([`Lv.${grade}`, `${medal}/${needMedal}`, `${members}/${membersLimit}`]),
  );
  await tap('CorpsMainNode/rules');
  expect(stage.text('CorpsHelpView')).toContain('A Legion has one Commander');
});

describe('the boss', () => {
  test("the rewards mark the row of the guild's rank, from its first place to its last", async () => {
    const { stage } = await openTab('day3');
    const ranges = Data.corpsHuntingRankRewardsConfig.map(({ ranking }) => ranking);
    for (const ranking of ranges.filter(([first, last]) => first !== last)) {
      for (const rank of ranking) {
        await stage.open(ViewType.CorpsBossRewardView, { rank, valid: 60 });
        expect(stage.text('CorpsBossRewardView')).toContain(`Current Legion Ranking: ${rank} `);
        const rows = stage.find('CorpsBossRewardView').getComponentsInChildren(CorpsBossRewardRankItem);
        for (const { data, node } of rows.filter(({ data }) => data))
          expect(textsUnder(node)).toEqual(expect.arrayContaining([...data.rewardNum.map(String), `+${data.medal}`]));
        const marked = rows.filter(({ data, ownPaper }) => data && ownPaper.active).map(({ data }) => data.ranking);
        expect(marked, `rank ${rank}`).toEqual([ranking]);
        UIView._ins.destroyView(ViewType.CorpsBossRewardView);
      }
    }
  });

  test('a ranking that fails to load leaves the old one on the screen, and can be opened again', async () => {
    const { stage, line, tap } = await openTab('day3');
    await tap('trial', 'ranking');
    const [home] = stage.find('CorpsMainNode').getComponentsInChildren(CorpsBanner);
    expect(stage.text('CorpsBossView')).toContain(` ${Math.floor((Data.CorpBossData.valid ?? 0) / 3600)}h `);
    const { data, ownCorps } = stage.view<CorpsBossRankView>(ViewType.CorpsBossRankView);
    for (const { rank, n, l, mn, score } of data.list.slice(0, 5))
      expect(textsUnder(stage.find(`rank${rank}`))).toEqual(
        expect.arrayContaining([n, `Lv.${l}`, mn.join('/'), formatNum(score)]),
      );
    const { banner } = ownCorps;
    expect([banner.cloth.path, banner.emblem.path]).toEqual([home.cloth.path, home.emblem.path]);
    line.next(ServerMsg.corps_hunting_rank, { change: () => ({}) });
    await tap('CorpsBossRankView/members');
    expect([stage.shows('guildPage'), takeErrors().length]).toEqual([true, 1]);
    await tap('CorpsBossRankView/members');
    expect(stage.shows('memberPage')).toBe(true);
  });

  test.each([0, 7])(
    'after %i days, a fight pays the boxes that it has counted; only the second boss calls creeps',
    async (days) => {
      const game = await openTab('day3');
      const { stage, tap } = game;
      // A paid box of the first week: a new week forgets it.
      game.server.edit('tester', ({ guild }) => guild.paidBoxes.push(boxesOf(1)[0].id));
      stage.time.jump(days * 24 * 3600 * 1000);
      await tap('trial');
      const paidBefore = game.player.guild.paidBoxes.length;
      await tap('CorpsBossView/challenge');
      await stage.until(() => stage.shows('FightView/start'));
      await stage.play(2);
      await tap('FightView/start');
      const fight = UIView._ins.getViewComponent<FightScreen>(ViewType.FightView)?.bout?.fight as Fight;
      fight.bossKBLayer = 3;
      await stage.play(0.1);
      expect(stage.text('craze'), "the boss's rage").toBe('3');
      fight.bossKBLayer = 0;
      // Just enough for the last box.
      const dealt = fight.getTotalDamage.bind(fight);
      const thresholds = boxesOf(Data.CorpBossData.id).map(({ damageValue }) => damageValue);
      vi.spyOn(fight, 'getTotalDamage').mockImplementation(() =>
        Math.max(0, ...thresholds.filter((one) => one <= dealt())),
      );
      await stage.until(() => stage.shows('bossEndNode'), 100);
      const { best, paidBoxes } = game.player.guild;
      expect([best, stage.text('bossEndNode/boxes')]).toEqual([
        fight.getTotalDamage(),
        `X${paidBoxes.length - paidBefore}`,
      ]);
      expect(Object.keys(fight.check).length > 1).toBe(Data.CorpBossData.id === 2);

      await tap('bossEndNode/confirm');
      expect(stage.text('CorpsBossView/best')).toBe(String(best));
      game.server.edit('tester', ({ guild }) => guild.best++);
      await tap('CorpsBossView/back', 'trial');
      const next = boxesOf(Data.CorpBossData.id).find(({ id }) => !paidBoxes.includes(id));
      const boxes = stage.find('CorpsBossView/boxes').getComponentsInChildren(CorpsBossBoxItem);
      for (const { data, damageLab } of boxes.filter(({ node }) => node.activeInHierarchy))
        expect(damageLab.string).toBe(formatNum(data.reward.damageValue));
      const underWay = boxes.filter(({ data, marker }) => data && marker.active);
      expect(underWay.map(({ data }) => data.reward.id)).toEqual([next?.id]);
      expect(isOnScreen(underWay[0].node)).toBe(true);
    },
  );
});
