/** Keeps the sounds that come in bursts from clipping, droning or ticking like a machine. */
import { clock, random } from '#engine';
import { HashMap } from '#game/base/HashMap';
import { SoundType } from '../SoundType';

const BURST_MS = 300;
const MOST_IN_A_BURST = 6;
const PITCH_SPREAD = 0.06;

const CROWD_SOUNDS: string[] = [
  SoundType.physics_attack_1,
  SoundType.physics_attack_2,
  SoundType.physics_repel,
  SoundType.archer_attack,
  SoundType.magic_attack,
  SoundType.collect,
];

export class Crowd {
  private readonly starts = new HashMap<string, number[]>();

  /** How to play the sound now: each more in a burst is softer, and beyond a few they are left out. */
  admit(path: string): { gain: number; rate: number } | undefined {
    if (!CROWD_SOUNDS.includes(path)) return { gain: 1, rate: 1 };
    const now = clock.now();
    const recent = (this.starts.getValue(path) ?? []).filter((start) => Math.abs(now - start) < BURST_MS);
    if (recent.length >= MOST_IN_A_BURST) return undefined;
    this.starts.put(path, [...recent, now]);
    return { gain: 1 / (1 + recent.length), rate: random.between(1 - PITCH_SPREAD, 1 + PITCH_SPREAD) };
  }
}
