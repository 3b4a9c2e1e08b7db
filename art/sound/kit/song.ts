/** Plays written music into a loop. Notes that ring past the last bar go on in the first. */
import { loudness, master, reverb } from './desk';
import { drums } from './drums';
import { clamp, db, samples, seededRandom } from './dsp';
import type { Note } from './notation';
import { voices } from './voices';

const players = { ...drums, ...voices };

interface Part {
  voice: keyof typeof players;
  /** Loudness in dB relative to the lead, which has 0; `desk.ts` finds the gain for it. */
  level?: number;
  pan?: number;
  room?: number;
  /** Seconds: how far from the beat a player strays, and how far behind it he likes to sit. */
  loose?: number;
  lazy?: number;
  /** Bars count from 1. */
  play: [bar: number, notes: Note[]][];
}

export interface Song {
  seed: string;
  bpm: number;
  bars: number;
  /** The beats in a bar. */
  beats: number;
  /** The steps in a beat. */
  steps: number;
  /** 0 to 0.33: how late the second half of a beat comes. */
  swing?: number;
  /** The song's loudness in LUFS. */
  level?: number;
  /** In dB; see `master`. */
  drive?: number;
  air?: number;
  room?: Parameters<typeof reverb>[1];
  parts: Part[];
}

export const perform = (song: Song) =>
  master(mix(song), { level: song.level ?? -18, drive: song.drive ?? 3, air: song.air ?? 3, loop: true });

export function mix(song: Song) {
  const { bpm, beats, steps, bars, swing = 0 } = song;
  const beat = 60 / bpm;
  const n = samples(bars * beats * beat);
  const dry = [new Float32Array(n), new Float32Array(n)];
  const wet = [new Float32Array(n), new Float32Array(n)];

  // Swing: the first half of each beat takes longer than the second, and all notes in between are stretched with it.
  const clock = (step: number) => {
    const b = step / steps;
    const whole = Math.floor(b + 1e-9);
    const part = b - whole;
    const half = 0.5 + swing / 2;
    return (whole + (part < 0.5 ? part * 2 * half : half + (part - 0.5) * 2 * (1 - half))) * beat;
  };

  song.parts.forEach((part, index) => {
    const rand = seededRandom(`${song.seed}/${index}/${part.voice}`);
    const play = players[part.voice];
    const { level = 0, pan = 0, room: send = 0.2, loose = 0.005, lazy = 0 } = part;
    const track = new Float32Array(n);
    for (const [bar, notes] of part.play) {
      const first = (bar - 1) * beats * steps;
      for (const note of notes) {
        const start = clock(first + note.at);
        const dur = Math.max(0.03, clock(first + note.at + note.length) - start);
        const late = lazy + (rand() + rand() - 1) * loose + (note.late ?? 0);
        const strong = note.at % (beats * steps) === 0 ? 1.06 : note.at % steps === 0 ? 1 : 0.94;
        const vel = clamp(note.loud * strong * (0.95 + 0.1 * rand()), 0.05, 1);
        const sound = play({ midi: note.midi, dur, vel, rand, slide: note.slide });
        const loud = vel ** 1.3;
        let at = (samples(Math.max(0, start + late) + 1e-9) + n) % n;
        for (let i = 0; i < sound.length; i++) {
          track[at] += sound[i] * loud;
          if (++at === n) at = 0;
        }
      }
    }
    const gain = db(level - 22 - loudness([track]));
    const sides = [
      gain * Math.SQRT2 * Math.cos(((pan + 1) * Math.PI) / 4),
      gain * Math.SQRT2 * Math.sin(((pan + 1) * Math.PI) / 4),
    ];
    sides.forEach((side, c) => {
      for (let i = 0; i < n; i++) {
        dry[c][i] += track[i] * side;
        wet[c][i] += track[i] * side * send;
      }
    });
  });

  const hall = reverb(wet, { time: 1.2, ...song.room, loop: true });
  return dry.map((c, i) => c.map((x, k) => x + hall[i][k]));
}
