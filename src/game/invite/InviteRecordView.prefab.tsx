/** The invited players in a list, over a button that invites more. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Dialog, List, Page, Well } from '#game/common/widgets';
import { GuestRow } from './InviteRecordItem';
import { InviteRecordView } from './InviteRecordView';

export default prefab(() => {
  const view = partsOf(InviteRecordView);
  return (
    <Page name="InviteRecordView">
      <InviteRecordView parts={view} />
      <Dialog w={650} h={810} title="ACCINVITE_5" close={[InviteRecordView, 'onClickClose']}>
        <Well x={32} y={70} w={586} h={572} />
        <List
          list={view.list}
          item={<GuestRow />}
          x={36}
          y={74}
          w={578}
          h={564}
          radius={20}
          top={10}
          bottom={10}
          spacing={8}
        />
        <CandyButton
          name="invite"
          x={155}
          y={662}
          size={[340, 104]}
          mark="addFriend"
          text="ACCINVITE_3"
          click={[InviteRecordView, 'onClickInvite']}
          main
        />
      </Dialog>
    </Page>
  );
});
