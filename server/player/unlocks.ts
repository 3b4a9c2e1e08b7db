/** Whether a player has unlocked a feature. */
import { SECTIONS_PER_CHAPTER } from '#config/chapters';
import { UNLOCKS, type Unlock, type UnlockName } from '#config/unlocks';
import { refuse } from '../core/Refusal';
import { distanceOf } from './campaign';
import type { Player } from './Player';

export const LOCKED = {
  en: 'This is not unlocked yet.',
  zh: '尚未解锁',
  tw: '尚未解鎖',
  id: 'Fitur ini belum terbuka.',
};

export function isUnlocked(player: Player, name: UnlockName): boolean {
  const unlock: Unlock = UNLOCKS[name];
  if ('level' in unlock) return player.level >= unlock.level;
  const [chapter, section] = unlock.after;
  return distanceOf(player) >= (chapter - 1) * SECTIONS_PER_CHAPTER + section;
}

export function requireUnlocked(player: Player, name: UnlockName) {
  if (!isUnlocked(player, name)) refuse(LOCKED);
}
