/** The player's side of a past fight, above the opponent's. */
import { partsOf, prefab } from '#engine';
import { Versus } from '#game/common/players';
import { Dialog, Page } from '#game/common/widgets';
import { RecordSide } from './ArenaRecordInfoItem';
import { ArenaRecordInfoView } from './ArenaRecordInfoView';

export default prefab(() => {
  const view = partsOf(ArenaRecordInfoView);
  return (
    <Page name="ArenaRecordInfoView">
      <ArenaRecordInfoView parts={view} />
      <Dialog w={706} h={752} title="HERO_BUFF_270" close={[ArenaRecordInfoView, 'onClickClose']}>
        <RecordSide name="own" item={view.SelfItem} y={62} />
        <RecordSide name="other" item={view.OtherItem} y={392} isFoe />
        <Versus x={353} y={374} size={88} />
      </Dialog>
    </Page>
  );
});
