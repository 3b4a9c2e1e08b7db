/** The calendar of a new zone's sub-events: a column for each day, and over them a bar for each sub-event. */
import { clamp, clock, type Label, type Node } from '#engine';
import { Data } from '#game/data/Data';
import { ClosableView } from '#game/module/ClosableView';

const DAY_MS = 86_400_000;
export const COLUMN = 96;

/** The left edge of a column, from the middle of the page. From the third on they overlap a little. */
export const columnAt = (c: number) => -330 + COLUMN * c - 2 * Math.max(0, c - 1);

export class NewZoneDateView extends ClosableView {
  /** The bars of the sub-events. Each has its node at its left end, and its parts follow its width. */
  bars: Node[] = [];
  titles: Label[] = [];
  dates: Label[] = [];
  today!: Node;

  onOpen() {
    const [year, month, day] = Data.NewZoneData.zoneCreateDate;
    const dateOf = (c: number) => new Date(year, month - 1, day + c);
    for (const [c, label] of this.dates.entries()) label.string = `${dateOf(c).getMonth() + 1}/${dateOf(c).getDate()}`;

    // The device may be far from the server's time zone: then its date lies outside the calendar for some hours.
    const today = clamp(Math.ceil((clock.now() - dateOf(0).getTime()) / DAY_MS), 1, this.dates.length);
    this.today.x = columnAt(today - 1) + COLUMN / 2;

    for (const [index, bar] of this.bars.entries()) {
      const row = Data.grandUnlocksConfig.find(({ id }) => id === index + 1);
      bar.active = row !== undefined;
      if (!row) continue;
      bar.x = columnAt(row.openTime[0] - 1);
      bar.width = columnAt(row.stopTime[0]) - bar.x;
      this.titles[index].maxWidth = Math.max(1, bar.width - 130);
    }
  }
}
