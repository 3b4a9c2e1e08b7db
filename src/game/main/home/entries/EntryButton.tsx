/** The button of one entry on the home screen, with its dot and its lock. */
import { Component, type Node, partsOf } from '#engine';
import type { HomeEntry } from '#game/common/homeEntry';
import { type Click, Door, Entry, Icon, inTwoLines, type Placed } from '#game/common/widgets';

/** How far a caption can reach from the middle of an outer column to the edge of the page. */
const ROOM_AT_EDGE = 44;
/** To which side a wider caption moves. */
const INWARDS = { left: 1, right: -1, folding: -1, corner: -1, clouds: 0, door: 0 };

export class EntryButton extends Component {
  entry!: HomeEntry;
  dot!: Node;
  lock!: Node;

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

  /** Down the edges of the page, a wide caption moves inwards. */
  private placeCaption() {
    const { node, entry } = this;
    const caption = node.getChildByName('caption');
    const side = node.x === 0 ? INWARDS[entry.place.area] : 0;
    if (caption) caption.x = side * Math.max(0, caption.width / 2 - ROOM_AT_EDGE);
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
