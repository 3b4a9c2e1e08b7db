import { beforeEach, describe, expect, test } from 'vitest';
import { Button, DESIGN_WIDTH, instantiate, Label, type Node, prefab, ref, Sprite } from '#engine';
import { Data } from '#game/data/Data';
import { BaseItem } from '#game/module/BaseItem';
import { ViewType } from '#game/module/ViewType';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { loadRareGoods, OWN_ARTIFACT } from '#tests/headless/rareGoods';
import { At, SMALLEST_LETTERS } from '../widgets';
import {
  ChestTip,
  ChestTipBox,
  GoodsCell,
  type GoodsRecord,
  HeroCard,
  HeroHead,
  HeroItem,
  headRecord,
  LineupCell,
  RewardCell,
} from '.';

let stage: GameStage;
beforeEach(async () => {
  stage = await openGame();
  loadRareGoods();
});

/** Mounts a copy of the cell, as lists do. */
function mountCell(template: Node) {
  const node = stage.mount(instantiate(template));
  return (data: unknown) => {
    Object.assign(node.getComponent(BaseItem) ?? {}, { data });
    return node;
  };
}

const shownPictures = (node: Node, pattern: RegExp) =>
  node
    .getComponentsInChildren(Sprite)
    .filter((sprite) => sprite.node.activeInHierarchy && pattern.test(sprite.path))
    .map((sprite) => sprite.path.split('/').at(-1));

function heightOnPage(name: string) {
  const [label] = stage.find(name).getComponentsInChildren(Label);
  return Math.round(label.shownSize * (label.node.worldBox.height / label.node.height));
}

describe('the goods icon', () => {
  const SIGNS = ['camp', 'fragment', 'hours', 'level', 'skill', 'unknownSkill', 'new', 'red'];
  const KINDS: [GoodsRecord, picture: string, count: string | undefined, signs: string[]][] = [
    [{ icon: '_artifact_', num: OWN_ARTIFACT, _isBag: true }, 'artifact_2', '', ['level', 'skill', 'new']],
    [{ icon: 'fragment_301', num: 50, _isBag: true }, '301', undefined, ['camp', 'fragment', 'red']],
    [{ icon: 'fragment_301', num: 49, _isBag: true }, '301', undefined, ['camp', 'fragment']],
    [{ icon: 'fragment_301', num: 50 }, '301', '50', ['camp', 'fragment']],
    [{ icon: 'vip@heroNew_302', num: 1 }, '302', '1', ['camp']],
    [{ icon: 'hero_302', num: 0, _isHideOccu: true }, '302', '', []],
    [{ icon: 'treasure3', num: -1 }, 'common_treasure3', '#', ['fragment']],
    [{ icon: 'special1', num: 1 }, 'artifact_2', '1', ['skill', 'unknownSkill']],
    [{ icon: 'prop2', num: 1 }, 'common_treasure4', '1', ['skill']],
    [{ icon: 'hang_exp_8', num: 2 }, 'common_hang_exp', '2', ['hours']],
    [{ icon: 'hero_999', num: 1 }, 'help', '1', []],
    [{ icon: 'gold', num: 940_500 }, 'common_gold', '940k', []],
  ];

  test('shows each kind of goods with its own signs and none of the previous kind, also for a hero already owned', () => {
    Object.assign(Data.HeroData, { heroes: [{ uuid: 302 }] });
    const show = mountCell(<GoodsCell />);
    for (const [record, picture, count, signs] of [...KINDS, ...KINDS.toReversed()]) {
      const node = show({ ...record });
      expect({
        key: record.icon,
        picture: shownPictures(stage.find('icon'), /./)[0],
        count: stage.shows('count') ? stage.text('count') : undefined,
        signs: SIGNS.filter((name) => node.find(name)?.activeInHierarchy),
      }).toEqual({ key: record.icon, picture, count, signs });
    }
    show({ icon: 'hang_exp_8', num: 2 });
    expect(stage.text('hours')).toBe('8 hour(s)');
  });

  test('on a small icon the hours of a voucher are short enough to be read', () => {
    mountCell(<GoodsCell size={72} />)({ icon: 'hang_exp_12', num: 2 });
    expect(stage.text('hours')).toBe('12h');
    expect(heightOnPage('hours')).toBeGreaterThanOrEqual(SMALLEST_LETTERS);
  });

  test('a tap opens the details and still reaches a button under the icon', async () => {
    let taps = 0;
    const under = prefab(() => (
      <At width={124} height={124}>
        <Button click={() => taps++} />
      </At>
    ));
    stage.mount(under);
    mountCell(<GoodsCell x={-62} y={-62} />)({ icon: 'gold', num: 5 });
    stage.tap('goods');
    await stage.until(() => stage.isOpen(ViewType.PreviewGoods));
    expect(taps).toBe(1);
  });

  test('a cell that began without previews never opens one', async () => {
    const show = mountCell(<GoodsCell />);
    show({ icon: 'gold', num: 5, _isHideClick: true });
    expect(show({ icon: 'gold', num: 5 }).find('goods')?.getComponent('PreviewGoodsClick')).toBeNull();
  });

  test('a reward keeps its bonus mark when its entry is bound again', () => {
    const show = mountCell(<RewardCell />);
    const entry = { icon: 'vld@gold', num: 5 };
    show(entry);
    show(entry);
    expect(stage.shows('bonus')).toBe(true);
  });
});

describe('the head of a hero', () => {
  test.each([
    [5, 5, 1],
    [6, 1, 2],
    [12, 2, 3],
    [20, 5, 4],
  ])('a hero with %i stars shows %i of tier %i', (star, lit, tier) => {
    const node = mountCell(<HeroHead />)(headRecord(302, { level: 1, star }));
    expect(shownPictures(node, /star_/)).toEqual(Array(lit).fill(`star_quality_${tier}`));
  });

  test('an empty slot shows no signs, and the next hero gets them all back', () => {
    const show = mountCell(<HeroHead />);
    const hero = headRecord(302, { level: 25, star: 1, equip: [9, { level: 25, status: 0 }, { level: 25 }, 40] });
    const node = show(hero);
    const signs = () => shownPictures(node, /equip_quality|hero_camp|star_/);
    node.getComponent(HeroItem)?.showNullHead();
    expect([signs(), stage.text(node)]).toEqual([[], '']);
    show(hero);
    expect(signs().filter((name) => name?.startsWith('equip'))).toEqual([1, 3, 5].map((n) => `equip_quality_${n}`));
    expect([signs().length, stage.text(node)]).toEqual([5, 'Lv.25']);
  });

  test('has a level that can be read, however small the head is', () => {
    for (const size of [84, 124, 148]) {
      mountCell(<HeroHead size={size} />)(headRecord(302, { level: 174, star: 1 }));
      expect(heightOnPage('fight_hero_lv_bg'), `${size}`).toBeGreaterThanOrEqual(SMALLEST_LETTERS);
    }
  });

  test('has a crown that no level covers on a small head', () => {
    const [size, crownWidth] = [84, 84 * 0.28];
    const head = mountCell(<HeroHead size={size} />)(headRecord(105, { level: 174, star: 1 })).worldBox;
    const { x, width } = stage.find('fight_hero_lv_bg').worldBox;
    expect(x + width).toBeLessThan(head.x + (head.width - crownWidth) / 2);
  });

  test('in a line-up is marked as dead only when its life has run out', () => {
    const show = mountCell(<LineupCell />);
    const hero = headRecord(302, { level: 1, star: 1 });
    const marks = [undefined, hero, { ...hero, life: 0.1 }, { ...hero, life: 0 }].map((entry) => {
      show(entry);
      return ['empty', 'head', 'died'].filter((name) => stage.shows(name));
    });
    expect(marks).toEqual([['empty'], ['head'], ['head'], ['head', 'died']]);
  });

  test('the card of another team hides equipment of level 0, greys only the face of the fallen and can be empty', () => {
    const show = mountCell(<HeroCard />);
    const slot = { id: 302, star: 1, lv: 3, equip: [0, 12, 45, 9] };
    const grey = (node: Node) => ['empty', 'head', 'face', 'star_bg'].filter((name) => node.find(name)?.grey);
    expect(grey(show({ ...slot, isDie: true }))).toEqual(['face']);
    expect(grey(show(slot))).toEqual([]);
    expect(shownPictures(show(slot), /equip_quality/)).toEqual([2, 5, 1].map((n) => `equip_quality_${n}`));
    show({ ...slot, id: 0 });
    expect([stage.shows('head'), stage.shows('empty')]).toEqual([false, true]);
  });
});

test("a chest's tip stays on the page, however many kinds of goods it lists", async () => {
  const tip = stage.mount(<ChestTip tip={ref(ChestTipBox)} />).getComponent(ChestTipBox) as ChestTipBox;
  for (const kinds of [1, 9]) {
    tip.showAt({ x: 700, y: 600 }, Array(kinds).fill({ icon: 'gold', num: 5 }));
    await stage.play(0.1);
    const { x, width } = tip.plate.worldBox;
    expect([x > 0, x + width < DESIGN_WIDTH]).toEqual([true, true]);
  }
});
