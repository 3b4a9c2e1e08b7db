/** What swings, shots and blows sound like. */
import { random } from '#engine';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { FightEvent } from '../rules/events';

const SWINGS = [SoundType.physics_attack_1, SoundType.physics_attack_2];
const ARCHERS = [301, 303, 304, 305];

export function playSound(event: FightEvent) {
  if (!('unit' in event)) return;
  const { type, unit } = event;
  const play = (sound: SoundType) => SoundManager._ins.playEffect(sound, false, unit.isVolumeDown);
  if (type === 'swung') play(random.pick(SWINGS));
  if (type === 'contact') play(SoundType.physics_repel);
  if (type === 'fired') play(ARCHERS.includes(unit.heroId) ? SoundType.archer_attack : SoundType.magic_attack);
}
