/** Five friends on the meadow, over a sheet with the two pages. */
import { partsOf, prefab } from '#engine';
import { DESK_TOP, Desk } from '#game/common/Desk';
import { Figure, Page, SlideIn } from '#game/common/widgets';
import { InvitePage } from './InviteNode';
import { InviteShareView } from './InviteShareView';
import { SharePage } from './ShareNode';

const FRIENDS = ['pepper', 'waddles', 'pail', 'hex', 'ribbit'];

export const bundles = ['scenery-meadow', 'icons-cells', 'icons-goods', 'icons-occasions'];

export default prefab(() => {
  const view = partsOf(InviteShareView);
  return (
    <Page name="InviteShareView">
      <InviteShareView parts={view} />
      <SlideIn />
      <Desk
        desk={view.desk}
        place="meadow"
        lift={DESK_TOP}
        back={[InviteShareView, 'onClickClose']}
        tabs={[
          { name: 'shareTab', text: 'COMMON_INVITE', w: 240, click: [InviteShareView, 'onClickToggle', '1'] },
          { name: 'inviteTab', text: 'ACCINVITE_1', w: 280, click: [InviteShareView, 'onClickToggle', '2'] },
        ]}
      >
        {FRIENDS.map((who, index) => (
          <Figure who={who} x={125 + index * 130} y={340} scale={0.58} shadow={46} flip={index > 2} />
        ))}
      </Desk>
      <SharePage page={view.sharePage} />
      <InvitePage page={view.invitePage} />
    </Page>
  );
});
