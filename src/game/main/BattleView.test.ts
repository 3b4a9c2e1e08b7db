/** The home screen and its change of chapter, against the real server. */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { hangupFrontShows } from '#config/idle';
import { assets, director, middleOf, Node, prefab, Sprite } from '#engine';
import { takeErrors } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { jumpToBarrier } from '#game/common/jumps';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { atSection, THE_END } from '#tests/headless/campaign';
import { logIn } from '#tests/headless/logIn';
import { NextMapAddItem } from './home/chapter/NextMapAddItem';

async function home(...place: Parameters<typeof atSection>) {
  const game = await logIn({ setUp: atSection(...place) });
  const { stage } = game;
  stage.standIn(
    ViewType.FightView,
    prefab(() => new Node()),
  );
  await stage.open(ViewType.BattleView);
  const pictureOf = (name: string) => stage.find(name).getComponentsInChildren(Sprite)[0].path;
  const opens = (path: ViewType) => stage.until(() => stage.isOpen(path));
  return Object.assign(game, { pictureOf, opens });
}

function leaveAndReturn(meanwhile: () => void) {
  UIView._ins.hideView(ViewType.BattleView);
  meanwhile();
  UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
}

afterEach(() => {
  vi.restoreAllMocks();
});

describe('the way forward', () => {
  test.each([
    [1, 5, ViewType.FightView],
    [1, 6, ViewType.BarrierView],
    [2, 1, ViewType.BarrierView],
  ])('at %i-%i Challenge opens %s', async (map, section, screen) => {
    const { stage, opens } = await home(map, section);
    stage.tap('challenge');
    await opens(screen);
  });

  test('a hard section never starts the normal fight, however short the normal track is', async () => {
    const { stage, opens } = await home(1, 5, { full: 1, hardMap: 1, hardLevel: 2 });
    stage.tap('challenge');
    await opens(ViewType.BarrierView);
    expect(stage.text('BarrierView/title')).toBe('Difficult stage: 1-2');
  });

  test('after the last chapter of the last track no button leads on', async () => {
    const { stage, opens } = await home(8, 15, THE_END);
    expect(['nextChapter', 'nextDifficulty', 'pin'].filter((name) => stage.shows(name))).toEqual([]);
    stage.tap('challenge');
    expect(stage.toasts).toEqual(['Stage Cleared']);
    stage.tap('section15');
    await opens(ViewType.BarrierView);
    stage.tap('BarrierView/challenge');
    expect(stage.toasts).toEqual(['Stage Cleared', 'Stage Cleared']);
  });
});

describe('the map', () => {
  test('after wins in a row the pin hops over every section to the current one', async () => {
    const { stage, pictureOf } = await home(1, 4);
    leaveAndReturn(() => Object.assign(Data.barrierData, { largeLevel: 6 }));
    expect(stage.text('section4')).toBe('1-4');
    await stage.until(() => stage.shows('section5/number'));
    await stage.play(2);
    expect(stage.shows('section4')).toBe(false);
    expect(pictureOf('section5')).toBe('images/map/flag_passed');
    expect(stage.text('section6')).toBe('1-6');
    const pin = stage.find('pin').toWorld();
    expect(pin).toEqual(stage.find('section6').toWorld());
    expect(pin.y).toBeCloseTo(stage.find('map').toWorld().y, 0);
  });

  test.each([10, 20])('a chapter of %i sections has all of them on the map', async (sections) => {
    const { stage, pictureOf } = await home(1, 4);
    leaveAndReturn(() => {
      const row = Data.barrierConfig[0];
      Data.barrierConfig = Array.from({ length: sections }, (_, index) => ({ ...row, map: 2, largeLevel: index + 1 }));
      Object.assign(Data.barrierData, { map: 2, largeLevel: sections });
    });
    await stage.until(() => stage.text(`section${sections}`) === `2-${sections}`);
    expect([pictureOf(`section${sections}`), stage.shows('pin')]).toEqual(['images/map/tower_ahead', true]);
    expect(stage.findAll(`section${sections + 1}`)).toEqual([]);
  });

  test('a milestone ahead can be looked at, a plain section cannot', async () => {
    const { stage, opens } = await home(1, 3);
    stage.tap('section4');
    await stage.play(0.5);
    expect(stage.isOpen(ViewType.BarrierView)).toBe(false);
    stage.tap('section5');
    await opens(ViewType.BarrierView);
    expect([stage.text('BarrierView/title'), stage.shows('BarrierView/challenge')]).toEqual([
      expect.stringContaining('1-5'),
      false,
    ]);
  });
});

describe('the change of chapter', () => {
  test('a double tap sends one request; then the clouds, the new map and the new income are shown', async () => {
    const { stage, line, opens } = await home(1, 15, { next: 1 });
    expect(stage.isOpen(ViewType.FingerShow)).toBe(true);
    director.resize(1500);
    expect(middleOf(stage.find('FingerShow/hand')).y).toBeCloseTo(middleOf(stage.find('nextChapter')).y);
    stage.tap('nextChapter');
    jumpToBarrier();
    await opens(ViewType.NextMapAddView);
    await stage.play(2);
    expect(line.count(ServerMsg.barrier_next)).toBe(1);
    const yields = [Data.HangUpgrade.gold, Data.HangUpgrade.exp];
    expect(stage.findAll('yield').map((row) => stage.text(row))).toEqual(yields.map((rise) => rise.join('/hour ')));
    const finds = stage.find('finds').getComponentsInChildren(NextMapAddItem);
    const markedNew = finds.flatMap(({ data, newNode }) => (data && newNode.active ? data.icon : []));
    const [oldGoods, goods] = hangupFrontShows.map(({ nowProp }) => nowProp);
    expect(markedNew).toEqual(goods.filter((icon) => !oldGoods.includes(icon)));
    stage.tap('anywhere');
    expect([...UIView._ins.winMap.keys()]).toEqual([ViewType.BattleView]);
    expect(stage.text('section1')).toBe('2-1');
    expect(stage.shows('challenge')).toBe(true);
  });

  test.each([
    ['Difficult mode', {}],
    ['Nightmare', { hardMap: 1, hardLevel: 15, hardFull: 1 }],
  ])('the clouds open at once on a new track that begins on the same map: %s', async (name, hardTrack) => {
    const { stage, opens } = await home(1, 15, { full: 1, ...hardTrack });
    stage.tap('nextDifficulty');
    await stage.until(() => stage.isOpen(ViewType.HardNextView), 5);
    await stage.play(0.5);
    expect(stage.text('difficulty')).toBe(name);
    stage.tap('anywhere');
    await opens(ViewType.NextMapAddView);
    expect(stage.text('section1')).toBe('1-1');
  });

  test.each([
    ['fails', () => Promise.reject(new Error('cut')), 4],
    ['never comes', () => new Promise<never>(() => {}), 12],
  ])('the clouds open when the new map %s', async (_, load, seconds) => {
    const { stage } = await home(1, 15, { next: 1 });
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.spyOn(assets, 'loadData').mockImplementation(load);
    stage.tap('nextChapter');
    await stage.until(() => stage.isOpen(ViewType.NextMapAddView), seconds);
    expect(UIView._ins.clickBlock.active).toBe(false);
    takeErrors();
  });

  test('on the way to the next chapter the player cannot go elsewhere, even if a screen opens meanwhile', async () => {
    const { stage, line, opens } = await home(1, 15, { next: 1 });
    line.next(ServerMsg.barrier_next, { delay: 2000 });
    stage.tap('nextChapter');
    await stage.open(ViewType.SettingView);
    stage.tap('SettingView/close');
    expect(stage.isOpen(ViewType.SettingView)).toBe(true);
    await opens(ViewType.NextMapAddView);
    stage.tap('anywhere');
    expect(stage.isOpen(ViewType.NextMapAddView)).toBe(false);
  });

  test('a refusal leaves the button ready for another try', async () => {
    const { stage, line, opens } = await home(1, 15, { next: 1 });
    line.next(ServerMsg.barrier_next, { refuse: 40001 });
    stage.tap('nextChapter');
    await stage.play(0.6);
    stage.tap('nextChapter');
    await opens(ViewType.BarrierNextView);
  });

  test('the hand closes with the home screen, and the survey opens only after a fight', async () => {
    const { stage, opens } = await home(1, 15, { next: 1 });
    await stage.play(1);
    expect(stage.isOpen(ViewType.SatisfactionView)).toBe(false);
    leaveAndReturn(() => {
      expect(stage.isOpen(ViewType.FingerShow)).toBe(false);
      Global.IsBattleEnd = true;
    });
    await opens(ViewType.SatisfactionView);
  });
});

test('the goal panel names the next goal, calls to claim a reached one, and leads to the goals, from where "Go" leads to the stage', async () => {
  const early = await home(1, 1);
  expect([early.stage.shows('goal/go'), early.stage.shows('goal/claim')]).toEqual([true, false]);
  expect(early.stage.text('goal')).toBe(`Clear Stage 1-3 ${Data.noviceBarrierTaskConfig[0].rewardNum}`);
  const { stage, opens, pictureOf } = await home(1, 11);
  expect([stage.shows('goal/go'), stage.shows('goal/claim')]).toEqual([false, true]);
  // The last and best of the goals that are reached.
  expect(pictureOf('goal/claim/mark')).toBe(getRwdPath('legendScroll'));
  stage.tap('goal/claim');
  await opens(ViewType.StatueView);
  const marked = () => ['ready', 'taken'].map((mark) => stage.findAll(`StatueView/${mark}`).length);
  const [reached] = marked();
  await stage.play(1);
  stage.tap('StatueView/claim');
  await opens(ViewType.CommonRewardView);
  await stage.play(1);
  expect(marked()).toEqual([0, reached]);
  stage.tap('CommonRewardView/anywhere');
  await stage.play(1);
  stage.tap('StatueView/go');
  await opens(ViewType.BarrierView);
});

test('the hand on the goal is for the first stages only', async () => {
  const { stage } = await home(1, 1);
  expect(stage.shows('goal/hand')).toBe(true);
  leaveAndReturn(() => Object.assign(Data.barrierData, { id: Data.constConfig.guideTask + 1 }));
  expect(stage.shows('goal/hand')).toBe(false);
});

describe('the idle fight and its chest', () => {
  test('the chest fills with the idle time, and opens the idle rewards', async () => {
    const { stage, pictureOf, opens } = await home(1, 1);
    const looks = [1799, 1800, 3600].map((seconds) => {
      Data.PlayerData.hangup_time = seconds;
      EventCenter.dispatchEvent(EventConst.UPDATE_ONHOOK_TIME);
      return [pictureOf('belly').at(-1), stage.shows('riches')];
    });
    expect(looks).toEqual([
      ['1', false],
      ['2', true],
      ['3', true],
    ]);
    stage.tap('chest');
    await opens(ViewType.OnhookView);
    expect(Data.PlayerData.hangup_time).toBeLessThan(10);
  });

  test('the troop is heard at home, but not under a dialog', async () => {
    const { stage, opens } = await home(1, 1);
    const noises = () => stage.sounds.filter((path) => /attack|repel|falls/.test(`${path}`)).length;
    await stage.until(() => noises() > 0);
    stage.tap('chest');
    await opens(ViewType.OnhookView);
    const before = noises();
    await stage.play(10);
    expect(noises()).toBe(before);
    UIView._ins.destroyView(ViewType.OnhookView);
    await stage.until(() => noises() > before);
  });

  test('a fallen monster drops loot for the chest; the skirmish restarts only when the troop has changed', async () => {
    const { stage } = await home(1, 1);
    await stage.until(() => stage.shows('loot'));
    await stage.until(() => !stage.shows('loot'), 5);
    const skirmish = stage.find('field/battle');
    leaveAndReturn(() => {});
    expect(skirmish.isValid).toBe(true);
    leaveAndReturn(() => Data.HeroData.troop.reverse());
    expect(skirmish.isValid).toBe(false);
  });
});
