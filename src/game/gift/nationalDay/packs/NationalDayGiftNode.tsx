/** The page of packs, free and paid. */
import { partsOf } from '#engine';
import { EVENT_SHEET, EventList, EventPaper, EventTop, PackItem, PackRow } from '#game/common/events';
import { getPriceLabById } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Page, type Placed } from '#game/common/widgets';
import { BtnGotType } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { HolidayPage, Invitation } from '../HolidayPage';
import { NationalPageType } from '../pages';
import { isFree, listPacks, type PackEntry, takePack } from './packs';

export class NationalDayGiftNode extends HolidayPage {
  list!: BaseList<PackEntry>;

  protected override onShow() {
    this.list.setDataProviderDelay(listPacks());
  }

  protected override updateView() {
    this.list.refreshItems(listPacks());
  }
}

export class NationalDayGiftItem extends PackItem<PackEntry> {
  onData() {
    const { id, name, buyID, _remain, rewardType, rewardNum } = this.data;
    this.showPack({
      id,
      name,
      goods: rewardDataToList(rewardType, rewardNum),
      kind: isFree(this.data) ? BtnGotType.Free : BtnGotType.RMB,
      price: getPriceLabById(buyID[0]),
      left: _remain,
      leftText: buyID.length === 0 ? 'HERO_BUFF_354' : 'SHOP_FUFEI11',
      hasBadge: this.data.super,
    });
  }

  onClickBtnExchange() {
    takePack(this.data);
  }
}

export function PacksPage(node: Placed) {
  const own = partsOf(NationalDayGiftNode);
  return (
    <Page name="packs" {...node}>
      <EventTop>
        <Invitation page={NationalPageType.Gift} who="cluck" time={own.RemainLab} />
        <EventPaper />
      </EventTop>
      <EventList list={own.list} item={<PackRow Item={NationalDayGiftItem} />} y={EVENT_SHEET.top + 30} />
      <NationalDayGiftNode parts={own} />
    </Page>
  );
}
