import { prefab } from '#engine';
import { Page, RulesDialog } from '#game/common/widgets';
import { ArenaHelpView } from './ArenaHelpView';

const RULES = [256, 257, 258, 259, 260, 261, 262].map((number) => `HERO_BUFF_${number}`);

export default prefab(() => (
  <Page name="ArenaHelpView">
    <ArenaHelpView />
    <RulesDialog rules={RULES} step={120} close={[ArenaHelpView, 'onClickClose']} />
  </Page>
));
