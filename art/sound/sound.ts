/** What the packer makes a sound file from: a song that is played as a loop, or an effect. */
import { master } from './kit/desk';
import type { Samples } from './kit/dsp';
import type { Recipe } from './kit/recipe';
import { perform, type Song } from './kit/song';

export interface Sound {
  /** The quality of the MP3, from 0, the best and largest, to 9. */
  quality: number;
  loop: boolean;
  /** One channel for effects, two for music. */
  make: () => Samples[];
}

export const music = (song: Song, quality = 6): Sound => ({ quality, loop: true, make: () => perform(song) });

export const effect = ({ level, loop = false, make }: Recipe): Sound => ({
  quality: 4,
  loop,
  make: () => master([make()], { level, loop }),
});
