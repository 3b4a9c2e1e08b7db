/** The player's switches for music and effects, which the device keeps. Both are on until they are turned off. */
import { storage } from '#engine';
import { Data } from '#game/data/Data';
import { SoundManager } from '../SoundManager';

export type SoundOption = 'music' | 'effect';

export const isSoundOptionOn = (option: SoundOption) => (storage.get(option) ?? '1') === '1';

export function applySoundOptions() {
  const [music, effect] = [isSoundOptionOn('music'), isSoundOptionOn('effect')];
  Object.assign(Data.PlayerData, { music, effect });
  SoundManager._ins.refreshMusicConfig(music, effect);
}

export function toggleSoundOption(option: SoundOption) {
  storage.set(option, isSoundOptionOn(option) ? '0' : '1');
  applySoundOptions();
}
