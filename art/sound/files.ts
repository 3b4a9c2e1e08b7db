/** Sounds as entries of a bundle. */
import type { Bundle } from '../pack/bundle';
import { mp3 } from './kit/encode';
import type { Sound } from './sound';

export const soundFiles = (sounds: Record<string, Sound>): Bundle['sounds'] =>
  Object.fromEntries(
    Object.entries(sounds).map(([name, { make, ...sound }]) => [`audio/${name}`, () => mp3(make(), sound)]),
  );
