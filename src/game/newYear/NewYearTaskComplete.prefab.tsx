/** The note that slides in over everything when a task of the New Year event has been done. */
import { Component, type Label, partsOf, prefab } from '#engine';
import { notchHeight } from '#game/common/utils/nodes';
import { At, color, Icon, Price, Slab, Text, Title } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { type TaskTab, taskRows } from './tasks';

class NewYearTaskComplete extends Component {
  taskLab!: Label;
  scoreLab!: Label;

  setData(taskType: TaskTab, taskId: number) {
    const row = taskRows(taskType).find(({ id }) => id === taskId);
    if (!row) return;
    i18nUtil.t(this.taskLab, row.describe, { 1: row.taskNum[0] });
    this.scoreLab.string = String(row.rewardIntegral);
  }
}

export default prefab(() => {
  const own = partsOf(NewYearTaskComplete);
  return (
    <At name="NewYearTaskComplete">
      <NewYearTaskComplete parts={own} />
      <Slab x={-327} y={notchHeight() - 84} w={654} h={110} radius={40} paint={color.slate} cutY={8} width={6}>
        <Icon icon="check" x={63} y={51} size={78} />
        <Title text="CJ_HD43" x={115} y={33} size={30} anchor="start" paint={color.gain} />
        <Text name="task" label={own.taskLab} x={115} y={73} size={27} max={380} paint={color.paper} strong />
        <Price mark="passPoint" label={own.scoreLab} x={570} y={52} size={36} />
      </Slab>
    </At>
  );
});
