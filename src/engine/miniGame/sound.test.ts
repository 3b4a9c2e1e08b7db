import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device, Sound } from './device';

interface Playing extends Sound {
  isOn: boolean;
  end(): void;
  fail(): void;
}

/** Those that the app has not destroyed. */
const sounds = new Set<Playing>();
let comeBack = () => {};

const phone = {
  onShow(listener) {
    comeBack = () => listener({});
  },
  onAudioInterruptionEnd() {},
  createInnerAudioContext() {
    const sound: Playing = {
      src: '',
      loop: false,
      volume: 1,
      playbackRate: 1,
      isOn: false,
      end() {},
      fail() {},
      play: () => Object.assign(sound, { isOn: true }),
      pause: () => Object.assign(sound, { isOn: false }),
      stop: () => Object.assign(sound, { isOn: false }),
      destroy: () => void sounds.delete(sound),
      onEnded(listener) {
        sound.end = () => {
          sound.isOn = false;
          listener();
        };
      },
      onError(listener) {
        sound.fail = () => listener({});
      },
    };
    sounds.add(sound);
    return sound;
  },
} satisfies Partial<Device>;

const heard = () => [...sounds].filter(({ isOn }) => isOn).map(({ src }) => src);

async function start() {
  vi.resetModules();
  const { initSound, playSound } = await import('./sound');
  initSound();
  return async (src: string, isMusic = false) => {
    const voice = playSound(async () => src, { volume: 1, loop: isMusic, rate: 1, isMusic, onEnd() {} });
    await vi.advanceTimersByTimeAsync(isMusic ? 12_000 : 0);
    return voice;
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('wx', phone);
  sounds.clear();
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('plays ten sounds at most, and the music in any case', async () => {
  const play = await start();
  for (let i = 0; i < 12; i++) await play(`hit ${i}`);
  expect(heard()).toHaveLength(10);
  await play('music', true);
  expect(heard()).toHaveLength(10);
  expect(heard()).toContain('music');
  expect(sounds.size).toBe(10);
});

it('uses the same player for an effect that is played again', async () => {
  const play = await start();
  await play('click');
  for (const sound of sounds) sound.end();
  await play('click');
  expect(heard()).toEqual(['click']);
  expect(sounds.size).toBe(1);
});

it('loads an effect anew that has failed', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const play = await start();
  await play('click');
  const [failed] = sounds;
  failed.fail();
  await play('click');
  expect(sounds.size).toBe(1);
  expect(sounds).not.toContain(failed);
});

it('goes on after a visit to another app, but not with what the game has paused or stopped', async () => {
  const play = await start();
  await play('music', true);
  (await play('voice')).pause();
  (await play('drum')).stop();
  for (const sound of sounds) sound.isOn = false;
  comeBack();
  expect(heard()).toEqual(['music']);
});
