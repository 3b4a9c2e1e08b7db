/** Plays sounds in the browser. Effects stay decoded; music is large, and does so only for as long as it plays. */
import { whenQuiet } from '../assets/loading';
import { warnOnce } from '../core/errors';
import type { Voice, VoiceOptions } from '../core/host';
import { download } from './download';

/** Music keeps out of the way of pictures. Longer than the gap between two loads of which one leads to the other. */
const FREE_LINE = { forMs: 600, atMostMs: 10_000 };
/** An effect whose file takes longer no longer belongs to what is on screen. */
const LATEST_START_MS = 1000;
/** What is stopped fades this fast: cut off in the middle of a tone, it would tick. */
const FADE_SECONDS = { effect: 0.03, music: 0.5 };
/** An effect this soon after a touch answers it. */
const ANSWER_MS = 300;

const effects = new Map<string, Promise<AudioBuffer>>();
let opened: AudioContext | undefined;
let touchedAt = Number.NEGATIVE_INFINITY;

export function playSound(address: string, { volume, loop, rate, isMusic, onEnd }: VoiceOptions): Voice {
  const device = openDevice();
  const source = new AudioBufferSourceNode(device, { loop, playbackRate: rate });
  const gain = new GainNode(device, { gain: volume });
  const askedAt = performance.now();
  const isFleeting = !isMusic && !loop;
  const isUnheard = isFleeting && isHeldBack(device);
  let isOver = false;

  async function play() {
    if (isMusic) await whenQuiet(FREE_LINE);
    if (isOver) return;
    const clip = await (isMusic ? fetchClip(address) : fetchEffect(address));
    if (isOver) return;
    if (isUnheard || (isFleeting && performance.now() - askedAt > LATEST_START_MS)) return end();
    source.buffer = clip;
    source.connect(gain).connect(device.destination);
    source.onended = end;
    source.start();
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
      const [now, fade] = [device.currentTime, isMusic ? FADE_SECONDS.music : FADE_SECONDS.effect];
      gain.gain.setValueAtTime(gain.gain.value, now).linearRampToValueAtTime(0, now + fade);
      source.stop(now + fade);
    },
    pause() {
      source.playbackRate.value = 0;
    },
    resume() {
      source.playbackRate.value = rate;
    },
    setVolume(next) {
      gain.gain.value = next;
    },
  };
}

/** If this fails, the first playing asks for it again. */
export const prepareSound = (address: string) =>
  void whenQuiet(FREE_LINE)
    .then(() => fetchEffect(address))
    .catch(() => {});

/** Sound rests while the page is hidden, and comes with the first touch, which browsers wait for. */
export function tendSound() {
  const onTouch = () => {
    touchedAt = performance.now();
    wake();
  };
  // Older iPhones take only the second for a touch.
  for (const type of ['pointerup', 'touchend']) window.addEventListener(type, onTouch, true);
  document.addEventListener('visibilitychange', () => (document.hidden ? void opened?.suspend() : wake()));
}

function openDevice() {
  opened ??= new AudioContext();
  if (document.hidden) void opened.suspend();
  // Before the first touch the browser would only complain.
  else if (touchedAt >= 0) wake();
  return opened;
}

/** A call or unplugged headphones suspend a phone's sound too. */
function wake() {
  if (!opened || document.hidden || opened.state === 'running') return;
  // Refused during a call, say. The next sound or touch tries again.
  opened.resume().catch(() => {});
}

/** All effects that were asked for meanwhile would come in one blast. Only that of the waking touch itself may wait. */
const isHeldBack = ({ state }: AudioContext) => state !== 'running' && performance.now() - touchedAt > ANSWER_MS;

function fetchEffect(address: string): Promise<AudioBuffer> {
  const known = effects.get(address);
  if (known) return known;
  const clip = fetchClip(address);
  effects.set(address, clip);
  clip.catch(() => effects.delete(address));
  return clip;
}

async function fetchClip(address: string): Promise<AudioBuffer> {
  const file = await download(address);
  return openDevice().decodeAudioData(await file.arrayBuffer());
}
