/** Tells for which ages the game is made. The client enforces none of it. */
import { i18n } from '#game/i18n/i18n';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { paragraphsOf } from './notices/Reading';

export class AgeView extends ClosableView {
  paragraphs!: BaseContent;

  onOpen() {
    this.paragraphs.setData(paragraphsOf(i18n.t('AGE_DESC')));
  }
}
