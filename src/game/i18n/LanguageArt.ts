/** The base of components whose art depends on the language: they are redrawn when it changes. */
import { Component } from '#engine';
import { i18n } from './i18n';

export abstract class LanguageArt extends Component {
  onLoad() {
    i18n.sprites.add(this);
    this.updateSprite();
  }

  onDestroy() {
    i18n.sprites.delete(this);
  }

  abstract updateSprite(): void;
}
