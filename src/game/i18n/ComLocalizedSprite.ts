/** Shows art with simplified-Chinese lettering in that language, and a label in its place in every other. */
import { Component, type Label, type Node, type RichText } from '#engine';
import { Global } from '#game/data/Global';
import { i18n } from './i18n';

export class ComLocalizedSprite extends Component {
  localizedNode!: Node;
  localizedLabel?: Label;
  localizedRichText?: RichText;

  onLoad() {
    i18n.sprites.add(this);
    this.updateSprite();
  }

  onDestroy() {
    i18n.sprites.delete(this);
  }

  updateSprite() {
    const showsArt = Global.language === 'zh';
    this.localizedNode.active = showsArt;
    for (const label of [this.localizedLabel, this.localizedRichText]) {
      if (label) label.node.active = !showsArt;
    }
  }
}
