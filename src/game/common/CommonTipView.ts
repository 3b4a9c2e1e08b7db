/** Tells or asks the player something, then calls back. */
import type { Label, Node } from '#engine';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { ShownText } from '#game/i18n/wording';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { color } from './widgets';

const TWO_BUTTONS = 2;
const RICH_TEXT = 2;

export interface TipData {
  /** 2 gives confirm and cancel, anything else one button. */
  winType?: number;
  /** 2 reads colour and outline tags in `des`. */
  desType?: number;
  title: ShownText;
  des: ShownText;
  /** The text of the single button. */
  btn?: ShownText;
  endFunc?: () => void;
  /** Called after the cancel button, the close button or the back key. */
  closeFunc?: () => void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CommonTipView: TipData;
  }
}

export class CommonTipView extends BaseView<TipData> {
  Title!: Label;
  Desc!: Label;
  DescRichText!: Label;
  BtnType_1!: Node;
  BtnLabel!: Label;
  BtnType_2!: Node;

  onOpen() {
    const { winType, desType, title, des, btn } = this.data;
    this.BtnType_1.active = winType !== TWO_BUTTONS;
    this.BtnType_2.active = winType === TWO_BUTTONS;
    this.Desc.node.active = desType !== RICH_TEXT;
    this.DescRichText.node.active = desType === RICH_TEXT;
    if (btn) write(this.BtnLabel, btn);
    else i18nUtil.t(this.BtnLabel, 'COMMON_CONFIRM');
    if (desType === RICH_TEXT) write(this.DescRichText, () => withOutlinedColors(wordingOf(des)));
    else write(this.Desc, des);
    write(this.Title, title);
  }

  onClickBtnSure() {
    this.closeThen(this.data.endFunc);
  }

  onClickClose() {
    this.closeThen(this.data.closeFunc);
  }

  /** The dialog is gone before the callback runs: it may open the next one. */
  private closeThen(callback?: () => void) {
    playClickSound();
    this.close();
    callback?.();
  }
}

const READABLE_ON_PAPER = 112;

const wordingOf = (text: ShownText) => (typeof text === 'function' ? text() : text);

/** On paper, most colours of rich texts are too pale without an ink outline, and dark ones can't be read with it. */
function withOutlinedColors(markup: string) {
  return markup.replace(/(<color=([^>]*)>)([^<]*)/gi, (whole, tag: string, paint: string, words: string) =>
    isDark(paint) ? whole : `${tag}<b><outline color=${color.ink} width=3>${words}</outline></b>`,
  );
}

/** Takes "#rrggbb" and weighs each part by how bright it looks. */
function isDark(paint: string) {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(paint.slice(at, at + 2), 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue < READABLE_ON_PAPER;
}
