/**
 * Plays a skeleton, with its feet at the node's anchor point. The game's speed does not change its own. All methods can
 * be called before the data has loaded.
 */
import { Sprite } from 'pixi.js';
import { ASK_AGAIN_SECONDS, DownloadFailed } from '../assets/loading';
import { missingTile } from '../assets/pictures';
import { type LoadedSkeleton, skeletons } from '../assets/skeletons';
import { director } from '../core/director';
import { guarded, warnOnce } from '../core/errors';
import { setEdge, setFlash } from '../core/filters';
import type { Point } from '../core/geometry';
import { Node } from '../core/Node';
import { watch } from '../core/watch';
import type { Figure } from './Figure';
import { Visual } from './Visual';

export interface PlayOptions {
  loop?: boolean;
  /** Seconds into the animation at which it begins. */
  from?: number;
  /** Loops this animation once the first has ended. */
  next?: string;
  onEvent?: (name: string) => void;
  /** At the end, and after each round of a loop; never once another animation has taken over. */
  onComplete?: () => void;
}

const DEGREES = 180 / Math.PI;

export class Skeleton extends Visual<Figure | Sprite> {
  /** `spine/…`; empty shows nothing. After a change, the current animation starts again in the new skeleton. */
  path = '';
  /** The animation that a prefab starts with, looped. */
  animation = '';
  skin = '';
  timeScale = 1;
  /** Seconds over which one animation blends into the next. */
  mix = 0;
  /** 0 to 1: turns the figure white, but for its outlines. */
  flash = 0;
  /** What is shown if there is no such skeleton: a tile in place of a figure, nothing in place of an effect. */
  ifMissing: 'tile' | 'nothing' = 'tile';
  /** The colour of a fine edge around the figure; empty for none. */
  edge = '';

  #playing?: { name: string; options: PlayOptions; isMissing?: boolean };
  #settled = false;
  #isUnposed = false;
  readonly #whenReady: (() => void)[] = [];
  readonly #followers = new Map<string, Node>();

  /** The name of the animation last played. */
  get current() {
    return this.#playing?.name ?? '';
  }

  override onAttach() {
    watch<Skeleton>(this, ['path'], () => this.load());
    watch<Skeleton>(this, ['skin'], () => this.dress());
    watch<Skeleton>(this, ['animation'], () => this.play(this.animation, { loop: true }));
    watch<Skeleton>(this, ['flash'], () => this.drawing && setFlash(this.drawing, this.flash));
    watch<Skeleton>(this, ['edge'], () => this.drawing && setEdge(this.drawing, this.edge));
    if (this.animation) this.play(this.animation, { loop: true });
  }

  override onLoad() {
    if (!this.#settled) this.load();
  }

  override update() {
    const playing = this.#playing;
    if (playing?.isMissing) {
      playing.isMissing = false;
      this.complete();
    }
    if (this.timeScale !== 0) this.advance(director.frameTime * this.timeScale);
  }

  /** Shows an animation that started during this frame at once, and not the last pose of the one before. */
  override lateUpdate() {
    if (this.#isUnposed) this.advance(0);
  }

  play(name: string, options: PlayOptions = {}) {
    this.#playing = { name, options };
    if (this.#settled) this.begin();
  }

  /** Moves the skeleton on by hand; with `timeScale` 0 nothing else does. */
  advance(seconds: number) {
    this.#isUnposed = false;
    this.spine?.update(seconds);
    if (this.#followers.size > 0) for (const [bone, node] of this.#followers) this.follow(bone, node);
  }

  /** Calls back once the data of the present path is there or known to be missing; at once if it is. */
  whenReady(callback: () => void) {
    if (this.#settled) callback();
    else this.#whenReady.push(callback);
  }

  /** In seconds; undefined for an animation that the loaded skeleton does not have. */
  durationOf(name: string) {
    return this.spine?.skeleton.data.findAnimation(name)?.duration;
  }

  /** How far the figure reaches above its feet as posed now, in the node's space; 0 until it has loaded. */
  get heightAboveFeet() {
    return this.spine ? -this.spine.skeleton.getBoundsRect().y : 0;
  }

  /** How far the figure reaches to the left and to the right of its feet as posed now; nothing until it has loaded. */
  get sideways() {
    const box = this.spine?.skeleton.getBoundsRect();
    return box && { left: -box.x, right: box.x + box.width };
  }

  /** In the node's space. */
  bonePosition(name: string): Point | undefined {
    const pose = this.spine?.skeleton.findBone(name)?.appliedPose;
    return pose && { x: pose.worldX, y: -pose.worldY };
  }

  /** A child node that follows the bone; the same one each time. */
  boneNode(bone: string): Node {
    let node = this.#followers.get(bone);
    if (!node?.isValid) {
      node = this.node.addChild(new Node(bone));
      this.#followers.set(bone, node);
      this.follow(bone, node);
    }
    return node;
  }

  /** The corners of the bounding attachment in a slot, as posed now, in the node's space. */
  polygonOf(slotName: string): Point[] {
    return this.spine?.polygonOf(slotName) ?? [];
  }

  private get spine() {
    return this.drawing instanceof Sprite ? undefined : this.drawing;
  }

  private load() {
    if (!this.isValid) return;
    const { path } = this;
    this.unschedule(this.load);
    this.drawing = undefined;
    this.#settled = false;
    const data = skeletons.peek(path);
    if (data) this.show(data);
    if (data || !path || !this.life.loaded) return;
    const isWanted = () => this.isValid && this.path === path && !this.#settled;
    skeletons.load(path).then(
      (loaded) => isWanted() && this.show(loaded),
      (error) => {
        if (!isWanted()) return;
        if (error instanceof DownloadFailed) this.scheduleOnce(this.load, ASK_AGAIN_SECONDS);
        else this.show(undefined);
      },
    );
  }

  private show(data: LoadedSkeleton | undefined) {
    this.drawing = data ? data.createFigure() : this.standIn();
    this.#settled = true;
    if (this.drawing && this.edge) setEdge(this.drawing, this.edge);
    this.dress();
    this.advance(0);
    this.begin();
    for (const callback of this.#whenReady.splice(0)) guarded(callback, 'A skeleton callback', this.node);
  }

  private standIn() {
    if (this.ifMissing === 'tile') return new Sprite({ texture: missingTile(this.path), anchor: { x: 0.5, y: 1 } });
    warnOnce(`Missing asset: ${this.path}`);
    return undefined;
  }

  private dress() {
    const skeleton = this.spine?.skeleton;
    if (!this.skin || !skeleton?.data.findSkin(this.skin)) return;
    skeleton.setSkin(this.skin);
    skeleton.setupPoseSlots();
  }

  private begin() {
    const { spine } = this;
    const playing = this.#playing;
    if (playing && spine && this.durationOf(playing.name) !== undefined) {
      const { loop = false, from = 0, onEvent } = playing.options;
      spine.state.data.defaultMix = this.mix;
      const entry = spine.state.setAnimation(0, playing.name, loop);
      entry.trackTime = from;
      if (from > 0) entry.setAnimationLast(from);
      const isCurrent = () => this.#playing === playing && this.isValid;
      entry.listener = {
        event: (_, { data }) => isCurrent() && guarded(() => onEvent?.(data.name), 'A skeleton event', this.node),
        complete: () => isCurrent() && this.complete(),
      };
    } else if (playing) {
      if (spine) warnOnce(`Missing animation: ${playing.name} of ${this.path}`);
      playing.isMissing = true;
    }
    this.#isUnposed = true;
  }

  private complete() {
    const { next, onComplete } = this.#playing?.options ?? {};
    if (next) this.play(next, { loop: true });
    if (onComplete) guarded(onComplete, 'A skeleton callback', this.node);
  }

  private follow(bone: string, node: Node) {
    const pose = this.spine?.skeleton.findBone(bone)?.appliedPose;
    if (!pose) return;
    node.setPosition(pose.worldX, -pose.worldY);
    node.angle = Math.atan2(-pose.c, pose.a) * DEGREES;
    node.scaleX = Math.hypot(pose.a, pose.c);
    node.scaleY = node.scaleX === 0 ? 0 : (pose.b * pose.c - pose.a * pose.d) / node.scaleX;
  }
}
