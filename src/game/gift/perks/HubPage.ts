/**
 * A page of the perks hub or of the new zone's. It is built anew whenever it is shown, and follows no events while it
 * is hidden.
 */

import { EventCenter } from '#game/base/EventCenter';
import { claimReward } from '#game/common/events';
import { followRecords } from '#game/data/changes';
import { BaseItem } from '#game/module/BaseItem';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import type { Endpoint } from '#game/network/endpoints';

/** The records that redraw a page: its own, and those that tell how far the player has come. */
export const SHOWN_RECORDS = ['welfareInfo', 'grandInfo', 'vip', 'teamInfo', 'barrierInfo'] as const;

export abstract class HubPage<Data = unknown> extends BaseItem<Data> {
  enter() {
    this.node.active = true;
    followRecords(SHOWN_RECORDS, this.refresh, this);
    this.build();
  }

  leave() {
    this.node.active = false;
  }

  override onDisable() {
    EventCenter.offOwner(this);
    UIView._ins.clickBlock.lower(this);
  }

  protected abstract build(): void;

  /** Draws the record as it is now, without scrolling a list. */
  protected abstract refresh(): void;

  /** Fills a list row by row. All taps are blocked until the last row has come. */
  protected fill<Row>(list: BaseList<Row>, rows: Row[], interval: number) {
    const { clickBlock } = UIView._ins;
    list.setDataProvider([]);
    clickBlock.raise(this);
    list.setDataProviderDelay(rows, false, interval, () => clickBlock.lower(this));
  }

  protected claim<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>) {
    playClickSound();
    claimReward(url, body);
  }
}
