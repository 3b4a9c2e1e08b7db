/** Plays sounds through the app. */
import { FREE_LINE, whenQuiet } from '../assets/loading';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';
import { device, type Sound } from './device';

/** An effect that cannot start within this time is left out: it would no longer fit what is on screen. */
const LATEST_START_MS = 1000;
/** Android phones play no more at once. */
const MOST_PLAYERS = 10;

/** Kept when its sound is over: the same effect then starts faster. */
interface Player {
  sound: Sound;
  /** Absent while it is not in use. */
  onEnd?: () => void;
  isPaused?: boolean;
}

/** The oldest first. */
const players = new Set<Player>();

/** The app has silenced them itself, for a call or while it was away, and has to be told to go on. */
export function initSound() {
  const goOn = () => {
    for (const { sound, onEnd, isPaused } of players) if (onEnd && !isPaused) sound.play();
  };
  device.onShow(goOn);
  device.onAudioInterruptionEnd?.(goOn);
}

/** Nothing if all are in use. Only music then takes the place of the oldest effect: it would be missing for minutes. */
function freePlayer(src: string, isMusic = false): Player | undefined {
  const free = [...players].filter(({ onEnd }) => !onEnd);
  const known = free.find(({ sound }) => sound.src === src);
  if (known) return known;
  if (players.size >= MOST_PLAYERS) {
    const [next] = free.length === 0 && isMusic ? players : free;
    if (!next) return undefined;
    next.onEnd?.();
    players.delete(next);
    next.sound.destroy();
  }
  const sound = device.createInnerAudioContext();
  const player: Player = { sound };
  players.add(player);
  sound.onEnded(() => player.onEnd?.());
  sound.onError((error) => {
    warnOnce(`A sound did not play: ${error.errMsg}`);
    player.onEnd?.();
    players.delete(player);
    sound.destroy();
  });
  sound.src = src;
  return player;
}

export function playSound(pathOf: () => Promise<string>, { volume, loop, rate, isMusic, onEnd }: VoiceOptions): Voice {
  const askedAt = performance.now();
  let player: Player | undefined;
  let isOver = false;
  let isPaused = false;

  const stop = () => {
    isOver = true;
    player?.sound.stop();
    if (player) player.onEnd = undefined;
    player = undefined;
  };
  const end = () => {
    if (isOver) return;
    stop();
    onEnd();
  };
  const pause = (next: boolean) => {
    isPaused = next;
    if (!player) return;
    player.isPaused = next;
    if (next) player.sound.pause();
    else player.sound.play();
  };
  const isFree = isMusic ? whenQuiet(FREE_LINE) : Promise.resolve();
  isFree.then(pathOf).then(
    (src) => {
      if (isOver) return;
      if (!isMusic && !loop && performance.now() - askedAt > LATEST_START_MS) return end();
      player = freePlayer(src, isMusic);
      if (!player) return end();
      player.onEnd = end;
      Object.assign(player.sound, { loop, volume, playbackRate: rate });
      pause(isPaused);
    },
    (error) => {
      warnOnce(`A sound did not load: ${error}`);
      end();
    },
  );

  return {
    stop,
    pause: () => pause(true),
    resume: () => pause(false),
    setVolume(next) {
      volume = next;
      if (player) player.sound.volume = next;
    },
  };
}
