/** The building blocks of effects. Times in seconds, pitches in Hz; a path changes a pitch or a level over time. */
import { reverb } from './desk';
import { drums } from './drums';
import { Filter, RATE, read, type Samples, samples, saturate, seededRandom, soften, TAU } from './dsp';
import { pitch } from './notation';
import { voices } from './voices';

export interface Recipe {
  /** When the game plays the effect. */
  use: string;
  /** The loudness in LUFS. */
  level: number;
  loop?: boolean;
  make: () => Samples;
}

type Points = [time: number, value: number][];
/** Points, or the same written 'time:value time:value …'. */
type Path = string | Points;
export type Layer = [start: number, sound: Samples, gain?: number];

interface Tone {
  pitch: number | Path;
  level: Path;
  table?: (frequency: number) => Samples;
  /** Vibrato: how often a second, and how deep. */
  wobble?: number[];
  /** A frequency-modulated shimmer: ratio, depth. */
  bell?: number[];
  drive?: number;
}

interface Noise {
  band: number | Path;
  level: Path;
  q?: number;
  seed?: number;
  grain?: number;
}

function pointsOf(path: number | Path): number[][] {
  if (typeof path === 'number') return [[0, path]];
  return typeof path === 'string' ? path.split(' ').map((point) => point.split(':').map(Number)) : path;
}

const endOf = (path: Path) => Math.max(...pointsOf(path).map(([time]) => time));

/** The value of a path over time. Pitches glide by ratio. Levels rise evenly, and fall fast at first, then slowly. */
function follow(path: number | Path, by: 'ratio' | 'curve') {
  const points = pointsOf(path);
  let k = 0;
  return (t: number) => {
    while (k + 1 < points.length && t >= points[k + 1][0]) k++;
    const [t0, v0] = points[k];
    if (k + 1 === points.length) return v0;
    const [t1, v1] = points[k + 1];
    const x = (t - t0) / (t1 - t0);
    return by === 'ratio' ? v0 * (v1 / v0) ** x : v0 + (v1 - v0) * (v1 < v0 ? 1 - (1 - x) ** 2.4 : x);
  };
}

const sine = (phase: number) => Math.sin(TAU * phase);

/** A gliding tone. */
export function tone({ pitch, level, table, wobble = [0, 0], bell = [0, 0], drive = 0 }: Tone) {
  const at = follow(pitch, 'ratio');
  const loud = follow(level, 'curve');
  const out = new Float32Array(samples(endOf(level)));
  const shape = table?.(Math.max(...pointsOf(pitch).map(([, value]) => value)));
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    phase += (at(t) * (1 + wobble[1] * sine(wobble[0] * t))) / RATE;
    const l = loud(t);
    const x = shape ? read(shape, phase) : sine(phase + bell[1] * l * sine(phase * bell[0]));
    out[i] = l * (drive ? saturate(drive * x) : x);
  }
  return soften(out, 0.0008, 0.004);
}

/** Noise through a moving band, for air, water or gravel. */
export function noise({ band, q = 1, level, seed = 1, grain = 0 }: Noise) {
  const at = follow(band, 'ratio');
  const loud = follow(level, 'curve');
  const rand = seededRandom(seed);
  const out = new Float32Array(samples(endOf(level)));
  const f = new Filter(1000, q);
  const softer = new Filter(1000, q * 0.6);
  let bit = 1;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    if (i % 16 === 0) {
      f.tune(at(t), q);
      softer.tune(at(t), q * 0.6);
    }
    if (grain && i % Math.round(RATE / grain) === 0) bit = rand() ** 2;
    out[i] = 2.3 * loud(t) * bit * softer.bandpass(f.bandpass(rand() * 2 - 1));
  }
  return soften(out, 0.0008, 0.004);
}

/** 'c5 e5 g5+c6 - f5' one step after the other; + sounds notes together, - waits. */
export function notes(
  voice: keyof typeof voices,
  text: string,
  step: number,
  { dur = step, vel = 0.75, grow = 0, seed = 1 } = {},
) {
  const rand = seededRandom(`${voice}${seed}`);
  return mix(
    ...text
      .split(' ')
      .flatMap((word, i) =>
        word === '-'
          ? []
          : word
              .split('+')
              .map(
                (name): Layer => [
                  i * step,
                  voices[voice]({ midi: pitch(name), dur, vel: Math.min(1, vel + grow * i), rand }),
                  vel + grow * i,
                ],
              ),
      ),
  );
}

export const hit = (drum: keyof typeof drums, vel = 0.8, seed = 1) =>
  drums[drum]({ vel, rand: seededRandom(`${drum}${seed}`) });

export function mix(...layers: Layer[]) {
  const out = new Float32Array(Math.max(...layers.map(([at, sound]) => samples(at) + sound.length)));
  for (const [at, sound, gain = 1] of layers) {
    const from = at > 0 ? samples(at) : 0;
    for (let i = 0; i < sound.length; i++) out[from + i] += sound[i] * gain;
  }
  return out;
}

/** Adds some reverb to a sound, and the time for it to fade. */
export function inRoom(sound: Samples, amount: number, time = 0.7) {
  const long = new Float32Array(sound.length + samples(time * 0.75));
  long.set(sound);
  const [wet] = reverb([long], { time, dark: 3600, size: 0.7, before: 0.006 });
  return soften(
    long.map((x, i) => x + amount * 2 * wet[i]),
    0,
    time * 0.35,
  );
}

export const glitter = (text: string, step: number, options?: Parameters<typeof notes>[3]) =>
  notes('bells', text, step, { vel: 0.5, ...options });
