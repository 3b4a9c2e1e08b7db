import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { audio } from '../assets/audio';
import { host, useHost } from '../core/host';
import { createStage } from '../headless/stage';

interface ClipOptions {
  onloaderror(id: number, error: string): void;
}

const library = vi.hoisted(() => ({ create: (_: ClipOptions): object => ({}), ctx: { state: 'running' } }));
vi.mock('howler', () => ({
  Howl: new Proxy(class {}, { construct: (_, [options]) => library.create(options) }),
  Howler: library,
}));

class Clip extends EventEmitter {
  plays = 0;
  isLoaded = false;
  state = () => (this.isLoaded ? 'loaded' : 'loading');
  play = () => ++this.plays;
  volume = () => this;
  loop = () => this;
  rate = () => this;
  stop = () => this;
  fade = () => this;
  unload = vi.fn(() => null);

  arrive() {
    this.isLoaded = true;
    this.emit('load');
  }
}

let clip: Clip;

beforeEach(async () => {
  createStage();
  vi.resetModules();
  const { playSound } = await import('./sound');
  useHost({ ...host(), playSound });
  clip = new Clip();
  library.create = () => clip;
  library.ctx.state = 'running';
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it.each([
  ['plays', () => {}, 1],
  ['is silent once stopped', audio.stopMusic, 0],
  ['is silent while paused', audio.pauseMusic, 0],
])('music whose file comes late %s', (_, meanwhile, plays) => {
  audio.playMusic('audio/beijing');
  meanwhile();
  clip.arrive();
  expect(clip.plays).toBe(plays);
  audio.resumeMusic();
  expect(clip.plays).toBe(audio.music ? 1 : 0);
});

it('music goes on for days, which the library alone does not let it', () => {
  audio.playMusic('audio/beijing');
  clip.arrive();
  const begunAt = performance.now();
  const playsAfter = (hours: number) => {
    vi.spyOn(performance, 'now').mockReturnValue(begunAt + hours * 3_600_000);
    clip.emit('end');
    return clip.plays;
  };
  expect([1, 23.5, 24, 47].map(playsAfter)).toEqual([1, 2, 2, 3]);
});

it('music whose file did not come is no longer taken to be on', async () => {
  audio.playMusic('audio/beijing');
  clip.emit('loaderror');
  await Promise.resolve();
  expect(audio.music).toBeUndefined();
});

it('music that was stopped before its file came does not take its own next start along', () => {
  const [first, second] = [new Clip(), new Clip()];
  const [warn, failures] = [vi.spyOn(console, 'warn'), [] as ClipOptions['onloaderror'][]];
  library.create = ({ onloaderror }) => (failures.push(onloaderror) === 1 ? first : second);
  audio.playMusic('audio/beijing');
  audio.stopMusic();
  audio.playMusic('audio/beijing');
  failures[0](0, 'Decoding audio data failed.');
  expect([second.unload.mock.calls, warn.mock.calls]).toEqual([[], []]);
});

it('the next sound brings back what a phone call has suspended', () => {
  const resume = vi.fn();
  Object.assign(library.ctx, { state: 'suspended', resume });
  audio.playEffect('audio/click');
  clip.arrive();
  expect([clip.plays, resume.mock.calls.length]).toEqual([1, 1]);
});

it.each([
  ['for a slow file', () => vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 5000)],
  [
    'for the first tap',
    () => {
      library.ctx.state = 'suspended';
      vi.stubGlobal('navigator', { userActivation: { hasBeenActive: false } });
    },
  ],
])('effects do not pile up waiting %s', async (_, holdUp) => {
  for (let i = 0; i < 3; i++) audio.playEffect('audio/click');
  holdUp();
  clip.arrive();
  await Promise.resolve();
  expect([clip.plays, audio.effectCount]).toEqual([0, 0]);
});
