/** Frames the fighters as large as they fit. The land moves with the field, so that nobody seems to grow or slide. */
import { clamp, director, easing, lerp, type Node, type Point } from '#engine';
import { EDGE } from '../rules/constants';
import { freeHeight, freeMiddle } from './fightSize';
import { isEntering, isWaiting } from './Lanes';
import type { UnitView } from './UnitView';

const MOST_ZOOM = 1.5;
/** The width that the figures may fill. */
const FREE_WIDTH = 2 * EDGE - 40;
/** The distance from the top of the free height to the boards and pets above it. */
const BOARDS = 8;
/** The room around the figures: for what hangs over their heads, and for the ground at their feet. */
const AIR = { above: 56, below: 34 };
/** Limits how far the picture moves up and down, so that land always fills the screen. */
const STEADY_HEIGHT = 560;
/** How fast the camera comes closer, widens its view, and brings a figure that is cut off back into sight. */
const PACE = { in: 1.1, out: 4, rescue: 12 };
/**
 * At a great moment, such as a boss's end, the camera leans towards the place: it goes the share `way` towards a
 * picture that is larger by `zoom`. The seconds are of real time, also at double speed.
 */
const LEAN = { zoom: 0.35, way: 0.35, seconds: { in: 0.25, stay: 0.1, out: 0.55 }, pace: 5 };
const ORIGIN: Point = { x: 0, y: 0 };

interface Shot {
  zoom: number;
  /** Where the field's origin is drawn. */
  x: number;
  y: number;
}

const WIDE: Shot = { zoom: 1, x: 0, y: 0 };

/** The box that has to be seen; none until all have walked in, since they come from off the screen. */
function boxAround(views: readonly UnitView[]) {
  const isWide = ({ unit }: UnitView) => unit.isOnHook || isWaiting(unit) || isEntering(unit);
  if (views.length === 0 || views.some(isWide)) return undefined;
  return {
    left: Math.min(...views.map(({ place, stance }) => place.x - stance.left)),
    right: Math.max(...views.map(({ place, stance }) => place.x + stance.right)),
    bottom: Math.min(...views.map(({ place }) => place.y)) - AIR.below,
    top: Math.max(...views.map(({ place, size }) => place.y + size.height)) + AIR.above,
  };
}

type Box = NonNullable<ReturnType<typeof boxAround>>;

function shotOf({ left, right, bottom, top }: Box): Shot {
  const zoom = clamp(Math.min(FREE_WIDTH / (right - left), freeHeight() / (top - bottom)), 1, MOST_ZOOM);
  return aimedAt({ x: (left + right) / 2, y: (bottom + top) / 2 }, zoom);
}

/** The shot with that point in the middle, as far as the land reaches. */
function aimedAt({ x, y }: Point, zoom: number): Shot {
  const [mostX, mostY] = [EDGE * (zoom - 1), STEADY_HEIGHT * (zoom - 1)];
  return { zoom, x: clamp(-zoom * x, -mostX, mostX), y: clamp(freeMiddle() - zoom * y, -mostY, mostY) };
}

/** The same shot, but neither so close nor so far aside that somebody is cut off, or stands under cards or boards. */
function keepingIn(box: Box | undefined, shot: Shot, leastZoom: number): Shot {
  if (!box) return shot;
  const heads = box.top - AIR.above / 2;
  const closest = Math.min((2 * EDGE) / (box.right - box.left), freeHeight() / (heads - box.bottom));
  const zoom = Math.min(shot.zoom, Math.max(leastZoom, closest));
  const x = between(shot.x, -EDGE - zoom * box.left, EDGE - zoom * box.right);
  const [floor, ceiling] = [freeMiddle() - freeHeight() / 2, freeMiddle() + freeHeight() / 2];
  const y = between(shot.y, floor - zoom * box.bottom, ceiling - zoom * heads);
  const [mostX, mostY] = [EDGE * (zoom - 1), STEADY_HEIGHT * (zoom - 1)];
  return { zoom, x: clamp(x, -mostX, mostX), y: clamp(y, -mostY, mostY) };
}

/** Clamps the value, or takes the middle if both limits cannot be kept. */
const between = (value: number, least: number, most: number) =>
  least < most ? clamp(value, least, most) : (least + most) / 2;

const blend = (from: Shot, to: Shot, share: number): Shot => ({
  zoom: lerp(from.zoom, to.zoom, share),
  x: lerp(from.x, to.x, share),
  y: lerp(from.y, to.y, share),
});

export class Camera {
  private shot = WIDE;
  /** The shot with the lean added. */
  private shown = WIDE;
  /** `share` says how far the camera has leant. The next great moment may come before it is back. */
  private lean = { at: ORIGIN, to: ORIGIN, share: 0, left: 0 };
  /** The box around all figures as they are drawn now, also while one leaps. */
  private box?: Box;

  constructor(
    private readonly stage: Node,
    private readonly land?: Node,
  ) {}

  /** The least and the greatest x of the field that are seen. */
  get sides(): [left: number, right: number] {
    const { zoom, x } = this.shown;
    return [(-EDGE - x) / zoom, (EDGE - x) / zoom];
  }

  /** How high up the field is visible, below the boards at the top of the screen. */
  get ceiling(): number {
    const { zoom, y } = this.shown;
    return (freeMiddle() + freeHeight() / 2 + BOARDS - y) / zoom;
  }

  /** `views` are all that are drawn: also a figure that falls must not be cut off. */
  advance(dt: number, views: readonly UnitView[]) {
    const { shot, lean, sides } = this;
    const box = boxAround(views);
    this.box = box && { ...box, top: Math.max(box.top, ...views.map(({ head }) => head.y + AIR.above)) };
    const wanted = box ? shotOf(box) : WIDE;
    const isCutOff = box && (box.left < sides[0] || box.right > sides[1]);
    const pace = isCutOff ? PACE.rescue : wanted.zoom < shot.zoom ? PACE.out : PACE.in;
    this.shot = blend(shot, wanted, 1 - Math.exp(-dt * pace));
    const realTime = dt / director.timeScale;
    lean.left -= realTime;
    const { seconds } = LEAN;
    const turned = 1 - Math.exp(-realTime * LEAN.pace);
    lean.at = { x: lerp(lean.at.x, lean.to.x, turned), y: lerp(lean.at.y, lean.to.y, turned) };
    lean.share = clamp(lean.share + (lean.left > 0 ? realTime / seconds.in : -realTime / seconds.out), 0, 1);
    this.show();
  }

  /** Leans towards a point of the field for a moment, and then back. */
  leanTo(to: Point) {
    const { lean } = this;
    if (lean.share === 0) lean.at = to;
    lean.to = to;
    lean.left = LEAN.seconds.in + LEAN.seconds.stay;
  }

  /** Puts the land back as it was before the fight. */
  rest() {
    this.shot = WIDE;
    this.lean.share = 0;
    this.show();
  }

  private show() {
    const { shot, lean, stage, land } = this;
    const closest = aimedAt(lean.at, shot.zoom + LEAN.zoom);
    this.shown = keepingIn(this.box, blend(shot, closest, LEAN.way * easing.sineInOut(lean.share)), shot.zoom);
    const { zoom, x, y } = this.shown;
    stage.scale = zoom;
    stage.setPosition(x, y);
    if (!land?.isValid) return;
    const field = stage.parent?.parent?.position ?? { x: 0, y: 0 };
    land.scale = zoom;
    land.setPosition(x + field.x * (1 - zoom), y + field.y * (1 - zoom));
  }
}
