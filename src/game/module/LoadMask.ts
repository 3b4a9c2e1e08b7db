/** The text and the turning ring of a loading mask. */
import { Component, type Label, type Node, tween } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';

const SECONDS_PER_TURN = 1.1;

export class LoadMask extends Component {
  loadLabel!: Label;
  loadIcon!: Node;

  initView(text?: string) {
    if (text) i18nUtil.t(this.loadLabel, 'COMMON_NULL', { 1: text });
    else i18nUtil.t(this.loadLabel, 'COMMON_LOADING');
    this.stopView();
    tween(this.loadIcon).by(SECONDS_PER_TURN, { angle: -360 }).repeatForever().start();
  }

  stopView() {
    this.loadIcon.stopTweens();
  }
}
