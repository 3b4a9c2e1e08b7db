/** The rules of one tower. */
import type { Label } from '#engine';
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

  /** The text has a rule a line, and the dialog sets their numbers itself. */
  onOpen() {
    const lines = rulesOf(this.data - 1).split('\n');
    this.rules.forEach((label, index) => {
      label.string = lines[index]?.replace(/^\d\.\s*/, '') ?? '';
    });
  }
}

function rulesOf(tower: number) {
  if (tower === MAIN_TOWER) return i18n.t('THRONE_TIPS5');
  return i18n.t('THRONE_TIPS10', numbered([i18n.t(TOWERS[tower].name), ...blessingWords(tower)]));
}
