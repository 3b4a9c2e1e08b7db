/** Gives the `Sprite` of its node the picture of the current language. */
import { Component, Sprite } from '#engine';
import { Global } from '#game/data/Global';
import { i18n } from './i18n';
import type { Language } from './wording';

export class LocalizedSprite extends Component {
  /** The picture of every language that has none in `paths`. */
  path = '';
  paths: Partial<Record<Language, string>> = {};

  onLoad() {
    i18n.sprites.add(this);
    this.updateSprite();
  }

  onDestroy() {
    i18n.sprites.delete(this);
  }

  updateSprite() {
    const sprite = this.getComponent(Sprite);
    if (sprite) sprite.path = this.paths[Global.language] ?? this.path;
  }
}
