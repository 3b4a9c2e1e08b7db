/** The page for two sub-events, heroes' stars and top-ups: a list of goals, and a free gift. */
import { type Node, partsOf, type Ref } from '#engine';
import { EVENT_SHEET, EventList, EventPaper, EventTop, type FreeGiftSign, GoalRow } from '#game/common/events';
import { Page } from '#game/common/widgets';
import type { BaseList } from '#game/module/BaseList';
import { ServerMsg } from '#game/network/ServerMsg';
import { HubPage } from '../perks/HubPage';
import { Banner, ZoneGift } from './GiftPoster';
import { type GoalEntry, type GoalListName, goalEntries, NewZoneGiftItem } from './NewZoneGiftItem';
import { getToggleInfo, ROW_INTERVAL } from './subEvents';

export class NewZoneGiftNode extends HubPage<GoalListName> {
  list!: BaseList<GoalEntry>;
  gift!: FreeGiftSign;
  starBanner!: Node;
  topUpBanner!: Node;

  onClickBtnGift() {
    this.claim(ServerMsg.grand_free, `type=${this.data}`);
  }

  protected build() {
    this.fill(this.list, goalEntries(this.data), ROW_INTERVAL);
    this.starBanner.active = this.data === 'grandStrong';
    this.topUpBanner.active = this.data === 'grandRecharge';
    this.updateGift();
  }

  protected refresh() {
    this.list.refreshItems(goalEntries(this.data));
    this.updateGift();
  }

  private updateGift() {
    this.gift.show(Boolean(getToggleInfo(this.data).freeDot));
  }
}

export function GoalPage({ page }: { page: Ref<NewZoneGiftNode> }) {
  const own = partsOf(NewZoneGiftNode);
  return (
    <Page name="goals" active={false}>
      <NewZoneGiftNode ref={page} parts={own} />
      <EventTop>
        <Banner
          ref={own.starBanner}
          who="bella"
          title="SD_HD_19"
          words={['SD_HD_19', 'SD_HD_20']}
          size={34}
          active={false}
        />
        <Banner ref={own.topUpBanner} who="nibble" title="activity_national23" words={['SD_HD_21']} active={false} />
        <ZoneGift gift={own.gift} click={[NewZoneGiftNode, 'onClickBtnGift']} />
        <EventPaper />
      </EventTop>
      <EventList list={own.list} item={<GoalRow Item={NewZoneGiftItem} />} y={EVENT_SHEET.top + 30} />
    </Page>
  );
}
