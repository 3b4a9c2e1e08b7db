/** The instruments. Each returns its note as mono samples. */
import { body, clamp, Filter, hollow, hz, RATE, reed, samples, saturate, soften, TAU } from './dsp';
import { held, modes, mute, type Stroke, section, string, tap } from './sources';

export const voices = {
  // Four nylon strings and a small box.
  ukulele({ midi, dur, vel, rand }: Stroke) {
    const out = string(hz(midi), { time: 1.5, tone: 900 + 2600 * vel, damping: 0.34, pick: 0.22, rand });
    return mute(
      body(
        out,
        [
          [290, 3, 0.35],
          [620, 3, 0.3],
          [1250, 2, 0.25],
        ],
        0.8,
      ),
      Math.max(dur, 0.12),
      0.06,
    );
  },

  // Fiddles, plucked: short, round, a little apart from each other.
  pizzicato({ midi, vel, rand }: Stroke) {
    const f = hz(midi);
    const time = clamp(0.75 - (midi - 48) * 0.011, 0.28, 0.85);
    const one = string(f, { time, tone: 500 + 1900 * vel, damping: 0.45, pick: 0.31, rand });
    const two = string(f * 1.0025, { time: time * 0.9, tone: 450 + 1600 * vel, damping: 0.45, pick: 0.21, rand });
    const late = samples(0.004 + rand() * 0.006);
    for (let i = late; i < one.length; i++) one[i] = one[i] + (two[i - late] ?? 0) * 0.5;
    return soften(
      body(
        one,
        [
          [270, 2.5, 0.4],
          [480, 3, 0.35],
          [900, 2, 0.2],
        ],
        0.75,
      ),
      0.0005,
      0.03,
    );
  },

  harp({ midi, vel, rand }: Stroke) {
    const out = string(hz(midi), { time: 2.2, tone: 700 + 2200 * vel, damping: 0.22, pick: 0.4, rand, grain: 0.02 });
    return soften(
      body(
        out,
        [
          [220, 2, 0.3],
          [420, 2, 0.25],
        ],
        0.8,
      ),
      0.0005,
      0.1,
    );
  },

  marimba({ midi, vel, rand }: Stroke) {
    const time = clamp(1.5 - (midi - 48) * 0.026, 0.35, 1.6);
    const out = modes(hz(midi), [
      [1, 0.62, time],
      [3.93, 0.16 * (0.4 + vel), time * 0.3],
      [9.4, 0.05 * vel, time * 0.12],
    ]);
    return tap(out, rand, { frequency: 700 + 500 * vel, time: 0.018, gain: 0.22 * vel });
  },

  xylophone({ midi, vel, rand }: Stroke) {
    const time = clamp(0.62 - (midi - 60) * 0.009, 0.16, 0.65);
    const out = modes(hz(midi), [
      [1, 0.55, time],
      [3, 0.2 * (0.4 + vel), time * 0.5],
      [6.1, 0.07 * vel, time * 0.25],
    ]);
    return tap(out, rand, { frequency: 1700, time: 0.009, gain: 0.26 * vel });
  },

  // Small steel bars with a felt hammer.
  bells({ midi, vel, rand }: Stroke) {
    const time = clamp(2.1 - (midi - 72) * 0.035, 0.7, 2.4);
    const out = modes(hz(midi), [
      [1, 0.5, time],
      [2.005, 0.1, time * 0.6],
      [2.756, 0.1 * vel, time * 0.35],
      [5.4, 0.045 * vel, time * 0.14],
    ]);
    return tap(out, rand, { frequency: 2200, time: 0.006, gain: 0.06 * vel });
  },

  // Tubular bells, whose uneven partials let the ear hear a note between them.
  chimes({ midi, vel }: Stroke) {
    return modes(
      hz(midi),
      [
        [0.5, 0.14, 2.6],
        [1, 0.38, 2.8],
        [1.502, 0.12, 2],
        [2.0, 0.22, 1.8],
        [2.74, 0.12 * vel, 1.1],
        [3.76, 0.07 * vel, 0.7],
      ],
      3,
    );
  },

  // Hollow odd harmonics of a single reed; the tongue and some air start the note.
  clarinet(note: Stroke) {
    const { midi, dur, rand, slide = 0 } = note;
    const out = section(
      note,
      { dur, attack: 0.03, release: 0.045, decay: 0.5, sustain: 0.84, swell: 0.25 },
      {
        table: hollow,
        players: 1,
        spread: 0,
        vibrato: 0.0042,
        scoop: slide * 0.055,
        glide: 0.05,
        colour: ({ l, f, v }) => f * 1.5 + (700 + 1900 * v) * l,
      },
    );
    const breath = new Filter(hz(midi) * 2, 1);
    for (let i = 0; i < out.length; i++) {
      const t = i / RATE;
      out[i] =
        0.62 * out[i] +
        breath.bandpass(rand() * 2 - 1) *
          (0.01 + 0.06 * Math.exp(-t / 0.03)) *
          (t < dur ? Math.min(1, t / 0.01) : Math.exp((dur - t) / 0.02));
    }
    return soften(out, 0, 0.01);
  },

  // A person who whistles.
  whistle({ midi, dur, vel, rand, slide = 0.7 }: Stroke) {
    const f = hz(midi);
    const breath = new Filter(f, 5);
    let phase = 0;
    const turn = rand();
    return held({ dur, attack: 0.05, release: 0.06, swell: 0.2 }, (_, t) => {
      const deep = 0.008 * clamp((t - 0.18) * 3, 0, 1);
      const bend = 2 ** ((-slide / 12) * Math.exp(-t / 0.04));
      phase += (f * bend * (1 + deep * Math.sin(TAU * (turn + 5.3 * t)))) / RATE;
      return (
        0.42 * Math.sin(TAU * phase) +
        0.035 * Math.sin(2 * TAU * phase) +
        breath.bandpass(rand() * 2 - 1) * (0.1 + 0.1 * vel)
      );
    });
  },

  // A bassoon: nasal and short, and comical in its low notes.
  bassoon(note: Stroke) {
    const out = section(
      note,
      { dur: note.dur, attack: 0.018, release: 0.035, decay: 0.2, sustain: 0.75 },
      {
        table: reed,
        players: 1,
        spread: 0,
        vibrato: 0.003,
        scoop: 0.02,
        colour: ({ l, f, v }) => 500 + f * 2 + 900 * v * l,
      },
    );
    return body(
      out,
      [
        [470, 3, 0.8],
        [1150, 4, 0.3],
      ],
      0.55,
    );
  },

  squeezebox(note: Stroke) {
    return section(
      note,
      { dur: note.dur, attack: 0.02, release: 0.03 },
      { table: reed, players: 2, spread: 7, colour: ({ f, v }) => 1100 + 1400 * v + f },
    ).map((x) => x * 0.55);
  },

  // Warm horns that open up with the breath.
  brass(note: Stroke) {
    const out = section(
      note,
      { dur: note.dur, attack: 0.028, release: 0.05, decay: 0.18, sustain: 0.78, swell: 0.2 },
      {
        players: 3,
        spread: 7,
        scoop: 0.025,
        vibrato: 0.0035,
        q: 0.8,
        colour: ({ t, l, f, v }) => f * 1.1 + (700 + 2300 * v) * l * (0.7 + 0.5 * Math.exp(-t / 0.09)),
      },
    );
    return out.map((x) => 0.7 * saturate(1.3 * x));
  },

  tuba(note: Stroke) {
    const out = section(
      note,
      { dur: note.dur, attack: 0.022, release: 0.045, decay: 0.16, sustain: 0.7 },
      { players: 1, spread: 0, scoop: 0.03, q: 0.8, colour: ({ l, f, v }) => f * 1.5 + (260 + 560 * v) * l },
    );
    return out.map((x) => 0.95 * saturate(1.4 * x));
  },

  // Violins that play short, strong notes.
  strings(note: Stroke) {
    const dur = Math.min(note.dur, 0.13);
    const out = section(
      note,
      { dur, attack: 0.012, release: 0.06, decay: 0.09, sustain: 0.55 },
      { players: 4, spread: 11, colour: ({ l, f, v }) => f + (900 + 2500 * v) * (0.4 + 0.6 * l) },
    );
    tap(out, note.rand, { frequency: 1600, time: 0.014, gain: 0.12 * note.vel });
    return body(
      out,
      [
        [290, 2, 0.25],
        [520, 2, 0.3],
      ],
      0.75,
    );
  },

  // Violins that play long notes.
  ensemble(note: Stroke) {
    return section(
      note,
      { dur: note.dur, attack: 0.14, release: 0.2 },
      { players: 5, spread: 14, vibrato: 0.003, colour: ({ l, f, v }) => f * 1.2 + (500 + 1500 * v) * l },
    ).map((x) => x * 0.6);
  },

  // Double bass, plucked: the upper partials keep it audible on small speakers.
  bass({ midi, dur, vel, rand }: Stroke) {
    const f = hz(midi);
    const out = modes(f, [
      [1, 0.5, 1.6],
      [2, 0.34, 1.1],
      [3, 0.2 * (0.5 + vel), 0.7],
      [4.01, 0.1 * vel, 0.45],
      [5.02, 0.06 * vel, 0.3],
      [7, 0.03 * vel, 0.2],
    ]);
    tap(out, rand, { frequency: 420, time: 0.02, gain: 0.3 * vel });
    return mute(out, dur, 0.05);
  },

  // Driven bass for the fights.
  growl(note: Stroke) {
    const out = section(
      note,
      { dur: note.dur * 0.92, attack: 0.006, release: 0.025, decay: 0.16, sustain: 0.7 },
      { players: 2, spread: 5, q: 1, colour: ({ t, f, v }) => 160 + f * 2 + (500 + 900 * v) * Math.exp(-t / 0.1) },
    );
    return out.map((x) => 0.62 * saturate(1.9 * x));
  },
};
