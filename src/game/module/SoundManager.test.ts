import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { audio } from '#engine';
import { Global } from '#game/data/Global';
import { type GameStage, openGame } from '#tests/headless/openGame';
import { SoundManager } from './SoundManager';
import { MusicTrack, SoundType } from './SoundType';

let stage: GameStage;
let sound: SoundManager;

beforeEach(async () => {
  stage = await openGame();
  sound = SoundManager._ins;
});
afterEach(() => vi.restoreAllMocks());

it("sound follows the player's options, and is silent during a video", () => {
  sound.refreshMusicConfig(false, true);
  sound.changeBGM(MusicTrack.Fight);
  sound.playEffect(SoundType.click);

  sound.refreshMusicConfig(true, false);
  sound.changeBGM(MusicTrack.Home);
  sound.playEffect(SoundType.click);

  sound.refreshMusicConfig(true, true);
  Global.isSoundOn = false;
  sound.changeBGM(MusicTrack.Fight);
  sound.playEffect(SoundType.click);

  sound.refreshMusicConfig(false, true);
  expect([stage.sounds, audio.music]).toEqual([[SoundType.click, SoundType.beijing], undefined]);
});

it('an exclusive effect is cut off by the next exclusive one, and by no other', () => {
  const stop = vi.spyOn(audio, 'stopEffect');
  const onId = vi.fn();
  sound.playEffect(SoundType.ny_start_loop, true, false, onId, true);
  sound.playEffect(SoundType.click);
  sound.playEffect(SoundType.ny_upgrade_loop, true);
  expect(stop.mock.calls).toEqual(onId.mock.calls);
});

it('many blows at once sound quieter and at different pitches, and a later one is at full volume again', () => {
  const play = vi.spyOn(audio, 'playEffect');
  for (let i = 0; i < 40; i++) sound.playEffect(SoundType.physics_repel);
  const burst = play.mock.calls.map(([, options]) => options ?? {});
  expect(Math.hypot(...burst.map(({ volume = 1 }) => volume))).toBeLessThan(1);
  expect(new Set(burst.map(({ rate }) => rate)).size).toBe(6);

  stage.run(0.5);
  sound.playEffect(SoundType.physics_repel);
  expect(play.mock.lastCall?.[1]?.volume).toBe(burst[0].volume);
});

it('jingles, coins and the fanfare are transposed to the key of the music', () => {
  const play = vi.spyOn(audio, 'playEffect');
  const rates = (track: number) => {
    sound.changeBGM(track);
    return [SoundType.done, SoundType.collect, SoundType.battle_won].map((effect) => {
      stage.run(1.5);
      sound.playEffect(effect);
      return Math.round(12 * Math.log2(play.mock.lastCall?.[1]?.rate ?? 1));
    });
  };
  expect([MusicTrack.Home, MusicTrack.Fight, MusicTrack.HardFight].map(rates)).toEqual([
    [0, 0, 3],
    [2, 2, 0],
    [0, 0, 3],
  ]);
});
