import { describe, expect, it } from 'vitest';
import { Label, Skeleton, Sprite } from '#engine';
import { HeroItem } from '#game/common/cells';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { getSkillArr, getSkillBaseById, getSkillByHeroId } from '#game/data/lookups/skills';
import type { SkillRow } from '#game/data/tables';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { addSkillProp } from '#game/rules/levelledRows';
import { grant } from '#server/player/goods';
import { shardsFor } from '#server/testing/shards';
import { logIn } from '#tests/headless/logIn';
import type { HeroStarUpEndView } from './HeroStarUpEndView';
import { CardNode2 } from './roster/CardNode2';
import { ShowListType } from './shownHero';

const [FIGHTER, MARKSMAN, MAGE] = [102, 301, 402];
const STAR_UP = ServerMsg.hero_new_starUp;
const FULL_GEAR = { 1: 100, 2: 100, 3: 100, 4: 100 };

/** Comes to a hero's page as a player does, from the roster. */
async function openHero(uuid: number, { level = 1, star = 1, card = 0 } = {}) {
  const game = await logIn({
    setUp(player) {
      player.level = level;
      grant(player, { [`hero_${MARKSMAN}`]: 1 });
      Object.assign(player.heroes.find((hero) => hero.uuid === uuid) ?? {}, { star, card });
    },
  });
  const tap = async (name: string) => {
    game.stage.tap(name);
    await game.stage.play(0.6);
  };
  await game.stage.open(ViewType.HeroView);
  await tap(`card${uuid}`);
  return Object.assign(game, { tap, saved: () => game.player.heroes.find((hero) => hero.uuid === uuid) });
}

describe("a hero's page", () => {
  it('browses the roster in a ring, and shows what each hero fights with', async () => {
    const { stage, tap } = await openHero(MARKSMAN);
    await tap('previous');
    const card = stage.find(`HeroView/card${MAGE}`).getComponent(CardNode2);
    const signs = ['class', 'camp'].map(
      (name) => stage.find(`HeroInfoView/${name}`).getComponentsInChildren(Sprite)[0],
    );
    expect(signs.map(({ path }) => path)).toEqual([card?.occuNode.path, card?.campBgNode.path]);
    const magic = getHeroDataById(MAGE)?.attrs.find(({ type }) => type === 'magicDamage')?.num;
    expect(stage.text('HeroInfoView/attack')).toBe(String(magic));
    await tap('next');
    await tap('next');
    expect([stage.text('attackRange'), stage.text('attackSpeed')]).toEqual(['10', '1.20Sec']);
  });

  it.each([
    [ShowListType.Collection, { level: 'Lv.100', evolve: false, allAttributes: false }],
    [ShowListType.Fight, { level: 'Lv.1', evolve: true, allAttributes: true }],
    [ShowListType.OtherPlayer, { level: 'Lv.61', evolve: false, allAttributes: true }],
  ])('a hero of list %i shows %o, and no arrows when it is alone', async (showListType, expected) => {
    const { stage } = await logIn();
    const hero = { ...Data.HeroData.heroes[0], showListType, otherLv: 61 };
    Data.ShowHeroList[showListType] = [hero];
    await stage.open(ViewType.HeroInfoView, hero);
    const shown = {
      level: stage.text('level'),
      evolve: stage.shows('evolve'),
      allAttributes: stage.shows('allAttributes'),
    };
    expect([shown, stage.shows('next')]).toEqual([expected, false]);
  });

  it('the figure acts when it is tapped, shoots if it can, and comes to rest again', async () => {
    const { stage } = await openHero(MARKSMAN);
    const [figure] = stage.find('HeroInfoView/figure').getComponentsInChildren(Skeleton);
    let hasShot = false;
    for (let tap = 0; tap < 8 && !hasShot; tap++) {
      stage.tap('HeroInfoView/figure');
      expect(figure.current).not.toBe('idle');
      await stage.until(() => figure.current === 'idle', 5);
      hasShot = stage.shows('Bullet');
    }
    expect(hasShot).toBe(true);
    await stage.until(() => !stage.shows('Bullet'), 3);
  });

  it('the list of attributes explains those that have a help text, below their line', async () => {
    const { stage, tap } = await openHero(FIGHTER);
    const cells = ['life', 'repelResist', 'attackSpeed', 'attackRange', 'movingSpeed'];
    const onPage = cells.map((name) => stage.text(`HeroInfoView/${name}`));
    await tap('allAttributes');
    expect(cells.map((name) => stage.text(`HeroPropView/${name}/value`))).toEqual(onPage);
    expect(stage.text('HeroPropView/attackRange/value')).toBe('10');
    await tap('HeroPropView/life');
    expect(stage.isOpen(ViewType.PropDescView)).toBe(false);
    await tap('HeroPropView/repel');
    const line = stage.find('HeroPropView/repel');
    expect(stage.find('PropDescView/hint').toWorld().y).toBeCloseTo(line.toWorld().y - line.height / 2);
  });
});

describe("a hero's skill", () => {
  it('every description names the value that the skill has in a fight, at each of its upgrades', async () => {
    const { stage } = await logIn();
    for (const { uuid } of Data.HeroAtlasData) {
      const skillId = getSkillByHeroId(uuid);
      for (const [heroLv, equipData] of [
        [19, {}],
        [20, {}],
        [50, {}],
        [50, FULL_GEAR],
      ] as const) {
        await UIView._ins.showView(ViewType.SkillInfoView, LayerType.uiLayer, { skillId, heroLv, equipData });
        const row = structuredClone(getSkillBaseById(skillId)) as SkillRow;
        addSkillProp(row, getSkillArr(skillId, heroLv, equipData, 0));
        const numbers = stage.text('description').match(/\d+(\.\d+)?/g);
        expect(numbers, `hero ${uuid}`).toContain(String(Math.round(row.talentNum[0] * 10) / 10));
        UIView._ins.destroyView(ViewType.SkillInfoView);
      }
    }
  });

  it.each([
    [19, ['20', undefined]],
    [20, [undefined, '50']],
    [50, [undefined, undefined]],
  ])('at level %i only the next upgrade says when it comes, and both screens agree', async (level, notes) => {
    const { stage, tap } = await openHero(MAGE, { level });
    await tap('HeroInfoView/skill');
    expect(['upgrade1', 'upgrade2'].map((line) => stage.text(line).match(/reaches level (\d+)/)?.[1])).toEqual(notes);
    expect(stage.text('SkillInfoView/description')).toBe(stage.text('HeroInfoView/description'));
  });
});

describe('a new star', () => {
  it('is bought once by ten taps, with the last shards, and brings what was shown', async () => {
    const { stage, line, tap, saved, settle } = await openHero(FIGHTER, { star: 4, card: shardsFor(FIGHTER, 4, 5) });
    /** The values that a new star raises: attack, life and the statue's points. */
    const standing = () => {
      const { attrs = [] } = getHeroDataById(FIGHTER) ?? {};
      const attribute = (wanted: string) => attrs.find(({ type }) => type === wanted)?.num ?? 0;
      return [attribute('physicsDamage'), attribute('life'), Data.StatueData.progress[0]];
    };
    const before = standing();
    const starsIn = (name: string) =>
      stage
        .find(name)
        .getComponentsInChildren(HeroItem)
        .map(({ data }) => data.star);
    const inkOfShards = () => stage.find('cost/owned').getComponent(Label)?.color;
    const gainIn = (name: string) => Number(stage.text(name).match(/\+(\d+)/)?.[1]);
    const forStatue = gainIn('HeroInfoView/evolution');
    await tap('evolve');
    const promised = stage.text('rating/after');
    expect(stage.text('rating/before')).toBe(stage.text('HeroInfoView/power'));
    const gains = [gainIn('attackGrowth/after'), gainIn('lifeGrowth/after'), forStatue];
    const enoughInk = inkOfShards();
    line.next(STAR_UP, { delay: 1000 });
    for (let taps = 0; taps < 10; taps++) stage.tap('confirm');
    await settle();
    await stage.play(1.6);
    expect([line.count(STAR_UP), saved()]).toEqual([1, { uuid: FIGHTER, star: 5, card: 0 }]);
    expect(standing().map((now, i) => Math.round(now - before[i]))).toEqual(gains);
    expect(starsIn('HeroStarUpEndView')).toEqual([4, 5]);
    expect(stage.view<HeroStarUpEndView>(ViewType.HeroStarUpEndView).stars.count).toBe(5);
    expect(stage.text('HeroStarUpEndView/power')).toBe(promised);
    await tap('HeroStarUpEndView/anywhere');
    expect([stage.text('HeroInfoView/power'), stage.text('shards')]).toEqual([
      promised,
      `0/${shardsFor(FIGHTER, 5, 6)}`,
    ]);

    const shards = stage.text('HeroInfoView/shards');
    await tap('evolve');
    expect(stage.text('HeroStarUpView/cost')).toBe(shards.replace('/', ' /'));
    expect(inkOfShards()).not.toBe(enoughInk);
    await tap('confirm');
    expect([line.count(STAR_UP), stage.toasts]).toEqual([1, ['No enough Shards']]);
  });

  it('is not offered at the last star', async () => {
    const { stage, tap } = await openHero(FIGHTER, { star: 20, card: 50 });
    await tap('evolve');
    expect([stage.text('shards'), stage.text('evolve'), stage.toasts]).toEqual(['MAX', 'Full', []]);
    expect(stage.isOpen(ViewType.HeroStarUpView)).toBe(false);
  });

  it('is not offered for a hero whom the player has left meanwhile', async () => {
    const { stage, line, tap } = await openHero(FIGHTER, { card: 1 });
    line.next(ServerMsg.hero_new_hero_preview, { delay: 3000 });
    stage.tap('evolve');
    await stage.play(2.6);
    await tap('next');
    expect(stage.isOpen(ViewType.HeroStarUpView)).toBe(false);
  });

  it('may be asked for again in a new dialog after a refusal, but is not bought twice after a lost answer', async () => {
    const { stage, line, tap, saved, settle } = await openHero(FIGHTER, { card: shardsFor(FIGHTER, 1, 3) });
    await tap('evolve');
    line.next(STAR_UP, { refuse: 40003 }, 'cutAnswer');
    await tap('confirm');
    await tap('confirm');
    expect(line.count(STAR_UP)).toBe(1);
    await tap('HeroStarUpView/close');
    await tap('evolve');
    stage.tap('confirm');
    line.down = true;
    await stage.until(() => stage.toasts.length > 0, 60);
    await stage.play(0.1);
    line.down = false;
    stage.tap('confirm');
    await settle();
    await stage.until(() => stage.isOpen(ViewType.HeroStarUpEndView));
    expect(saved()).toEqual({ uuid: FIGHTER, star: 2, card: shardsFor(FIGHTER, 2, 3) });
  });
});
