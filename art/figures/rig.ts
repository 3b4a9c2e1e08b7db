/**
 * Puts a recipe's parts on bones. The result serves pictures and battle skeletons alike:
 * `bones` [{ name, parent, x, y }] and `slots` [{ name, bone, art: { attachment: svg }, show }], back to front.
 * Drawing units, y down, feet at 0,0; a part is drawn around the joint of its bone.
 */
import { arms, ARM, backs, legs, torsos } from './bodies';
import { creatures } from './creatures';
import { blush, brows, dizzy, eyes, happy, mouths, shut } from './faces';
import { props, shields, streak, weapons } from './gear';
import { beards, hair, hats, skulls, specs, starfish, tiara } from './heads';
import { place } from './motion/ground';
import { stand } from './motion/stance';
import { dim, finer, inside, move, oval } from './pen';
import { shape } from './shape';

const pick = (parts, [name, ...colours] = ['none']) => {
  if (name === 'none') return undefined;
  if (!parts[name]) throw new Error(`No such part: ${name}`);
  return parts[name](...colours);
};

/** Centre of the skull above the neck. */
const SKULL = [4, -62];

const bone = (name, parent, x = 0, y = 0) => ({ name, parent, x, y });
/** Bones the game reads positions from; their slots stay empty. */
const marks = ['root', 'foot', 'hit', 'fire'];
const slot = (name, art, on = name) => ({ name, bone: on, art: typeof art === 'string' ? { [name]: art } : art, show: name });
/** Seen only while a movement shows it. */
const hidden = (name, art, on = name) => ({ ...slot(name, art, on), show: '' });

/** The looks of a pair of eyes. */
const gaze = ([kind, iris, lidTint], sight, tint) => ({
  eyes: eyes[kind](iris, lidTint, sight),
  shut: shut(tint, sight),
  happy: happy(tint, sight),
  dizzy: dizzy(tint, sight),
});

/** A larger weapon for a larger appetite. */
const enlarged = (weapon, by = 1) => (by === 1 ? weapon : { ...weapon, art: move(0, 0, weapon.art, 0, by), fire: weapon.fire.map((v) => v * by) });

function biped(recipe) {
  const skull = pick(skulls, recipe.skull);
  const locks = pick(hair, recipe.hair) ?? {};
  const weapon = enlarged(pick(weapons, recipe.weapon), recipe.reach);
  const human = recipe.skull[0] === 'human' || recipe.skull[0] === 'elf';
  // What is hair or sits as tight as hair never comes off.
  const grown = ['bun', 'flame', 'leaves', 'earmuffs'].includes(recipe.hat?.[0]);
  const face = [
    skull.art,
    human ? blush() : '',
    locks.front,
    pick(hats, recipe.top),
    pick(mouths, [recipe.mouth]),
    pick(beards, recipe.beard),
    pick(brows, recipe.brows),
    recipe.tiara ? tiara(recipe.tiara) : '',
    recipe.starfish ? starfish(recipe.starfish) : '',
  ].join('');
  const hat = pick(hats, recipe.hat) ?? '';
  const dark = recipe.skull[0] === 'bucket' ? '#ffe27a' : undefined;
  const look = gaze(recipe.eyes, skull.sight, dark);
  const glass = pick(specs, recipe.specs) ?? '';
  const far = recipe.hold === 'bow';
  const b = { hips: -86, shoulder: 30, neck: -38, head: 2, skull: 1, girth: 1, ...recipe.build };
  const shoulder = b.shoulder * b.girth;
  const [skullX, skullY] = SKULL.map((v) => v * b.skull);
  const onNeck = (content) => (content ? move(skullX, skullY, content, 0, b.skull) : '');
  const [hatX, hatY] = recipe.hatShift ?? [0, 0];

  return {
    type: 'biped', hold: recipe.hold, melee: recipe.hold === 'swing', springs: weapon.springs, middle: 110, fall: recipe.fall ?? 'plank', bareheaded: grown, cloth: ['cape', 'collar'].includes(recipe.back?.[0]),
    face: [b.head + 8, b.hips + b.neck - 75 * b.skull],
    bones: [
      bone('root'), bone('foot', 'root'), bone('weapon_k', 'root', 0, -90), bone('whole', 'root'),
      bone('leg_b', 'whole', 18, -46), bone('leg_f', 'whole', -18, -46),
      bone('body', 'whole', 0, b.hips), bone('hit', 'body', 12, -6),
      ...(recipe.back ? [bone('back', 'body', -4, -34)] : []), bone('arm_b', 'body', shoulder - 2, -26), bone('arm_f', 'body', -shoulder, -24),
      bone('head', 'body', b.head, b.neck), bone('look', 'head'),
      ...(locks.back ? [bone('tail', 'head', skullX + locks.at[0], skullY + locks.at[1])] : []), ...(hat ? [bone('hat', 'head', skullX + hatX, skullY + hatY)] : []),
      bone('weapon_01', far ? 'arm_b' : 'arm_f', 0, ARM), bone('fire', 'weapon_01', ...weapon.fire),
      ...(weapon.arrow ? [bone('string', 'weapon_01', 0, 14), bone('arrow', 'weapon_01')] : []),
      ...(recipe.prop === 'bat' ? [bone('prop', 'root', 0, -120)] : recipe.prop ? [bone('prop', 'head', skullX, skullY)] : []),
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
      ...(recipe.hold === 'swing' ? [hidden('smear', streak(-weapon.fire[1]), 'weapon_01')] : []),
      ...(['swing', 'staff'].includes(recipe.hold) ? [hidden('rear', weapon.art, 'weapon_01')] : []),
      ...(recipe.hatBehind ? [slot('hat', hat)] : []),
      slot('head', onNeck(face)),
      ...(human && hat && !grown ? [slot('shade', onNeck(inside(oval(0, 0, 63, 66), dim(oval(2, -34, 60, 19)))), 'head')] : []),
      slot('eyes', Object.fromEntries(Object.entries(look).map(([name, art]) => [name, onNeck(art + glass)])), 'look'),
      ...(recipe.hatBehind || !hat ? [] : [slot('hat', b.skull === 1 ? hat : move(0, 0, hat, 0, b.skull))]),
      ...(weapon.arrow ? [slot('string', weapon.string), slot('arrow', weapon.arrow)] : []),
      slot('weapon_01', weapon.art),
      ...(recipe.prop ? [hidden('prop', { [recipe.prop]: props[recipe.prop] })] : []),
      slot('arm_f', pick(arms, recipe.arms)),
    ],
  };
}

/** Creatures without arms: one soft body that hops or flies, with whatever sticks to it. */
function creature(recipe) {
  const made = pick(creatures, recipe.look);
  const at = { body: [0, -60], head: [0, 0], hat: [0, -50], ...made.at };
  const parts = made.art;
  const on = { wing_b: 'body', wing_f: 'body', tail: 'body', hat: 'head', head: 'body', leg_b: 'whole', leg_f: 'whole', weapon_01: 'body', body: 'whole' };
  const order = ['tail', 'wing_b', 'leg_b', 'leg_f', 'body', 'head', 'eyes', 'hat', 'weapon_01', 'wing_f'];
  const sight = made.sight;
  const look = gaze(recipe.eyes ?? made.eyes, sight, made.dark);
  return {
    type: recipe.type, hold: 'body', melee: recipe.melee ?? true, jaw: made.jaw, middle: -at.body[1], fall: made.fall,
    face: [at.body[0] + at.head[0] + sight[0][0] + 12, at.body[1] + at.head[1] + sight[0][1] - 8],
    bones: [
      bone('root'), bone('foot', 'root'), bone('weapon_k', 'root', 0, -70), bone('whole', 'root'),
      ...['body', 'head', 'hat', 'tail', 'wing_b', 'wing_f', 'leg_b', 'leg_f', 'weapon_01']
        .filter((name) => parts[name] || ['body', 'head', 'weapon_01'].includes(name))
        .map((name) => bone(name, on[name], ...(at[name] ?? [0, 0]))),
      bone('look', 'head'), bone('hit', 'body', 14, 0), bone('fire', 'weapon_01', ...(at.fire ?? [40, 0])),
    ],
    slots: order.filter((name) => parts[name] || ['eyes', 'head', 'weapon_01'].includes(name)).map((name) =>
      name === 'eyes' ? slot('eyes', look, 'look') : slot(name, parts[name] ?? '')),
  };
}

/** What the movements need to know of a finished figure, from what is painted of it. */
function survey(rig, recipe) {
  const at = place(rig, stand(rig));
  const outline = (part) => rig.slots.filter(({ name }) => name === part).flatMap(({ bone, art, show }) => {
    const [a, , c, , x0] = at[bone];
    return (shape(art[show])?.hull ?? []).map(([x, y]) => a * x + c * y + x0);
  });
  const [body, head] = [outline('body'), outline('head')];
  // In battle a drawing unit is half a unit of the page.
  const front = (Math.max(...body, ...head) * rig.size) / 2;
  // A boss is so wide that its blow has to be measured from its front, not from its middle.
  const outreach = recipe.kind === 'boss' ? front * 2 : 0;
  // Lying on the back: from the ground to the top of the belly.
  const thick = Math.max(...body) - Math.min(...body, ...head);
  return { front, thick, reach: 102 + outreach, far: recipe.kind === 'boss' ? 184 : 84 };
}

/** Lines of figures shown at full height or more are as wide as those of the interface. */
export const FINE_PEN = 0.72;

const made = new Map();
/** The rig of a recipe, drawn once for each pen; `pen` below 1 is for figures shown large. */
export function rig(recipe, pen = 1) {
  const key = `${recipe.id} ${pen}`;
  if (!made.has(key)) {
    const size = recipe.size ?? 1;
    const built = finer(pen / size, () => (recipe.type === 'biped' ? biped(recipe) : creature(recipe)));
    built.slots.push(...marks.map((name) => ({ name, bone: name, art: {} })));
    Object.assign(built, { size, class: recipe.class, mood: recipe.mood ?? 'bouncy', skill: recipe.skill });
    made.set(key, Object.assign(built, survey(built, recipe)));
  }
  return made.get(key);
}
