/** One gift for each day, in a list of weeks. */
import { partsOf, type Ref } from '#engine';
import { EventList, EventPaper, EventTop, POSTER_WORDS } from '#game/common/events';
import { Figure, Page, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ServerMsg } from '#game/network/ServerMsg';
import { DayButton, type DayButtonLook } from './DayButton';
import { HubPage } from './HubPage';
import { WEEK, type WeekEntry, WeekRow } from './PerksPageSignItem';

function weeks(): WeekEntry[] {
  const [rows, { Day, TodayGot }] = [Data.welfareSignsConfig, Data.PerksData.signInfo];
  return Array.from({ length: Math.ceil(rows.length / WEEK) }, (_, week) => ({
    list: rows.slice(week * WEEK, (week + 1) * WEEK),
    _day: Day,
    _todayGot: TodayGot,
  }));
}

export class PerksPageSign extends HubPage {
  list!: BaseList<WeekEntry>;
  button!: DayButtonLook;

  onClickBtnGot() {
    this.claim(ServerMsg.welfare_sign, '');
  }

  protected build() {
    this.list.setDataProvider(weeks());
    this.list.scrollToIndex(Math.floor(Data.PerksData.signInfo.Day / WEEK));
    this.updateButton();
  }

  protected refresh() {
    this.list.refreshItems(weeks());
    this.updateButton();
  }

  private updateButton() {
    const { TodayGot } = Data.PerksData.signInfo;
    this.button.show(!TodayGot, TodayGot ? 'JC_FL_5' : 'COMMON_GET');
  }
}

export function DailyGiftPage({ page }: { page: Ref<PerksPageSign> }) {
  const own = partsOf(PerksPageSign);
  return (
    <Page name="dailyGift" active={false}>
      <PerksPageSign ref={page} parts={own} />
      <EventTop>
        <Figure who="crumb" x={140} y={470} scale={0.88} />
        <Title text="JC_FL_10" x={POSTER_WORDS.x + 10} y={268} w={470} h={190} size={48} paint="#fff371" />
        <EventPaper y={446} />
      </EventTop>
      <EventList list={own.list} item={<WeekRow />} y={476} foot={1050} />
      <DayButton look={own.button} click={[PerksPageSign, 'onClickBtnGot']} hasRule />
    </Page>
  );
}
