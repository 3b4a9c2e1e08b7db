/** The statistics of both sides. */
import { partsOf, prefab } from '#engine';
import { Dialog, Page } from '#game/common/widgets';
import { BattleResult1 } from './BattleResult1';
import { LeaderPart } from './stats/Leader';
import { LegendPart } from './stats/Legend';
import { TwoColumns } from './stats/TwoColumns';

export default prefab(() => {
  const own = partsOf(BattleResult1);
  return (
    <Page name="BattleResult1">
      <Dialog y={132} w={690} h={1092} title="BATTLEDATA_1" close={[BattleResult1, 'onClickClose']}>
        <LeaderPart leader={own.me} x={82} y={124} />
        <LeaderPart leader={own.foe} x={608} y={124} foe />
        <TwoColumns left={own.mine} right={own.other} y={318} />
        <LegendPart x={345} y={216} />
      </Dialog>
      <BattleResult1 parts={own} />
    </Page>
  );
});
