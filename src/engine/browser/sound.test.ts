import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { audio } from '../assets/audio';
import { host, useHost } from '../core/host';
import { createStage } from '../headless/stage';

/** Each file that was asked for, to be answered by the test. */
const files: { arrive(file: Blob): void; fail(): void }[] = [];
vi.mock('./download', () => ({
  download: () => new Promise((arrive, fail) => files.push({ arrive, fail })),
}));

const sources: Source[] = [];

class Source {
  isStarted = false;
  readonly playbackRate: { value: number };

  constructor(_device: Device, options: { playbackRate: number }) {
    this.playbackRate = { value: options.playbackRate };
    sources.push(this);
  }

  get isHeard() {
    return this.isStarted && this.playbackRate.value > 0 && device.state === 'running';
  }

  connect = (next: object) => next;
  start() {
    this.isStarted = true;
  }
  stop() {
    this.isStarted = false;
  }
}

class Gain {
  readonly gain = { setValueAtTime: () => this.gain, linearRampToValueAtTime: () => this.gain };
  connect = (next: object) => next;
}

class Device {
  state = 'running';
  decodeAudioData = async () => ({});
  async resume() {
    this.state = 'running';
  }
  async suspend() {
    this.state = 'suspended';
  }
}

let device: Device;
let page: EventTarget & { hidden: boolean };

const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

async function playMusic() {
  audio.playMusic('audio/beijing');
  // It waits until the line is free.
  await pass(1000);
}

const heard = () => sources.filter(({ isHeard }) => isHeard).length;

async function arrive(file = files.length - 1) {
  files[file].arrive(new Blob());
  await pass(0);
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
    return device;
  });
  const { playSound, tendSound } = await import('./sound');
  tendSound();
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

it('music whose file did not come is no longer taken to be on, unless it was started anew', async () => {
  await playMusic();
  audio.stopMusic();
  await playMusic();
  files[0].fail();
  await pass(0);
  expect(audio.music).toBe('audio/beijing');
  files[1].fail();
  await pass(0);
  expect(audio.music).toBeUndefined();
});

it.each([
  ['with the next sound', () => audio.playEffect('audio/click')],
  ['with a touch', touch],
  ['when the page is shown again', () => [false, true].forEach(show)],
])('music that a phone call has silenced is back %s', async (_, act) => {
  touch();
  await playMusic();
  await arrive();
  device.state = 'interrupted';
  await pass(1000);
  expect(heard()).toBe(0);
  act();
  expect(heard()).toBe(1);
});

it.each<[string, () => void, () => unknown]>([
  ['for a slow file', () => {}, () => pass(5000)],
  ['for the first touch', () => void device.suspend(), touch],
  ['while the page is hidden', () => show(false), () => show(true)],
])('effects do not pile up waiting %s', async (_, holdBack, letGo) => {
  holdBack();
  for (let i = 0; i < 3; i++) audio.playEffect('audio/click');
  await letGo();
  await arrive();
  expect([heard(), audio.effectCount]).toEqual([0, 0]);
});

it('the touch that first lets sound through is answered by its own', async () => {
  await device.suspend();
  touch();
  audio.playEffect('audio/click');
  await arrive();
  expect(heard()).toBe(1);
});
