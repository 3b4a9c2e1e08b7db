/** A long text to scroll through, over a button that closes it. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Dialog, Page } from '#game/common/widgets';
import { Reading } from './notices/Reading';
import { PrivacyView } from './PrivacyView';

export default prefab(() => {
  const view = partsOf(PrivacyView);
  return (
    <Page name="PrivacyView">
      <Dialog titleLabel={view.title} w={690} h={1124}>
        <Reading paragraphs={view.paragraphs} x={32} y={70} w={626} h={896} />
        <CandyButton
          name="close"
          x={155}
          y={984}
          size={[380, 100]}
          text="HERO_BUFF_143"
          click={[PrivacyView, 'onClickClose']}
        />
      </Dialog>
      <PrivacyView parts={view} />
    </Page>
  );
});
