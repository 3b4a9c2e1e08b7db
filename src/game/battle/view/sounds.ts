/** What swings, shots, blows and falls sound like. */
import { random } from '#engine';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { FightEvent } from '../rules/events';

const SWINGS = [SoundType.physics_attack_1, SoundType.physics_attack_2];
const ARCHERS = [301, 303, 304, 305];

export const swingSound = () => random.pick(SWINGS);
export const shotSound = (heroId: number) =>
  ARCHERS.includes(heroId) ? SoundType.archer_attack : SoundType.magic_attack;

export function playSound(event: FightEvent) {
  if (!('unit' in event)) return;
  const { type, unit } = event;
  const play = (sound: SoundType) => SoundManager._ins.playEffect(sound, false, unit.isVolumeDown);
  if (type === 'swung') play(swingSound());
  if (type === 'contact') play(SoundType.physics_repel);
  if (type === 'died') play(SoundType.fighter_falls);
  if (type === 'fired') play(shotSound(unit.heroId));
}
