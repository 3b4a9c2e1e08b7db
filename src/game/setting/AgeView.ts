/** Tells for which ages the game is made. The client enforces none of it. */
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import type { ExBaseList } from '#game/module/ExBaseList';
import { paragraphsOf } from './notices/Reading';

export class AgeView extends ClosableView {
  paragraphs!: ExBaseList<string>;

  onOpen() {
    this.paragraphs.setDataProvider(paragraphsOf(i18n.t('AGE_DESC')));
  }
}
