/** The rules of the abyss. */
import type { Label } from '#engine';
import { showRules } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';

export class AbyssHelpView extends ClosableView {
  rules: Label[] = [];

  onOpen() {
    showRules(this.rules, () => i18n.t('HERO_BUFF_87'));
  }
}
