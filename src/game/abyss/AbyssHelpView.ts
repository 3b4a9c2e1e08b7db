/** The rules of the abyss. */
import type { Label } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';

export class AbyssHelpView extends ClosableView {
  rules: Label[] = [];

  onOpen() {
    this.rules.forEach((label, index) => {
      i18nUtil.t(label, 'COMMON_NULL', { 1: () => paragraph(index) });
    });
  }
}

/** Without its number, which the dialog sets itself. */
function paragraph(index: number) {
  const text = i18n.t('HERO_BUFF_87').split('\n\n').at(index);
  return text?.replace(/^\d\.\s*/, '') ?? '';
}
