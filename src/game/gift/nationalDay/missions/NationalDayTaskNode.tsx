/** The page of the day's missions. */
import { partsOf } from '#engine';
import { EVENT_SHEET, EventList, EventPaper, EventTop, GoalRow } from '#game/common/events';
import { Page, type Placed } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { HolidayPage, Invitation } from '../HolidayPage';
import { NationalPageType } from '../pages';
import { type MissionEntry, NationalTaskItem } from './NationalTaskItem';

export class NationalDayTaskNode extends HolidayPage {
  list!: BaseList<MissionEntry>;

  protected override onShow() {
    this.list.setDataProviderDelay(this.getList());
  }

  protected override updateView() {
    this.list.refreshItems(this.getList());
  }

  private getList(): MissionEntry[] {
    const { taskProgress, taskGot } = Data.PracticeData;
    const missions = Data.practiceTasksConfig.map((row) => {
      const [_now, _total] = taskProgress[row.id] ?? [0, 1];
      return { ...row, _now, _total, _got: Boolean(taskGot[row.id]) };
    });
    return missions.sort((a, b) => Number(a._got) - Number(b._got) || a.id - b.id);
  }
}

export function MissionsPage(node: Placed) {
  const own = partsOf(NationalDayTaskNode);
  return (
    <Page name="missions" {...node}>
      <EventTop>
        <Invitation page={NationalPageType.Task} who="meg" time={own.RemainLab} note="activity_national27" />
        <EventPaper />
      </EventTop>
      <EventList list={own.list} item={<GoalRow Item={NationalTaskItem} />} y={EVENT_SHEET.top + 30} />
      <NationalDayTaskNode parts={own} />
    </Page>
  );
}
