import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { audio } from '../assets/audio';
import { host, useHost } from '../core/host';
import { createStage } from '../headless/stage';

/** The requested files. The test decides when each arrives or fails. */
const files: { arrive(file: Blob): void; fail(): void }[] = [];
vi.mock('./download', () => ({
  download: () => new Promise((arrive, fail) => files.push({ arrive, fail })),
}));

const sources: Source[] = [];

class Source {
  buffer: object | null = null;
  private isStarted = false;
  readonly playbackRate: { value: number };

  constructor(_device: Device, options: { playbackRate: number }) {
    this.playbackRate = { value: options.playbackRate };
    sources.push(this);
  }

  get isHeard() {
    return this.isStarted && !!this.buffer && this.playbackRate.value > 0.001 && device.state === 'running';
  }

  connect = (next: object) => next;
  start() {
    this.isStarted = true;
  }
  stop() {
    // While the device is suspended, no sound ends.
    if (device.state === 'running') this.isStarted = false;
  }
}

class Gain {
  readonly gain = { setTargetAtTime() {} };
  connect = (next: object) => next;
}

/** Stands in for the `AudioContext`. Its state changes a little late, as on phones. */
class Device extends EventTarget {
  state = 'suspended';
  /** True until the first touch and during a phone call. */
  isBlocked = false;
  currentTime = 0;
  decodeAudioData = async () => ({});

  async resume() {
    if (this.isBlocked) throw new Error('Blocked');
    if (this.state !== 'running') setTimeout(() => this.become('running'), 20);
  }
  async suspend() {
    if (this.state !== 'suspended') setTimeout(() => this.become('suspended'), 20);
  }
  become(state: string) {
    this.state = state;
    this.dispatchEvent(new Event('statechange'));
  }
}

let device: Device;
let page: EventTarget & { hidden: boolean };

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

async function playMusic(path = 'audio/beijing') {
  audio.playMusic(path);
  // The download of music waits until the line is free.
  await pass(1000);
}

const heard = () => sources.filter(({ isHeard }) => isHeard).length;

async function arrive(file = files.length - 1) {
  files[file].arrive(new Blob());
  await pass(0);
}

function call() {
  device.isBlocked = true;
  device.become('interrupted');
}

const touch = () => void page.dispatchEvent(new Event('pointerup'));

function show(isShown: boolean) {
  page.hidden = !isShown;
  page.dispatchEvent(new Event('visibilitychange'));
}

beforeEach(async () => {
  vi.useFakeTimers();
  createStage();
  vi.resetModules();
  files.length = sources.length = 0;
  device = new Device();
  page = Object.assign(new EventTarget(), { hidden: false });
  const globals = { document: page, window: page, AudioBufferSourceNode: Source, GainNode: Gain };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  vi.stubGlobal('AudioContext', function open() {
    device.resume().catch(() => {});
    return device;
  });
  const { playSound, initSound } = await import('./sound');
  initSound();
  useHost({ ...host(), playSound });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it.each([
  ['plays', () => {}, 1],
  ['is silent once stopped', audio.stopMusic, 0],
  ['is silent while paused', audio.pauseMusic, 0],
])('music whose file comes late %s', async (_, meanwhile, voices) => {
  await playMusic();
  meanwhile();
  await arrive();
  expect(heard()).toBe(voices);
  audio.resumeMusic();
  expect(heard()).toBe(audio.music ? 1 : 0);
});

it('music whose file fails to load no longer counts as playing; music started after it still does', async () => {
  await playMusic();
  await playMusic('audio/battle_start');
  files[0].fail();
  await pass(0);
  expect(audio.music).toBe('audio/battle_start');
  files[1].fail();
  await pass(0);
  expect(audio.music).toBeUndefined();
});

it('music that is started again soon, as after a fight, plays at once and is not loaded a second time', async () => {
  await playMusic();
  await arrive();
  audio.stopMusic();
  audio.playMusic('audio/beijing');
  await pass(0);
  expect([files.length, heard()]).toEqual([1, 1]);
});

it('music that comes back while its file is still on the way is not fetched and decoded twice', async () => {
  await playMusic();
  audio.stopMusic();
  await playMusic();
  await arrive(0);
  expect([files.length, heard()]).toEqual([1, 1]);
});

it.each([
  ['by itself', () => device.become('suspended')],
  ['with the next sound', () => audio.playEffect('audio/click')],
  ['with a touch', touch],
  ['when the page is shown again', () => [false, true].forEach(show)],
])('music that a phone call has silenced is back %s', async (_, act) => {
  touch();
  await playMusic();
  await arrive();
  call();
  await pass(1000);
  expect(heard()).toBe(0);
  device.isBlocked = false;
  act();
  await pass(100);
  expect(heard()).toBe(1);
});

it('music pauses and resumes with the page, even if that changes faster than the audio device reacts', async () => {
  await playMusic();
  await arrive();
  for (const isShown of [false, true]) show(isShown);
  await pass(100);
  expect(heard()).toBe(1);
  for (const isShown of [false, true, false]) show(isShown);
  await pass(100);
  expect(heard()).toBe(0);
});

it('when the music changes during a phone call, only the last piece is kept', async () => {
  await playMusic();
  await arrive();
  call();
  for (let i = 0; i < 3; i++) {
    await playMusic();
    await arrive();
  }
  expect(sources.filter(({ buffer }) => buffer)).toHaveLength(1);
  device.isBlocked = false;
  touch();
  await pass(100);
  expect(heard()).toBe(1);
});

it.each<[string, () => void, () => unknown]>([
  ['a slow file', () => {}, () => pass(5000)],
  ['the first touch', () => Object.assign(device, { isBlocked: true }), () => arrive()],
  ['the end of a phone call', () => void [call(), touch()], () => arrive().then(() => pass(5000))],
  ['a hidden page', () => show(false), () => arrive().then(() => show(true))],
])('effects do not pile up waiting for %s', async (_, holdBack, wait) => {
  holdBack();
  for (let i = 0; i < 3; i++) audio.playEffect('audio/click');
  await wait();
  device.isBlocked = false;
  touch();
  await arrive();
  await pass(100);
  expect([heard(), audio.effectCount]).toEqual([0, 0]);
});

it('the sound effect of the first touch is heard, although the audio device starts only with that touch', async () => {
  touch();
  audio.playEffect('audio/click');
  await arrive();
  await pass(100);
  expect(heard()).toBe(1);
});

it('on a device that cannot play sound, an effect is given up after a while', async () => {
  call();
  touch();
  audio.playEffect('audio/click');
  await arrive();
  await pass(2000);
  expect(audio.effectCount).toBe(0);
});

it('in a browser without AudioContext, playing sound warns once and does not throw', () => {
  vi.stubGlobal('AudioContext', undefined);
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  for (const play of [audio.playMusic, audio.playEffect, audio.playEffect]) play('audio/click');
  expect(warn).toHaveBeenCalledOnce();
});
