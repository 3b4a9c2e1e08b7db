/** A legal text to read. */
import type { Label } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import type { ShownText } from '#game/i18n/wording';
import { ClosableView } from '#game/module/ClosableView';
import type { ExBaseList } from '#game/module/ExBaseList';
import { paragraphsOf } from './notices/Reading';

interface LegalText {
  title: ShownText;
  des1: string;
  /** A second part, under the first. */
  des2?: string;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    PrivacyView: LegalText;
  }
}

export class PrivacyView extends ClosableView<LegalText> {
  title!: Label;
  paragraphs!: ExBaseList<string>;

  onOpen() {
    const { title, des1, des2 = '' } = this.data;
    write(this.title, title || (() => i18n.t('SETTING_PRIVATE')));
    this.paragraphs.setDataProvider([des1, des2].flatMap(paragraphsOf));
  }
}
