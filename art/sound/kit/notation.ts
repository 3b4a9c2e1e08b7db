/**
 * Reads music that is written as text. Lengths count steps; a song says how many steps a beat has.
 *
 *   tune     'c5:3 a4 c5:2 f5:2 | ...'   pitch:steps (1 when left out), - is a rest
 *            c5!  accent   c5'  short   c5~  slides up into the note   | checks the bar
 *   chords   'F | Dm7 | Gm7 C7 | F/A'    the chords of a bar share it evenly
 *   rhythm   '9..5..7.'                  one character a step: loudness 1..9, . is a rest, - holds on
 */
import { clamp } from './dsp';

/** `at` and `length` count steps; `late` is seconds, `slide` the semitones from which it slides up. */
export interface Note {
  at: number;
  length: number;
  midi: number;
  loud: number;
  late?: number;
  slide?: number;
}

/** Its notes are pitch classes, 0 to 11. */
interface Chord {
  at: number;
  length: number;
  root: number;
  bass: number;
  fifth: number;
  tones: number[];
}

const LETTERS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

const QUALITIES: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  5: [0, 7],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  add9: [0, 2, 4, 7],
  9: [0, 4, 7, 10, 14],
  '7b9': [0, 4, 7, 10, 13],
  aug: [0, 4, 8],
};

export function pitch(name: string) {
  const m = /^([a-g])(#|b)?(-?\d)$/.exec(name);
  if (!m) throw new Error(`No such note: ${name}`);
  return 12 * (Number(m[3]) + 1) + LETTERS[m[1]] + (m[2] === '#' ? 1 : m[2] === 'b' ? -1 : 0);
}

const bars = (text: string) =>
  text
    .split('|')
    .map((b) => b.trim().split(/\s+/).filter(Boolean))
    .filter((b) => b.length);

export function tune(text: string, steps: number) {
  const notes: Note[] = [];
  bars(text).forEach((bar, index) => {
    let at = index * steps;
    for (const word of bar) {
      const m = /^(-|[a-g][#b]?\d)([!'~]*)(?::(\d+(?:\.\d+)?))?$/.exec(word);
      if (!m) throw new Error(`Cannot read "${word}" in bar ${index + 1}`);
      const length = Number(m[3] ?? 1);
      if (m[1] !== '-') {
        notes.push({
          at,
          length: m[2].includes("'") ? Math.min(length, 1) * 0.5 : length * 0.94,
          midi: pitch(m[1]),
          loud: m[2].includes('!') ? 0.95 : 0.75,
          slide: m[2].includes('~') ? 1.5 : undefined,
        });
      }
      at += length;
    }
    if (Math.abs(at - (index + 1) * steps) > 1e-6)
      throw new Error(`Bar ${index + 1} holds ${at - index * steps} steps: ${bar.join(' ')}`);
  });
  return phrase(notes, steps);
}

/** Plays a melody like a musician: it grows louder towards its high notes and softer before a rest. */
function phrase(notes: Note[], steps: number) {
  const middle = notes.reduce((sum, n) => sum + n.midi, 0) / notes.length;
  return notes.map((n, i) => {
    const next = notes[i + 1];
    const breath = !next || next.at - n.at - n.length > steps / 8;
    return { ...n, loud: clamp(n.loud + (n.midi - middle) * 0.012 - (breath ? 0.07 : 0), 0.3, 1) };
  });
}

export function chords(text: string, steps: number): Chord[] {
  return bars(text).flatMap((bar, index) =>
    bar.map((symbol, i) => {
      const m = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(symbol);
      const quality = m && QUALITIES[m[2]];
      if (!m || !quality) throw new Error(`No such chord: ${symbol}`);
      const root = pitch(`${m[1].toLowerCase()}0`) % 12;
      return {
        at: index * steps + (i * steps) / bar.length,
        length: steps / bar.length,
        root,
        bass: m[3] ? pitch(`${m[3].toLowerCase()}0`) % 12 : root,
        tones: quality.map((q) => (root + q) % 12),
        fifth: (root + (quality.find((q) => q > 5 && q < 9) ?? 7)) % 12,
      };
    }),
  );
}

/** A rhythm line repeats until `total` steps are full. */
function rhythm(pattern: string, total: number) {
  const beat = pattern.replace(/[\s|]/g, '');
  const hits = [];
  for (let s = 0; s < total; s++) {
    const c = beat[s % beat.length];
    if (c === '.' || c === '-') continue;
    let length = 1;
    while (s + length < total && beat[(s + length) % beat.length] === '-') length++;
    hits.push({ at: s, length, mark: c });
  }
  return hits;
}

const chordAt = (list: Chord[], at: number) => list.findLast((c) => c.at <= at + 1e-6) ?? list[0];
const total = (list: Chord[]) => Math.max(...list.map(({ at, length }) => at + length));

/** The lowest note of a pitch class, from `low` up. */
const above = (low: number, tone: number) => low + ((((tone - low) % 12) + 12) % 12);

/** When a voicing is chosen, a clash of two notes is as bad as this many half-tones of movement. */
const RUB = 12;

/** Close voicings that move as little as possible from chord to chord. */
function voicing(list: Chord[], low: number, size = 3) {
  let before: number[] | undefined;
  return list.map((chord) => {
    // Four-note chords give up their fifth before anything that colours them.
    const tones = chord.tones.length > size ? chord.tones.filter((t) => t !== chord.fifth).slice(-size) : chord.tones;
    const choices = tones.map((_, turn) => {
      let from = low - 3;
      const notes = [];
      for (let i = 0; i < size; i++) {
        const n = above(from + 1, tones[(turn + i) % tones.length]);
        notes.push(n);
        from = n;
      }
      return notes;
    });
    const centre = low + 5;
    // Two notes a half-tone apart clash when they are struck together.
    const cost = (v: number[]) =>
      v.reduce(
        (sum, n, i) =>
          sum +
          (before ? Math.abs(n - before[i]) : 0) +
          Math.abs(n - centre - i * 3) * 0.35 +
          (n - v[i - 1] === 1 ? RUB : 0),
        0,
      );
    before = choices.reduce((a, b) => (cost(b) < cost(a) ? b : a));
    return before;
  });
}

/** Chords struck in a rhythm; held ones follow the harmony. `strum` (seconds between strings) goes down and up. */
export function comp(list: Chord[], pattern: string, { low = 60, size = 3, strum = 0, hold = 0.9 } = {}) {
  const voiced = voicing(list, low, size);
  return rhythm(pattern, total(list)).flatMap(({ at, length, mark }) =>
    list.flatMap((chord, index) => {
      const from = Math.max(at, chord.at);
      const to = Math.min(at + length, chord.at + chord.length);
      if (from >= to) return [];
      const notes = voiced[index];
      const up = strum && from % 2 === 1;
      return notes.map((midi, i) => ({
        at: from,
        length: (to - from) * hold,
        midi,
        loud: (Number(mark) / 9) * (up && i === 0 ? 0.6 : 1),
        late: strum * (up ? notes.length - 1 - i : i),
      }));
    }),
  );
}

/** Digits 1..n pick a note of the voicing, letters a.. the same an octave up. */
export function arpeggio(list: Chord[], pattern: string, { low = 60, size = 3, loud = 0.6, hold = 0.95 } = {}) {
  const voiced = voicing(list, low, size);
  return rhythm(pattern, total(list)).map(({ at, length, mark }) => {
    const notes = voiced[list.indexOf(chordAt(list, at))];
    const high = mark >= 'a';
    const index = high ? mark.charCodeAt(0) - 97 : Number(mark) - 1;
    return {
      at,
      length: length * hold,
      midi: notes[index % notes.length] + (high ? 12 : 0),
      loud: at % 4 === 0 ? loud * 1.15 : loud,
    };
  });
}

/**
 * A bass line, always on the root where a chord begins. In the pattern R is the root, 3 the third, 5 the fifth, 8 the
 * octave, < a half-tone below the next root and > one above it.
 */
export function bassline(list: Chord[], pattern: string, { low = 33, loud = 0.75, hold = 0.9 } = {}) {
  return rhythm(pattern, total(list)).map(({ at, length, mark }) => {
    const chord = chordAt(list, at);
    const next = chordAt(list, (at + length) % total(list));
    const root = above(low, chord.bass);
    const fresh = chord.at === at && mark !== '8';
    const marks: Record<string, number | undefined> = {
      R: root,
      8: root + 12,
      5: above(root, chord.fifth),
      3: above(root, chord.tones[1]),
      '<': above(low, next.bass) - 1,
      '>': above(low, next.bass) + 1,
    };
    const midi = fresh ? root : marks[mark];
    if (midi === undefined) throw new Error(`No such bass mark: ${mark}`);
    return { at, length: length * hold, midi, loud: at % 8 === 0 ? loud * 1.12 : loud };
  });
}

export const drum = (pattern: string, steps: number) =>
  rhythm(pattern, steps).map(({ at, mark }) => ({ at, length: 1, midi: 0, loud: Number(mark) / 9 }));
/** A line written in eighths for a song that counts in sixteenths: stretch(line, 2). */
export const stretch = (notes: Note[], factor: number) =>
  notes.map((n) => ({ ...n, at: n.at * factor, length: n.length * factor }));
export const shift = (notes: Note[], semitones: number, loud = 1) =>
  notes.map((n) => ({ ...n, midi: n.midi + semitones, loud: n.loud * loud }));
