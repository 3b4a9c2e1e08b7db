/** The age notice. */
import { partsOf, prefab } from '#engine';
import { Dialog, Page } from '#game/common/widgets';
import { AgeView } from './AgeView';
import { Reading } from './notices/Reading';

export default prefab(() => {
  const view = partsOf(AgeView);
  return (
    <Page name="AgeView">
      <Dialog title="AGE_TITLE" w={650} h={720} close={[AgeView, 'onClickClose']}>
        <Reading paragraphs={view.paragraphs} x={32} y={70} w={586} h={600} />
      </Dialog>
      <AgeView parts={view} />
    </Page>
  );
});
