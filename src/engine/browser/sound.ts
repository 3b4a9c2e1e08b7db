/** Plays sounds in the browser. Effects stay in memory decoded; music is large, and is decoded only while it plays. */
import { FREE_LINE, whenQuiet } from '../assets/loading';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';
import { download } from './download';

/** An effect that cannot start within this time is left out: it would no longer fit what is on screen. */
const LATEST_START_MS = 1000;
/** A tone that suddenly ends or changes its volume makes a ticking noise. */
const FADE_SECONDS = { quick: 0.03, music: 0.5 };
/** An effect that is requested within this time after a touch counts as the answer to it. */
const ANSWER_MS = 300;
const POLL_MS = 20;

/**
 * The sounds by address: all effects, and music until the browser frees its memory. Each fight plays the same two
 * tracks, and decoding them anew every time would fill the memory.
 */
const clips = new Map<string, { deref(): Promise<AudioBuffer> | AudioBuffer | undefined }>();
let opened: AudioContext | undefined;
let touchedAt = Number.NEGATIVE_INFINITY;

export function playSound(address: string, { volume, loop, rate, isMusic, onEnd }: VoiceOptions): Voice {
  const device = openDevice();
  const source = new AudioBufferSourceNode(device, { loop, playbackRate: rate });
  const gain = new GainNode(device, { gain: volume });
  const askedAt = performance.now();
  const isFleeting = !isMusic && !loop;
  let isOver = false;

  async function play() {
    if (isMusic && !clips.get(address)?.deref()) await whenQuiet(FREE_LINE);
    if (isOver) return;
    const clip = await fetchClip(address, isMusic);
    if (isFleeting && !(await isInTime())) return end();
    if (isOver) return;
    source.buffer = clip;
    source.connect(gain).connect(device.destination);
    source.onended = end;
    source.start();
  }

  /**
   * Whether the sound may still start. All sounds requested while the device was suspended would otherwise start at
   * once when it wakes. Only the answer to the touch that wakes it may wait.
   */
  async function isInTime() {
    if (device.state !== 'running' && askedAt - touchedAt > ANSWER_MS) return false;
    // Without loudspeakers the audio device may never start.
    while (performance.now() - askedAt <= LATEST_START_MS) {
      if (device.state === 'running') return true;
      await new Promise((resolve) => setTimeout(resolve, POLL_MS));
    }
    return false;
  }

  function fadeTo(next: number, seconds: number) {
    gain.gain.setTargetAtTime(next, device.currentTime, seconds / 5);
  }

  function end() {
    if (!isOver) onEnd();
    isOver = true;
  }

  play().catch((error) => {
    warnOnce(`Could not play ${address}: ${error}`);
    end();
  });

  return {
    stop() {
      isOver = true;
      if (!source.buffer) return;
      // A suspended device does not stop sounds: it would keep them, and play them all at once when it wakes.
      if (device.state !== 'running') source.buffer = null;
      const seconds = isMusic ? FADE_SECONDS.music : FADE_SECONDS.quick;
      fadeTo(0, seconds);
      // Never disconnected: Safari would not see it end, and would keep it decoded.
      source.stop(device.currentTime + seconds);
    },
    pause() {
      // Practically a standstill. Firefox would treat 0 as 1.
      source.playbackRate.value = 1e-4;
    },
    resume() {
      source.playbackRate.value = rate;
    },
    setVolume(next) {
      fadeTo(next, FADE_SECONDS.quick);
    },
  };
}

/** Loads an effect ahead of time. If that fails, it is loaded when it is first played. */
export const prepareSound = (address: string) =>
  void whenQuiet(FREE_LINE)
    .then(() => fetchClip(address))
    .catch(() => {});

/** Pauses all sound while the page is hidden. Browsers allow sound only after the first touch. */
export function initSound() {
  const onTouch = () => {
    touchedAt = performance.now();
    followPage();
  };
  // Older iPhones allow sound only after a `touchend`.
  for (const type of ['pointerup', 'touchend']) window.addEventListener(type, onTouch, true);
  document.addEventListener('visibilitychange', followPage);
}

function openDevice() {
  if (!opened) {
    opened = new AudioContext();
    // The device changes its state late, when the page may already be shown or hidden again, and a phone call may leave
    // it suspended.
    opened.addEventListener('statechange', followPage);
  }
  // Before the first touch the browser would only complain.
  if (touchedAt >= 0) followPage();
  return opened;
}

function followPage() {
  if (document.hidden) void opened?.suspend();
  // The browser may refuse, for instance during a phone call. The next sound or touch tries again.
  else if (opened?.state !== 'running') opened?.resume().catch(() => {});
}

function fetchClip(address: string, isMusic?: boolean) {
  const known = clips.get(address)?.deref();
  if (known) return known;
  const load = download(address)
    .then((file) => file.arrayBuffer())
    .then((data) => openDevice().decodeAudioData(data));
  clips.set(address, { deref: () => load });
  load.then(
    (clip) => isMusic && clips.set(address, new WeakRef(clip)),
    () => clips.delete(address),
  );
  return load;
}
