/** All props in a row, and the rules below them. */
import { Layout, prefab } from '#engine';
import { NYBossIconHead } from '#game/common/utils/boardCell';
import { Dialog, Icon, Page, Paragraph, Scroll, Well } from '#game/common/widgets';
import { NYGridType } from '#game/data/tables';
import { NewYearBossHelpView } from './NewYearBossHelpView';

export const bundles = ['island-board'];

const PROPS = Object.values(NYGridType).filter((kind) => kind !== NYGridType.Space);

export default prefab(() => (
  <Page name="NewYearBossHelpView">
    <NewYearBossHelpView />
    <Dialog w={660} h={960} title="COMMON_RULE_TITLE" close={[NewYearBossHelpView, 'onClickClose']}>
      {PROPS.map((kind, i) => (
        <Icon path={NYBossIconHead + kind} x={90 + i * 80} y={106} size={70} />
      ))}
      <Well x={32} y={168} w={596} h={752} />
      <Scroll x={36} y={174} w={588} h={740} radius={20}>
        <Layout type="column" paddingTop={18} paddingBottom={18} />
        <Paragraph text="CJ_HD30" x={22} w={544} size={26} />
      </Scroll>
    </Dialog>
  </Page>
));
