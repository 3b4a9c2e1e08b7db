/** The player's side over the opponent's. */
import { prefab, refs } from '#engine';
import { Versus } from '#game/common/players';
import { Dialog, Page } from '#game/common/widgets';
import { ArenaRecordInfoItem, RecordSide } from './ArenaRecordInfoItem';
import { ArenaRecordInfoView } from './ArenaRecordInfoView';

export default prefab(() => {
  const [SelfItem, OtherItem] = refs(ArenaRecordInfoItem, 2);
  return (
    <Page name="ArenaRecordInfoView">
      <ArenaRecordInfoView {...{ SelfItem, OtherItem }} />
      <Dialog w={706} h={752} title="HERO_BUFF_270" close={[ArenaRecordInfoView, 'onClickClose']}>
        <RecordSide name="own" item={SelfItem} y={62} />
        <RecordSide name="other" item={OtherItem} y={392} isFoe />
        <Versus x={353} y={374} size={88} />
      </Dialog>
    </Page>
  );
});
