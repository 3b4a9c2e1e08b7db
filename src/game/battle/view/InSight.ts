/** Keeps a figure's whole outline between the sides of the picture: staff, broom and all that it swings. */
import { clamp } from '#engine';
import type { Sides } from './Camera';

/** How far an outline reaches from the feet. */
export type Reach = Readonly<Record<'left' | 'right', number>>;

/** Between the outline and the side, so that a shake of the picture cuts nothing off. */
const MARGIN = 6;
/** A step aside, and the way before a weapon that swings out: its end stays where it is, and the feet give way. */
const SPEED = { aside: 420, pressed: 1300 };
/** Who stands and aims does not stir for less. */
const SLACK = 8;
/** The stance is learnt in steps: a figure that followed each breath would slide to and fro. */
const STEP = 6;

/** For so long a stance still has something of the swing before it. */
const BLEND_SECONDS = 0.25;

const stepped = (way: number) => Math.ceil(way / STEP) * STEP;

/** Between the sides, or in the middle of them if it is too wide. */
function nearest(to: number, x: number, reach: Reach, [left, right]: Sides): number {
  const [least, most] = [left + MARGIN + reach.left - x, right - MARGIN - reach.right - x];
  return least < most ? clamp(to, least, most) : (least + most) / 2;
}

export class InSight {
  /** How far the figure is moved aside. */
  inset = 0;
  /** The furthest that it was seen to reach while it stood and aimed. */
  stance?: Reach;
  private atEaseFor = 0;

  /** `x` is where it would be drawn, and `reach` its outline there. */
  advance(dt: number, x: number, reach: Reach, isAtEase: boolean, sides: Sides) {
    const { left, right } = this.stance ?? { left: 0, right: 0 };
    this.atEaseFor = isAtEase ? this.atEaseFor + dt : 0;
    if (this.atEaseFor > BLEND_SECONDS) {
      this.stance = { left: Math.max(left, stepped(reach.left)), right: Math.max(right, stepped(reach.right)) };
    }
    const settled = nearest(0, x, this.stance ?? reach, sides);
    const isSettled = isAtEase && Math.abs(settled - this.inset) < SLACK;
    const wanted = nearest(isSettled ? this.inset : settled, x, reach, sides);
    const isPressed = nearest(this.inset, x, reach, sides) !== this.inset;
    const way = dt * (isPressed ? SPEED.pressed : SPEED.aside);
    this.inset = clamp(wanted, this.inset - way, this.inset + way);
  }

  /** Nobody keeps a walker out of sight from coming or going. */
  release() {
    this.inset = 0;
  }
}
