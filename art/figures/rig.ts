/** Puts a recipe's parts on bones. The result serves pictures and skeletons alike. */

import { ARM, arms, backs, legs, torsos } from './bodies';
import { type Creature, creatures } from './creatures';
import { blush, brows, dizzy, eyes, happy, mouths, type Sight, shut } from './faces';
import { props, shields, streak } from './gear';
import { beards, type Hair, hair } from './hair';
import { hats, specs, starfish, tiara } from './hats';
import { boneMatrices, lowestPoint } from './motion/ground';
import { stand } from './motion/stance';
import { clip, dim, finer, move, oval } from './pen';
import { shape } from './shape';
import { type Skull, skulls } from './skulls';
import type { BipedLook, Body, Bone, BoneName, CreatureLook, EyesChoice, Parts, Recipe, Rig, Slot } from './types';
import { type Weapon, weapons } from './weapons';

type Chosen = [name: string, ...colours: unknown[]];

/** Draws a part. The type of the recipe has made sure that the colours fit it. */
const pick = <Drawn>(parts: Parts<Drawn>, [name, ...colours]: Chosen) => parts[name](...(colours as never[]));
/** The same for a part that a figure may lack. */
const maybe = (parts: Parts<string>, chosen?: Chosen) => (chosen ? pick(parts, chosen) : '');

/** Centre of the skull above the neck. */
const SKULL = [4, -62];

const bone = (name: BoneName, parent?: BoneName, x = 0, y = 0): Bone => ({ name, parent, x, y });
/** Bones the game reads positions from; their slots stay empty. */
const marks: BoneName[] = ['root', 'foot', 'hit', 'fire'];
const slotOn = (on: BoneName, name: string, art: string | Slot['art']): Slot => ({
  name,
  bone: on,
  art: typeof art === 'string' ? { [name]: art } : art,
  show: name,
});
const slot = (name: BoneName, art: string | Slot['art']) => slotOn(name, name, art);
/** A slot that is only seen while a movement shows it. */
const hidden = (one: Slot) => ({ ...one, show: '' });

/** A pair of eyes in each state that a movement can show. */
const gaze = ([kind, iris = '', lid = '']: EyesChoice, sight?: Sight, tint?: string) => ({
  eyes: eyes[kind]({ iris, lid, sight }),
  shut: shut(tint, sight),
  happy: happy(tint, sight),
  dizzy: dizzy(tint, sight),
});

const enlarged = (weapon: Weapon, by = 1): Weapon =>
  by === 1 ? weapon : { ...weapon, art: move(0, 0, weapon.art, 0, by), fire: weapon.fire.map((v) => v * by) };

function biped(recipe: BipedLook): Body {
  const skull = pick<Skull>(skulls, recipe.skull);
  const locks = pick<Hair>(hair, recipe.hair ?? ['none']);
  const weapon = enlarged(pick<Weapon>(weapons, recipe.weapon), recipe.reach);
  const human = recipe.skull[0] === 'human' || recipe.skull[0] === 'elf';
  // These are hair, or sit as tight as hair, and never come off.
  const grown = ['bun', 'flame', 'leaves', 'earmuffs'].includes(recipe.hat?.[0] ?? '');
  const face = [
    skull.art,
    human ? blush() : '',
    locks.front,
    maybe(hats, recipe.top),
    pick(mouths, [recipe.mouth]),
    maybe(beards, recipe.beard),
    pick(brows, recipe.brows),
    recipe.tiara ? tiara(recipe.tiara) : '',
    recipe.starfish ? starfish(recipe.starfish) : '',
  ].join('');
  const hat = maybe(hats, recipe.hat);
  const dark = recipe.skull[0] === 'bucket' ? '#ffe27a' : undefined;
  const look = gaze(recipe.eyes, skull.sight, dark);
  const glass = maybe(specs, recipe.specs);
  const far = recipe.hold === 'bow';
  const b = { hips: -86, shoulder: 30, neck: -38, head: 2, skull: 1, girth: 1, ...recipe.build };
  const shoulder = b.shoulder * b.girth;
  const [skullX, skullY] = SKULL.map((v) => v * b.skull);
  const onNeck = (content: string) => (content ? move(skullX, skullY, content, 0, b.skull) : '');
  const [hatX, hatY] = recipe.hatShift ?? [0, 0];

  return {
    type: 'biped',
    hold: recipe.hold,
    melee: recipe.hold === 'swing',
    springs: weapon.springs,
    middle: 110,
    fall: recipe.fall ?? 'plank',
    bareheaded: grown,
    cloth: ['cape', 'collar'].includes(recipe.back?.[0] ?? ''),
    face: [b.head + 8, b.hips + b.neck - 75 * b.skull],
    bones: [
      bone('root'),
      bone('foot', 'root'),
      bone('weapon_k', 'root', 0, -90),
      bone('whole', 'root'),
      bone('leg_b', 'whole', 18, -46),
      bone('leg_f', 'whole', -18, -46),
      bone('body', 'whole', 0, b.hips),
      bone('hit', 'body', 12, -6),
      ...(recipe.back ? [bone('back', 'body', -4, -34)] : []),
      bone('arm_b', 'body', shoulder - 2, -26),
      bone('arm_f', 'body', -shoulder, -24),
      bone('head', 'body', b.head, b.neck),
      bone('look', 'head'),
      ...(locks.at ? [bone('tail', 'head', skullX + locks.at[0], skullY + locks.at[1])] : []),
      ...(hat ? [bone('hat', 'head', skullX + hatX, skullY + hatY)] : []),
      bone('weapon_01', far ? 'arm_b' : 'arm_f', 0, ARM),
      bone('fire', 'weapon_01', weapon.fire[0], weapon.fire[1]),
      ...(weapon.arrow ? [bone('string', 'weapon_01', 0, 14), bone('arrow', 'weapon_01')] : []),
      ...(recipe.prop === 'bat'
        ? [bone('prop', 'root', 0, -120)]
        : recipe.prop
          ? [bone('prop', 'head', skullX, skullY)]
          : []),
      ...(recipe.shield ? [bone('crusader_shield01', 'arm_b', 0, ARM - 4)] : []),
    ],
    slots: [
      ...(recipe.back ? [slot('back', pick(backs, recipe.back))] : []),
      ...(locks.back ? [slot('tail', locks.back)] : []),
      slot('arm_b', pick(arms, recipe.arms)),
      slot('leg_b', pick(legs, recipe.legs)),
      slot('leg_f', pick(legs, recipe.legs)),
      slot('body', move(0, 0, pick(torsos, recipe.torso), 0, b.girth, 1)),
      ...(recipe.shield ? [slot('crusader_shield01', pick(shields, recipe.shield))] : []),
      ...(recipe.hold === 'swing' ? [hidden(slotOn('weapon_01', 'smear', streak(-weapon.fire[1])))] : []),
      ...(['swing', 'staff'].includes(recipe.hold) ? [hidden(slotOn('weapon_01', 'rear', weapon.art))] : []),
      ...(recipe.hatBehind ? [slot('hat', hat)] : []),
      slot('head', onNeck(face)),
      ...(human && hat && !grown
        ? [slotOn('head', 'shade', onNeck(clip(oval(0, 0, 63, 66), dim(oval(2, -34, 60, 19)))))]
        : []),
      slotOn(
        'look',
        'eyes',
        Object.fromEntries(Object.entries(look).map(([name, art]) => [name, onNeck(art + glass)])),
      ),
      ...(recipe.hatBehind || !hat ? [] : [slot('hat', b.skull === 1 ? hat : move(0, 0, hat, 0, b.skull))]),
      ...(weapon.string && weapon.arrow ? [slot('string', weapon.string), slot('arrow', weapon.arrow)] : []),
      slot('weapon_01', weapon.art),
      ...(recipe.prop ? [hidden(slot('prop', { [recipe.prop]: props[recipe.prop] }))] : []),
      slot('arm_f', pick(arms, recipe.arms)),
    ],
  };
}

/** Creatures without arms: one soft body that hops or flies, with whatever sticks to it. */
function creature(recipe: CreatureLook): Body {
  const made = pick<Creature>(creatures, recipe.look);
  const at: Record<string, [number, number]> = { body: [0, -60], head: [0, 0], hat: [0, -50], ...made.at };
  const parts = made.art;
  const on: Partial<Record<BoneName, BoneName>> = {
    wing_b: 'body',
    wing_f: 'body',
    tail: 'body',
    hat: 'head',
    head: 'body',
    leg_b: 'whole',
    leg_f: 'whole',
    weapon_01: 'body',
    body: 'whole',
  };
  const order = ['tail', 'wing_b', 'leg_b', 'leg_f', 'body', 'head', 'eyes', 'hat', 'weapon_01', 'wing_f'] as const;
  const joints = ['body', 'head', 'hat', 'tail', 'wing_b', 'wing_f', 'leg_b', 'leg_f', 'weapon_01'] as const;
  const sight = made.sight;
  const look = gaze(made.eyes, sight, made.dark);
  return {
    type: recipe.type,
    melee: recipe.melee ?? true,
    jaw: made.jaw,
    middle: -at.body[1],
    fall: made.fall,
    face: [at.body[0] + at.head[0] + sight[0][0] + 12, at.body[1] + at.head[1] + sight[0][1] - 8],
    bones: [
      bone('root'),
      bone('foot', 'root'),
      bone('weapon_k', 'root', 0, -70),
      bone('whole', 'root'),
      ...joints
        .filter((name) => parts[name] || ['body', 'head', 'weapon_01'].includes(name))
        .map((name) => bone(name, on[name], ...(at[name] ?? [0, 0]))),
      bone('look', 'head'),
      bone('hit', 'body', 14, 0),
      bone('fire', 'weapon_01', ...(at.fire ?? [40, 0])),
    ],
    slots: order
      .filter((name) => parts[name] || ['eyes', 'head', 'weapon_01'].includes(name))
      .map((name) => (name === 'eyes' ? slotOn('look', 'eyes', look) : slot(name, parts[name] ?? ''))),
  };
}

/** Measures the finished drawing for the movements: how far it reaches, how thick it is, where it stands. */
function survey(rig: Body, recipe: Recipe, size: number) {
  const at = boneMatrices(rig, stand(rig));
  const outline = (part: string) =>
    rig.slots
      .filter(({ name }) => name === part)
      .flatMap(({ bone, art, show }) => {
        const [a, , c, , x0] = at[bone];
        return (shape(art[show])?.hull ?? []).map(([x, y]) => a * x + c * y + x0);
      });
  const [body, head] = [outline('body'), outline('head')];
  // In battle a drawing unit is half a unit of the page.
  const front = (Math.max(...body, ...head) * size) / 2;
  // A boss is so wide that its blow has to be measured from its front, not from its middle.
  const outreach = recipe.kind === 'boss' ? front * 2 : 0;
  const thick = Math.max(...body) - Math.min(...body, ...head);
  return {
    front,
    thick,
    sole: rig.type === 'flyer' ? 0 : lowestPoint(rig, {}),
    reach: 102 + outreach,
    far: recipe.kind === 'boss' ? 184 : 84,
  };
}

/** Makes the lines of figures that are shown at full height or more as wide as those of the interface. */
export const FINE_PEN = 0.72;

const made = new Map<string, Rig>();
/** The rig of a recipe, drawn once for each pen; `pen` below 1 is for figures shown large. */
export function rig(recipe: Recipe, pen = 1): Rig {
  const key = `${recipe.id} ${pen}`;
  const found = made.get(key) ?? assemble(recipe, pen);
  made.set(key, found);
  return found;
}

function assemble(recipe: Recipe, pen: number): Rig {
  const { size = 1, mood, skill } = recipe;
  const body = finer(pen / size, () => (recipe.type === 'biped' ? biped(recipe) : creature(recipe)));
  body.slots.push(...marks.map((name) => hidden(slot(name, {}))));
  return { ...body, ...survey(body, recipe, size), size, class: recipe.class, mood, skill };
}
