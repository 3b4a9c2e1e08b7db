/** Opens at a tap on a locked portrait: names its hero, and says how to unlock it. */
import type { Label } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import type { FramedHead, HeadRow } from './heads/SettingHeadItem';

declare module '#game/module/ViewType' {
  interface ViewData {
    SettingHeroView: HeadRow;
  }
}

export class SettingHeroView extends ClosableView<HeadRow> {
  face!: FramedHead;
  nameLab!: Label;

  onOpen() {
    this.face.data = this.data;
    i18nUtil.t(this.nameLab, this.data.name);
  }
}
