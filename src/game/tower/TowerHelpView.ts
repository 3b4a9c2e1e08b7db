/** The rules of one tower. */
import type { Label } from '#engine';
import { showRules } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { blessingWords, MAIN_TOWER, numbered, TOWERS } from './towers';

declare module '#game/module/ViewType' {
  interface ViewData {
    /** The tower, counted from 1. */
    TowerHelpView: number;
  }
}

export class TowerHelpView extends ClosableView<number> {
  rules: Label[] = [];

  onOpen() {
    showRules(this.rules, () => rulesOf(this.data - 1));
  }
}

function rulesOf(tower: number) {
  if (tower === MAIN_TOWER) return i18n.t('THRONE_TIPS5');
  return i18n.t('THRONE_TIPS10', numbered([i18n.t(TOWERS[tower].name), ...blessingWords(tower)]));
}
