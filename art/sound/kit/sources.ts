/** The three kinds of tones that instruments are built from: struck, plucked and held. */
import { Filter, hz, RATE, type Random, read, type Samples, samples, saw, soften, TAU } from './dsp';

export interface Stroke {
  midi: number;
  /** The seconds for which the player holds the note. */
  dur: number;
  /** The strength from 0 to 1, which changes the colour of the tone as well as its loudness. */
  vel: number;
  rand: Random;
  slide?: number;
}

/** Struck things: every partial [ratio, gain, seconds to silence] rings on its own. */
export function modes(frequency: number, partials: number[][], most = 4) {
  const longest = Math.max(...partials.map((p) => p[2]));
  const out = new Float32Array(samples(Math.min(most, longest)));
  for (const [ratio, gain, time] of partials) {
    const w = (TAU * frequency * ratio) / RATE;
    if (w > 2.2) continue;
    const r = 10 ** (-3 / (time * RATE));
    const c = 2 * r * Math.cos(w);
    const rr = r * r;
    let a = 0;
    let b = gain * r * Math.sin(w);
    for (let i = 0; i < out.length; i++) {
      out[i] += a;
      const next = c * b - rr * a;
      a = b;
      b = next;
    }
  }
  return soften(out, 0, 0.02);
}

/** Adds a short burst of filtered noise, like the touch of a hammer, a finger or a tongue at the start of a note. */
export function tap(
  out: Samples,
  rand: Random,
  { frequency, q = 0.8, time, gain }: { frequency: number; q?: number; time: number; gain: number },
) {
  const f = new Filter(frequency, q);
  const n = Math.min(out.length, samples(time * 3));
  for (let i = 0; i < n; i++) {
    const t = i / RATE;
    out[i] += gain * f.bandpass(rand() * 2 - 1) * Math.exp((-3 * t) / time) * Math.min(1, t / 0.0008);
  }
  return out;
}

// The shape a finger leaves in a string: harmonics fade with `tone`, and the place of the pluck mutes some.
const shapes = new Map<string, Samples>();
function pluck(length: number, tone: number, pick: number) {
  const colour = Math.round(tone / 50) * 50;
  const key = `${length}/${colour}/${pick}`;
  const known = shapes.get(key);
  if (known) return known;
  const frequency = RATE / length;
  const line = new Float32Array(length);
  for (let h = 1; h < length / 2 && h * frequency < 12000; h++) {
    const a = Math.sin(Math.PI * h * pick) / h ** 0.85 / (1 + ((h * frequency) / colour) ** 2);
    for (let i = 0; i < length; i++) line[i] += a * Math.sin((TAU * h * i) / length + h * h * 0.3);
  }
  const power = Math.sqrt(line.reduce((sum, x) => sum + x * x, 0) / length);
  const shape = line.map((x) => (x * 0.3) / power);
  shapes.set(key, shape);
  return shape;
}

/** A plucked string, simulated as a delay loop in which the high frequencies fade first. */
export function string(
  frequency: number,
  {
    time,
    tone,
    damping = 0.3,
    pick = 0.17,
    rand,
    grain = 0.05,
  }: { time: number; tone: number; damping?: number; pick?: number; rand: Random; grain?: number },
) {
  const out = new Float32Array(samples(time));
  const loop = RATE / frequency - damping;
  const length = Math.floor(loop - 0.2);
  const fraction = loop - length;
  const all = (1 - fraction) / (1 + fraction);
  const line = pluck(length, tone, pick).map((x) => x + (rand() - 0.5) * grain);
  const keep = 10 ** (-3 / (frequency * time));
  let last = 0;
  let x1 = 0;
  let y1 = 0;
  for (let i = 0, p = 0; i < out.length; i++) {
    const x = line[p];
    out[i] = x;
    const soft = keep * ((1 - damping) * x + damping * last);
    last = x;
    const y = all * soft + x1 - all * y1;
    x1 = soft;
    y1 = y;
    line[p] = y;
    if (++p === length) p = 0;
  }
  return soften(out, 0.0015, 0);
}

/** Ends a sound after `dur` the way a player does: by laying a hand on it. */
export function mute(out: Samples, dur: number, release: number) {
  const from = samples(dur);
  const n = Math.min(out.length, from + samples(release * 4));
  for (let i = from; i < n; i++) out[i] *= Math.exp(-(i - from) / (release * RATE));
  return soften(n < out.length ? out.slice(0, n) : out, 0, 0.01);
}

type Envelope = Record<'dur' | 'attack' | 'release', number> & Partial<Record<'decay' | 'sustain' | 'swell', number>>;

/**
 * A held tone: `wave(i, t, level)` gives its samples, and the envelope its level. Long notes grow a little towards
 * their middle.
 */
export function held(
  { dur, attack, release, decay = 0, sustain = 1, swell = 0 }: Envelope,
  wave: (i: number, t: number, level: number) => number,
) {
  const n = samples(dur + release * 3);
  const out = new Float32Array(n);
  const off = dur;
  for (let i = 0; i < n; i++) {
    const t = i / RATE;
    const rise = t < attack ? Math.sin((Math.PI / 2) * (t / attack)) ** 2 : 1;
    const fall = decay ? sustain + (1 - sustain) * Math.exp(-Math.max(0, t - attack) / decay) : 1;
    const breath = swell && t < off ? 1 + swell * Math.min(1, dur) * Math.sin((Math.PI * t) / dur) : 1;
    const level = rise * fall * breath * (t > off ? Math.exp((off - t) / release) : 1);
    out[i] = level * wave(i, t, level);
  }
  return soften(out, 0, 0.01);
}

/** What a tone's brightness may follow: time, level, frequency and strength. */
type Moment = Record<'t' | 'l' | 'f' | 'v', number>;

/** Several players of one saw-like wave through one moving lowpass. */
export function section(
  { midi, vel, rand }: Stroke,
  shape: Envelope,
  {
    table = saw,
    players,
    spread,
    colour,
    q = 0.7,
    vibrato = 0,
    scoop = 0,
    glide = 0.03,
  }: {
    table?: (frequency: number) => Float32Array<ArrayBuffer>;
    players: number;
    spread: number;
    colour: (now: Moment) => number;
    q?: number;
    vibrato?: number;
    scoop?: number;
    glide?: number;
  },
) {
  const f = hz(midi);
  const t0 = table(f);
  // They start nearly together and the first one leads; equal partners would cancel each other out.
  const voices = Array.from({ length: players }, (_, i) => ({
    gain: i === players >> 1 ? 1 : 0.5,
    phase: rand() * 0.2,
    step:
      (f * 2 ** (((players > 1 ? (i / (players - 1)) * 2 - 1 : 0) * spread + (rand() - 0.5) * spread * 0.3) / 1200)) /
      RATE,
    rate: 4.8 + rand() * 0.9,
    turn: rand(),
  }));
  const filter = new Filter(1000, q);
  const scale = 1 / (0.6 + 0.4 * players);
  return held(shape, (i, t, level) => {
    if (i % 32 === 0) filter.tune(colour({ t, l: level, f, v: vel }));
    const bend = scoop ? 1 - scoop * Math.exp(-t / glide) : 1;
    const deep = vibrato * Math.min(1, Math.max(0, t - 0.15) * 4);
    let x = 0;
    for (const v of voices) {
      v.phase += v.step * bend * (deep ? 1 + deep * Math.sin(TAU * (v.turn + v.rate * t)) : 1);
      x += v.gain * read(t0, v.phase);
    }
    return filter.lowpass(x * scale);
  });
}
