/** One task of a day. */
import { easing, type Label, type Node, partsOf, prefab, type Ref, tween } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { CountBar, type TaskProgress } from '#game/common/cells/TaskProgress';
import { EVENT_SHEET, ROW_PAINTS } from '#game/common/events';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { At, BalancedText, Box, type Candy, CandyButton, Icon, Row, Stamp, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { SevenDayTaskState } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showFlyEffectNode } from '#game/module/effects/flights';
import { LayerType } from '#game/module/LayerType';
import { playAppear } from '#game/module/list/appear';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { claimOfSevenDays } from './claim';

const [W, H] = [EVENT_SHEET.inner, 124];
const FLYING_STARS = 20;
const flyingStar = prefab(() => <Icon icon="star" size={60} />);

export type ListedTask = SevenDayTaskState & { day: number };

export class SevenDaysTaskItem extends BaseItem<ListedTask> {
  goods!: CommonRewardItem;
  progress!: TaskProgress;
  description!: Label;
  points!: Label;
  action!: Label;
  candy!: Candy;
  content!: Node;
  ready!: Node;
  claimed!: Node;
  open!: Node;
  stamp!: Node;
  star!: Node;
  /** The star beside the screen's total, to which the points fly. */
  totalStar!: Node;

  onData() {
    const { id, canGot, hasGot, progress } = this.data;
    const { row } = this;
    this.node.name = `task${id}`;
    playAppear(this);
    this.progress.show(progress);
    this.ready.active = Boolean(canGot);
    this.claimed.active = Boolean(hasGot);
    this.content.opacity = hasGot ? 140 : 255;
    this.open.active = !hasGot;
    this.stamp.stopTweens();
    Object.assign(this.stamp, { active: Boolean(hasGot), scale: 1, opacity: 255 });
    this.candy.paint = canGot ? 'green' : 'blue';
    i18nUtil.t(this.action, canGot ? 'COMMON_GET' : 'TASK_GO');

    for (const { node } of [this.description, this.points, this.goods]) node.active = row !== undefined;
    if (!row) return;
    i18nUtil.t(this.description, row.des, Object.fromEntries(row.conditionNum.map((value, i) => [i + 1, value])));
    this.points.string = `+${row.score}`;
    this.goods.data = { icon: row.rewardType[0], num: row.rewardNum[0] };
  }

  onClickBtnGot() {
    playClickSound();
    if (this.data.canGot) return this.claim(this.data);
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    gotoTaskAim(this.row?.jump ?? 0);
    UIView._ins.destroyView(ViewType.SevenDaysView);
  }

  private get row() {
    return Data.sevenDayConfig[this.data.day]?.find(({ id }) => id === this.data.id);
  }

  private claim(task: ListedTask) {
    claimOfSevenDays(`type=1&d=${task.day}&id=${task.id}`, (redraw) => {
      // The screen may have closed, or turned to another day.
      if (!this.isValid || this.data.id !== task.id || this.data.day !== task.day) return redraw();
      showFlyEffectNode(flyingStar, 'ScoreIcon', FLYING_STARS, this.star.toWorld(), this.totalStar.toWorld(), redraw);
      this.data = { ...task, canGot: 0, hasGot: 1 };
      tween(Object.assign(this.stamp, { scale: 2, opacity: 0 }))
        .to(0.5, { scale: 1, opacity: 255 }, easing.backOut)
        .start();
    });
  }
}

export function TaskRow({ totalStar }: { totalStar: Ref<Node> }) {
  const parts = partsOf(SevenDaysTaskItem);
  return (
    <Box w={W} h={H}>
      <SevenDaysTaskItem parts={parts} totalStar={totalStar} />
      <Row w={W} h={H} paint={ROW_PAINTS.open} />
      <Row ref={parts.ready} w={W} h={H} paint={ROW_PAINTS.ready} />
      <Row ref={parts.claimed} w={W} h={H} paint={ROW_PAINTS.got} />
      <At ref={parts.content}>
        <Goods item={parts.goods} x={16} y={14} size={90} />
        <BalancedText
          name="description"
          label={parts.description}
          x={124}
          y={36}
          w={344}
          h={58}
          size={26}
          anchor="start"
          strong
        />
        <CountBar progress={parts.progress} x={122} y={68} w={320} />
      </At>
      <Stamp name="stamp" ref={parts.stamp} x={568} y={58} />
      <At ref={parts.open}>
        <Icon ref={parts.star} icon="star" x={548} y={25} size={40} />
        <Title label={parts.points} x={574} y={26} size={27} anchor="start" />
        <CandyButton
          name="action"
          x={478}
          y={47}
          size={[180, 66]}
          label={parts.action}
          candy={parts.candy}
          click={[SevenDaysTaskItem, 'onClickBtnGot']}
        />
      </At>
    </Box>
  );
}
