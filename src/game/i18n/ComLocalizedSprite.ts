/** Shows art with simplified-Chinese lettering in that language, and a label in its place in every other. */
import type { Label, Node, RichText } from '#engine';
import { Global } from '#game/data/Global';
import { LanguageArt } from './LanguageArt';

export class ComLocalizedSprite extends LanguageArt {
  localizedNode!: Node;
  localizedLabel?: Label;
  localizedRichText?: RichText;

  updateSprite() {
    const showsArt = Global.language === 'zh';
    this.localizedNode.active = showsArt;
    for (const label of [this.localizedLabel, this.localizedRichText]) {
      if (label) label.node.active = !showsArt;
    }
  }
}
