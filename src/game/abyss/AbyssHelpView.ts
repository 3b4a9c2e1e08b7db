/** The rules of the abyss. */
import type { Label } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';

export class AbyssHelpView extends ClosableView {
  rules: Label[] = [];

  /** The dialog sets the paragraphs' numbers itself. */
  onOpen() {
    const paragraphs = i18n.t('HERO_BUFF_87').split('\n\n');
    for (const [index, label] of this.rules.entries()) label.string = paragraphs[index]?.replace(/^\d\.\s*/, '') ?? '';
  }
}
