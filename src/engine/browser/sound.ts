/** Plays sounds in the browser. */
import { Howl, Howler } from 'howler';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';

/** An effect whose file takes longer no longer belongs to what is on screen. */
const LATEST_START_MS = 1000;
/** What is stopped fades this fast: cut off in the middle of a tone, it would tick. */
const FADE_MS = { effect: 30, music: 500 };
/** The library starts a loop for 24 hours, after which it would be silent. */
const LOOP_MS = 23 * 3_600_000;

const clips = new Map<string, Howl>();

/**
 * The library disconnects what it stops in the same moment. Safari then never sees it end and keeps it for good, decoded:
 * up to 20 MB with each change of the music.
 */
const library = Howl.prototype as { _cleanBuffer?(place: { bufferSource: AudioBufferSourceNode | null }): void };
const disconnect = library._cleanBuffer;
library._cleanBuffer = function (place) {
  const source = place.bufferSource;
  disconnect?.call(this, place);
  if (source) source.buffer = null;
};

/** Nothing is handed to the library before the file is there: it would play it later, whatever has happened since. */
export function playSound(
  address: string,
  { volume, loop, rate, isMusic, onEnd }: VoiceOptions,
  askedAt = performance.now(),
): Voice {
  const clip = clipAt(address);
  let id: number | undefined;
  let begunAt = 0;
  let state: 'playing' | 'paused' | 'stopped' = 'playing';

  function begin() {
    if (state !== 'playing' || id !== undefined || clip.state() !== 'loaded') return;
    if (!loop && !isMusic && (performance.now() - askedAt > LATEST_START_MS || awaitsFirstTap())) return giveUp();
    wake();
    id = clip.play();
    clip.volume(volume, id).loop(loop, id).rate(rate, id);
    begunAt = performance.now();
    if (loop) clip.on('end', renew, id);
    else clip.once('end', finish, id);
  }

  /** At the end of each round. */
  function renew() {
    if (performance.now() - begunAt < LOOP_MS) return;
    begunAt = performance.now();
    clip.stop(id).play(id);
  }

  function finish() {
    if (state === 'stopped') return;
    state = 'stopped';
    if (isMusic) forget(address);
    onEnd();
  }

  function giveUp() {
    if (state !== 'stopped') queueMicrotask(onEnd);
    state = 'stopped';
  }

  if (clip.state() === 'loaded') begin();
  else clip.once('load', begin).once('loaderror', giveUp);

  return {
    stop() {
      if (state === 'stopped') return;
      state = 'stopped';
      // Whoever plays it again during the fade gets a clip of his own.
      if (isMusic) clips.delete(address);
      const fadeMs = isMusic ? FADE_MS.music : FADE_MS.effect;
      if (id !== undefined) clip.off('end', loop ? renew : finish, id).fade(volume, 0, fadeMs, id);
      setTimeout(() => {
        if (isMusic) clip.unload();
        else if (id !== undefined) clip.stop(id);
      }, fadeMs);
    },
    pause() {
      if (state !== 'playing') return;
      state = 'paused';
      if (id !== undefined) clip.pause(id);
    },
    resume() {
      if (state !== 'paused') return;
      state = 'playing';
      if (id === undefined) begin();
      else clip.play(id);
    },
    setVolume(next) {
      volume = next;
      if (id !== undefined) clip.volume(next, id);
    },
  };
}

export function muteIfHidden() {
  Howler.mute(document.hidden);
}

/** A call or unplugged headphones suspend a phone's sound. The library does not notice, and would stay silent. */
function wake() {
  if (Howler.ctx?.state === 'suspended') void Howler.ctx.resume();
}

/** Until then a browser holds all sound back, and every effect asked for meanwhile would come in one blast. */
const awaitsFirstTap = () => Howler.ctx?.state !== 'running' && navigator.userActivation?.hasBeenActive === false;

function clipAt(address: string) {
  const known = clips.get(address);
  if (known) return known;
  const onloaderror = (_: number, error: unknown) => {
    // The library also calls it a failure when a clip was dropped before its file came; another may have its place by now.
    if (clips.get(address) !== clip) return;
    warnOnce(`Could not load ${address}: ${error}`);
    forget(address);
  };
  const clip = new Howl({ src: [address], onloaderror });
  clips.set(address, clip);
  return clip;
}

/** Decoded music is large, and the browser has the file at hand. */
function forget(address: string) {
  clips.get(address)?.unload();
  clips.delete(address);
}
