/** Plays the music and the effects as the player's options allow. A clip is fetched when it is first played. */
import { audio } from '#engine';
import { Global } from '#game/data/Global';
import { MusicTrack, SoundType } from './SoundType';
import { SoundLimiter } from './sound/SoundLimiter';

/** Low enough that the many sounds of a fight together do not clip. */
const MUSIC_VOLUME = 0.6;
const EFFECT_VOLUME = 0.7;
const QUIET_VOLUME = 0.2;

const TRACKS: Record<number, SoundType | undefined> = {
  [MusicTrack.Home]: SoundType.beijing,
  [MusicTrack.Fight]: SoundType.battle_start,
  [MusicTrack.Workshop]: SoundType.smithy_bgm,
  [MusicTrack.SnowFestival]: SoundType.dEggs_bgm,
  [MusicTrack.NewYearBoss]: SoundType.ny_boss_bgm,
  [MusicTrack.HardFight]: SoundType.battle_start2,
};

const ANSWERS_TO_TAPS = [SoundType.click, SoundType.notice, SoundType.done, SoundType.collect];

export class SoundManager {
  private static instance?: SoundManager;

  openMusic = true;
  openEffect = true;
  private exclusiveId?: number;
  private readonly limiter = new SoundLimiter();

  static get _ins() {
    SoundManager.instance ??= new SoundManager();
    return SoundManager.instance;
  }

  static deleteIns() {
    SoundManager.instance = undefined;
  }

  private constructor() {
    this.changeMusicVolume(1);
  }

  /** With music on, the theme of the home screen starts. Effects that are playing go on. */
  refreshMusicConfig(music = true, effect = true) {
    this.openMusic = music;
    this.openEffect = effect;
    if (effect) audio.prepareEffects(ANSWERS_TO_TAPS);
    if (music) this.playMusic(SoundType.beijing);
    else this.stopMusic();
  }

  changeMusicVolume(volume: number) {
    audio.musicVolume = volume * MUSIC_VOLUME;
  }

  changeBGM(track: number) {
    const path = TRACKS[track];
    if (path) this.playMusic(path);
  }

  /** The track that is on already plays on instead of starting over. */
  playMusic(path: string, loop = true) {
    if (this.openMusic && Global.isSoundOn && audio.music !== path) audio.playMusic(path, { loop });
  }

  stopMusic() {
    audio.stopMusic();
  }

  /** An exclusive effect ends the exclusive one before it. `onId` gets what `stopEffect` takes. */
  playEffect(path: string, exclusive = false, quiet = false, onId?: (id: number) => void, loop = false) {
    if (!this.openEffect || !Global.isSoundOn) return;
    const voice = this.limiter.admit(path);
    if (!voice) return;
    if (exclusive && this.exclusiveId !== undefined) this.stopEffect(this.exclusiveId);
    const volume = (quiet ? QUIET_VOLUME : EFFECT_VOLUME) * voice.gain;
    const id = audio.playEffect(path, { volume, loop, rate: voice.rate });
    if (exclusive) this.exclusiveId = id;
    onId?.(id);
  }

  stopEffect(id: number) {
    audio.stopEffect(id);
  }
}
