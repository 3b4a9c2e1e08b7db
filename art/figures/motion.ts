/** All animations of a rig by name, kept above the ground and with hair, hats and capes swinging along. */
import { blows, pounce, spit } from './motion/blows';
import { falls } from './motion/falls';
import { follow } from './motion/follow';
import { relativeToParents, standOnGround, stopWeaponAtGround } from './motion/ground';
import { rest, tired } from './motion/idle';
import { moves } from './motion/moves';
import { ownSkills } from './motion/ownSkills';
import { sharedSkills } from './motion/skills';
import { stand } from './motion/stance';
import { walk } from './motion/walk';
import type { Animation, Move, Rig } from './types';

const SLOW = 1.5;

function slower({ length, move, event }: Animation): Animation {
  return {
    length: Math.floor(length * SLOW * 100 + 1e-6) / 100,
    move: (t) => move(t / SLOW),
    event: event && { ...event, time: event.time * SLOW },
  };
}

/** Makes the hit shape long at the moment when a blow lands, and short at all other times. */
const reaching =
  (rig: Rig, move: Move, at: number): Move =>
  (t) => {
    const share = Math.max(0, 1 - Math.max(at - t, t - at - 0.08, 0) / 0.08);
    return { ...move(t), weapon_k: { x: (rig.reach * share) / rig.size } };
  };

function attackOf(rig: Rig): Animation {
  const length = 0.7;
  if (!rig.melee) {
    const time = 0.13;
    return { length, move: rig.hold ? blows[rig.hold](rig) : spit(rig, time), event: { name: 'fire', time } };
  }
  const time = 0.3;
  const move = rig.hold ? blows[rig.hold](rig) : pounce(rig, time, length, rig.far / rig.size, 50);
  return { length, move: reaching(rig, move, time), event: { name: 'hit', time } };
}

function skillMove(rig: Rig, time: number, length: number): Move {
  if (rig.skill) return ownSkills[rig.skill](rig);
  // Monsters fight like the class whose weapon they carry.
  if (rig.hold === 'swing') return sharedSkills.crusader(rig);
  if (rig.hold === 'bow' || rig.hold === 'aim') return sharedSkills.ranger(rig);
  if (rig.hold) return sharedSkills[rig.class === 'monster' ? 'mage' : rig.class](rig);
  return rig.melee ? pounce(rig, time, length, (rig.far / rig.size) * 1.2, 150) : spit(rig, time, 1.5);
}

function list(rig: Rig): Record<string, Animation> {
  const attack = attackOf(rig);
  const [length, time] = [1.15, rig.melee ? 0.58 : 0.56];
  const skill: Animation = { length, move: skillMove(rig, time, length), event: { name: 'hit', time } };
  // Shooters use their skill at close range, so it too needs a hit shape that reaches the enemy.
  const special = { ...skill, move: reaching(rig, skill.move, time) };
  return {
    idle: { ...rest(rig), loop: true },
    idle_slow: { length: 2.2, move: tired(rig), loop: true },
    walk: { ...walk(rig, 'walk'), loop: true },
    walk_slow: { ...walk(rig, 'walk_slow'), loop: true },
    init: { length: 0.1, move: () => stand(rig) },
    attack,
    attack_slow: slower(attack),
    start: { length: 0.8, move: moves.start(rig) },
    prepare: { length: 0.6, move: moves.prepare(rig), loop: true },
    attack2: special,
    attack2_slow: slower(special),
    ...(rig.class === 'pet' && { atk: skill }),
    repel: { length: 0.3, move: moves.repel(rig) },
    die: { length: 0.8, move: falls[rig.fall](rig) },
    appear: { length: 0.65, move: moves.appear(rig) },
  };
}

function finished(rig: Rig, name: string, animation: Animation): Animation {
  const grounded: Move = (t) => stopWeaponAtGround(rig, standOnGround(rig, animation.move(t)));
  // A fall moves every loose part itself. In all other animations they hang on springs, computed when first needed.
  let move = name === 'die' ? grounded : undefined;
  return {
    ...animation,
    move(t) {
      move ??= follow(rig, { ...animation, move: grounded });
      return relativeToParents(rig, move(t));
    },
  };
}

const known = new WeakMap<Rig, Record<string, Animation>>();

export function animations(rig: Rig) {
  const all =
    known.get(rig) ??
    Object.fromEntries(Object.entries(list(rig)).map(([name, one]) => [name, finished(rig, name, one)]));
  known.set(rig, all);
  return all;
}
