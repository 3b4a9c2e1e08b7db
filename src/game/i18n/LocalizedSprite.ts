/** Gives the `Sprite` of its node the picture of the current language. */
import { Sprite } from '#engine';
import { Global } from '#game/data/Global';
import { LanguageArt } from './LanguageArt';
import type { Language } from './wording';

export class LocalizedSprite extends LanguageArt {
  /** The picture of every language that has none in `paths`. */
  path = '';
  paths: Partial<Record<Language, string>> = {};

  updateSprite() {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.path = this.paths[Global.language] ?? this.path;
  }
}
