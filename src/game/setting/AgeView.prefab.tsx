/** The age notice. */
import { prefab, ref } from '#engine';
import { Dialog, Page } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { AgeView } from './AgeView';
import { Reading } from './notices/Reading';

export default prefab(() => {
  const paragraphs = ref(BaseContent);
  return (
    <Page name="AgeView">
      <Dialog title="AGE_TITLE" w={650} h={720} close={[AgeView, 'onClickClose']}>
        <Reading paragraphs={paragraphs} x={32} y={70} w={586} h={600} />
      </Dialog>
      <AgeView paragraphs={paragraphs} />
    </Page>
  );
});
