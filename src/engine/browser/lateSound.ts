/** Keeps sound out of the way of pictures: its library comes with the first sound, and music when the line is free. */
import { quietForMs, whenQuiet } from '../assets/loading';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';

/** Longer than the gap between two loads of which one leads to the other. */
const FREE_LINE = { forMs: 600, atMostMs: 10_000 };

let library: typeof import('./sound') | undefined;

export function playWhenReady(address: string, options: VoiceOptions): Voice {
  if (library && (!options.isMusic || isLineFree())) return library.playSound(address, options);
  const askedAt = performance.now();
  let { volume } = options;
  let state: 'playing' | 'paused' | 'stopped' = 'playing';
  let voice: Voice | undefined;

  async function begin() {
    if (options.isMusic) await whenQuiet(FREE_LINE);
    library ??= await import('./sound');
    library.muteIfHidden();
    if (state === 'stopped') return;
    voice = library.playSound(address, { ...options, volume }, askedAt);
    if (state === 'paused') voice.pause();
  }

  begin().catch((error) => {
    warnOnce(`Could not play ${address}: ${error}`);
    if (state !== 'stopped') options.onEnd();
  });

  return {
    stop() {
      state = 'stopped';
      voice?.stop();
    },
    pause() {
      if (state === 'playing') state = 'paused';
      voice?.pause();
    },
    resume() {
      if (state === 'paused') state = 'playing';
      voice?.resume();
    },
    setVolume(next) {
      volume = next;
      voice?.setVolume(next);
    },
  };
}

/** The browser then has the file at hand. If this fails, the first playing asks for it again. */
export const prepareSound = (address: string) =>
  whenQuiet(FREE_LINE)
    .then(() => fetch(address))
    .catch(() => {});

export function silenceWhileHidden() {
  document.addEventListener('visibilitychange', () => library?.muteIfHidden());
}

const isLineFree = () => quietForMs() >= FREE_LINE.forMs;
