/** Lays the entries out around the map, and folds the right column. */
import { Component, type Node, type Sprite, tween } from '#engine';
import type { HomeEntry } from '#game/common/homeEntry';
import { breakCaption } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { shownEntries } from './declared';
import { EntryButton } from './EntryButton';

const FOLD_SECONDS = 0.3;
/** How many entries stand along the left edge. Further ones go along the top, where the troop never stands. */
const DOWN_THE_EDGE = 5;
const PITCH = { corner: 112, across: 109, clouds: 90, right: 100 };
/** The height of an entry at the left edge, by the lines of its caption. */
const ROOM = { oneLine: 108, twoLines: 128 };
/** The distance from the middle of the arrow to that of the button above it. */
const ABOVE_ARROW = 101;
const BELOW_ARROW = 75;
const BAG = 'btnBag';

type Area = HomeEntry['place']['area'];

const roomOf = ({ caption: { text } }: HomeEntry) =>
  text && breakCaption(i18n.t(text)).includes('\n') ? ROOM.twoLines : ROOM.oneLine;

/** The middle of each entry, measured from its area's point; y points up. */
const SPOTS: Record<Area, (index: number, all: readonly HomeEntry[]) => [x: number, y: number]> = {
  left(index, all) {
    if (index >= DOWN_THE_EDGE) return [(index - DOWN_THE_EDGE + 1) * PITCH.across, 0];
    return [0, -all.slice(0, index).reduce((sum, entry) => sum + roomOf(entry), 0)];
  },
  corner: (index) => [0, -index * PITCH.corner],
  clouds: (index) => [-index * PITCH.clouds, 0],
  right: (index, all) => [0, ABOVE_ARROW + (all.length - 1 - index) * PITCH.right],
  folding: (index) => [0, -BELOW_ARROW - index * PITCH.right],
  door: () => [0, 0],
};

export class HomeEntries extends Component {
  /** The right column with its arrow. It moves as a whole, which pushes the list below the arrow out of sight. */
  rightColumn!: Node;
  rightListNode!: Node;
  rightArrowNode!: Node;
  arrow!: Sprite;
  arrowDot!: Node;

  private isFolding = false;

  override onLoad() {
    this.node.on('resize', this.noteBagPoint, this);
    if (Global.MainBagPoint) return;
    Global.BattleViewIsShowRight = false;
    // After this time the page has been fitted to the screen.
    this.scheduleOnce(() => this.noteBagPoint(), 0.1);
  }

  override onDisable() {
    this.rightColumn.stopTweens();
    this.isFolding = false;
  }

  redraw() {
    const shown = Object.entries(SPOTS).flatMap(([area, spotOf]) =>
      shownEntries(area as Area).map((entry, index, all) => ({ entry, spot: spotOf(index, all) })),
    );
    for (const button of this.buttons) {
      const spot = shown.find(({ entry }) => entry === button.entry)?.spot;
      if (spot) button.node.setPosition(...spot);
      button.redraw(spot !== undefined);
    }
    if (!this.isFolding) this.showFold();
  }

  fold() {
    if (this.isFolding) return;
    this.isFolding = true;
    Global.BattleViewIsShowRight = !Global.BattleViewIsShowRight;
    this.rightListNode.active = true;
    tween(this.rightColumn)
      .to(FOLD_SECONDS, { y: this.columnY })
      .call(() => {
        this.isFolding = false;
        this.showFold();
      })
      .start();
  }

  private get buttons() {
    return this.node.getComponentsInChildren(EntryButton);
  }

  private get listHeight() {
    return shownEntries('folding').length * PITCH.right;
  }

  private get columnY() {
    return Global.BattleViewIsShowRight ? this.listHeight : 0;
  }

  private showFold() {
    const isOpen = Global.BattleViewIsShowRight;
    this.rightColumn.y = this.columnY;
    this.rightListNode.active = isOpen;
    this.rightArrowNode.active = this.listHeight > 0;
    this.arrow.path = `images/mainScene/arrow_${isOpen ? 2 : 1}`;
    this.arrowDot.active = !isOpen && shownEntries('folding').some((entry) => entry.hasDot?.());
  }

  /** Stores where the bag stands while the column is open: goods that are won fly there. */
  private noteBagPoint() {
    const bag = this.buttons.find(({ entry }) => entry.name === BAG)?.node;
    const layer = this.node.parent;
    if (bag && layer) Global.MainBagPoint = layer.toLocal({ x: 0, y: this.listHeight - this.rightColumn.y }, bag);
  }
}
