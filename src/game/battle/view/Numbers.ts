/** Lost and gained health floats up as numbers. None is cut off, or lies on another or on the face of somebody else. */
import { clamp, type Node } from '#engine';
import { FontUp } from '#game/common/FontUp';
import { Const } from '#game/data/Const';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { CAMP } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import type { Camera } from './Camera';
import { isGiant } from './Lanes';
import type { Room } from './strolling';
import type { UnitView } from './UnitView';

/** The distance behind the figure's back at which most numbers begin. */
const BACK = 20;
/** Healing begins lower, to hide no face behind. Not for a giant: nobody is behind him, and his bar is there. */
const HEAL_LIFT = -32;
/** From the middle of a face to its edge, as a share of the figure's height. */
const FACE_REACH = 0.17;
/** The farthest that a number moves from its figure to find a free place, or nobody would know whose it is. */
const FARTHEST = 90;
/** How far a number may reach beyond its row's room in the skirmish, as the figures do. */
const BEYOND_ROOM = 20;
/** How fast a number steps aside when somebody comes. A new one begins where there is room. */
const SPEED = 500;
const ROUNDING = 1e-6;

/** A face, or a number that has its place already. */
interface Taken {
  owner: UnitView;
  x: number;
  y: number;
  halfWidth: number;
  halfHeight: number;
}

export class Numbers {
  constructor(
    private readonly layer: Node,
    /** The room of each row of the skirmish. */
    private readonly rooms: readonly Room[],
  ) {}

  float({ place, unit, scale }: UnitView, { amount, isSkill, isExtra, isCentred }: NumberEvent) {
    const { layer } = this;
    const height = (unit.heroInfo.heroHeight * scale) / layer.scale;
    const x = place.x / layer.scale - (isCentred ? 0 : BACK * unit.heroDirection);
    const y = place.y / layer.scale + height + (isExtra ? Const.FONT_UP_HEIGHT2 : Const.FONT_UP_HEIGHT1);
    const lift = amount > 0 && !isGiant(unit) ? HEAL_LIFT : 0;
    const isOurs = unit.camp === CAMP.MINE;
    showFontUpItem({ num: amount, pos: { x, y }, lift, isSkill, over: unit, isOurs }, layer);
  }

  /** Called in each frame, since figures and camera move. The older numbers choose their places first. */
  makeRoom(dt: number, { sides, ceiling }: Camera, views: readonly UnitView[]) {
    const { children, scale } = this.layer;
    if (children.length === 0) return;
    const taken = views.filter(({ unit }) => !unit.isDead).map((view) => faceOf(view, scale));
    for (const node of children) {
      const number = node.getComponent(FontUp);
      if (!number) continue;
      const { halfWidth, halfHeight, height } = number;
      const owner = views.find(({ unit }) => unit === number.over);
      const [left, right] = owner?.unit.isOnHook ? this.roomOf(owner) : sides;
      const [least, greatest] = [left / scale + halfWidth, right / scale - halfWidth];
      const step = number.ceiling === undefined ? Number.POSITIVE_INFINITY : SPEED * dt;
      number.ceiling = ceiling / scale;
      node.x = clamp(node.x, least, greatest);
      if (!owner) continue;
      const home = owner.place.x / scale;
      const barred = taken
        .filter((one) => one.owner !== owner && Math.abs(one.y - height) < one.halfHeight + halfHeight)
        .map((one) => ({ x: one.x, reach: one.halfWidth + halfWidth }));
      const free = nearestFree(node.x, barred, Math.max(least, home - FARTHEST), Math.min(greatest, home + FARTHEST));
      node.x = clamp(free, node.x - step, node.x + step);
      taken.push({ owner, x: node.x, y: height, halfWidth, halfHeight });
    }
  }

  private roomOf({ unit }: UnitView): Room {
    const [left, right] = this.rooms[unit.rowNum - 1];
    return [left - BEYOND_ROOM, right + BEYOND_ROOM];
  }
}

function faceOf(owner: UnitView, scale: number): Taken {
  const { place, size } = owner;
  const reach = (FACE_REACH * size.height) / scale;
  return { owner, x: place.x / scale, y: (place.y + size.face) / scale, halfWidth: reach, halfHeight: reach };
}

/** The free place that is nearest to `from`; `from` itself if no place is free. */
function nearestFree(from: number, barred: readonly { x: number; reach: number }[], least: number, greatest: number) {
  const isFree = (at: number) => barred.every(({ x, reach }) => Math.abs(x - at) > reach - ROUNDING);
  if (isFree(from)) return from;
  const [nearest = from] = barred
    .flatMap(({ x, reach }) => [x - reach, x + reach])
    .filter((at) => at >= least && at <= greatest && isFree(at))
    .sort((a, b) => Math.abs(a - from) - Math.abs(b - from));
  return nearest;
}
