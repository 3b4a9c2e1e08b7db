/** Drums and other percussion. Each returns its hit as mono samples. */
import { Filter, RATE, type Random, type Samples, samples, saturate, soften, TAU } from './dsp';
import { modes, type Stroke, tap } from './sources';

export type Beat = Pick<Stroke, 'vel' | 'rand'>;

/** A drum's skin: a tone that falls from `high` to `low` while it fades. */
function skin({
  high,
  low,
  fall,
  time,
  gain = 0.9,
  drive = 1,
}: {
  high: number;
  low: number;
  fall: number;
  time: number;
  gain?: number;
  drive?: number;
}) {
  const out = new Float32Array(samples(time * 1.6));
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    phase += (low + (high - low) * Math.exp(-t / fall)) / RATE;
    out[i] = gain * saturate(drive * Math.sin(TAU * phase)) * Math.exp((-4.5 * t) / time) * Math.min(1, t / 0.001);
  }
  return soften(out, 0, 0.01);
}

/** Filtered noise that swells and fades, for shakers and snares. */
function hiss(
  rand: Random,
  {
    frequency,
    q = 0.7,
    swell = 0.001,
    time,
    gain,
    floor = 0,
  }: { frequency: number; q?: number; swell?: number; time: number; gain: number; floor?: number },
) {
  const out = new Float32Array(samples(swell + time * 1.5));
  const band = new Filter(frequency, q);
  const cut = new Filter(floor || 100, 0.7);
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    const level = t < swell ? (t / swell) ** 2 : Math.exp((-4.5 * (t - swell)) / time);
    out[i] = 1.9 * gain * level * cut.highpass(band.bandpass(rand() * 2 - 1));
  }
  return soften(out, 0, 0.01);
}

function add(...layers: Samples[]) {
  const out = new Float32Array(Math.max(...layers.map((l) => l.length)));
  for (const layer of layers) for (let i = 0; i < layer.length; i++) out[i] += layer[i];
  return out;
}

const scaled = (sound: Samples, gain: number) => sound.map((x) => x * gain);

export const drums = {
  kick: ({ vel, rand }: Beat) =>
    tap(skin({ high: 170, low: 54, fall: 0.022, time: 0.3, gain: 0.95, drive: 1.3 }), rand, {
      frequency: 1500,
      time: 0.008,
      gain: 0.3 * vel,
    }),
  softKick: ({ rand }: Beat) =>
    tap(skin({ high: 105, low: 62, fall: 0.02, time: 0.22, gain: 0.8 }), rand, {
      frequency: 500,
      time: 0.01,
      gain: 0.15,
    }),
  snare: ({ vel, rand }: Beat) =>
    add(
      skin({ high: 280, low: 185, fall: 0.02, time: 0.13, gain: 0.5 }),
      hiss(rand, { frequency: 2600, q: 0.5, time: 0.1 + 0.07 * vel, gain: 0.62, floor: 700 }),
    ),
  clap: ({ rand }: Beat) => {
    const out = new Float32Array(samples(0.22));
    const f = new Filter(1350, 1.3);
    for (let i = 0; i < out.length; i++) {
      const t = i / RATE;
      const level = t < 0.027 ? Math.exp(-((t % 0.009) / 0.004)) * 0.8 : Math.exp(-(t - 0.027) / 0.035);
      out[i] = 0.95 * level * f.bandpass(rand() * 2 - 1);
    }
    return soften(out);
  },
  snap: ({ rand }: Beat) =>
    add(
      modes(1900, [
        [1, 0.1, 0.05],
        [1.6, 0.08, 0.04],
      ]),
      hiss(rand, { frequency: 2100, q: 2.2, time: 0.05, gain: 0.8 }),
    ),
  hat: ({ vel, rand }: Beat) =>
    hiss(rand, { frequency: 8200, q: 0.9, time: 0.03 + 0.02 * vel, gain: 0.42, floor: 5200 }),
  shaker: ({ rand }: Beat) => hiss(rand, { frequency: 6000, q: 1.1, swell: 0.022, time: 0.05, gain: 0.4, floor: 3400 }),
  brush: ({ vel, rand }: Beat) =>
    hiss(rand, { frequency: 3000, q: 0.5, swell: 0.07, time: 0.16, gain: 0.26 + 0.1 * vel, floor: 900 }),
  brushTap: ({ rand }: Beat) =>
    add(
      skin({ high: 240, low: 190, fall: 0.02, time: 0.08, gain: 0.22 }),
      hiss(rand, { frequency: 2600, q: 0.5, time: 0.09, gain: 0.42, floor: 800 }),
    ),
  tom: ({ rand }: Beat) =>
    tap(skin({ high: 190, low: 118, fall: 0.05, time: 0.32, gain: 0.8, drive: 1.2 }), rand, {
      frequency: 900,
      time: 0.01,
      gain: 0.2,
    }),
  lowTom: ({ rand }: Beat) =>
    tap(skin({ high: 135, low: 82, fall: 0.06, time: 0.4, gain: 0.85, drive: 1.2 }), rand, {
      frequency: 700,
      time: 0.012,
      gain: 0.2,
    }),
  taiko: ({ vel, rand }: Beat) =>
    add(
      skin({ high: 120, low: 66, fall: 0.05, time: 0.6, gain: 0.95, drive: 1.6 }),
      hiss(rand, { frequency: 420, q: 0.8, time: 0.09, gain: 0.7 * vel }),
    ),
  block: ({ vel }: Beat) =>
    modes(880, [
      [1, 0.6, 0.09],
      [1.52, 0.25, 0.06],
      [2.9, 0.1 * vel, 0.03],
    ]),
  lowBlock: ({ vel }: Beat) =>
    modes(610, [
      [1, 0.6, 0.1],
      [1.49, 0.25, 0.07],
      [2.8, 0.1 * vel, 0.03],
    ]),
  tick: () =>
    modes(1700, [
      [1, 0.35, 0.035],
      [1.7, 0.12, 0.02],
    ]),
  anvil: ({ vel, rand }: Beat) =>
    tap(
      modes(1180, [
        [1, 0.3, 0.5],
        [1.47, 0.2, 0.4],
        [2.09, 0.16 * vel, 0.28],
        [2.56, 0.1 * vel, 0.2],
        [3.4, 0.04 * vel, 0.1],
      ]),
      rand,
      { frequency: 2300, time: 0.007, gain: 0.25 },
    ),
  lowAnvil: ({ vel, rand }: Beat) =>
    tap(
      modes(790, [
        [1, 0.34, 0.45],
        [1.51, 0.2, 0.36],
        [2.13, 0.15 * vel, 0.25],
        [2.74, 0.09 * vel, 0.16],
      ]),
      rand,
      { frequency: 1700, time: 0.008, gain: 0.25 },
    ),
  saw: ({ rand }: Beat) => {
    const out = hiss(rand, { frequency: 1900, q: 1.4, swell: 0.06, time: 0.12, gain: 0.5, floor: 700 });
    return out.map((x, i) => x * (0.55 + 0.45 * Math.sin((TAU * 68 * i) / RATE)));
  },
  tambourine: ({ vel, rand }: Beat) =>
    add(
      hiss(rand, { frequency: 7000, q: 1.2, time: 0.1, gain: 0.3, floor: 4200 }),
      scaled(jingle(rand, 6, 0.03), 0.5 * vel),
    ),
  sleigh: ({ vel, rand }: Beat) => scaled(jingle(rand, 12, 0.05), 0.7 + 0.3 * vel),
  triangle: () =>
    modes(
      2350,
      [
        [1, 0.16, 1],
        [1.52, 0.08, 0.8],
        [2.42, 0.06, 0.6],
      ],
      1.2,
    ),
  cymbal: ({ rand }: Beat) =>
    add(
      hiss(rand, { frequency: 6200, q: 0.5, swell: 0.003, time: 1.2, gain: 0.34, floor: 2600 }),
      hiss(rand, { frequency: 3200, q: 0.8, time: 0.35, gain: 0.2, floor: 1200 }),
    ),
  swell: ({ rand }: Beat) => hiss(rand, { frequency: 5600, q: 0.6, swell: 0.85, time: 0.3, gain: 0.3, floor: 2400 }),
};

/** Several little bells that do not ring at quite the same moment. */
function jingle(rand: Random, count: number, spread: number) {
  const out = new Float32Array(samples(0.3));
  for (let b = 0; b < count; b++) {
    const bell = modes(3300 + rand() * 2900, [
      [1, 0.075, 0.1 + rand() * 0.1],
      [1.51, 0.03, 0.08],
    ]);
    const late = samples(rand() ** 1.6 * spread);
    for (let i = 0; i < bell.length && i + late < out.length; i++) out[i + late] += bell[i];
  }
  return soften(out);
}
