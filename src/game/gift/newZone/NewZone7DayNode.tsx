/** The luxury pack: bought once, claimed day by day. */
import { type Label, type Node, partsOf, type Ref, refs } from '#engine';
import { EventPaper, EventTop, type FreeGiftSign } from '#game/common/events';
import { getPriceLabById } from '#game/common/utils/prices';
import { AboveHomeBar, Bottom, CandyButton, Page } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { HubPage } from '../perks/HubPage';
import { type DayEntry, PerksPageDrawItem } from '../perks/PerksPageDrawItem';
import { Banner, ZoneGift } from './GiftPoster';
import { LUXURY_DAYS, LuxuryDay } from './LuxuryDay';
import { NewZoneBuyView } from './NewZoneBuyView';

function entries(): DayEntry[] {
  const { gotInfo = {}, day } = Data.NewZoneData.giftInfo;
  return Data.grandGiftsConfig.map((row, k, rows) => {
    const _got = Boolean(gotInfo[row.id]);
    const first = k < rows.length - 1 && { rewardType: row.rewardType[0], rewardNum: row.rewardNum[0] };
    return { ...row, ...first, _got, _canGot: !_got && day >= row.id };
  });
}

export class NewZone7DayNode extends HubPage<'grandGift'> {
  days: PerksPageDrawItem[] = [];
  buyButton!: Node;
  price!: Label;
  gift!: FreeGiftSign;

  onClickBtnGotDayRwd(_tap: unknown, day: string) {
    const row = Data.grandGiftsConfig.at(Number(day) - 1);
    if (row) this.claim(ServerMsg.grand_reward, `type=${this.data}&id=${row.id}`);
  }

  onClickBtnGift() {
    this.claim(ServerMsg.grand_free, `type=${this.data}`);
  }

  onClickBtnBuy() {
    playClickSound();
    UIView._ins.showView(ViewType.NewZoneBuyView, LayerType.uiLayer);
  }

  protected build() {
    this.refresh();
  }

  protected refresh() {
    const [days, { unlock, freeDot }] = [entries(), Data.NewZoneData.giftInfo];
    for (const [k, cell] of this.days.entries()) {
      cell.node.active = k < days.length;
      if (k < days.length) cell.data = days[k];
    }
    this.buyButton.active = !unlock;
    i18nUtil.t(this.price, 'SD_HD_25', { 1: getPriceLabById(NewZoneBuyView.BuyId) });
    this.gift.show(Boolean(freeDot));
  }
}

export function LuxuryPage({ page }: { page: Ref<NewZone7DayNode> }) {
  const own = partsOf(NewZone7DayNode);
  const days = refs(PerksPageDrawItem, LUXURY_DAYS);
  return (
    <Page name="luxury" active={false}>
      <NewZone7DayNode ref={page} parts={own} days={days} />
      <EventTop>
        <Banner who="cluck" title="SD_HD_22" words={['SD_HD_23']} size={29} />
        <ZoneGift gift={own.gift} click={[NewZone7DayNode, 'onClickBtnGift']} />
        <EventPaper />
        {days.map((item, index) => (
          <LuxuryDay item={item} index={index} click={[NewZone7DayNode, 'onClickBtnGotDayRwd', String(index + 1)]} />
        ))}
      </EventTop>
      <Bottom>
        <AboveHomeBar />
        <CandyButton
          name="unlock"
          ref={own.buyButton}
          x={185}
          y={1050}
          size="large"
          label={own.price}
          click={[NewZone7DayNode, 'onClickBtnBuy']}
          main
        />
      </Bottom>
    </Page>
  );
}
