/** Plays sounds through the app. */
import { FREE_LINE, whenQuiet } from '../assets/loading';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';
import { device, type Sound } from './device';

/** An effect that cannot start within this time is left out: it would no longer fit what is on screen. */
const LATEST_START_MS = 1000;

/** What the app has silenced itself, for a call or while it was away, and has to be told to go on with. */
const playing = new Set<Sound>();

export function initSound() {
  const goOn = () => {
    for (const sound of playing) sound.play();
  };
  device.onShow(goOn);
  device.onAudioInterruptionEnd(goOn);
}

export function playSound(pathOf: () => Promise<string>, { volume, loop, rate, isMusic, onEnd }: VoiceOptions): Voice {
  const sound = device.createInnerAudioContext();
  const askedAt = performance.now();
  let isOver = false;
  let isPaused = false;

  const free = () => {
    isOver = true;
    playing.delete(sound);
    sound.destroy();
  };
  const end = () => {
    if (isOver) return;
    free();
    onEnd();
  };
  const fail = (error: { errMsg?: string }) => {
    warnOnce(`A sound did not play: ${error.errMsg ?? error}`);
    end();
  };
  const play = () => {
    playing.add(sound);
    sound.play();
  };
  sound.onEnded(end);
  sound.onError(fail);
  const isFree = isMusic ? whenQuiet(FREE_LINE) : Promise.resolve();
  isFree.then(pathOf).then((src) => {
    if (isOver) return;
    if (!isMusic && !loop && performance.now() - askedAt > LATEST_START_MS) return end();
    Object.assign(sound, { src, loop, volume, playbackRate: rate });
    if (!isPaused) play();
  }, fail);

  return {
    stop: () => void (isOver || free()),
    pause() {
      isPaused = true;
      playing.delete(sound);
      sound.pause();
    },
    resume() {
      isPaused = false;
      if (sound.src) play();
    },
    setVolume(next) {
      volume = next;
      sound.volume = next;
    },
  };
}
