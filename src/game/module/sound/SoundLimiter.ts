/** Keeps the sounds that come in bursts from clipping, droning or ticking like a machine, and jingles in tune. */
import { audio, clock, random } from '#engine';
import { HashMap } from '#game/base/HashMap';
import { SoundType } from '../SoundType';

const BURST_MS = 300;
const MOST_IN_A_BURST = 6;
const PITCH_SPREAD = 0.06;

const CROWD_SOUNDS: string[] = [
  SoundType.physics_attack_1,
  SoundType.physics_attack_2,
  SoundType.physics_repel,
  SoundType.skill_cast,
  SoundType.hero_healed,
  SoundType.fighter_falls,
  SoundType.archer_attack,
  SoundType.magic_attack,
  SoundType.collect,
];

/** These last longer: when the player taps quickly, or a drill finds several things, several ring at once. */
const JINGLES: string[] = [
  SoundType.done,
  SoundType.hero_lv_up,
  SoundType.common_reward,
  SoundType.shop_hero_new,
  SoundType.dEgg_mine_got_item,
];
const JINGLE_MS = 1000;
/** Coins come in bursts like blows, but they have a melody as jingles do. */
const MELODIES = [...JINGLES, SoundType.collect];
/** Melodies are in F, which suits music in F, D minor and G minor. A whole tone higher they suit these. */
const SHARP_MUSIC: (string | undefined)[] = [SoundType.battle_start, SoundType.smithy_bgm, SoundType.ny_boss_bgm];
const WHOLE_TONE = 2 ** (2 / 12);
/** The fanfare of a win is in D, like the music of fights. Raised to F, it suits that of home and of hard fights. */
const FLAT_MUSIC: (string | undefined)[] = [SoundType.beijing, SoundType.battle_start2];
const MINOR_THIRD = 2 ** (3 / 12);

export class SoundLimiter {
  private readonly starts = new HashMap<string, number[]>();

  /** How to play the sound now. In a burst, each one is softer than the one before, and after a few it is left out. */
  admit(path: string): { gain: number; rate: number } | undefined {
    const isJingle = JINGLES.includes(path);
    if (!isJingle && !CROWD_SOUNDS.includes(path)) return { gain: 1, rate: keyRate(path) };
    const now = clock.now();
    const span = isJingle ? JINGLE_MS : BURST_MS;
    const recent = (this.starts.getValue(path) ?? []).filter((start) => Math.abs(now - start) < span);
    if (recent.length >= MOST_IN_A_BURST) return undefined;
    this.starts.put(path, [...recent, now]);
    const rate = MELODIES.includes(path) ? keyRate(path) : random.between(1 - PITCH_SPREAD, 1 + PITCH_SPREAD);
    return { gain: 1 / (1 + recent.length), rate };
  }
}

/** Raises melodies and fanfare to fit the key of the music that is on. */
function keyRate(path: string) {
  if (path === SoundType.battle_won && FLAT_MUSIC.includes(audio.music)) return MINOR_THIRD;
  return MELODIES.includes(path) && SHARP_MUSIC.includes(audio.music) ? WHOLE_TONE : 1;
}
