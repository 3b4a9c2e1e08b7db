/** Measures the engine in the browser. The canvas is tiny, so that only the processor's share is timed. */
import { Container, Sprite as PixiSprite, WebGLRenderer } from 'pixi.js';
import {
  assets,
  Button,
  Component,
  clock,
  director,
  Fill,
  Label,
  Layout,
  Mask,
  Node,
  prefab,
  Skeleton,
  Sprite,
  tween,
  Widget,
} from '#engine';
import { catalogue } from '#engine/assets/catalogue';
import { loadPicture } from '#engine/assets/pictures';
import { browserHost } from '#engine/browser/browserHost';
import { host, useHost } from '#engine/core/host';
import { lifecycle } from '#engine/core/lifecycle';
import { scheduler } from '#engine/time/scheduler';

const NODES = 2000;
const PICTURE = 'images/icon/gold';
const FIGURE = 'spine/hero/pail';
const FRAME = 1 / 60;
/** Enough for a clock that counts in tenths of a millisecond, and so few that some samples are not interrupted. */
const FRAMES_A_SAMPLE = 25;
const SAMPLES = 40;

declare const gc: () => void;
const heapSize = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;

const renderer = new WebGLRenderer();
const stage = new Container({ children: [director.scene.view] });

function engineFrame() {
  director.step(FRAME);
  Label.paintChanged();
  renderer.render(stage);
}

class Drift extends Component {
  movers: readonly Node[] = [];

  override update(dt: number) {
    for (const node of this.movers) node.setPosition(node.x + dt, node.y - dt);
  }
}

class Ticking extends Component {
  override onLoad() {
    this.schedule(() => {}, 1);
  }
}

const millisecondsOf = (frame: () => void) => {
  const start = performance.now();
  for (let i = 0; i < FRAMES_A_SAMPLE; i++) frame();
  return (performance.now() - start) / FRAMES_A_SAMPLE;
};

function bareFrameOf(create: () => Container) {
  const movers = Array.from({ length: NODES }, (_, i) => Object.assign(create(), { x: 100 + i }));
  const root = new Container({ children: movers });
  return () => {
    for (const mover of movers) mover.position.set(mover.x + FRAME, mover.y + FRAME);
    renderer.render(root);
  };
}

async function movingNodes() {
  const texture = await loadPicture(PICTURE);
  const sprite = () => new PixiSprite({ texture, anchor: 0.5 });
  // A node can hold children and a Pixi sprite cannot: the same tree in Pixi is a container around a sprite.
  const sameTreeFrame = bareFrameOf(() => new Container({ children: [sprite()] }));
  const loneSpritesFrame = bareFrameOf(sprite);
  const crowd = director.scene.addChild(new Node());
  for (let i = 0; i < NODES; i++)
    crowd.addChild(
      <node x={100 + i}>
        <Sprite path={PICTURE} />
      </node>,
    );
  crowd.addComponent(Drift, { movers: crowd.children });

  // Measured in turn, and only the best time of each counts: other work on the machine can only add to a time.
  const times = { sameTree: 1000, loneSprites: 1000, engine: 1000 };
  for (let round = 0; round < SAMPLES; round++) {
    times.sameTree = Math.min(times.sameTree, millisecondsOf(sameTreeFrame));
    times.loneSprites = Math.min(times.loneSprites, millisecondsOf(loneSpritesFrame));
    times.engine = Math.min(times.engine, millisecondsOf(engineFrame));
    await new Promise((resolve) => setTimeout(resolve, 30));
  }
  director.reset();
  return times;
}

const page = prefab(() => (
  <node>
    <node width={400}>
      <Widget top={0} />
      <Layout type="column" />
      <Mask />
      {Array.from({ length: 20 }, (_, row) => (
        <node width={400} height={60}>
          <Fill />
          <Button />
          <node>
            <Sprite path={PICTURE} />
          </node>
          <node>
            <Label string={`Row ${row}`} />
          </node>
        </node>
      ))}
    </node>
  </node>
));

const livelyPage = prefab(() => {
  const root = page.build();
  const figure = root.addChild(
    <node>
      <Ticking />
      <Skeleton path={FIGURE} animation="idle" />
    </node>,
  );
  tween(figure).by(1, { x: 10 }).repeatForever().start();
  return root;
});

function idleBytes() {
  const frames = 10_000;
  director.scene.addChild(page.build());
  const idle = () => {
    for (let i = 0; i < frames; i++) director.step(FRAME);
  };
  for (let warmUp = 0; warmUp < 5; warmUp++) idle();
  gc();
  const before = heapSize();
  idle();
  const bytes = (heapSize() - before) / frames;
  director.reset();
  return bytes;
}

async function leftBehind() {
  director.addScene('Lively', async () => livelyPage);
  director.addScene('Empty', async () => prefab(() => <node />));
  const nodes: WeakRef<Node>[] = [];
  const visit = async () => {
    await director.loadScene('Lively');
    engineFrame();
    for (const { node } of director.scene.getComponentsInChildren(Component)) nodes.push(new WeakRef(node));
    await director.loadScene('Empty');
    engineFrame();
  };
  const textureCount = () => renderer.texture.managedTextures.filter(Boolean).length;
  await visit();
  const textures = textureCount();
  for (let round = 0; round < 200; round++) await visit();
  await new Promise((resolve) => setTimeout(resolve, 100));
  gc();
  return {
    'nodes with their listeners': nodes.filter((node) => node.deref()).length,
    'updating components': lifecycle.tickingCount,
    'timers and tweens': scheduler.jobCount + clock.timerCount,
    textures: textureCount() - textures,
  };
}

export async function measure() {
  useHost(browserHost('/assets/', renderer));
  Object.assign(catalogue, JSON.parse(await host().readText('manifest.json')));
  await renderer.init({ width: 8, height: 8 });
  await assets.loadSkeleton(FIGURE);
  // The time of a set of nodes depends by up to a fifth on where they happen to lie in memory, so several are built.
  const moving = [];
  for (let crowd = 0; crowd < 7; crowd++) moving.push(await movingNodes());
  return { moving, idleBytes: idleBytes(), leftBehind: await leftBehind() };
}

Object.assign(window, { measure });
