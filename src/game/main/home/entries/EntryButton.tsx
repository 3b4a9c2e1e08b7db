/** The button of one entry on the home screen, with its dot and its lock. */
import { Component, type Node, partsOf } from '#engine';
import type { HomeEntry } from '#game/common/homeEntry';
import { type Click, Door, Entry, Icon, inTwoLines, type Placed } from '#game/common/widgets';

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
  }
}

export function EntryPlate({ entry, click, ...at }: Placed & { entry: HomeEntry; click: Click }) {
  const { name, icon, place } = entry;
  const isDoor = place.area === 'door';
  const words = isDoor ? entry.caption : inTwoLines(entry.caption);
  const own = partsOf(EntryButton);
  const Plate = isDoor ? Door : Entry;
  return (
    <Plate
      {...at}
      {...words}
      name={name}
      click={click}
      dot={own.dot}
      mark={icon}
      max={isDoor ? 136 : 84}
      active={false}
    >
      <EntryButton parts={own} entry={entry} />
      <Icon name="lock" ref={own.lock} icon="lock" x={isDoor ? 82 : 62} y={isDoor ? 74 : 54} size={40} />
      {entry.extras?.()}
    </Plate>
  );
}
