/** The tabs of the perks hub and of the new zone's: a tap announces the name of its page. */
import { type RailTab, RailTabItem } from '#game/common/events';
import type { PageRow } from '#game/data/tables';

export interface TabEntry extends PageRow<string>, Omit<RailTab, 'id'> {
  _isUnlock: boolean;
  _isEnd: boolean;
}

export const isOffered = ({ _isUnlock, isShow, _isEnd }: TabEntry) => _isUnlock && Boolean(isShow) && !_isEnd;

export class PerksToggleItem extends RailTabItem {
  /** The tabs of the pages that are open, in the order of their ids. */
  static tabsOf(entries: TabEntry[]): RailTab[] {
    const shown = entries.filter(isOffered).sort((a, b) => a.id - b.id);
    return shown.map((entry) => ({ ...entry, id: entry.eventType }));
  }
}
