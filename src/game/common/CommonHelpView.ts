/** A long explanation. The panel is as tall as its text; what is longer than the page scrolls. */
import { clamp, type Label, type Node, type ScrollView } from '#engine';
import { ClosableView } from '#game/module/ClosableView';

const WELL = { least: 200, most: 920, padding: 24, paperAround: 130 };

export interface HelpData {
  title: string;
  des: string;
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

  onOpen() {
    this.title.string = this.data.title;
    this.descLab.string = this.data.des;
    const length = this.descLab.node.height + WELL.padding * 2;
    this.panel.height = clamp(length, WELL.least, WELL.most) + WELL.paperAround;
    this.scroll.content.height = length - 16;
    this.scroll.scrollToOffset({ x: 0, y: 0 });
  }
}
