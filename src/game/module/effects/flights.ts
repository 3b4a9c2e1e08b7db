/** Things that fly over all screens to a counter. Start and target are in world coordinates. */
import { easing, instantiate, lerp, type Node, NodePool, type Point, type Prefab, random, tween } from '#engine';
import { Resource } from '#game/base/Resource';
import { SoundManager } from '../SoundManager';
import { SoundType } from '../SoundType';
import { UIView } from '../UIView';

const HEARD_LANDINGS = 6;
const SHOWER_COUNT = 20;
const FLIGHT_SECONDS = 0.75;

type Template = Prefab | Node;

const pools = new Map<string, NodePool>();

/** Copies burst out, hang for a moment and converge on the target. */
export function showFlyEffectNode(
  template: Template,
  key: string,
  count: number,
  start: Point,
  target: Point,
  onFirstLanded?: () => void,
) {
  const pool = poolOf(`${key}FlyEffect`);
  const { layer, from, to } = onTopLayer(start, target);
  for (let i = 0; i < count; i++) {
    const node = pool.get() ?? instantiate(template);
    Object.assign(node, from, { scale: 0, active: true, parent: layer });
    const scattered = { ...near(from, 150), scale: random.between(0.6, 1), angle: random.between(-90, 90) };
    tween(node)
      .delay(0.01 * i)
      .to(0.2, scattered, easing.sineOut)
      .delay(0.5)
      .to(0.3, { ...to, scale: 0.3, angle: 0 }, easing.sineIn)
      .call(() => {
        pool.put(node);
        if (i < HEARD_LANDINGS) playCollect();
        if (i === 0) onFirstLanded?.();
      })
      .start();
  }
}

/** A single copy flies on a curve. Its child "particle" is the trail, which is switched on as it sets off. */
export function showFlyEffectParticle(
  prefab: Template,
  _name: string,
  start: Point,
  target: Point,
  delay = 0,
  onLanded?: () => void,
) {
  const { layer, from, to } = onTopLayer(start, target);
  const node = instantiate(prefab);
  const trail = node.getChildByName('particle');
  if (trail) trail.active = false;
  Object.assign(node, from, { opacity: 0, active: true, parent: layer });
  tween(node)
    .delay(delay)
    .set({ opacity: 255 })
    .delay(0.3)
    .call(() => {
      if (trail) trail.active = true;
    })
    .bezierTo(FLIGHT_SECONDS, bend(from, to, 0.3, 100), bend(from, to, 0.6, -100), to)
    .call(() => {
      node.destroy();
      playCollect();
      onLanded?.();
    })
    .start();
}

/** A shower of copies on gentle curves. The callback comes with the last index, which need not land last. */
export function showFlyEffectMany(
  template: Template,
  picture: string | undefined,
  key: string,
  count: number | undefined,
  start: Point,
  target: Point,
  delay = 0,
  onLastIndex?: () => void,
  seconds = FLIGHT_SECONDS,
) {
  const pool = poolOf(`${key}FlyEffectMany`);
  const { layer, ...way } = onTopLayer(start, target);
  const copies = count || SHOWER_COUNT;
  for (let i = 0; i < copies; i++) {
    const node = pool.get() ?? instantiate(template);
    if (picture) Resource.setSpriteFrame(node, picture);
    const [from, to] = [near(way.from, 25), near(way.to, 10)];
    Object.assign(node, from, { scale: random.between(0.8, 1), opacity: 0, active: true, parent: layer });
    tween(node)
      .delay(delay)
      .set({ opacity: 255 })
      .delay(random.between(0.4, 0.7))
      .bezierTo(seconds || FLIGHT_SECONDS, bend(from, to, 0.1, 30), bend(from, to, 0.9, -30), to)
      .call(() => {
        pool.put(node);
        playCollect();
        if (i === copies - 1) onLastIndex?.();
      })
      .start();
  }
}

function poolOf(name: string) {
  const pool = pools.get(name) ?? new NodePool();
  pools.set(name, pool);
  return pool;
}

function onTopLayer(start: Point, target: Point) {
  const layer = UIView._ins.layerMap.topLayer;
  return { layer, from: layer.toLocal(start), to: layer.toLocal(target) };
}

function near({ x, y }: Point, spread: number) {
  return { x: x + random.between(-spread, spread), y: y + random.between(-spread, spread) };
}

function bend(from: Point, to: Point, share: number, rise: number) {
  return { x: lerp(from.x, to.x, share), y: from.y + rise };
}

export function playCollect() {
  SoundManager._ins.playEffect(SoundType.collect);
}
