import { beforeEach, expect, test, vi } from 'vitest';
import { FIGURE_IDS, type Figure } from '#config/figureIds';
import { configFile, tables as realTables } from '#config/index';
import { Label, Node, Skeleton, screen } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { FontUp } from '#game/common/FontUp';
import fontUp from '#game/common/FontUp.prefab';
import { Data } from '#game/data/Data';
import { fightHero } from '#game/rules/heroRecord';
import { heard } from '#tests/headless/heard';
import { EDGE } from '../rules/constants';
import { Fight } from '../rules/Fight';
import { ARCHER, fiveAgainstFive, hero, KNIGHT, side, tables } from '../rules/fixtures';
import { Skirmish } from '../rules/Skirmish';
import { simulateFight } from '../rules/simulateFight';
import { tablesWith, WITH_PET } from '../rules/skillFixtures';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BattleField } from './BattleField';
import { BloodBar } from './BloodBar';
import bloodBar from './BloodBar.prefab';
import { WAITING_SPOTS } from './Lanes';
import { Tracks } from './Tracks';
import { WalkHero } from './WalkHero';

const options = { tables, seed: 1 };
/** A recoil or a lunge may still be ebbing when a figure comes to stand. */
const SETTLING_FRAMES = 18;
const LATEST_TRAIL = 0.95;
let stage: Stage;
let field: BattleField;

beforeEach(() => {
  EventCenter.reset();
  stage = createStage();
  field = stage.mount(new Node('field')).addComponent(BattleField);
});

const animationOf = (figure: Node) => figure.getComponent(Skeleton)?.current;

test('a fight is heard on the event bus, and ends with the winner cheering on a tidy field', async () => {
  const [health, bars, deaths] = [
    EventConst.UPDATE_HERO_UI_HP,
    EventConst.UPDATE_FIGHT_UI_HP,
    EventConst.FIGHT_HERO_DIE,
  ].map(heard);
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

test('a healing that goes on is heard only as it begins', async () => {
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
  expect(own.map(({ position }) => position)).toEqual([WAITING_SPOTS[0]]);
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

test('each blow leaves a trail in time; nobody strikes and is struck in one exchange, but for the last of who falls', async () => {
  const fight = new Fight(fiveAgainstFive(), options);
  const [struck, shown]: { dealer: BaseHero; victim: BaseHero; at: number }[][] = [[], []];
  const deaths = new Set<number>();
  fight.listen((event) => {
    if (event.type === 'died') deaths.add(fight.seconds);
    if (event.type !== 'struck' || !event.attacker) return;
    struck.push({ dealer: event.attacker, victim: event.unit, at: fight.seconds });
  });
  const lay = vi.spyOn(Tracks.prototype, 'lay').mockImplementation((dealer, victim) => {
    if ('unit' in dealer) shown.push({ dealer: dealer.unit, victim: victim.unit, at: fight.seconds });
  });
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome, 90);
  lay.mockRestore();
  const isShown = ({ dealer, victim, at }: (typeof struck)[number]) =>
    shown.some((one) => one.dealer === dealer && one.victim === victim && one.at >= at && one.at < at + LATEST_TRAIL);
  const complete = struck.filter(({ at }) => at < fight.seconds - LATEST_TRAIL);
  expect(complete.length).toBeGreaterThan(50);
  expect(complete.filter((blow) => !isShown(blow))).toHaveLength(0);
  const isMutual = ({ dealer, at }: (typeof shown)[number]) =>
    !deaths.has(at) && shown.some((one) => one.victim === dealer && one.at === at);
  expect(shown.filter(isMutual)).toHaveLength(0);
});

test('when the time is up every blow has been seen', async () => {
  const fight = new Fight(fiveAgainstFive(), {
    ...options,
    judge: ({ seconds }) => (seconds > 6 ? { win: true, reason: 'timeUp' } : undefined),
  });
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome);
  for (const unit of fight.allPersonList) expect(field.healthShareOf(unit)).toBeCloseTo(unit.healthShare);
});

test('the light is on who strikes in the fight of a second troop, too', async () => {
  const strong = side([hero(ARCHER, { life: 1e6 }), hero(KNIGHT, { life: 1e6 })]);
  const fight = new Fight({ mine: side([hero(KNIGHT, { life: 10 })]), other: strong }, options);
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome);
  fight.handOver(side([KNIGHT, ARCHER]));
  await stage.until(() => stage.findAll('Hero').some((figure) => figure.color !== '#ffffff'), 20);
});

test('whatever trail is seen stays for a quarter of a second, however much happens', async () => {
  const fight = new Fight(fiveAgainstFive(), options);
  const frames = new Map<Node, number>();
  field.show(fight);
  fight.start();
  await stage.until(() => {
    for (const track of stage.findAll('track')) frames.set(track, (frames.get(track) ?? 0) + 1);
    return fight.outcome;
  }, 90);
  const left = new Set(stage.findAll('track'));
  const ended = [...frames].filter(([track]) => !left.has(track)).map(([, count]) => count);
  expect(ended.length).toBeGreaterThan(50);
  expect(Math.min(...ended)).toBeGreaterThanOrEqual(15);
});

test("a pet's blow leaves a trail too", async () => {
  const sides = { mine: side([KNIGHT], WITH_PET), other: side([KNIGHT]) };
  const fight = new Fight(sides, { tables: tablesWith({ pet: [{}] }), seed: 1 });
  field.show(fight);
  fight.start();
  fight.emit({ type: 'struck', unit: fight.allPersonList[1], petId: 1, effect: '', isCritical: false });
  await stage.play(0.1);
  expect(stage.shows('track')).toBe(true);
});

test('health falls in the moment in which the blow is seen', async () => {
  const fight = new Fight(fiveAgainstFive(), options);
  const momentOf = (camp: number, heroId: number) => `${camp} ${heroId} ${fight.seconds}`;
  const [seen, losses] = [new Set<string>(), [] as string[]];
  const lay = vi.spyOn(Tracks.prototype, 'lay').mockImplementation((_, { unit }) => {
    seen.add(momentOf(unit.camp, unit.heroId));
  });
  const shares = new Map<string, number>();
  const onHealth = ({ camp, heroId, hp }: EventPayloads['UPDATE_HERO_UI_HP']) => {
    const who = `${camp} ${heroId}`;
    if (hp < (shares.get(who) ?? 1)) losses.push(momentOf(camp, heroId));
    shares.set(who, hp);
  };
  EventCenter.onEvent(EventConst.UPDATE_HERO_UI_HP, onHealth, seen);
  field.show(fight);
  fight.start();
  await stage.until(() => fight.outcome, 90);
  lay.mockRestore();
  expect(losses.length).toBeGreaterThan(50);
  expect(losses.filter((moment) => !seen.has(moment))).toEqual([]);
});

test('blows in quick succession add up to one number, which stays over their victim while it is thrown back', async () => {
  const fight = new Fight({ mine: side([KNIGHT]), other: side([KNIGHT]) }, options);
  field.show(fight);
  fight.start();
  await stage.play(1.5);
  const [, unit] = fight.allPersonList;
  fight.emit({ type: 'number', unit, amount: -300 });
  await stage.until(() => stage.findAll('fontUp').length > 0);
  await stage.play(0.2);
  fight.emit({ type: 'number', unit, amount: -30, isExtra: true });
  fight.emit({ type: 'number', unit, amount: 250 });
  unit.repel(90);
  await stage.play(0.3);
  const victim = stage.findAll('Hero').find(({ x }) => x > 0) as Node;
  const numbers = stage.findAll('fontUp').map((node) => ({
    text: node.getChildByName('number')?.getComponent(Label)?.string,
    isAtVictim: Math.abs((victim.parent?.toLocal({ x: 0, y: 0 }, node).x ?? 0) - victim.x) < 90,
  }));
  expect(numbers).toEqual([
    { text: '-330', isAtVictim: true },
    { text: '+250', isAtVictim: true },
  ]);
});

test('skills and pets are drawn through a whole fight, and leave nothing behind', { timeout: 60_000 }, async () => {
  const troop = (...figures: Figure[]) =>
    figures.map((figure) => fightHero(configFile, { uuid: FIGURE_IDS[figure], star: 1 }, 1));
  const mine = side(troop('pail', 'crumb', 'hex', 'cinder', 'boom'), { pet: 2 });
  const other = side(troop('cluck', 'nap', 'jingles', 'ribbit', 'morel'), { pet: 6 });
  const fight = new Fight({ mine, other }, { tables: realTables, seed: 1 });
  field.show(fight);
  fight.start();
  const names = ['buff', 'mark', 'skill', 'Bullet', 'numberHolder', 'track', 'flare', 'charge'];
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
  expect(land.scale).toBeGreaterThan(1.3);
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

test('a pause holds the whole fight; a field that is gone plays on no more', async () => {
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
  const [falls, health] = [EventConst.MONSTER_DIE, EventConst.UPDATE_HERO_UI_HP].map(heard);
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

test('nobody is left of a walking figure whose place goes to an unknown hero, until a known one comes', async () => {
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

test('where few are left, staffs and brooms stay in the picture, also when the camera leans to the last blow', async () => {
  const troop = (...figures: Figure[]) =>
    side(figures.map((figure) => fightHero(configFile, { uuid: FIGURE_IDS[figure], star: 1 }, 1)));
  const sides = { mine: troop('hex', 'crumb'), other: troop('morel', 'gloop') };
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
