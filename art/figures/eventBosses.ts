/** The bosses who stand in no stage. Their ids are the names of their skeletons. */
import type { Recipe } from './types';

const BONE = '#f6e3bd';

export const dustbones: Recipe = {
  id: 'guild_boss_2',
  name: 'King Dustbones',
  kind: 'boss',
  class: 'boss',
  camp: 0,
  quality: 4,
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
