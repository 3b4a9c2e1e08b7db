/** The bosses of the guild and the festivals. The guild's have skeletons of their own, named after their ids. */
import type { CreatureLook, Recipe } from './types';

const BONE = '#f6e3bd';

const BOSS = { kind: 'boss', class: 'boss', camp: 0, quality: 4 } as const;

export const thunderhoof: Recipe = {
  id: 'guild_boss_1',
  name: 'Old Thunderhoof',
  ...BOSS,
  type: 'hopper',
  mood: 'proud',
  look: ['bull', '#a8643f', '#5b4a80'],
  size: 1.7,
  zoom: 0.46,
};

export const dustbones: Recipe = {
  id: 'guild_boss_2',
  name: 'King Dustbones',
  ...BOSS,
  type: 'biped',
  mood: 'proud',
  fall: 'heap',
  skull: ['bone', BONE],
  hat: ['horns', '#ffc431', '#f2524b'],
  eyes: ['glow', '#5fd96a'],
  brows: ['none'],
  mouth: 'none',
  torso: ['bones', BONE],
  arms: ['bone', BONE],
  legs: ['claws', BONE],
  back: ['wings', '#7b5bb8', '#f28aa8'],
  weapon: ['bone'],
  hold: 'swing',
  size: 1.7,
};

const WOOL = { red: '#f2524b', blue: '#3d9bee', violet: '#9b62e8', green: '#4fb85a' };

const snowman = (name: string, look: CreatureLook['look']): Recipe => ({
  id: `${look[0]}-${name.toLowerCase()}`,
  name,
  ...BOSS,
  type: 'hopper',
  mood: 'bouncy',
  melee: false,
  look,
  size: 1.6,
});
const snowlet = (name: string, look: CreatureLook['look']): Recipe => ({
  id: `${look[0]}-${name.toLowerCase()}`,
  name,
  kind: 'monster',
  class: 'monster',
  camp: 0,
  quality: 1,
  type: 'hopper',
  mood: 'bouncy',
  look,
  size: 0.8,
});

/**
 * The golems of the festivals, by unit id. The snow festival's snowmen and the New Year's sundaes are skins of one
 * skeleton, their small companions of another.
 */
export const snowmen = {
  6015: snowman('Frostnose', ['snowman', WOOL.red, 'top', 1]),
  6016: snowman('Sleetbeard', ['snowman', WOOL.blue, 'pail', 1, true]),
  6017: snowman('Drowsydrift', ['snowman', WOOL.violet, 'night', 1]),
  6018: snowman('Big Mitten', ['snowman', WOOL.green, 'wool', 1.7]),
};
export const snowlets = {
  6019: snowlet('Frostlet', ['snowlet', WOOL.red, 'top']),
  6020: snowlet('Sleetlet', ['snowlet', WOOL.blue, 'pail']),
  6021: snowlet('Driftlet', ['snowlet', WOOL.violet, 'night']),
  6022: snowlet('Mittlet', ['snowlet', WOOL.green, 'wool']),
};

const ICE = { strawberry: '#ff9fb6', mint: '#8fe0c0', plum: '#c3a0f0', lemon: '#ffe07a', vanilla: '#fff0cf' };

export const sundaes = {
  6015: snowman('Cherrynose', ['sundae', ICE.strawberry, ICE.vanilla, 'cone', 1]),
  6016: snowman('Creambeard', ['sundae', ICE.mint, ICE.vanilla, 'cup', 1, true]),
  6017: snowman('Drowsy Dollop', ['sundae', ICE.plum, ICE.strawberry, 'cream', 1]),
  6018: snowman('Big Wafer', ['sundae', ICE.lemon, ICE.mint, 'wafers', 1.8]),
};
export const scoops = {
  6019: snowlet('Frostlet', ['scoop', ICE.strawberry, 'cone']),
  6020: snowlet('Sleetlet', ['scoop', ICE.mint, 'cup']),
  6021: snowlet('Driftlet', ['scoop', ICE.plum, 'cream']),
  6022: snowlet('Mittlet', ['scoop', ICE.lemon, 'wafers']),
};
