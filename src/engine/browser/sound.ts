/** Plays sounds in the browser. */
import { Howl, Howler } from 'howler';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';

const clips = new Map<string, Howl>();

export function playSound(address: string, { volume, loop, rate, onEnd }: VoiceOptions): Voice {
  const clip = clipAt(address);
  const id = clip.play();
  clip.volume(volume, id).loop(loop, id).rate(rate, id);
  if (!loop) clip.once('end', onEnd, id);
  let isPaused = false;
  return {
    stop() {
      clip.off('end', onEnd, id).stop(id);
      // Decoded music is large, and the browser has the file at hand.
      if (loop && clip.duration() > 20) forget(address);
    },
    pause() {
      isPaused = true;
      clip.pause(id);
    },
    resume() {
      if (isPaused) clip.play(id);
      isPaused = false;
    },
    setVolume: (next) => clip.volume(next, id),
  };
}

export function silenceWhileHidden() {
  document.addEventListener('visibilitychange', () => Howler.mute(document.hidden));
}

function clipAt(address: string) {
  let clip = clips.get(address);
  if (!clip) {
    const onloaderror = (_: number, error: unknown) => {
      warnOnce(`Could not load ${address}: ${error}`);
      forget(address);
    };
    clip = new Howl({ src: [address], onloaderror });
    clips.set(address, clip);
  }
  return clip;
}

function forget(address: string) {
  clips.get(address)?.unload();
  clips.delete(address);
}
