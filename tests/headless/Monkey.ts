/** A player without a plan: it touches whatever a finger can reach, at any moment. The same seed does the same. */
import { director, type Node, type Point, screen, seededRandom, touches } from '#engine';
import { activeUnder, findActive, isReachable, middleOf } from '#engine/locate';
import { UIView } from '#game/module/UIView';
import { Http } from '#game/network/Http';
import { pricesOn } from '../checks/promises';
import { buttonsUnder, isOnScreen, kindOf } from './buttons';
import type { GameStage } from './openGame';

const HOUR_MS = 3_600_000;
/** The buttons that lead on. By chance alone the monkey would hardly ever get through a fight. */
const ONWARD = ['retry', 'next', 'restart', 'start', 'nextChapter', 'challenge', 'close', 'back', 'btn_battle'];

/** What players type: also nothing, signs that mean something in requests or markup, and letters of several characters. */
const TYPED = [
  'Ann',
  '',
  ' ',
  '一起来玩吧',
  '100% a+b=c; #1?',
  '<b>A&B</b>',
  '👨‍👩‍👧‍👦🇮🇩 مرحبا',
  'Lord of the Dragons '.repeat(12),
];

/** The first of the nodes that a tap would reach. */
export const inReach = (...names: string[]) => names.map(findActive).find((node) => node && isReachable(node));

export class Monkey {
  /** What it has done, for the message of a failure. */
  readonly trail: string[] = [];
  readonly random: () => number;
  private readonly timesTouched = new Map<string, number>();

  /** What it does, and how often compared with the others. */
  private readonly habits: [weight: number, act: () => unknown][] = [
    [560, () => this.tapAnything()],
    [120, () => this.touch('double tap', (node) => this.doubleTap(node))],
    [40, () => this.touch('two thumbs', (node) => this.tapWithBoth(middleOf(node), this.anySpot()))],
    [25, () => this.touch('hold', (node) => this.stage.hold(node, this.random() * 1.5))],
    [40, () => this.touch('drag', (node) => this.stage.drag(node, { x: this.within(400), y: this.within(400) }))],
    [40, () => this.note('tap anywhere', () => this.stage.tapAt(this.anySpot()))],
    [20, () => this.note('back key', () => UIView._ins.onBackPressed())],
    [200, () => this.note('wait', () => this.stage.play(this.random()))],
    [70, () => this.pressOn()],
    [3, () => this.note('sleep', () => this.sleep())],
    [3, () => this.note('log in again', () => Http._ins.reLogin())],
  ];

  constructor(
    private readonly stage: GameStage,
    seed: number,
  ) {
    this.random = seededRandom(seed);
  }

  async step() {
    let lot = this.random() * this.habits.reduce((sum, [weight]) => sum + weight, 0);
    const habit = this.habits.find(([weight]) => {
      lot -= weight;
      return lot < 0;
    });
    await habit?.[1]();
    const text = TYPED[this.trail.length % TYPED.length];
    if (this.stage.typeHere(text)) this.trail.push(`type "${text}"`);
    // It does not always wait: some touches come while a screen is still loading.
    if (this.random() < 0.7) await this.stage.settle();
    this.stage.run(this.random() * 0.2);
  }

  /** Taps these nodes one after another, and stops at the first that cannot be reached. */
  async follow(path: string[]) {
    for (const name of path) {
      const node = inReach(name);
      if (!node) return;
      this.note(`tap ${node.path}`, () => this.stage.tap(node));
      await this.stage.play(1);
    }
  }

  /** Tries buttons from here on until one of them has cost something. Returns the taps that led there. */
  async findPurchase(hasPaid: () => boolean, tries: number): Promise<string[] | undefined> {
    let way: string[] = [];
    for (let count = 0; count < tries; count++) {
      const path = this.tapNewButton();
      await this.stage.play(0.6);
      if (path) {
        way.push(path);
        if (hasPaid()) return way;
        if (way.length < 5) continue;
      }
      this.note('back key', () => UIView._ins.onBackPressed());
      await this.stage.play(0.4);
      way = [];
    }
  }

  /** Waits for no answer: taps the end of the way again, answers questions late, or goes back and comes there anew. */
  async insistOn(way: string[], steps: number) {
    for (let step = 0; step < steps; step++) {
      const question = inReach('CommonTipView/confirm');
      const node = question ?? inReach(...way.toReversed());
      const [again, other, back] = node ? [question ? 0.4 : 0.7, 0.05, 0.1] : [0, 0.3, 0.3];
      const lot = this.random();
      if (node && lot < again) this.note(`tap ${node.path}`, () => this.stage.tap(node));
      else if (lot < again + other) this.tapNewButton();
      else if (lot > 1 - back && !inReach(way[0])) this.note('back key', () => UIView._ins.onBackPressed());
      await this.stage.play(this.random() * 1.2);
    }
  }

  /** Taps a button of the kind that it has tried least, and returns its path. Those with a price come first. */
  private tapNewButton() {
    const buttons = buttonsUnder(director.scene).filter((node) => isOnScreen(node) && isReachable(node));
    const rankOf = (node: Node) => this.timesOf(node) - (pricesOn(node).length > 0 ? 1.5 : 0) + this.random();
    const ranked = buttons.map((node) => ({ node, rank: rankOf(node) })).sort((a, b) => a.rank - b.rank);
    const button = ranked[0]?.node;
    if (!button) return;
    const { path } = button;
    this.timesTouched.set(kindOf(button), 1 + this.timesOf(button));
    this.note(`tap ${path}`, () => this.stage.tap(button));
    return path.slice(director.scene.path.length + 1);
  }

  private timesOf(node: Node) {
    return this.timesTouched.get(kindOf(node)) ?? 0;
  }

  tapAnything() {
    this.touch('tap', (node) => this.stage.tap(node));
  }

  /**
   * Touches a random node. The kind is picked first, or the many cells of a list would crowd out the few buttons. Kinds
   * that were touched often are less likely.
   */
  private touch(how: string, action: (node: Node) => unknown) {
    const nodes = activeUnder(director.scene).filter((node) => node.listensTo('touch') && isOnScreen(node));
    const kinds = new Set(nodes.map(kindOf));
    const lots = new Map([...kinds].map((kind) => [kind, this.random() * (1 + (this.timesTouched.get(kind) ?? 0))]));
    const ranked = nodes.map((node) => ({ node, rank: (lots.get(kindOf(node)) ?? 0) + this.random() / 1e6 }));
    const node = ranked.sort((a, b) => a.rank - b.rank).find((one) => isReachable(one.node))?.node;
    if (!node) return;
    this.timesTouched.set(kindOf(node), 1 + this.timesOf(node));
    return this.note(`${how} ${node.path}`, () => action(node));
  }

  /** The second tap lands on the same spot, whatever lies there by then. */
  private async doubleTap(node: Node) {
    const spot = middleOf(node);
    this.stage.tapAt(spot);
    await this.stage.play(this.random() * 0.25);
    this.stage.tapAt(spot);
  }

  /** The second thumb comes down before the first is lifted, and slides on if it did not count beside it. */
  tapWithBoth(one: Point, other: Point) {
    touches.start(one);
    this.stage.run(this.random() * 0.4);
    const counts = touches.giveWay(other);
    if (counts) touches.start(other);
    touches.end(counts ? other : one);
    if (counts) return;
    touches.goOn(other);
    touches.move(one);
    touches.end(one);
  }

  private async pressOn() {
    const { stage } = this;
    const button = inReach(...ONWARD);
    if (button) this.note(`tap ${button.path}`, () => stage.tap(button));
    await stage.play(0.8);
    const isOver = () => !stage.shows('speed') || inReach(...ONWARD, 'anywhere');
    if (!isOver()) await this.note('watch the fight', () => stage.until(isOver, 200));
  }

  /** The device sleeps once all downloads are done: one that it slept through would be reported as too slow. */
  private async sleep() {
    await this.stage.settle();
    // A login begins its downloads only when the host has answered.
    if (director.scene.name === 'MainScene') this.stage.time.advance(this.random() * HOUR_MS);
  }

  private note(what: string, action: () => unknown) {
    this.trail.push(what);
    return action();
  }

  private anySpot() {
    return { x: this.random() * screen.width, y: this.random() * screen.height };
  }

  private within(distance: number) {
    return (this.random() * 2 - 1) * distance;
  }
}
