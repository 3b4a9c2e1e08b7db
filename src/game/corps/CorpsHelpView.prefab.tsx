/** One numbered text in a well. */
import { Label, prefab, ref } from '#engine';
import { Dialog, Page, Paragraph, Well } from '#game/common/widgets';
import { CorpsHelpView } from './CorpsHelpView';

export default prefab(() => {
  const descLab = ref(Label);
  return (
    <Page name="CorpsHelpView">
      <CorpsHelpView descLab={descLab} />
      <Dialog w={660} h={930} title="COMMON_RULE_TITLE" close={[CorpsHelpView, 'onClickClose']}>
        <Well x={32} y={70} w={596} h={800}>
          <Paragraph name="rules" label={descLab} x={28} y={42} w={540} h={756} size={27} />
        </Well>
      </Dialog>
    </Page>
  );
});
