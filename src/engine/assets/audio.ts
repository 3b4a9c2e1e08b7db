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
/** By the path of a track whose pieces take turns: how many of them have begun. */
const turns = new Map<string, number>();

function play(path: string, options: VoiceOptions): Voice | undefined {
  const file = catalogue.sounds[normalPath(path)];
  if (file) return host().playSound(file, options);
  warnOnce(`Missing asset: ${path}`);
  return undefined;
}

/** A piece whose file does not come is left out until the track is asked for again. */
function playTurn(track: Track, pieces: readonly string[], repeats: boolean) {
  const turn = turns.get(track.path) ?? 0;
  turns.set(track.path, turn + 1);
  const piece = pieces[turn % pieces.length];
  const onEnd = (hasPlayed: boolean) => {
    if (music !== track) return;
    const next = hasPlayed ? pieces : pieces.filter((other) => other !== piece);
    if (repeats && next.length > 0) playTurn(track, next, repeats);
    else audio.stopMusic();
  };
  const loop = repeats && pieces.length === 1;
  track.voice = play(piece, { volume: musicVolume, loop, rate: 1, isMusic: true, onEnd });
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

  /** The `others` take turns with it: one follows when it ends, and when the track is asked for anew. */
  playMusic(path: string, { loop = true, others = [] }: { loop?: boolean; others?: readonly string[] } = {}) {
    audio.stopMusic();
    music = { path };
    playTurn(music, [path, ...others], loop);
  },

  stopMusic() {
    music?.voice?.stop();
    music = undefined;
  },

  pauseMusic: () => music?.voice?.pause(),
  resumeMusic: () => music?.voice?.resume(),

  /** For effects that answer a tap: the first one would come late. */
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

  /** Silence, and every track will start with its first piece. */
  reset() {
    audio.stopMusic();
    audio.stopAllEffects();
    turns.clear();
  },

  resumeAll() {
    audio.resumeMusic();
    for (const voice of effects.values()) voice.resume();
  },
};
