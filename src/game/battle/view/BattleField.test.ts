import { beforeEach, expect, test, vi } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { configFile, tables as realTables } from '#config/index';
import { Node, Polygons, type Rect, Skeleton, screen } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { FontUp } from '#game/common/FontUp';
import fontUp from '#game/common/FontUp.prefab';
import { color } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { BUFF_ASSORT, BUFF_TYPE, DEBUFF_TYPE } from '#game/data/tables';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { fightHero } from '#game/rules/heroRecord';
import { payloadsOf } from '#tests/headless/payloadsOf';
import { BuffFactory } from '../rules/buff/BuffFactory';
import { EDGE } from '../rules/constants';
import { Fight } from '../rules/Fight';
import { ARCHER, fiveAgainstFive, hero, KNIGHT, side, tables } from '../rules/fixtures';
import { loseHealth, setShield } from '../rules/hits/health';
import { Skirmish } from '../rules/Skirmish';
import { simulateFight } from '../rules/simulateFight';
import { tablesWith } from '../rules/skillFixtures';
import { BattleField } from './BattleField';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { WAITING_SPOTS } from './Lanes';
import { WalkHero } from './WalkHero';

const options = { tables, seed: 1 };
/** The frames in which a recoil or a lunge may still fade out after a figure has stopped. */
const SETTLING_FRAMES = 18;
/** A number that moves further in a frame seems to blink. */
const LEAP = 20;
const PUSH_FRAMES = 4;
let stage: Stage;
let field: BattleField;

beforeEach(() => {
  EventCenter.reset();
  stage = createStage();
  field = stage.mount(new Node('field')).addComponent(BattleField);
});

const troop = (...figures: Figure[]) =>
  figures.map((figure) => fightHero(configFile, { uuid: FIGURE_IDS[figure], star: 1 }, 1));
const animationOf = (figure: Node) => figure.getComponent(Skeleton)?.current;

test('a fight raises its events, and ends with the winner cheering and no effect left on the field', async () => {
  const [health, bars, deaths] = [
    EventConst.UPDATE_HERO_UI_HP,
    EventConst.UPDATE_FIGHT_UI_HP,
    EventConst.FIGHT_HERO_DIE,
  ].map(payloadsOf);
  const fight = new Fight({ mine: side([ARCHER]), other: side([hero(KNIGHT, { life: 100 })]) }, options);
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome);
  expect(bars).toEqual([{ camp: 1 }, { camp: 2 }]);
  expect(health.at(-1)).toEqual({ camp: 2, heroId: KNIGHT, hp: 0 });
  expect(deaths).toEqual([{ camp: 2, heroId: KNIGHT }]);
  expect(stage.sounds).toContain('audio/archer_attack');

  await stage.play(1.6);
  expect(stage.findAll('Hero').map(animationOf)).toEqual(['start']);
  expect(['Bullet', 'fontUp', 'BloodBar', 'effect'].filter((name) => stage.shows(name))).toEqual([]);
});

test('continuous healing plays its sound only at the beginning', async () => {
  const fight = new Fight({ mine: side([hero(KNIGHT, { lifeRecovery: 0.01 })]), other: side([KNIGHT]) }, options);
  let healings = 0;
  fight.listen(({ type }) => {
    if (type === 'healed') healings++;
  });
  field.show(fight);
  fight.start();
  await stage.until(() => healings === 4);
  expect(stage.sounds.filter((path) => path === 'audio/hero_healed')).toHaveLength(1);
});

test('figures come, move and go while the troop is edited', async () => {
  const mine = side([KNIGHT, ARCHER]);
  const fight = new Fight({ mine, other: side([KNIGHT]) }, options);
  field.show(fight);
  fight.setMySide({ ...mine, troop: [0, 0, 0, ARCHER, 0] });
  await stage.play(1);
  const own = stage.findAll('Hero').filter(({ x }) => x < 0);
  expect(own.map(({ position }) => position)).toEqual([WAITING_SPOTS[3]]);
});

test('no figure jumps, and none moves while it stands or shoots', async () => {
  const fight = new Fight(fiveAgainstFive(), options);
  field.show(fight);
  fight.start();
  await stage.play(0.2);
  const faults = new Set<string>();
  const sliding = new Map<Node, number>();
  while (!fight.outcome) {
    const before = stage.findAll('Hero').map((node) => ({ node, ...node.position, animation: animationOf(node) }));
    stage.step();
    for (const { node, x, y, animation } of before) {
      const way = Math.hypot(node.x - x, node.y - y);
      if (way > 25) faults.add('a jump');
      const stands = animation === animationOf(node) && ['idle', 'prepare'].includes(animation ?? '');
      const slid = stands && way > 0 ? (sliding.get(node) ?? 0) + 1 : 0;
      sliding.set(node, slid);
      if (slid > SETTLING_FRAMES) faults.add(`slides in ${animation}`);
    }
  }
  expect([...faults]).toEqual([]);
});

test('each amount appears at once as a number of its own, at its place above the unit', async () => {
  const fight = new Fight({ mine: side([KNIGHT]), other: side([KNIGHT]) }, options);
  field.show(fight);
  await stage.play(1);
  const [own, unit] = fight.allPersonList;
  const { x, y } = stage.findAll('Hero')[1];
  fight.emit({ type: 'number', unit, amount: -300 });
  fight.emit({ type: 'number', unit, amount: -30, isExtra: true });
  fight.emit({ type: 'number', unit, amount: 2, isCentred: true });
  await stage.settle();
  const numbers = stage.findAll('fontUp').map((node) => [stage.text(node), node.x - x, node.y - y]);
  const { heroHeight } = unit.heroInfo;
  expect(numbers).toEqual([
    ['-300', 20, heroHeight + 70],
    ['-30', 20, heroHeight + 100],
    ['+2', 0, heroHeight + 70],
  ]);
  fight.emit({ type: 'number', unit: own, amount: -5 });
  await stage.settle();
  const hasLightEdge = (node: Node) => node.getComponent(FontUp)?.label.outlineColor === color.paper;
  const ownLosses = stage.findAll('fontUp').filter(hasLightEdge);
  expect(ownLosses.map((node) => stage.text(node))).toEqual(['-5']);
});

test.each([-10, 0, 10, 30])(
  'a new number pushes the previous one away without a jump, also if the figure has risen by %i',
  async (rise) => {
    const [layer, over] = [stage.mount(new Node('numbers')), {}];
    const add = (y: number, isSkill: boolean) => showFontUpItem({ num: -888, pos: { x: 0, y }, isSkill, over }, layer);
    const boxes = () => stage.findAll('fontUp/number').map((node) => node.worldBox);
    const middleOf = ({ y, height }: Rect) => y + height / 2;
    add(0, false);
    await stage.play(0.1);
    let last = middleOf(boxes()[0]);
    add(rise, true);
    for (let frame = 0; frame < 60; frame++) {
      stage.step();
      const [one, other] = boxes();
      expect(Math.abs(middleOf(one) - last)).toBeLessThan(LEAP);
      last = middleOf(one);
      const apart = Math.abs(last - middleOf(other)) / (one.height + other.height);
      if (frame >= PUSH_FRAMES) expect(apart).toBeGreaterThan(0.45);
    }
  },
);

test('the player stands on blue, and the enemy on red', async () => {
  field.show(new Fight({ mine: side([KNIGHT]), other: side([KNIGHT]) }, options));
  await stage.play(0.1);
  const discs = stage.findAll('teamDisc').map((disc) => [disc.x < 0, disc.getComponentsInChildren(Polygons)[0].color]);
  expect(discs).toEqual([
    [true, color.blue],
    [false, color.red],
  ]);
});

test('the bar over a head shows for a second after a hit', async () => {
  const fight = new Fight({ mine: side([KNIGHT]), other: side([KNIGHT]) }, options);
  field.show(fight);
  await stage.play(1);
  const seen = [stage.shows('BloodBar')];
  fight.emit({ type: 'struck', unit: fight.allPersonList[1], effect: '', isCritical: false });
  for (const seconds of [0.1, 0.8, 0.2]) {
    await stage.play(seconds);
    seen.push(stage.shows('BloodBar'));
  }
  expect(seen).toEqual([false, true, true, false]);
});

test('the bar over a head follows health and shield', async () => {
  const fight = new Fight({ mine: side([KNIGHT]), other: side([KNIGHT]) }, options);
  field.show(fight);
  await stage.play(0.1);
  const [unit] = fight.allPersonList;
  const [bar] = field.node.getComponentsInChildren(BloodBar);
  setShield(unit, 100);
  loseHealth(unit, 50);
  expect(bar.extraBar.node.scaleX).toBe(0.5);
  loseHealth(unit, 50 + unit.heroTotalHp * 0.3);
  expect(bar.bloodNodeArr.reduce((sum, { node }) => sum + node.scaleX, 0)).toBeCloseTo(3.5);
});

test('skills and pets are drawn through a whole fight, and leave nothing behind', async () => {
  const mine = side(troop('pail', 'crumb', 'hex', 'cinder', 'boom'), { pet: 2 });
  const other = side(troop('cluck', 'nap', 'jingles', 'ribbit', 'morel'), { pet: 6 });
  const fight = new Fight({ mine, other }, { tables: realTables, seed: 1 });
  field.show(fight);
  fight.start();
  const names = ['buff', 'Bullet', 'fontUp', 'flare'];
  const seen = new Set<string>();
  while (!fight.outcome) {
    await stage.play(0.25);
    for (const name of names) if (stage.shows(name)) seen.add(name);
  }
  await stage.play(2);
  expect(seen).toEqual(new Set(names));
  expect(names.filter((name) => stage.shows(name))).toEqual([]);
  expect(stage.findAll('Hero').filter(({ opacity }) => opacity < 255)).toEqual([]);
});

test('who stands in lava burns, also while another buff takes the fire from him in every step', () => {
  const fight = new Fight({ mine: side(troop('pail')), other: side(troop('cluck')) }, { tables: realTables, seed: 1 });
  field.show(fight);
  fight.start();
  stage.run(1);
  const [source, victim] = fight.allPersonList;
  BuffFactory.createBuff(BUFF_ASSORT.DEBUFF, DEBUFF_TYPE.RONGYAN_LINGYU1, { source, location: victim.location });
  for (let frame = 0; frame < 20; frame++) {
    victim.buffController.removeAllDebuff();
    stage.run(1 / 60);
  }
  const [fire] = field.node.getComponentsInChildren(Skeleton).filter(({ path }) => path === 'spine/buff/burn');
  expect(fire.node.scale).toBeGreaterThan(0.5);
});

test('buffs, projectiles and hits whose pictures the client does not have are not drawn', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const buffId = BUFF_TYPE.HU_DUN2;
  const { heroCfg, bulletCfg, ...others } = tablesWith({ buffs: [{ buffId, buffRes: 'unknown' }] });
  const tables = {
    ...others,
    heroCfg: heroCfg.map((row) => ({ ...row, hitEffect: 'unknown' })),
    bulletCfg: bulletCfg.map((row) => ({ ...row, bulletRes: 'unknown' })),
  };
  const fight = new Fight({ mine: side([ARCHER]), other: side([ARCHER]) }, { ...options, tables });
  field.show(fight);
  fight.start();
  const [unit] = fight.allPersonList;
  unit.buffController.receive(unit, BUFF_ASSORT.BUFF, buffId);
  const met = new Set<string>();
  const unknown = () => field.node.getComponentsInChildren(Skeleton).filter(({ path }) => path.endsWith('/unknown'));
  while (!fight.outcome) {
    await stage.play(0.1);
    for (const { node, path } of unknown()) {
      met.add(path);
      expect(node.view.children, path).toEqual([]);
    }
  }
  expect([...met].sort()).toEqual(['spine/buff/unknown', 'spine/bullet/unknown', 'spine/hit/unknown']);
  warn.mockRestore();
});

test('the camera comes closer as the field empties; the land goes with it, and always fills the screen', async () => {
  const land = stage.mount(new Node('land'));
  land.setSize(screen.width, screen.height);
  field.land = land;
  const { x, y, width, height } = land.worldBox;
  const fight = new Fight(fiveAgainstFive(), options);
  field.show(fight);
  fight.start();
  let uncovered = 0;
  while (!fight.outcome) {
    await stage.play(0.1);
    const box = land.worldBox;
    const isFull = box.x <= x && box.y <= y && box.x + box.width >= x + width && box.y + box.height >= y + height;
    if (!isFull) uncovered++;
  }
  await stage.play(1);
  expect(uncovered).toBe(0);
  expect(land.scale).toBeGreaterThan(1.1);
  field.clear();
  expect(land.worldBox).toEqual({ x, y, width, height });
});

test('a figure that does not load changes nothing in the fight, and leaves the field when its unit falls', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const heroCfg = tables.heroCfg.map((row) => (row.uuid === KNIGHT ? { ...row, animation: 'nobody' } : row));
  const sides = { mine: side([ARCHER]), other: side([hero(KNIGHT, { life: 600 })]) };
  const fight = new Fight(sides, { tables: { ...tables, heroCfg }, seed: 1 });
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome, 60);
  await stage.play(1.2);
  expect(fight.check).toEqual(simulateFight(sides, tables, 1).check);
  expect(stage.findAll('Hero')).toHaveLength(1);
});

test('a pause stops the whole fight, and so does destroying the field', async () => {
  const fight = new Fight(fiveAgainstFive(), options);
  field.show(fight);
  fight.start();
  await stage.play(1);
  EventCenter.dispatchEvent(EventConst.HERO_PAUSE);
  stage.run(1);
  EventCenter.dispatchEvent(EventConst.HERO_RESUME);
  stage.run(1);
  field.node.destroy();
  stage.run(1);
  expect(fight.seconds).toBeCloseTo(2);
});

test('the skirmish tells where a monster fell, and shows no health', async () => {
  const [falls, health] = [EventConst.MONSTER_DIE, EventConst.UPDATE_HERO_UI_HP].map(payloadsOf);
  field.show(new Skirmish([KNIGHT, ARCHER, 0, 0, 0], options));
  await stage.until(() => falls.length > 0);
  expect(falls).toEqual([{ pos: { x: expect.any(Number), y: 82 } }]);
  expect([health, stage.shows('BloodBar')]).toEqual([[], false]);
});

test('the health bar fills its segments from the left, turns red below 40 % and shows each new shield full', () => {
  const bar = stage.mount(bloodBar).getComponent(BloodBar) as BloodBar;
  const look = (health: number, shield: number) => {
    bar.updateBlood(health, 1000, shield);
    const { node } = bar.extraBar;
    const fills = bar.bloodNodeArr.map((segment) => Number(segment.node.scaleX.toFixed(2)));
    return [fills, bar.bloodNodeArr[0].path.endsWith('low'), node.parent?.active && node.scaleX];
  };
  bar.addExtraBlood(300);
  expect(look(730, 300)).toEqual([[1, 1, 1, 0.65, 0], false, 1]);
  expect(look(730, 180)).toEqual([[1, 1, 1, 0.65, 0], false, 0.6]);
  bar.addExtraBlood(90);
  expect(look(730, 90)).toEqual([[1, 1, 1, 0.65, 0], false, 1]);
  expect(look(390, -20)).toEqual([[1, 0.95, 0, 0, 0], true, false]);
});

test.each([
  [{ num: -12.5, isSkill: true }, '-12', true],
  [{ num: 12.5, isSkill: true }, '+13', false],
  [{ num: -125 }, '-125', false],
])('the number %o reads %s', (number, text, hasTag) => {
  (stage.mount(fontUp).getComponent(FontUp) as FontUp).initItem({ ...number, pos: { x: 0, y: 0 } });
  expect([stage.text('fontUp'), stage.shows('skillTip')]).toEqual([text, hasTag]);
});

test('a walking figure keeps to its range and faces where it goes', async () => {
  Data.heroCfg = tables.heroCfg;
  const node = stage.mount(new Node('player'));
  node.addComponent(WalkHero).initData({ heroId: KNIGHT, moveRange: [-100, 50], spineScale: 0.8 });
  await stage.settle();
  const seen = new Set<string>();
  for (let frame = 0; frame < 3600; frame++) {
    const { x } = node;
    stage.step();
    if (node.x < -100 || node.x > 50) seen.add('outside');
    const figure = stage.find('walk');
    if (Math.abs(node.x - x) > 1.6) seen.add(`${Math.sign(node.x - x)} at ${figure.scaleX}`);
  }
  expect([...seen].sort()).toEqual(['-1 at -0.8', '1 at 0.8']);
});

test('the shield fire of a walking figure is not flipped with it, and leaves with its hero', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Data.heroCfg = tables.heroCfg.map((row) => (row.uuid === KNIGHT ? { ...row, animation: 'a_shields_6' } : row));
  const walker = stage.mount(new Node('player')).addComponent(WalkHero);
  walker.initData({ heroId: KNIGHT, moveRange: [-100, -50], spineScale: 0.8 });
  await stage.play(0.1);
  expect([stage.find('walk').scaleX, walker.node.getChildByName('fire')?.scaleX]).toEqual([-0.8, 0.8]);
  walker.initData({ heroId: ARCHER });
  await stage.play(0.1);
  expect(stage.shows('fire')).toBe(false);
});

test('a walking figure disappears when its place goes to an unknown hero, until a known one comes', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Data.heroCfg = tables.heroCfg.map((row) => (row.uuid === KNIGHT ? { ...row, animation: 'a_shields_6' } : row));
  const walker = stage.mount(new Node('player')).addComponent(WalkHero);
  const seen: boolean[][] = [];
  for (const heroId of [KNIGHT, 99_999, ARCHER]) {
    walker.initData({ heroId });
    await stage.play(0.1);
    seen.push([stage.shows('walk'), stage.shows('fire')]);
  }
  expect(seen).toEqual([
    [true, true],
    [false, false],
    [true, false],
  ]);
});

test('when few units are left, their staffs and brooms stay in the picture, also at the last blow', async () => {
  const sides = { mine: side(troop('hex', 'crumb')), other: side(troop('morel', 'gloop')) };
  const fight = new Fight(sides, { tables: realTables, seed: 1 });
  field.show(fight);
  fight.start();
  await stage.play(2);
  let furthest = 0;
  for (let after = 0; after < 90; after += fight.outcome ? 1 : 0) {
    stage.step();
    for (const node of stage.findAll('Hero')) {
      const { sideways, current = '' } = node.getComponent(Skeleton) ?? {};
      if (!sideways || !['idle', 'prepare', 'start'].includes(current)) continue;
      const ends = [-sideways.left, sideways.right].map((x) => field.node.toLocal({ x, y: 0 }, node).x);
      furthest = Math.max(furthest, ...ends.map(Math.abs));
    }
  }
  expect(furthest).toBeLessThan(EDGE + 40);
});
