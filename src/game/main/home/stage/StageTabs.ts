/** The stages of a section, strung on a line. A section of one stage shows none. */
import { Component, type Node } from '#engine';

export const STAGE_TAB_STEP = 92;

export class StageTabs extends Component {
  lvNodeArr: Node[] = [];
  /** For each tab, the look that it has while chosen. */
  marks: Node[] = [];
  line!: Node;

  show(count: number, chosen: number) {
    const shown = Math.min(count, this.lvNodeArr.length);
    this.node.active = shown > 1;
    this.line.width = Math.max(1, shown - 1) * STAGE_TAB_STEP;
    this.lvNodeArr.forEach((tab, index) => {
      tab.active = index < shown;
      tab.x = (index - (shown - 1) / 2) * STAGE_TAB_STEP;
      this.marks[index].active = index + 1 === chosen;
    });
  }
}
