/** A division, and the reward for reaching it. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { claimReward, MarkedReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Box, Cells, Icon, Row, rowPaint, Text } from '#game/common/widgets';
import type { DivisionRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { divisionIcon, divisionName } from './league';
import { beastInfo } from './record';

/** `_grade` is the highest division reached. */
export type GradedDivision = DivisionRow & { _grade: number };

export class NewYearBossRanksRwdItem extends BaseItem<GradedDivision> {
  icon!: Sprite;
  TitleLab!: Label;
  reached!: Node;
  Rewards!: BaseContent;

  override onData() {
    const { id, _grade, rewardType, rewardNum } = this.data;
    const isReached = _grade >= id;
    this.node.name = `division${id}`;
    this.icon.path = divisionIcon(id);
    i18nUtil.t(this.TitleLab, 'COMMON_NULL', { 1: () => divisionName(id) });
    this.reached.active = isReached;
    this.Rewards.setData(rewardDataToList(rewardType, rewardNum).map((goods) => ({ ...goods, geted: isReached })));
  }

  /** No button calls it, as the rewards come by mail. */
  onClickBtnGot() {
    playClickSound();
    claimReward(ServerMsg.beast_match_reward, `id=${this.data.id}`, () =>
      EventCenter.dispatchEvent(EventConst.UPDATE_NY_BOSS_RANK_RWD, beastInfo()),
    );
  }
}

export function DivisionReward() {
  const parts = partsOf(NewYearBossRanksRwdItem);
  const size = { w: 620, h: 166 };
  return (
    <Box x={8} {...size}>
      <NewYearBossRanksRwdItem parts={parts} />
      <Row {...size} />
      <Row name="reached" ref={parts.reached} {...size} paint={rowPaint.now} />
      <Icon sprite={parts.icon} x={92} y={66} size={104} />
      <Text label={parts.TitleLab} x={92} y={136} size={27} anchor="middle" max={150} strong />
      <Cells cells={parts.Rewards} item={<MarkedReward size={98} />} x={186} y={79} max={418} anchor="start" />
    </Box>
  );
}
