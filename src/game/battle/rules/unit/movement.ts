/** Every way in which a unit changes its place. */
import { EDGE, HERO_STATE, LAST_HERO_ID } from '../constants';
import type { BaseHero } from './BaseHero';
import { takeStartBonuses } from './startBonuses';

const WALK_STEP_SECONDS = 1 / 30;
/** Nobody walks closer to a target than this. */
const CLOSEST = 100;
/** Heroes of the skirmish keep within this distance of the middle. */
const STROLL_EDGE = EDGE - 125;
const STROLL_PAUSE = [1, 3] as const;
const ENTRANCE = { firstShare: 0.8, firstSeconds: 1, lastSeconds: 0.3 };
export const ENTRANCE_SECONDS = ENTRANCE.firstSeconds + ENTRANCE.lastSeconds;
const KNOCKBACK_PAUSE = 0.1;

const linear = (share: number) => share;
const cubicOut = (share: number) => 1 - (1 - share) * (1 - share) * (1 - share);

function slide(unit: BaseHero, x: number, seconds: number, done: () => void, ease = linear): void {
  const from = unit.location.x;
  unit.motion?.stop();
  unit.motion = unit.actions.after(seconds, done, (share) => {
    unit.location.x = from + (x - from) * ease(share);
  });
}

/** One step towards the target, after which the unit looks around again. */
export function move(unit: BaseHero): void {
  const target = unit.hitObj;
  if (!target?.isInPlay) return;
  unit.face(target.location.x);
  if (unit.distanceTo(target) <= CLOSEST) return;
  const { x } = unit.location;
  const edge = unit.isOnHook && unit.heroId < LAST_HERO_ID ? STROLL_EDGE : EDGE;
  // A unit that is still off the screen walks in, instead of being put at the edge.
  const limit = Math.max(edge, Math.abs(x));
  const next = x + WALK_STEP_SECONDS * unit.live.moveSpeed * unit.live.moveSpeedF * unit.heroDirection;
  slide(unit, Math.max(-limit, Math.min(limit, next)), WALK_STEP_SECONDS, () => unit.changeState(HERO_STATE.IDLE));
}

/** Strolls from one random point to the next until a target turns up. */
export function patrol(unit: BaseHero): void {
  const { dice } = unit.battleController;
  if (unit.live.moveSpeed <= 0) return;
  const x = dice.between(-STROLL_EDGE, STROLL_EDGE);
  unit.face(x);
  unit.figure.play('walk');
  slide(unit, x, Math.abs(x - unit.location.x) / unit.live.moveSpeed, () => {
    unit.figure.play('idle');
    unit.motion = unit.actions.after(dice.between(...STROLL_PAUSE), () => patrol(unit));
  });
}

/** The walk in from off the screen; the start bonuses come on the way. */
export function enter(unit: BaseHero): void {
  if (unit.startPos) unit.placeAt(unit.startPos);
  unit.face(0);
  unit.figure.play('walk');
  unit.tell('entering');
  const goal = unit.oriLocation.x;
  const firstStop = unit.location.x + (goal - unit.location.x) * ENTRANCE.firstShare;
  slide(unit, firstStop, ENTRANCE.firstSeconds, () => {
    takeStartBonuses(unit);
    unit.tell('bonusesTaken');
    slide(unit, goal, ENTRANCE.lastSeconds, () => {
      unit.tell('entered');
      unit.joinFight();
      for (const actor of unit.battleController.actors) actor.unitJoined?.(unit);
    });
  });
}

/** Pushes the unit backwards, at most to half a body from the edge behind it. */
export function knockBack(unit: BaseHero, distance: number, done: () => void): void {
  if (unit.isKnockedBack) return;
  unit.isKnockedBack = true;
  const { x } = unit.location;
  const wall = -unit.heroDirection * (EDGE - unit.HERO_WIDTH / 2);
  const length = Math.min(Math.abs(x - wall), distance);
  unit.tell('knockedBack');
  const pause = () => unit.actions.after(KNOCKBACK_PAUSE, done);
  slide(unit, x - length * unit.heroDirection, length / unit.live.repelSpeed, pause, cubicOut);
}
