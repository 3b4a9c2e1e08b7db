/** The choice of the game's language, which changes at once. */
import type { TouchEvent } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type Choice, choose } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { chooseLanguage } from '#game/i18n/language';
import { isLanguage, type Language } from '#game/i18n/wording';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';

export const LANGUAGE_ROWS: { type: Language; text: string }[] = [
  { type: 'tw', text: 'LANGUAGE_TW' },
  { type: 'zh', text: 'LANGUAGE_ZH' },
  { type: 'en', text: 'LANGUAGE_EN' },
  { type: 'id', text: 'LANGUAGE_ID' },
];

export class SettingLaguageView extends ClosableView {
  rows: Choice[] = [];

  onOpen() {
    this.markCurrent();
  }

  registerEvent() {
    this.listen(EventConst.SELECT_LANG, this.markCurrent);
  }

  onClickItem(_touch: TouchEvent, language: string) {
    playClickSound();
    if (isLanguage(language)) void chooseLanguage(language);
  }

  private markCurrent() {
    const current = LANGUAGE_ROWS.findIndex(({ type }) => type === Global.language);
    choose(this.rows, current);
  }
}
