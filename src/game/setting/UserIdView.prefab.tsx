/** One faint line in the upper left corner, where no screen has anything. It takes no touches. */
import { Label, prefab, ref } from '#engine';
import { BelowNotch, Caption, Page, Top } from '#game/common/widgets';
import { UserIdView } from './UserIdView';

export default prefab(() => {
  const idLab = ref(Label);
  return (
    <Page name="UserIdView">
      <Top>
        <BelowNotch />
        <Caption name="idLab" label={idLab} x={24} y={30} size={18} anchor="start" opacity={190} />
      </Top>
      <UserIdView idLab={idLab} />
    </Page>
  );
});
