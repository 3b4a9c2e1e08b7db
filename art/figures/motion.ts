/**
 * All movement of the cast: `animations(rig)` gives { name: { length, loop, event, at, move } }, `move(t)` a pose,
 * that is what differs from the rig as drawn: { bone: { turn, x, y, sx, sy } }, the look of the eyes and of other slots.
 */
import { blows, pounce, spit } from './motion/blows';
import { falls } from './motion/falls';
import { follow } from './motion/follow';
import { release, settle, strike } from './motion/ground';
import { rest, tired } from './motion/idle';
import { moves } from './motion/moves';
import { own, shared } from './motion/skills';
import { stand } from './motion/stance';
import { walk } from './motion/walk';

/** The same movement, slower. */
const slower = (move, factor) => (t) => move(t / factor);

/** The reach of a blow shoots out as it lands and is short at all other times. */
const reaching = (rig, move, at) => (t) => {
  const share = Math.max(0, 1 - Math.max(at - t, t - at - 0.08, 0) / 0.08);
  return { ...move(t), weapon_k: { x: (rig.reach * share) / rig.size } };
};

function list(rig) {
  const { melee } = rig;
  const event = melee ? 'hit' : 'fire';
  const biped = rig.type === 'biped';
  const at = melee ? 0.3 : 0.13;
  const late = melee ? 0.58 : 0.56;
  const far = rig.far / rig.size;
  const blow = biped ? blows[rig.hold](rig) : melee ? pounce(rig, at, 0.7, far, 50) : spit(rig, at, 0.7);
  // Monsters fight like the class whose weapon they carry.
  const trade = { bow: 'ranger', aim: 'ranger', swing: 'crusader' }[rig.hold] ?? rig.class;
  const skill = rig.skill ? own[rig.skill](rig) : biped ? shared[trade](rig) : melee ? pounce(rig, late, 1.15, far * 1.2, 150) : spit(rig, late, 1.15, 1.5);
  const armed = (move, when) => (melee ? reaching(rig, move, when) : move);
  // Shooters, too, strike with their skill: it is what they do when an enemy has come too close.
  const special = reaching(rig, skill, late);
  const idle = rest(rig);
  return {
    idle: { ...idle, loop: true },
    idle_slow: { length: 2.2, move: tired(rig), loop: true },
    walk: { ...walk(rig, 'walk'), loop: true },
    walk_slow: { ...walk(rig, 'walk_slow'), loop: true },
    init: { length: 0.1, move: () => stand(rig) },
    attack: { length: 0.7, move: armed(blow, at), event, at },
    attack_slow: { length: 1.05, move: slower(armed(blow, at), 1.5), event, at: at * 1.5 },
    start: { length: 0.8, move: moves.start(rig) },
    prepare: { length: 0.6, move: moves.prepare(rig), loop: true },
    attack2: { length: 1.15, move: special, event: 'hit', at: late },
    attack2_slow: { length: 1.72, move: slower(special, 1.5), event: 'hit', at: late * 1.5 },
    ...(rig.class === 'pet' && { atk: { length: 1.15, move: skill, event: 'hit', at: late } }),
    repel: { length: 0.3, move: moves.repel(rig) },
    die: { length: 0.8, move: falls[rig.fall](rig), still: true },
    appear: { length: 0.65, move: moves.appear(rig) },
  };
}

const known = new WeakMap();
export function animations(rig) {
  if (!known.has(rig)) {
    known.set(rig, Object.fromEntries(Object.entries(list(rig)).map(([name, one]) => {
      const grounded = (t) => strike(rig, settle(rig, one.move(t)));
      let ready;
      // Falls place every loose part by themselves. The springs are wound up only for what is played.
      const move = one.still ? grounded : (t) => (ready ??= follow(rig, { ...one, move: grounded }))(t);
      return [name, { loop: false, ...one, move: (t) => release(rig, move(t)) }];
    })));
  }
  return known.get(rig);
}
