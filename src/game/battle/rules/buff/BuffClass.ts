/** What is special about a class of buffs: its look, and rarely a rule of its own. All numbers are in the tables. */

export interface BuffLook {
  anchor: 'body' | 'foot' | 'head' | 'origin' | 'bone';
  bone?: string;
  /**
   * 'loop' and 'once' play "animation". 'linger' loops "animation1", and plays "animation2" when the buff has ended.
   * 'transform' shows another figure in place of the holder's: "appear", then "walk".
   */
  play: 'loop' | 'once' | 'linger' | 'transform';
  isBehind?: boolean;
  /** The effect faces the way in which its giver's side fights. */
  facesForward?: boolean;
  /** The width of the drawing, which is scaled to cover the aura's range on both sides. */
  span?: number;
  /** The effect starts small and grows to the width `span`. */
  grows?: boolean;
}

export interface BuffClass {
  ids: readonly number[];
  look: BuffLook;
  /** Keeps the holder from swinging. It is stunned at once, or only when its next knockback ends. */
  stun?: 'atOnce' | 'afterKnockback';
  /** The buff lies on the ground, not on a unit. */
  isWorld?: boolean;
  /** Only the first stack on a holder shows the effect. */
  oneVisual?: boolean;
  /** The attribute keys, or 'retainLife', that act only when the buff comes, not again when the stats are rebuilt. */
  appliesOnce?: readonly string[] | 'all';
  /** The buff ends when the holder's shield is used up, and the shield ends with the buff. */
  endsWithShield?: boolean;
  /** With `cleanDebuff`, the buff removes debuffs in every step, not only when it comes. */
  cleanses?: boolean;
  /** Its amounts sink by `buffAttenuationNum` every `buffAttenuationTime`. */
  decays?: boolean;
  /** Nothing periodic happens in the step in which its time runs out. */
  noLastTick?: boolean;
  /** Each stack on a guild boss counts as a layer of its rage. */
  enragesBoss?: boolean;
}

export type Catalogue = Record<string, BuffClass>;

export const BODY: BuffLook = { anchor: 'body', play: 'loop' };
export const FOOT: BuffLook = { anchor: 'foot', play: 'loop' };
export const HEAD: BuffLook = { anchor: 'head', play: 'loop' };
export const ORIGIN: BuffLook = { anchor: 'origin', play: 'loop' };
export const LINGERING: BuffLook = { anchor: 'origin', play: 'linger' };
export const TRANSFORMING: BuffLook = { anchor: 'origin', play: 'transform' };
export const once = (look: BuffLook): BuffLook => ({ ...look, play: 'once' });
export const onBone = (bone: string): BuffLook => ({ anchor: 'bone', bone, play: 'loop' });
