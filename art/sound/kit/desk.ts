/**
 * The mixing desk: reverb, loudness and limiter, for arrays of channels. With `loop` a sound runs through once before
 * it counts, so that the reverb of its end is heard in its beginning.
 */
import { clamp, db, Filter, RATE, type Samples, samples, saturate, soften, TAU } from './dsp';

const LINES = [1031, 1327, 1523, 1801, 2053, 2371, 2633, 2917];

/** Softens a hit into many small echoes before the reverb. */
function diffuser(length: number) {
  const line = new Float32Array(length);
  let p = 0;
  return (x: number) => {
    const late = line[p];
    const y = late - 0.62 * x;
    line[p] = x + 0.62 * y;
    if (++p === length) p = 0;
    return y;
  };
}

/** The reverb of a small, dark room: eight delays that feed each other through a Hadamard matrix. */
export function reverb(
  [left, right = left]: Samples[],
  { time = 1.1, dark = 4200, size = 1, before = 0.012, loop = false },
) {
  const n = left.length;
  const out = [new Float32Array(n), new Float32Array(n)];
  const lines = LINES.map((l) => new Float32Array(Math.round(l * size)));
  const keep = lines.map((l) => 10 ** ((-3 * l.length) / RATE / time));
  const smooth = 1 - Math.exp((-TAU * dark) / RATE);
  const state = new Float64Array(8);
  const place = new Int32Array(8);
  const v = new Float64Array(8);
  const wait = samples(before);
  const thin = [new Filter(180), new Filter(180)];
  const [l1, l2, l3, r1, r2, r3] = [113, 241, 419, 131, 269, 389].map(diffuser);
  const warmUp = loop ? Math.min(n, samples(time * 1.6)) : 0;
  for (let i = -warmUp; i < n; i++) {
    let from = i - wait;
    if (from < 0) from = loop ? from + n : -1;
    const l = l3(l2(l1(from < 0 ? 0 : thin[0].highpass(left[from]))));
    const r = r3(r2(r1(from < 0 ? 0 : thin[1].highpass(right[from]))));
    for (let k = 0; k < 8; k++) {
      state[k] += smooth * (lines[k][place[k]] - state[k]);
      v[k] = state[k] * keep[k];
    }
    if (i >= 0) {
      out[0][i] = 0.5 * (v[0] - v[2] + v[4] - v[6]);
      out[1][i] = 0.5 * (v[1] - v[3] + v[5] - v[7]);
    }
    for (let h = 1; h < 8; h *= 2) {
      for (let k = 0; k < 8; k++) {
        if (k & h) continue;
        const a = v[k];
        const b = v[k + h];
        v[k] = a + b;
        v[k + h] = a - b;
      }
    }
    for (let k = 0; k < 8; k++) {
      lines[k][place[k]] = v[k] * 0.35355 + (k & 1 ? r : l) * 0.4;
      if (++place[k] === lines[k].length) place[k] = 0;
    }
  }
  return out;
}

/** Loudness as ears weigh it (ITU-R BS.1770), in LUFS; short sounds count over their own length. */
export function loudness(channels: Samples[]) {
  const squares = channels.map((c) => {
    const heard = biquad(biquad(c, shelfAt(1681.97, 3.99984, 0.70718)), cutAt(38.1355, 0.50033));
    for (let i = 0; i < heard.length; i++) heard[i] **= 2;
    return new Float32Array(heard);
  });
  const n = squares[0].length;
  const window = Math.min(n, samples(0.4));
  const blocks = [];
  for (let from = 0; from + window <= n; from += Math.max(1, window >> 2)) {
    let power = 0;
    for (const s of squares) for (let i = from; i < from + window; i++) power += s[i] / window;
    blocks.push(power);
  }
  const level = (p: number) => -0.691 + 10 * Math.log10(p + 1e-12);
  const mean = (list: number[]) => list.reduce((a, b) => a + b, 0) / (list.length || 1);
  const loud = blocks.filter((p) => level(p) > -70);
  const gate = level(mean(loud)) - 10;
  return level(mean(loud.filter((p) => level(p) > gate)));
}

/** Processors are very slow with the tiny numbers of a faded tail, so smaller ones count as 0. */
const NOTHING = 1e-30;

function biquad(sound: Float32Array | Float64Array, [b0, b1, b2, a1, a2]: number[]) {
  const out = new Float64Array(sound.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i];
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = Math.abs(y) < NOTHING ? 0 : y;
    out[i] = y1;
  }
  return out;
}

function shelfAt(frequency: number, gain: number, q: number) {
  const k = Math.tan((Math.PI * frequency) / RATE);
  const high = db(gain);
  const band = high ** 0.49967;
  const a0 = 1 + k / q + k * k;
  return [
    (high + (band * k) / q + k * k) / a0,
    (2 * (k * k - high)) / a0,
    (high - (band * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
}

function cutAt(frequency: number, q: number) {
  const k = Math.tan((Math.PI * frequency) / RATE);
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

export const peak = (channels: Samples[]) =>
  channels.reduce((most, c) => c.reduce((m, x) => Math.max(m, Math.abs(x)), most), 0);

/** Limits peaks: turns the volume down just before one and up again slowly. In a loop it also works across the seam. */
function limit(channels: Samples[], ceiling: number) {
  const block = 64;
  const n = channels[0].length;
  const count = Math.ceil(n / block);
  const gains = Float64Array.from({ length: count }, (_, b) => {
    let most = 1e-9;
    for (const c of channels)
      for (let i = b * block; i < Math.min(n, (b + 1) * block); i++) most = Math.max(most, Math.abs(c[i]));
    return Math.min(1, ceiling / most);
  });
  const at = (b: number) => ((b % count) + count) % count;
  for (let b = 0; b < count * 2; b++) gains[at(b)] = Math.min(gains[at(b)], gains[at(b - 1)] + 0.012);
  for (let b = count * 2; b > 0; b--) gains[at(b)] = Math.min(gains[at(b)], gains[at(b + 1)] + 0.12);
  for (const c of channels) {
    for (let i = 0; i < n; i++) {
      const b = Math.floor(i / block);
      const from = Math.min(gains[at(b - 1)], gains[b]);
      const to = Math.min(gains[b], gains[at(b + 1)]);
      c[i] *= from + (to - from) * ((i - b * block) / block);
    }
  }
  return channels;
}

/** Finishes every sound: no rumble, `air` dB more above 3 kHz, the wanted loudness, no peak above the ceiling. */
export function master(
  channels: Samples[],
  {
    level,
    ceiling = -1.6,
    loop = false,
    drive = 0,
    air = 0,
  }: { level: number; ceiling?: number; loop?: boolean; drive?: number; air?: number },
) {
  const more = db(air) - 1;
  const soft = 1 - Math.exp((-TAU * 3000) / RATE);
  let out = channels.map((c) => {
    const cut = new Filter(32);
    let low = 0;
    const run = (x: number) => {
      const clean = cut.highpass(x);
      low += soft * (clean - low);
      return clean + more * (clean - low);
    };
    if (loop) c.subarray(Math.max(0, c.length - RATE)).forEach(run);
    return c.map(run);
  });
  if (!loop) out = finish(out);
  if (drive) {
    const top = db(drive + level - loudness(out));
    out = out.map((c) => c.map((x) => 0.9 * saturate((x * top) / 0.9)));
  }
  for (let pass = 0; pass < 2; pass++) {
    const gain = db(clamp(level - loudness(out), -60, 60));
    out = limit(
      out.map((c) => c.map((x) => x * gain)),
      db(ceiling),
    );
  }
  return out;
}

/** Cuts off the inaudible end of a sound, and fades out the rest. */
function finish(channels: Samples[]) {
  const floor = peak(channels) * db(-42);
  const last = Math.max(...channels.map((c) => c.findLastIndex((x) => Math.abs(x) > floor)));
  const end = Math.min(channels[0].length, last + samples(0.01));
  return channels.map((c) => soften(c.slice(0, end), 0.0005, Math.min(0.12, (end / RATE) * 0.15)));
}
