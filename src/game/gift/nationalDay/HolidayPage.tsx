/** What the holiday event's pages share: they show the time left, and listen to events only while they are shown. */
import { Component, type Label, type Ref } from '#engine';
import { type EventCallback, EventCenter } from '#game/base/EventCenter';
import { EventConst, type EventName } from '#game/base/EventConst';
import { EVENT_SHEET, Poster, PosterNote } from '#game/common/events';
import { Figure } from '#game/common/widgets';
import { followRecords } from '#game/data/changes';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTimeObject } from '#game/i18n/timeFormat';
import { type NationalPageType, PAGES } from './pages';

export class HolidayPage extends Component {
  RemainLab!: Label;

  readonly #cleanUps: (() => void)[] = [];

  override onEnable() {
    this.listen(EventConst.NATIONAL_UPDATE_REMAIN, this.updateTime);
    this.#cleanUps.push(followRecords(['practice'], this.updateView, this));
    this.updateTime();
    this.onShow();
  }

  override onDisable() {
    for (const cleanUp of this.#cleanUps.splice(0)) cleanUp();
    this.onHide();
  }

  protected onShow() {}

  protected onHide() {}

  protected updateView() {}

  /** Listens to an event until the page is hidden. */
  protected listen<Name extends EventName>(name: Name, callback: EventCallback<Name>) {
    EventCenter.onEvent(name, callback, this);
    this.#cleanUps.push(() => EventCenter.offEvent(name, callback, this));
  }

  private updateTime() {
    i18nUtil.t(this.RemainLab, 'HERO_BUFF_346', formatTimeObject(Data.PracticeData.valid));
  }
}

interface InvitationProps {
  page: NationalPageType;
  who: string;
  time: Ref<Label>;
  /** The text key of the small print. */
  note?: string;
}

/** The poster at the top of a page, with a host and the time left. Put it into `EventTop`, before any `EventPaper`. */
export function Invitation({ page, who, time, note }: InvitationProps) {
  return (
    <>
      <Figure who={who} x={132} y={EVENT_SHEET.top + 22} scale={0.88} />
      <Poster paint="blue" title={{ text: PAGES[page].text }} time={{ label: time, rich: true }}>
        {note !== undefined && <PosterNote text={note} y={346} />}
      </Poster>
    </>
  );
}
