/** Rewards for days with a top-up, and the princess's free gift. */
import { type Label, partsOf, type Ref } from '#engine';
import {
  ClaimRow,
  EVENT_SHEET,
  EventList,
  EventPaper,
  EventTop,
  FreeGift,
  type FreeGiftSign,
  POSTER_WORDS,
  Poster,
} from '#game/common/events';
import { BalancedText, Caption, color, DarkBar, Figure, Page } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ServerMsg } from '#game/network/ServerMsg';
import { HubPage } from './HubPage';
import { PerksPageLevelItem, type RewardEntry, ROW_INTERVAL, rewardEntries } from './PerksPageLevelItem';

function entries() {
  const { PurchaseDay, PurchaseGot } = Data.PerksData.purchaseInfo;
  const rows = Data.welfarePurchasesConfig.map((row) => ({ ...row, _isLevel: false as const }));
  return rewardEntries(rows, PurchaseGot, ({ id }) => PurchaseDay >= id);
}

export class PerksPageGift extends HubPage {
  list!: BaseList<RewardEntry>;
  tip!: Label;
  gift!: FreeGiftSign;

  onClickBtnGotFree() {
    this.claim(ServerMsg.welfare_free, '');
  }

  protected build() {
    this.fill(this.list, entries(), ROW_INTERVAL);
    i18nUtil.t(this.tip, 'JC_FL_13', { 1: Data.welfarePurchasesConfig.at(0)?.money ?? 0 });
    this.updateGift();
  }

  protected refresh() {
    this.list.refreshItems(entries());
    this.updateGift();
  }

  private updateGift() {
    this.gift.show(Boolean(Data.PerksData.purchaseInfo.FreeDot));
  }
}

export function RebatePage({ page }: { page: Ref<PerksPageGift> }) {
  const own = partsOf(PerksPageGift);
  const { x } = POSTER_WORDS;
  return (
    <Page name="rebate" active={false}>
      <PerksPageGift ref={page} parts={own} />
      <EventTop>
        <Figure who="marina" x={132} y={492} scale={0.92} />
        <Poster paint="red" title={{ text: 'JC_FL_12' }}>
          <Caption label={own.tip} x={x} y={268} size={26} max={450} />
          <DarkBar x={x - 130} y={304} w={354} h={118} radius={40} />
          <BalancedText text="JC_FL_9" x={x + 70} y={362} w={270} h={96} size={26} paint={color.white} strong />
          <FreeGift gift={own.gift} x={x - 140} y={362} click={[PerksPageGift, 'onClickBtnGotFree']}>
            <Caption text="JC_FL_5" y={78} max={190} />
          </FreeGift>
        </Poster>
        <EventPaper />
      </EventTop>
      <EventList list={own.list} item={<ClaimRow Item={PerksPageLevelItem} />} y={EVENT_SHEET.top + 30} />
    </Page>
  );
}
