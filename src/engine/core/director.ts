/** Runs the frames and changes the scenes. */
import { inOrder } from '../assets/loading';
import type { Prefab } from '../prefab/prefab';
import { scheduler } from '../time/scheduler';
import { lifecycle } from './lifecycle';
import { Node } from './Node';
import { screen } from './screen';

/** The most time that one frame lets pass. The rest of a long gap (a sleeping phone, a hidden tab) is skipped. */
const LONGEST_FRAME = 0.25;

class Director {
  /** Speeds up game time: updates, timers and tweens, but neither skeletons nor the clock. */
  timeScale = 1;
  /** Seconds of the running frame, not scaled. */
  frameTime = 0;
  /** The root. It carries the running scene's name; its origin is the lower left corner. */
  readonly scene = new Node('Scene');

  private readonly scenes = new Map<string, () => Promise<Prefab>>();
  private readonly persistent = new WeakSet<Node>();
  private sceneRequests = 0;

  constructor() {
    this.scene.setAnchor(0, 0);
    this.scene.setSize(screen.width, screen.height);
    this.scene.activeInHierarchy = true;
  }

  /** The running scene's own content: as large as the screen, with its origin in the middle. */
  get canvas() {
    return this.scene.getChildByName('Canvas');
  }

  addScene(name: string, load: () => Promise<Prefab>) {
    this.scenes.set(name, load);
  }

  preloadScene(name: string): Promise<Prefab> {
    return inOrder(this.scenes.get(name)?.() ?? Promise.reject(new Error(`There is no scene "${name}"`)));
  }

  /** Replaces all but the persistent nodes. Of several requests under way, the last one wins. */
  async loadScene(name: string) {
    const request = ++this.sceneRequests;
    const prefab = await this.preloadScene(name);
    if (request !== this.sceneRequests) return;
    for (const child of this.scene.children) if (!this.persistent.has(child)) child.destroy();
    lifecycle.endFrame();
    this.scene.name = name;
    const canvas = prefab.build();
    canvas.name = 'Canvas';
    canvas.zIndex = -1;
    fillScreen(canvas);
    canvas.parent = this.scene;
  }

  /** Keeps a node above all scenes. Like the canvas it covers the screen, with its origin in the middle. */
  persist(node: Node) {
    this.persistent.add(node);
    fillScreen(node);
    node.parent = this.scene;
  }

  resize(height: number) {
    screen.height = height;
    this.scene.height = height;
    for (const child of this.scene.children) {
      if (child === this.canvas || this.persistent.has(child)) fillScreen(child);
    }
  }

  step(seconds: number) {
    this.frameTime = Math.min(seconds, LONGEST_FRAME);
    const dt = this.frameTime * this.timeScale;
    scheduler.beginFrame();
    lifecycle.update(dt);
    scheduler.advance(dt);
    lifecycle.lateUpdate(dt);
    lifecycle.endFrame();
  }

  /** Back to an empty tree. */
  reset() {
    this.sceneRequests++;
    this.scene.destroyChildren();
    lifecycle.endFrame();
    scheduler.clear();
    this.scene.name = 'Scene';
    this.timeScale = 1;
  }
}

function fillScreen(node: Node) {
  node.setPosition(screen.width / 2, screen.height / 2);
  node.setSize(screen.width, screen.height);
}

export const director = new Director();
