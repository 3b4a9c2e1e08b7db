/** One faint line in the upper left corner, where no screen has anything. It takes no touches. */
import { partsOf, prefab } from '#engine';
import { BelowNotch, Caption, Page, Top } from '#game/common/widgets';
import { UserIdView } from './UserIdView';

export default prefab(() => {
  const view = partsOf(UserIdView);
  return (
    <Page name="UserIdView">
      <Top>
        <BelowNotch />
        <Caption name="idLab" label={view.idLab} x={24} y={30} anchor="start" opacity={190} />
      </Top>
      <UserIdView parts={view} />
    </Page>
  );
});
