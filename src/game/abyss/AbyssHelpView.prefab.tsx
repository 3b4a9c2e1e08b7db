import { Label, prefab, refs } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { AbyssHelpView } from './AbyssHelpView';

export default prefab(() => {
  const rules = refs(Label, 3);
  return (
    <Page name="AbyssHelpView">
      <AbyssHelpView rules={rules} />
      <RulesDialog rules={rules} close={[AbyssHelpView, 'onClickClose']} />
    </Page>
  );
});
