/** The statistics of both sides. */
import { prefab, ref } from '#engine';
import { Dialog, Page } from '#game/common/widgets';
import { BattleResult1 } from './BattleResult1';
import { Leader, LeaderPart } from './stats/Leader';
import { LegendPart } from './stats/Legend';
import { StatColumn } from './stats/StatColumn';
import { TwoColumns } from './stats/TwoColumns';

export default prefab(() => {
  const [me, foe, mine, other] = [ref(Leader), ref(Leader), ref(StatColumn), ref(StatColumn)];
  return (
    <Page name="BattleResult1">
      <Dialog y={132} w={690} h={1092} title="BATTLEDATA_1" close={[BattleResult1, 'onClickClose']}>
        <LeaderPart leader={me} x={82} y={124} />
        <LeaderPart leader={foe} x={608} y={124} foe />
        <TwoColumns left={mine} right={other} y={318} />
        <LegendPart x={345} y={216} />
      </Dialog>
      <BattleResult1 {...{ me, foe, mine, other }} />
    </Page>
  );
});
