import { describe, expect, it, vi } from 'vitest';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Resource } from '#game/base/Resource';
import { ACTIVITY_UUID, Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getTeamCfgByLv } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { UnlockKind } from '#game/data/tables';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { handlePush } from '#game/network/pushes';
import { ServerMsg } from '#game/network/ServerMsg';
import { corpsBasicWith } from '#tests/headless/corps';
import { enterMainScene, type MainSceneOptions } from '#tests/headless/enterMainScene';
import type { MenuNode } from './MenuNode';
import { TABS } from './menu/tabs';

const OTHER_TABS = TABS.map(({ view }) => view).filter((view) => view !== ViewType.BattleView);

async function openMenu(options?: MainSceneOptions) {
  const game = await enterMainScene({ standIns: OTHER_TABS, ...options });
  const shownTabs = () => TABS.filter(({ view }) => game.stage.isOpen(view)).map(({ name }) => name);
  return { ...game, shownTabs, menu: game.stage.view<MenuNode>(ViewType.MenuNode) };
}

it('shows name, level, power, gold and diamonds, and a red dot when the next level is affordable', async () => {
  const { stage } = await openMenu({ prepare: () => Object.assign(Data.PlayerData, { name: 'Bartholomew II' }) });
  const { costGold, upgradeExp } = getTeamCfgByLv(8) ?? { costGold: 0, upgradeExp: 0 };
  const heroes = [{ ...Data.HeroData.heroes[0], power: 250_000 }];
  const merge = (gold: number) => {
    updateData({ gold, diamond: 123_456, heroes, teamInfo: { level: 7, exp: upgradeExp, full: 0 } });
    stage.run(1);
    return stage.shows('btn_card/red');
  };
  expect([merge(costGold - 1), merge(costGold)]).toEqual([false, true]);
  const texts = ['name', 'level', 'power', 'gold', 'diamond'].map((name) => stage.text(`MenuNode/${name}`));
  expect(texts).toEqual(['Bartholomew...', 'Lv.7', '250k', String(costGold), '123k']);
});

it('the top bar shows gains and spending at once, but flying rewards only when they land', async () => {
  const { stage, menu } = await openMenu();
  const diamonds = (diamond: number) => {
    updateData({ diamond });
    stage.run(1);
    return stage.text('MenuNode/diamond');
  };
  const shown = [diamonds(5), diamonds(50)];
  menu.showRewardsFly2({ diamond: 10 });
  shown.push(diamonds(60), diamonds(40));
  menu.showRewardsFly2({ diamond: 30 });
  updateData({ diamond: 70 });
  stage.run(2);
  expect([...shown, stage.text('MenuNode/diamond')]).toEqual(['5', '50', '50', '40', '70']);
});

describe('the tabs', () => {
  it('show one screen at a time, under the menu; a locked one says what it waits for', async () => {
    const { stage, shownTabs } = await openMenu();
    stage.tap('btn_card');
    await stage.play(0.1);
    expect(UIView._ins.layerMap.uiLayer.children.at(-1)?.name).toBe('MenuNode');

    Data.unlockingConfig = [{ id: 18, unlockingCondition: UnlockKind.StagePassed, unlockingNum: 3 }];
    stage.tap('btn_pet');
    await stage.play(0.1);
    expect([shownTabs(), stage.toasts]).toEqual([['btn_card'], ['Clear Stage 1-3 to unlock Eudaemon']]);
  });

  it('keep the old screen when the new one does not load, or another tab is opened meanwhile', async () => {
    const { stage, menu, shownTabs } = await openMenu();
    menu.showHeroView();
    menu.showBattleView();
    await stage.play(0.1);
    expect(shownTabs()).toEqual(['btn_battle']);

    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    Resource.standIn(ViewType.ShopView, () => Promise.reject(new Error('cut')));
    stage.tap('btn_shop');
    await stage.play(0.1);
    warn.mockRestore();
    expect([shownTabs(), stage.shows('btn_battle/current'), stage.toasts.length]).toEqual([['btn_battle'], true, 1]);
    stage.tap('btn_card');
    await stage.play(0.1);
    expect(shownTabs()).toEqual(['btn_card']);
  });

  it('close their screen when something else opens the home screen', async () => {
    const { stage, menu, shownTabs } = await openMenu();
    menu.showHeroView();
    await stage.play(0.1);
    await stage.open(ViewType.BattleView);
    expect([shownTabs(), stage.shows('btn_battle/current')]).toEqual([['btn_battle'], true]);
  });

  it('open the guild only once its record has come', async () => {
    const features = [{ corps_show: () => ({ corpsBasic: corpsBasicWith(), corpsSignDot: 1 }) }];
    const { stage, menu, line, settle, shownTabs } = await openMenu({ features });
    Data.PlayerData.clientData[Const.UNLOCK_CORPS] = 1;
    line.next(ServerMsg.corps_show, { delay: 150 });
    menu.updateUnlockFunc();
    stage.tap('btn_soon');
    await settle();
    expect([shownTabs(), stage.shows('btn_soon/red')]).toEqual([['btn_battle'], true]);
    stage.tap('btn_soon');
    await stage.play(0.1);
    expect(shownTabs()).toEqual(['btn_soon']);
  });

  it('light up with the news of a mode, and go out when it has been read', async () => {
    const { stage } = await openMenu({ preset: 'day8' });
    const isLit = () => stage.shows('btn_pk/red');
    const uuid = ACTIVITY_UUID.PVP;
    Object.assign(Data, { activityConfig2: Data.activityConfig2.filter((row) => row.uuid === uuid), PvpMainData: {} });
    Data.PlayerData.clientData[Const.UNLOCK_ACTIVITY + uuid] = 2;
    Data.PlayerData.pinnacleDot = { recordDot: 0, rrd: 0 };
    EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    const seen = [isLit()];
    handlePush(JSON.stringify({ type: 'pinRecord' }));
    seen.push(isLit());
    await stage.open(ViewType.PvpRecordView, {});
    seen.push(isLit());
    expect(seen).toEqual([false, true, false]);
  });

  it('get only one guiding hand, and a tap moves the artifact guide on before the screen opens', async () => {
    const { stage, menu } = await openMenu();
    EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_FUNC, 8);
    EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_FUNC, 8);
    expect(stage.findAll('shopFinger')).toHaveLength(1);
    const steps: number[] = [];
    menu.showShopView(() => steps.push(Global.ArtUnlockGuideStep));
    await stage.play(0.1);
    expect([steps, stage.shows('shopFinger'), Global.ArtUnlockGuide]).toEqual([[1], false, true]);
    stage.tap('MenuNode/player');
    expect(Global.ArtUnlockGuide).toBe(false);
  });
});

describe('rewards', () => {
  it('that a tab or a late screen has covered come to the front again', async () => {
    const { stage, menu } = await openMenu();
    const inFront = () => UIView._ins.layerMap.uiLayer.children.at(-1)?.name;
    showRewardCommon({ gold: 1 });
    await stage.play(0.1);
    menu.showHeroView();
    await stage.play(0.1);
    expect(inFront()).toBe('CommonRewardView');

    await stage.open(ViewType.CorpsView);
    showRewardCommon({ gold: 2 });
    expect(inFront()).toBe('CommonRewardView');
  });

  it('fly as a swarm or a card, and raise their counter once, when the last has landed', async () => {
    const { stage, menu } = await openMenu();
    const landed = vi.fn();
    EventCenter.onEvent(EventConst.UPDATE_COIN, landed);
    menu.showRewardsFly2({ 'vip@gold': 100, diamond: 0, 'heroNew_101+7': 1 });
    stage.run(1.5);
    expect([4, 5]).toContain(stage.findAll('flyingIcon').length);
    expect([stage.findAll('flyingCard').length, landed.mock.calls.length]).toEqual([1, 0]);
    stage.run(0.5);
    expect([stage.shows('flyingIcon'), stage.shows('flyingCard'), landed.mock.calls.length]).toEqual([false, false, 1]);
  });

  it('go into the bag if they belong there, and vanish with the menu', async () => {
    const { stage, menu } = await openMenu();
    const bag = { x: 300, y: -20 };
    Global.MainBagPoint = bag;
    Data.goodsConfig = Data.goodsConfig.map((row) => ({ ...row, displayGoods: Number(row.type === 'exp') }));
    const onDone = vi.fn();
    menu.showRewardsFlyToBag({ exp: 1, gold: 5 }, true, onDone);
    const [intoBag] = UIView._ins.layerMap.topLayer.children.filter(({ name }) => name === 'flyingIcon');
    stage.run(1.5);
    expect([intoBag.isValid, intoBag.position, stage.shows('flyingIcon')]).toEqual([false, bag, true]);
    menu.hide();
    expect([stage.shows('flyingIcon'), stage.shows('BagItem')]).toEqual([false, true]);
    stage.run(0.7);
    expect([stage.shows('BagItem'), onDone.mock.calls.length]).toEqual([false, 1]);
  });
});
