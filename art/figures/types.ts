/** What a figure is made of: the recipe that names its parts, and the rig that has them on bones. */
import type { arms, backs, legs, torsos } from './bodies';
import type { creatures } from './creatures';
import type { brows, eyes, mouths } from './faces';
import type { props, shields } from './gear';
import type { beards, hair } from './hair';
import type { hats, specs } from './hats';
import type { skulls } from './skulls';
import type { weapons } from './weapons';

export type Parts<Drawn> = Record<string, (...colours: never[]) => Drawn>;

/** The name of a part in its table, and the arguments that the part is drawn with, mostly colours. */
export type Choice<Table extends Parts<unknown>> = {
  [Name in keyof Table]: [Name, ...Parameters<Table[Name]>];
}[keyof Table];

export type EyesChoice = [kind: keyof typeof eyes, iris?: string, lid?: string];

/** How the weapon is carried; the attack follows from it. */
export type Hold = 'swing' | 'aim' | 'bow' | 'staff' | 'hug';
export type Mood = 'bouncy' | 'proud' | 'sleepy' | 'nervous';
export type Fall =
  | 'plank'
  | 'faceplant'
  | 'heap'
  | 'sheet'
  | 'melt'
  | 'flop'
  | 'drop'
  | 'chest'
  | 'snuff'
  | 'tip'
  | 'collapse'
  | 'flip'
  | 'egg';
export type FigureClass = 'crusader' | 'ranger' | 'mage' | 'priest' | 'monster' | 'boss' | 'pet';

interface Character {
  mood: Mood;
  /** The name of its own skill movement in `motion/ownSkills`. */
  skill?: string;
  /** Scales the figure, but not the width of its lines. */
  size?: number;
  /** Scale of its head in icons. */
  zoom?: number;
}

export interface BipedLook extends Character {
  type: 'biped';
  hold: Hold;
  fall?: Fall;
  build?: Partial<Record<'hips' | 'shoulder' | 'neck' | 'head' | 'skull' | 'girth', number>>;
  skull: Choice<typeof skulls>;
  eyes: EyesChoice;
  brows: Choice<typeof brows>;
  mouth: keyof typeof mouths;
  hair?: Choice<typeof hair>;
  beard?: Choice<typeof beards>;
  specs?: Choice<typeof specs>;
  hat?: Choice<typeof hats>;
  hatShift?: [x: number, y: number];
  hatBehind?: boolean;
  /** A hat that grows on the head, and so never comes off. */
  top?: Choice<typeof hats>;
  tiara?: string;
  starfish?: string;
  torso: Choice<typeof torsos>;
  arms: Choice<typeof arms>;
  legs: Choice<typeof legs>;
  back?: Choice<typeof backs>;
  weapon: Choice<typeof weapons>;
  /** Enlarges the weapon. */
  reach?: number;
  shield?: Choice<typeof shields>;
  prop?: keyof typeof props;
}

export interface CreatureLook extends Character {
  type: 'hopper' | 'flyer';
  look: Choice<typeof creatures>;
  /** False for creatures that spit. */
  melee?: boolean;
}

export type Recipe = (BipedLook | CreatureLook) & {
  id: string;
  name: string;
  kind: 'hero' | 'monster' | 'boss' | 'pet';
  class: FigureClass;
  camp: number;
  quality: number;
};

export type BoneName =
  | 'root'
  | 'foot'
  | 'whole'
  | 'body'
  | 'head'
  | 'look'
  | 'hat'
  | 'tail'
  | 'back'
  | 'arm_f'
  | 'arm_b'
  | 'leg_f'
  | 'leg_b'
  | 'wing_f'
  | 'wing_b'
  | 'weapon_01'
  | 'weapon_k'
  | 'crusader_shield01'
  | 'string'
  | 'arrow'
  | 'prop'
  | 'hit'
  | 'fire';

export interface Bone {
  name: BoneName;
  parent?: BoneName;
  x: number;
  y: number;
}

export interface Slot {
  name: string;
  bone: BoneName;
  /** Its drawings by name. */
  art: Record<string, string>;
  /** The name of the drawing that it usually shows; empty for none. */
  show: string;
}

/** A figure's parts on their bones. Drawing units, y down, feet at 0,0. */
export interface Body {
  type: Recipe['type'];
  /** How the weapon is held. Creatures without arms hold none. */
  hold?: Hold;
  melee: boolean;
  fall: Fall;
  /** Height of the point about which the whole figure turns. */
  middle: number;
  /** The middle of its face. */
  face: number[];
  /** Parents before their children. */
  bones: Bone[];
  /** From back to front. */
  slots: Slot[];
  /** How far a gun stretches when it goes off. */
  springs?: number;
  /** Whether the `hat` bone holds a lid that snaps, as a chest's does. */
  jaw?: boolean;
  /** Whether its hat is hair, or sits as tight as hair, and never comes off. */
  bareheaded?: boolean;
  /** Whether its back carries a cape, and no wings. */
  cloth?: boolean;
}

export interface Rig extends Body, Pick<Recipe, 'class' | 'mood' | 'skill'> {
  size: number;
  /** How far its body reaches ahead, in skeleton units. */
  front: number;
  /** Its height when it lies on its back. */
  thick: number;
  /** How far the hit shape reaches when a blow lands. */
  reach: number;
  /** How far it leaps at an enemy. */
  far: number;
  /** Its lowest point when it stands. */
  sole: number;
}

/** What differs from a bone as drawn; angles in degrees clockwise. */
export type Shift = Partial<Record<'turn' | 'x' | 'y' | 'sx' | 'sy', number>>;
/** A bone with `free` has come off: `free` is its place, whatever its parent does. */
export type BonePoses = Partial<Record<BoneName, Shift & { free?: Shift }>>;

export interface Pose extends BonePoses {
  /** Height above the ground. */
  up: number;
  /** How far a flyer has fallen, from its height in the air (0) to the ground (1). */
  fallen?: number;
  eyes: string;
  /** The drawings that slots show instead of their usual ones, by slot. */
  show: Partial<Record<string, string>>;
}

/** The pose at a time in seconds. */
export type Move = (t: number) => Pose;
export type Movement = (rig: Rig) => Move;

export interface Animation {
  length: number;
  move: Move;
  loop?: boolean;
  event?: { name: 'hit' | 'fire'; time: number };
}
