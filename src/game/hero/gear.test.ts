import { describe, expect, it } from 'vitest';
import { equipmentOf, equipUpgrade } from '#config/equipment';
import { Node, prefab, Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { iconPath } from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { formatNum } from '#game/i18n/numberFormat';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { logIn } from '#tests/headless/logIn';
import type { HeroEquipActivationView } from './HeroEquipActivationView';
import type { HeroEquipView } from './HeroEquipView';
import { ShowListType } from './shownHero';

/** The first hero of the roster. */
const HERO = 102;
const [FIRST_LEVEL] = equipUpgrade;

async function roster(level: number, goods: Record<string, number>, more?: (player: Player) => void) {
  const game = await logIn({
    setUp(player) {
      Object.assign(player, { level, goods: {} });
      grant(player, goods);
      more?.(player);
    },
  });
  const tap = async (...names: string[]) => {
    for (const name of names) {
      game.stage.tap(name);
      await game.stage.play(0.7);
    }
  };
  await game.stage.open(ViewType.HeroView);
  return Object.assign(game, { tap });
}

describe('equipment', () => {
  it('has a guiding hand that leads from the first slot to its first upgrade, once', async () => {
    const game = await roster(7, { gold: 1e4, exp: 1e4 });
    const { stage, tap } = game;
    await tap('levelUp');
    await stage.until(() => stage.shows('HeroLvUpView/tapToClose'));
    await tap('HeroLvUpView/anywhere', 'HeroEquipActivationView/anywhere');
    await stage.until(() => stage.shows('HeroEquipActivationView/EquipUnlockFinger'));
    const { row } = stage.view<HeroEquipActivationView>(ViewType.HeroEquipActivationView);
    expect(row.map(({ worn }) => worn.active)).toEqual([true, false, false, false]);
    for (const [step, screen] of [
      ['HeroEquipActivationView/anywhere', 'HeroView'],
      [`card${HERO}`, 'HeroInfoView'],
      ['slot1', 'HeroEquipView'],
    ]) {
      await tap(step);
      expect(stage.shows(`${screen}/EquipUnlockFinger`), screen).toBe(true);
    }
    await tap('enhance');
    expect(stage.shows('EquipUnlockFinger')).toBe(false);
    expect(stage.text('piece/plus')).toBe('+1');
    expect(game.player.clientData[Const.UNLOCK_EQUIP_GUIDE]).toBe(1);
  });

  it('sends nothing for a locked slot or without irons, and a reset lists only the irons that come back', async () => {
    const { stage, tap, line } = await roster(8, { blue: FIRST_LEVEL.num + 1, diamond: 20 });
    await tap(`card${HERO}`, 'slot2');
    expect([stage.text('slot2/plus'), stage.shows('slot3/plus'), stage.shows('HeroEquipView')]).toEqual([
      'Lv.18',
      false,
      false,
    ]);
    await tap('slot1', 'enhance', 'enhance');
    expect(line.count(ServerMsg.hero_new_equip)).toBe(1);
    await tap('reset');
    expect(stage.text('HeroEquipResetView')).toContain('+1 +0');
    await tap('HeroEquipResetView/confirm');
    expect(stage.find('refund').children.filter((cell) => cell.active)).toHaveLength(1);
    expect(stage.text('refund')).toBe(String(FIRST_LEVEL.num));
    await tap('HeroEquipResetEndView/anywhere');
    expect([stage.shows('reset'), stage.text('cost/owned')]).toEqual([false, String(FIRST_LEVEL.num + 1)]);
  });

  it('brings the values that the next level promises, and every tenth level a bonus and a finer frame', async () => {
    const mage = 402;
    const [{ equipId }] = equipmentOf(mage);
    const { stage, tap } = await roster(8, { purple: 99, super1: 3, super4: 7 }, (player) => {
      player.equipment[equipId] = { level: 18, spent: {} };
    });
    const look = () => {
      const sheet = stage.find('HeroEquipView');
      return {
        frame: stage.view<HeroEquipView>(ViewType.HeroEquipView).piece.frame.path,
        bonuses: sheet.getComponentsInChildren(Sprite).filter(({ path }) => path === iconPath('check')).length,
      };
    };
    await tap(`card${mage}`, 'slot1');
    expect(stage.text('HeroEquipView/classIron')).toBe('7');
    const [priceIcon] = stage.find('HeroEquipView/cost').getComponentsInChildren(Sprite);
    expect(priceIcon.path).toBe(getRwdPath('purple'));
    const power = () => [stage.text('HeroEquipView/power'), formatNum(getHeroDataById(mage)?.equip[0].power ?? 0)];
    const [firstPower] = power();
    const looks = [look()];
    for (const _level of [19, 20]) {
      const promised = ['next1', 'next2'].map((name) => stage.text(name));
      await tap('enhance');
      expect(['value1', 'value2'].map((name) => stage.text(name))).toEqual(promised);
      looks.push(look());
    }
    const [shownPower, newPower] = power();
    expect(shownPower).toBe(newPower);
    expect(shownPower).not.toBe(firstPower);
    expect(looks.map(({ bonuses }) => bonuses)).toEqual([1, 1, 2]);
    expect(looks[1].frame).toBe(looks[0].frame);
    expect(looks[2].frame).not.toBe(looks[0].frame);
  });
});

describe('artifacts', () => {
  it('have a guiding hand that leads from the first hero to the first artifact in the list, the best, and back', async () => {
    const game = await roster(35, { special1: 1, special3: 1 });
    UIView._ins.hideView(ViewType.HeroView);
    Object.assign(Global, { ArtUnlockGuide: true, ArtUnlockGuideStep: 4 });
    await game.stage.open(ViewType.HeroView);
    for (const [hand, step] of [
      ['HeroView', 'ArtFinger'],
      ['HeroInfoView', 'artifactTab'],
      ['add', 'add'],
      ['owned', 'ArtFinger'],
      ['HeroArtifactEquipView', 'HeroArtifactEquipView/back'],
    ]) {
      expect(game.stage.shows(`${hand}/ArtFinger`), hand).toBe(true);
      if (hand === 'owned') expect(game.stage.text('owned')).toContain('Equip');
      await game.tap(step);
    }
    expect([game.stage.shows('ArtFinger'), Global.ArtUnlockGuide]).toEqual([false, false]);
    expect(game.stage.text('HeroArtifactNode/line1')).toBe('ATK:+15.00%');
    expect(game.stage.text('HeroArtifactNode')).toContain('This artifact contains no skill');
  });

  it('have a button to the shop that closes the screens over the tabs', async () => {
    const { stage, tap } = await roster(35, {});
    stage.standIn(
      ViewType.AbyssHeroView,
      prefab(() => new Node()),
    );
    await stage.open<ViewType>(ViewType.AbyssHeroView, undefined);
    await stage.open(ViewType.HeroArtifactEquipView, { heroId: HERO });
    await tap('more');
    expect([...UIView._ins.winMap.keys()]).toEqual([ViewType.HeroView]);
  });

  it("have a locked tab below the required level, but not on another player's hero", async () => {
    const { stage, tap } = await roster(34, {});
    await tap(`card${HERO}`, 'artifactTab');
    expect(stage.shows('HeroArtifactNode')).toBe(false);
    await tap('HeroInfoView/back');
    const otherArtifact = { artifactId: 4, level: 10, randAttrs: [{ critical: 0.04 }], randSkill: 140 };
    const other = { ...Data.HeroData.heroes[0], showListType: ShowListType.OtherPlayer, isOther: true, otherArtifact };
    UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, other);
    await stage.play(1);
    await tap('artifactTab');
    expect(['plus', 'line1', 'status'].map((name) => stage.text(`HeroArtifactNode/${name}`))).toEqual([
      '+10',
      'ATK:+33.00%',
      'Not Activated',
    ]);
    expect(stage.shows('unequip')).toBe(false);
  });

  async function feeding(goods: Record<string, number>, exp = 0) {
    const game = await roster(35, { special1: 2, special3: 1, special2: 1, gold: 1e5, ...goods }, (player) => {
      Object.assign(player.artifacts.owned[0], { hero: HERO, exp });
      player.artifacts.owned[3].hero = player.heroes[1].uuid;
    });
    await game.tap(`card${HERO}`, 'artifactTab', 'strengthen');
    return game;
  }

  it('preview the next level, are filled up with dust alone while the lock is on, and take ten at a time when a button is held', async () => {
    const { stage, tap } = await feeding({ dust1: 35, dust2: 1 });
    const shown = () => ['HeroArtifactEnhanceView/exp', 'dust1/picked'].map((name) => stage.text(name));
    expect(
      [2, 3, 4].map((spare) => stage.shows(`artifact${spare}`)),
      'the last is worn',
    ).toEqual([true, true, false]);
    await tap('artifact2/more', 'fill');
    expect([...shown(), stage.text('cost')]).toEqual(['5/50', '3/35', '150']);
    expect(['level', 'nextLevel'].map((name) => stage.text(`HeroArtifactEnhanceView/${name}`))).toEqual(['+0', '+1']);
    await tap('dust1/less');
    expect([...shown(), stage.shows('nextLevel')]).toEqual(['20/25', '2/35', false]);
    stage.hold('dust1/more', 3.1);
    expect(shown()[1]).toBe('23/35');
    stage.hold('dust1/more', 4);
    expect(shown()[1]).toBe('35/35');
  });

  it('are not used up while the lock is on, even if there is too little dust', async () => {
    const game = await feeding({ dust1: 1 });
    await game.tap('fill', 'HeroArtifactEnhanceView/enhance');
    expect([game.player.goods.dust1, game.player.artifacts.owned.length]).toEqual([0, 4]);
  });

  it('get no more material from "Auto Fill-in" than the next level still needs', async () => {
    const { stage, tap } = await feeding({ dust1: 35 }, 20);
    await tap('fill');
    expect(stage.text('dust1/picked')).toBe('1/35');
  });

  it('ask before a precious one is used up, take no more material at the top level, and return the surplus', async () => {
    const game = await feeding({ dust2: 9 });
    const { stage, tap, line } = game;
    await tap('lock', 'artifact2/more', 'artifact2/less', 'artifact3/more', 'fill', 'dust2/more');
    const isTicked = (uuid: number) =>
      stage
        .find(`artifact${uuid}`)
        .getComponentsInChildren(Sprite)
        .some(({ node, path }) => node.activeInHierarchy && path === iconPath('check'));
    expect([isTicked(2), isTicked(3)]).toEqual([false, true]);
    expect([stage.text('dust2/picked'), stage.text('cost')]).toEqual(['4/9', String(1375 * 5)]);
    await tap('HeroArtifactEnhanceView/enhance', 'CommonTipView/cancel');
    expect(line.count(ServerMsg.artifact_upgrade)).toBe(0);
    await tap('HeroArtifactEnhanceView/enhance', 'CommonTipView/confirm');
    expect(stage.text('returned')).toBe(String(game.player.goods.dust1));
    await tap('HeroArtifactEnhanceReturnView/confirm');
    expect([stage.text('HeroArtifactEnhanceView/exp'), stage.shows('fill'), stage.shows('artifact3')]).toEqual([
      'Max Level',
      false,
      false,
    ]);
    expect(game.player.clientData[Const.ARTIFACT_FILTER]).toBe(2);
  });
});
