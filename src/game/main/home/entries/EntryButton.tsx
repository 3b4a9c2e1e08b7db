/** The button of one entry on the home screen, with its dot and its lock. */
import { Component, type Node, partsOf } from '#engine';
import type { HomeEntry } from '#game/common/homeEntry';
import { type Click, Door, Entry, Icon, inTwoLines, type Placed } from '#game/common/widgets';

/** How far a caption can reach from the middle of the left column to the edge of the page. */
const ROOM_AT_LEFT = 44;

export class EntryButton extends Component {
  entry!: HomeEntry;
  dot!: Node;
  lock!: Node;

  override onLoad() {
    this.node.getChildByName('caption')?.on('resize', this.placeCaption, this);
  }

  redraw(isShown: boolean) {
    const { node, entry, dot, lock } = this;
    node.active = isShown;
    dot.active = isShown && Boolean(entry.hasDot?.());
    lock.active = entry.isLocked?.() ?? false;
    const plate = node.getChildByName('plate');
    if (plate) plate.grey = lock.active;
    entry.onRedraw?.(node);
    this.placeCaption();
  }

  /** Down the left edge of the page, a wide caption moves to the right. */
  private placeCaption() {
    const { node, entry } = this;
    const caption = node.getChildByName('caption');
    const isAtEdge = entry.place.area === 'left' && node.x === 0;
    if (caption) caption.x = isAtEdge ? Math.max(0, caption.width / 2 - ROOM_AT_LEFT) : 0;
  }
}

export function EntryPlate({ entry, click, ...at }: Placed & { entry: HomeEntry; click: Click }) {
  const { name, icon, place } = entry;
  const isDoor = place.area === 'door';
  const words = isDoor ? entry.caption : inTwoLines(entry.caption);
  const own = partsOf(EntryButton);
  const Plate = isDoor ? Door : Entry;
  return (
    <Plate {...at} {...words} name={name} click={click} dot={own.dot} mark={icon} active={false}>
      <EntryButton parts={own} entry={entry} />
      <Icon name="lock" ref={own.lock} icon="lock" x={isDoor ? 82 : 62} y={isDoor ? 74 : 54} size={40} />
      {entry.extras?.()}
    </Plate>
  );
}
