/** The statistics of two own teams. */
import { prefab, ref } from '#engine';
import { Dialog, Page, StarRow, Stars, Title } from '#game/common/widgets';
import { BattleResult2 } from './BattleResult2';
import { Leader, LeaderPart } from './stats/Leader';
import { LegendPart } from './stats/Legend';
import { StatColumn } from './stats/StatColumn';
import { HALF, TwoColumns } from './stats/TwoColumns';

export default prefab(() => {
  const [me, stars, first, second] = [ref(Leader), ref(StarRow), ref(StatColumn), ref(StatColumn)];
  return (
    <Page name="BattleResult2">
      <Dialog y={132} w={690} h={1100} title="BATTLEDATA_1" close={[BattleResult2, 'onClickClose']}>
        <LeaderPart leader={me} x={82} y={124} />
        <Stars row={stars} x={405} y={124} size={84} of={3} />
        <Title text="BATTLEDATA_7" x={26 + HALF / 2} y={280} size={34} paint="#bfe4ff" />
        <Title text="BATTLEDATA_8" x={664 - HALF / 2} y={280} size={34} paint="#bfe4ff" />
        <TwoColumns left={first} right={second} y={330} />
        <LegendPart x={345} y={188} />
      </Dialog>
      <BattleResult2 {...{ me, stars, first, second }} />
    </Page>
  );
});
