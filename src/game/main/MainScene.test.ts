import { describe, expect, it, vi } from 'vitest';
import { director } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { LoginAnswer } from '#game/data/records';
import { type ActivityRow, UnlockKind } from '#game/data/tables';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { leaveGame } from '#game/network/leaveGame';
import { handlePush } from '#game/network/pushes';
import { ServerMsg } from '#game/network/ServerMsg';
import { handlers as clientData } from '#server/features/clientData';
import { sendMail } from '#server/player/mail';
import type { Player } from '#server/player/Player';
import { textsUnder } from '#tests/checks/promises';
import { askOf, corpsBasicWith } from '#tests/headless/corps';
import { asEdition } from '#tests/headless/edition';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { payloadsOf } from '#tests/headless/payloadsOf';

it('the main scene begins without the screens that the login has left open', async () => {
  const { stage } = await enterMainScene();
  await stage.open(ViewType.AgeView);
  await director.loadScene('MainScene');
  await stage.play(1);
  expect([...UIView._ins.winMap.keys()].sort()).toEqual(['common/MenuNode', 'main/BattleView', 'setting/UserIdView']);
});

it('flags that one player leaves behind are cleared for the next', async () => {
  const { stage } = await enterMainScene();
  Global.EquipUnlockFinger = true;
  await stage.open(ViewType.FightView);
  leaveGame();
  expect([Global.EquipUnlockFinger, Global.IsBattleEnd]).toEqual([false, false]);
});

describe('the tickers', () => {
  it('count real seconds at double speed, make up for a sleep, and stop the idle time at its limit', async () => {
    const { stage } = await enterMainScene();
    Data.PlayerData.hangup_time = 0;
    director.timeScale = 2;
    stage.run(3);
    expect(Data.PlayerData.hangup_time).toBe(3);

    Data.RefreshCDList[0] = 30;
    stage.time.jump(600_000);
    expect([Data.PlayerData.hangup_time, Data.RefreshCDList[0]]).toEqual([603, 0]);

    stage.time.jump(24 * 3_600_000);
    const ticks = payloadsOf(EventConst.UPDATE_ONHOOK_TIME);
    stage.run(2);
    expect([Data.PlayerData.hangup_time, ticks.length]).toEqual([Data.PlayerData.hangLimitTime * 3600, 2]);
  });

  it('stop the count-down of a video slot at -1, and report when a mode opens', async () => {
    const { stage } = await enterMainScene();
    const [videos, openings] = [payloadsOf(EventConst.UPDATE_AD_REMAIN), payloadsOf(EventConst.UPDATE_FUNC_ONOP_CD)];
    Data.ADCDList[10] = 3;
    Data.FuncOpenCD = { 1: 0, 4: 2 };
    stage.run(6);
    expect([Data.ADCDList[10], videos.length]).toEqual([-1, 4]);
    expect(openings).toEqual([
      { func: '4', time: 1 },
      { func: '4', time: 0, isEnd: true },
    ]);
  });

  it('fetch a record once when its times run out, also in a sleep', async () => {
    const { vip_show_vip, battle_pass_show, pets_sys_show, beast_show } = ServerMsg;
    const answers = {
      vip_show_vip: () => ({ vip: { ...Data.VipData, cost: 6 } }),
      battle_pass_show() {},
      pets_sys_show() {},
    };
    const { stage, line, settle } = await enterMainScene({ features: [answers] });
    Object.assign(Data.VipData, { v: 2, bmc: { v: 2, cy: 0 } });
    Data.PetData.countDown = 60;
    Data.beastConstsConfig = { drumstickNum: 5, firePowerLimit: 20 };
    Object.assign(Data.NewYearBossData, { beastInfo: { drumstick: 5, drumstickRemainSecond: 1 } });
    await stage.play(3);
    stage.time.jump(100_000);
    await stage.play(2);
    await settle();
    const counts = [vip_show_vip, battle_pass_show, pets_sys_show, beast_show].map((path) => line.count(path));
    expect([counts, Data.VipData]).toMatchObject([[1, 1, 1, 0], { v: 0, cost: 6 }]);
  });

  it('light the tab of the guild when its help can be asked for again', async () => {
    const { stage } = await enterMainScene();
    Data.PlayerData.clientData[Const.UNLOCK_CORPS] = 1;
    Data.CorpsData = { corpsBasic: corpsBasicWith(), corpsAskCoolDown: 3 };
    EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    const isLit = () => stage.shows('btn_soon/red');
    const before = isLit();
    stage.run(4);
    expect([before, isLit()]).toEqual([false, true]);
  });

  it('keep texts such as "1h ago" up to date on pages that stay open', async () => {
    const now = Date.UTC(2026, 0, 5, 12);
    const setUp = (player: Player) => sendMail(player, { title: 'Hello', content: '' }, now);
    const { stage, settle } = await enterMainScene({ preset: 'day8', setUp, stage: { now } });
    const side = { u: 7, h: '102', n: 'Ann', tg: 9, p: 1, t: [], st: [], es: [], ps: 0, s: 1, td: {} };
    const match = { e: side, s: side, d: [], fw: 1, c: now / 1000, a: 1, ra: 0 };
    await stage.open(ViewType.MailView, { sel: 1 });
    await stage.open(ViewType.CorpsMenberView);
    await stage.open(ViewType.ArenaRecordView, { record: [{ c: 0, w: 1, d: 0, m: side, o: side }] });
    await stage.open(ViewType.PvpRecordView, { list: [match] });
    await settle();
    stage.time.jump(3 * 3_600_000);
    for (const page of ['MailView', 'CorpsMenberView', 'ArenaRecordView', 'PvpRecordView']) {
      const ages = textsUnder(stage.find(page)).filter((text) => /^Just now$| ago$/.test(text));
      expect(ages, page).toContain('3h ago');
      expect(ages, page).not.toContain('Just now');
    }
  });

  it('stop at the logout, before the scene is destroyed', async () => {
    const { stage } = await enterMainScene();
    const ticks = payloadsOf(EventConst.UPDATE_ONHOOK_TIME);
    leaveGame();
    stage.run(3);
    expect(ticks).toEqual([]);
  });
});

it('the clouds at the start of a mini-game open by themselves', async () => {
  const { stage } = await enterMainScene({ prepare: () => Object.assign(Global, { isWX: true }) });
  expect(stage.shows('cloudCover')).toBe(true);
  await stage.until(() => !stage.shows('cloudCover'), 5);
});

it('coming back to a mini-game on an iPhone asks the server for what was paid meanwhile', async () => {
  const watchForeground = vi.fn((_onReturn: () => void) => () => {});
  const { line } = await enterMainScene({ prepare: () => asEdition('wx', { os: 'ios', watchForeground }) });
  const before = line.count(ServerMsg.pay_check);
  const [onReturn] = watchForeground.mock.calls[0];
  onReturn();
  expect(line.count(ServerMsg.pay_check)).toBe(before + 1);
});

it('the main scene fetches the guild record that a push names, and learns that its own request for help has gone', async () => {
  const asked = [askOf(-1)];
  const answers = {
    corps_show: () => ({ corpsBasic: corpsBasicWith({ members: 1 }), corpsAskExist: 1 }),
    corps_basic: () => ({ corpsBasic: corpsBasicWith({ members: 2 }) }),
    corps_ask_list: () => ({ corpsAskList: asked }),
  };
  const named = (answer: LoginAnswer) => ({ ...answer, uid: 'ann-7' });
  const { settle } = await enterMainScene({ features: [answers], changeLogin: named });
  const afterPush = async (type: string) => {
    handlePush(JSON.stringify({ type }));
    await settle();
    return [Data.CorpsData.corpsBasic?.members, Data.CorpsData.corpsAskExist];
  };
  expect(await afterPush('corps:join')).toEqual([1, 1]);
  expect(await afterPush('corps:medal')).toEqual([2, 1]);
  asked.push(askOf('ann-7'));
  expect(await afterPush('corps:ask')).toEqual([2, 1]);
  asked.pop();
  expect(await afterPush('corps:ask')).toEqual([2, 0]);
});

describe('unlocking', () => {
  const [EVENTS, SHOP, HOLIDAY, GUILD, WORKSHOP, PETS] = [8, 9, 10, 11, 12, 18];

  async function unlock(rules: number[]) {
    const game = await enterMainScene({ features: [clientData, { corps_show() {} }] });
    const banners = new Map<unknown, number>();
    EventCenter.onEvent(EventConst.VIEW_CHANGED, () => {
      const banner = UIView._ins.getViewComponent<{ data: { unlockType: number } }>(ViewType.UnlockView);
      if (banner) banners.set(banner, banner.data.unlockType);
    });
    Data.unlockingConfig = rules.map((id) => ({ id, unlockingCondition: UnlockKind.TeamLevel, unlockingNum: 1 }));
    /** Returns the types of all banners so far, and the marks that the server has. */
    const walk = async () => {
      EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
      EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
      await game.stage.play(5);
      const marks = Object.keys(game.player.clientData).map(Number);
      return { banners: [...banners.values()], marks: marks.filter((mark) => mark >= Const.UNLOCK_ACTIVITY) };
    };
    return { ...game, walk };
  }

  it.each([
    ['announces only the first of two', [SHOP, EVENTS], [3], [31001, 31002]],
    ['shows no banner at all when the guild is the first of two', [GUILD, WORKSHOP], [], [31004, 31006]],
  ])('%s', async (_, rules, banners, marks) => {
    const { walk, line } = await unlock(rules);
    expect(await walk()).toEqual({ banners, marks });
    expect(line.count(ServerMsg.player_set_client_data)).toBe(marks.length);
  });

  it('leaves one hand on the new entry of the home screen, wherever that moves, until it is tapped', async () => {
    const { walk, stage } = await unlock([SHOP]);
    const entry = stage.find('shopNode');
    await walk();
    EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_MAIN_FUNC, 4);
    entry.y += 112;
    stage.run(0.1);
    expect(stage.findAll('shopFinger').map((hand) => hand.toWorld())).toEqual([entry.toWorld()]);
    stage.tap(entry);
    expect(stage.shows('shopFinger')).toBe(false);
  });

  it('shows the button of a running holiday at once, without a banner', async () => {
    const { walk, stage } = await unlock([HOLIDAY]);
    expect([await walk(), stage.shows('btnNational')]).toEqual([{ banners: [], marks: [] }, false]);
    Data.PracticeData.valid = 600;
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
    expect(stage.shows('btnNational')).toBe(true);
    expect(await walk()).toEqual({ banners: [], marks: [Const.UNLOCK_NATIONAL] });
  });

  it('saves a refused mark again without a second banner, and then opens its tab', async () => {
    const { walk, line, stage } = await unlock([PETS]);
    line.next(ServerMsg.player_set_client_data, { refuse: 40001 });
    await walk();
    expect(await walk()).toEqual({ banners: [13], marks: [Const.UNLOCK_PET] });
    expect([stage.shows('btn_pet/lock'), stage.shows('petFinger')]).toEqual([false, true]);
  });

  it('announces a mode once its stage is won and its opening time has come', async () => {
    const { walk } = await unlock([]);
    const mode = { uuid: 1, key: 'COMMON_ACTIVITY', hide: 1, unlockingCondition: 1, unlockingNum: [1, 1] };
    Data.activityConfig1 = [mode as ActivityRow];
    Data.FuncOpenCD = { 1: 0 };
    expect((await walk()).marks).toEqual([]);
    Data.barrierData.next = 1;
    Data.FuncOpenCD = { 1: 4 };
    expect((await walk()).marks).toEqual([]);
    expect(await walk()).toEqual({ banners: [1], marks: [30001] });
  });
});
