/** One faint line in the lower left corner. It takes no touches. */
import { Label, prefab, ref } from '#engine';
import { Bottom, Caption, Page } from '#game/common/widgets';
import { UserIdView } from './UserIdView';

export default prefab(() => {
  const idLab = ref(Label);
  return (
    <Page name="UserIdView">
      <Bottom>
        <Caption name="idLab" label={idLab} x={8} y={1328} size={12} anchor="start" opacity={150} />
      </Bottom>
      <UserIdView idLab={idLab} />
    </Page>
  );
});
