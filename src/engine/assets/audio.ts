/** One music track and any number of effects, by path. A file loads when it is first played, unless it was prepared. */
import { warnOnce } from '../core/errors';
import { host, type Voice, type VoiceOptions } from '../core/host';
import { catalogue, normalPath } from './catalogue';

export interface EffectOptions {
  volume?: number;
  loop?: boolean;
  /** Above 1 plays faster and higher. */
  rate?: number;
}

interface Track {
  path: string;
  voice?: Voice;
}

const effects = new Map<number, Voice>();
let lastId = 0;
let music: Track | undefined;
let musicVolume = 1;

function play(path: string, options: VoiceOptions): Voice | undefined {
  const file = catalogue.sounds[normalPath(path)];
  try {
    if (file) return host().playSound(file, options);
    warnOnce(`Missing asset: ${path}`);
  } catch (error) {
    // A button plays its click sound before it acts, so it would not act if this error went on.
    warnOnce(`No sound: ${error}`);
  }
  return undefined;
}

export const audio = {
  /** The path of the music that is on, paused or not. */
  get music() {
    return music?.path;
  },

  get musicVolume() {
    return musicVolume;
  },
  set musicVolume(volume) {
    musicVolume = volume;
    music?.voice?.setVolume(volume);
  },

  get effectCount() {
    return effects.size;
  },

  playMusic(path: string, { loop = true } = {}) {
    audio.stopMusic();
    const track: Track = { path };
    music = track;
    // A loop ends only if its file fails to load. It then counts as stopped, so that the next request tries again.
    const onEnd = () => music === track && audio.stopMusic();
    track.voice = play(path, { volume: musicVolume, loop, rate: 1, isMusic: true, onEnd });
  },

  stopMusic() {
    music?.voice?.stop();
    music = undefined;
  },

  pauseMusic: () => music?.voice?.pause(),
  resumeMusic: () => music?.voice?.resume(),

  /** Loads effects ahead of time, so that the sound of a tap is not late when it is first played. */
  prepareEffects(paths: readonly string[]) {
    for (const path of paths) {
      const file = catalogue.sounds[normalPath(path)];
      if (file) host().prepareSound?.(file);
    }
  },

  /** Returns the id by which it can be stopped. */
  playEffect(path: string, { volume = 1, loop = false, rate = 1 }: EffectOptions = {}): number {
    const id = ++lastId;
    const voice = play(path, { volume, loop, rate, onEnd: () => effects.delete(id) });
    if (voice) effects.set(id, voice);
    return id;
  },

  stopEffect(id: number) {
    effects.get(id)?.stop();
    effects.delete(id);
  },

  stopAllEffects() {
    for (const id of [...effects.keys()]) audio.stopEffect(id);
  },

  reset() {
    audio.stopMusic();
    audio.stopAllEffects();
  },
};
