/** A long explanation. The panel is as tall as its text; what is longer than the page scrolls. */
import { clamp, type Label, type Node, type ScrollView } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { write } from '#game/i18n/i18nUtil';
import type { ShownText } from '#game/i18n/wording';
import { ClosableView } from '#game/module/ClosableView';

const WELL = { least: 200, most: 920, padding: 24, paperAround: 130 };

export interface HelpData {
  title: ShownText;
  des: ShownText;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CommonHelpView: HelpData;
  }
}

export class CommonHelpView extends ClosableView<HelpData> {
  title!: Label;
  descLab!: Label;
  panel!: Node;
  scroll!: ScrollView;

  override registerEvent() {
    this.listen(EventConst.SELECT_LANG, this.fit);
  }

  onOpen() {
    write(this.title, this.data.title);
    write(this.descLab, this.data.des);
    this.fit();
  }

  private fit() {
    const length = this.descLab.node.height + WELL.padding * 2;
    this.panel.height = clamp(length, WELL.least, WELL.most) + WELL.paperAround;
    this.scroll.content.height = length - 16;
    this.scroll.scrollToOffset({ x: 0, y: 0 });
  }
}
