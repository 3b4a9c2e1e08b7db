/** The statistics of the player's side, with its total damage. */
import { partsOf, prefab } from '#engine';
import { At, Dialog, Icon, Page, Title } from '#game/common/widgets';
import { BattleResult3 } from './BattleResult3';
import { LeaderPart } from './stats/Leader';
import { LegendPart } from './stats/Legend';
import { StatColumn } from './stats/StatColumn';

export default prefab(() => {
  const own = partsOf(BattleResult3);
  return (
    <Page name="BattleResult3">
      <Dialog y={152} w={650} h={1052} title="BATTLEDATA_1" close={[BattleResult3, 'onClickClose']}>
        <LeaderPart leader={own.me} x={92} y={128} />
        <Icon icon="sword" x={388} y={128} size={72} />
        <Title name="damage" label={own.damegeLab} x={436} y={128} size={56} anchor="start" paint="#ffd98a" max={168} />
        <At name="mine" x={40} y={282}>
          <StatColumn ref={own.mine} w={570} />
        </At>
        <LegendPart x={325} y={200} />
      </Dialog>
      <BattleResult3 parts={own} />
    </Page>
  );
});
