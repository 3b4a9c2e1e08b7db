import { Label, prefab, refs } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { TowerHelpView } from './TowerHelpView';

export default prefab(() => {
  const rules = refs(Label, 3);
  return (
    <Page name="TowerHelpView">
      <TowerHelpView rules={rules} />
      <RulesDialog rules={rules} close={[TowerHelpView, 'onClickClose']} />
    </Page>
  );
});
