/** The engine in a test: nothing is drawn, and time moves only when the test moves it. */
import { audio } from '../assets/audio';
import { catalogue } from '../assets/catalogue';
import { pendingLoads } from '../assets/loading';
import { director } from '../core/director';
import { forgetReports, onError } from '../core/errors';
import type { Point } from '../core/geometry';
import { useHost } from '../core/host';
import { Node } from '../core/Node';
import { random, seededRandom } from '../core/random';
import { DESIGN_HEIGHT } from '../core/screen';
import { findActive, findAllActive, middleOf, textOf } from '../locate';
import { Prefab } from '../prefab/prefab';
import { wholeLetters } from '../text/letters';
import { clock } from '../time/clock';
import { touches } from '../touch/touches';
import { HeadlessHost, readManifest } from './HeadlessHost';
import { ManualTime } from './ManualTime';

export interface StageOptions {
  height?: number;
  seed?: number;
  fps?: number;
  /** The clock's time at the start, in milliseconds. */
  now?: number;
}

/** A node, or its name; "HeroView/levelUp" looks for the second name under the first. */
type Target = Node | string;

const errors: string[] = [];
onError((message) => errors.push(message));
Object.assign(catalogue, readManifest());
useHost(new HeadlessHost());

/** The errors reported since the last call. A test fails if it leaves errors that it has not taken. */
export const takeErrors = () => errors.splice(0);

export class Stage {
  readonly time: ManualTime;
  /** Covers the screen, with its origin in the middle; `mount` puts things here. */
  readonly root = new Node('Stage');
  private readonly host = new HeadlessHost();
  private readonly frameSeconds: number;

  /** Clears away what the stage before has left. */
  constructor({ height = DESIGN_HEIGHT, seed = 1, fps = 60, now }: StageOptions = {}) {
    this.time = new ManualTime(now);
    this.frameSeconds = 1 / fps;
    touches.cancel();
    director.reset();
    audio.reset();
    forgetReports();
    useHost(this.host);
    clock.use(this.time);
    random.use(seededRandom(seed));
    director.resize(height);
    director.persist(this.root);
  }

  /** The paths of the sounds played so far. */
  get sounds() {
    const paths = new Map(Object.entries(catalogue.sounds).map(([path, file]) => [file, path]));
    return this.host.playedFiles.map((file) => paths.get(file));
  }

  mount(content: Prefab | Node): Node {
    return this.root.addChild(content instanceof Prefab ? content.build() : content);
  }

  step(seconds = this.frameSeconds) {
    this.time.advance(seconds * 1000);
    director.step(seconds);
    touches.seeFrame();
  }

  /** Plays frames at once, without waiting: loads and answers cannot arrive. For those, use `play` or `until`. */
  run(seconds: number) {
    for (let frames = Math.round(seconds / this.frameSeconds); frames > 0; frames--) this.step();
  }

  /** Waits until nothing is loading; no game time passes. */
  async settle() {
    do {
      await Promise.allSettled(pendingLoads());
      await new Promise((resolve) => setImmediate(resolve));
    } while (pendingLoads().length > 0);
  }

  /** Like `run`, but lets loads and answers arrive between the frames. */
  async play(seconds: number) {
    for (let frames = Math.round(seconds / this.frameSeconds); frames > 0; frames--) {
      await this.settle();
      this.step();
    }
    await this.settle();
  }

  async until(condition: () => unknown, limitSeconds = 30) {
    await this.settle();
    for (let gone = 0; !condition(); gone += this.frameSeconds) {
      if (gone > limitSeconds) throw new Error(`Not true after ${limitSeconds} s: ${condition}`);
      await this.play(this.frameSeconds);
    }
  }

  /** The frontmost active node of that name. */
  find(target: Target): Node {
    const node = typeof target === 'string' ? findActive(target) : target;
    if (!node) throw new Error(`No active node is named "${target}"`);
    return node;
  }

  findAll = findAllActive;

  shows(name: string) {
    return findActive(name) !== null;
  }

  text(target: Target) {
    return textOf(this.find(target));
  }

  /** Touches the node's middle as a finger would: whatever lies on top gets it. */
  tap(target: Target) {
    this.hold(target, 0);
  }

  /** Touches a point of the screen; the origin is its lower left corner. */
  tapAt(point: Point) {
    touches.start(point);
    touches.end(point);
  }

  hold(target: Target, seconds: number) {
    const point = middleOf(this.find(target));
    touches.start(point);
    this.run(seconds);
    touches.end(point);
  }

  /** From a node's middle to another's, or by a distance. */
  drag(target: Target, to: Target | Point, seconds = 0.2) {
    const from = middleOf(this.find(target));
    const isNode = typeof to === 'string' || to instanceof Node;
    const end = isNode ? middleOf(this.find(to)) : { x: from.x + to.x, y: from.y + to.y };
    const frames = Math.max(1, Math.round(seconds / this.frameSeconds));
    touches.start(from);
    for (let frame = 1; frame <= frames; frame++) {
      this.step();
      const share = frame / frames;
      touches.move({ x: from.x + (end.x - from.x) * share, y: from.y + (end.y - from.y) * share });
    }
    touches.end(end);
  }

  /** Taps an edit box, replaces its text and leaves it. */
  type(target: Target, text: string) {
    this.tap(target);
    if (!this.typeHere(text)) throw new Error('The tap opened no input field');
  }

  /** Replaces the text of the open input field and leaves it. Says whether there was one. */
  typeHere(text: string): boolean {
    const { input } = this.host;
    input?.onChange(wholeLetters(text, input.maxLength));
    input?.close();
    return input !== undefined;
  }
}

export const createStage = (options?: StageOptions) => new Stage(options);
