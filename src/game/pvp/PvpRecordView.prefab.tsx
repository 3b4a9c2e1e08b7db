/** The dialog with the list of past matches. If it is empty, a sleeping hero is shown. */
import { partsOf, prefab } from '#engine';
import { color, Dialog, Figure, List, Page, Text, Well } from '#game/common/widgets';
import { MatchRow } from './match/PvpRecordItem';
import { PvpRecordView } from './PvpRecordView';

export default prefab(() => {
  const view = partsOf(PvpRecordView);
  return (
    <Page name="PvpRecordView">
      <PvpRecordView parts={view} />
      <Dialog w={706} h={980} title="HERO_BUFF_270" close={[PvpRecordView, 'onClickClose']}>
        <Text text="HERO_BUFF_269" x={353} y={76} size={25} anchor="middle" paint={color.muted} />
        <Well x={28} y={102} w={650} h={828} />
        <Figure name="nobody" ref={view.nobody} who="nap" x={353} y={640} shadow={90} active={false} />
        <List
          list={view.RecordList}
          item={<MatchRow />}
          x={32}
          y={108}
          w={642}
          h={818}
          radius={20}
          top={10}
          bottom={10}
        />
      </Dialog>
    </Page>
  );
});
