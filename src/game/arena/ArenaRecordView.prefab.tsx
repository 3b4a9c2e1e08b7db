/** The dialog with the list of past fights. If it is empty, a sleeping hero is shown. */
import { partsOf, prefab } from '#engine';
import { color, Dialog, Figure, List, Page, Text, Well } from '#game/common/widgets';
import { RecordRow } from './ArenaRecordItem';
import { ArenaRecordView } from './ArenaRecordView';

export default prefab(() => {
  const view = partsOf(ArenaRecordView);
  return (
    <Page name="ArenaRecordView">
      <ArenaRecordView parts={view} />
      <Dialog w={706} h={980} title="HERO_BUFF_270" close={[ArenaRecordView, 'onClickClose']}>
        <Text text="HERO_BUFF_269" x={353} y={76} size={25} anchor="middle" paint={color.muted} max={600} />
        <Well x={28} y={102} w={650} h={828} />
        <Figure name="nobody" ref={view.nobody} who="nap" x={353} y={640} shadow={90} active={false} />
        <List
          name="fights"
          list={view.RecordList}
          item={<RecordRow />}
          x={32}
          y={107}
          w={642}
          h={819}
          radius={20}
          top={11}
          bottom={11}
          spacing={10}
        />
      </Dialog>
    </Page>
  );
});
