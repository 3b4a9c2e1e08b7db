/** The statistics of two own teams. */
import { partsOf, prefab } from '#engine';
import { Dialog, Page, Stars, Title } from '#game/common/widgets';
import { BattleResult2 } from './BattleResult2';
import { LeaderPart } from './stats/Leader';
import { LegendPart } from './stats/Legend';
import { HALF, TwoColumns } from './stats/TwoColumns';

export default prefab(() => {
  const own = partsOf(BattleResult2);
  return (
    <Page name="BattleResult2">
      <Dialog y={132} w={690} h={1100} title="BATTLEDATA_1" close={[BattleResult2, 'onClickClose']}>
        <LeaderPart leader={own.me} x={82} y={124} />
        <Stars row={own.stars} x={405} y={124} size={84} of={3} />
        <Title text="BATTLEDATA_7" x={26 + HALF / 2} y={280} size={34} paint="#bfe4ff" />
        <Title text="BATTLEDATA_8" x={664 - HALF / 2} y={280} size={34} paint="#bfe4ff" />
        <TwoColumns left={own.first} right={own.second} y={330} />
        <LegendPart x={345} y={188} />
      </Dialog>
      <BattleResult2 parts={own} />
    </Page>
  );
});
