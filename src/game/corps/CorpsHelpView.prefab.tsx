import { Label, prefab, refs } from '#engine';
import { Dialog, Page, ruleColumn, Scroll, Well } from '#game/common/widgets';
import { CorpsHelpView } from './CorpsHelpView';

const WELL = { x: 32, y: 70, w: 596, h: 800 };
const RULES = 6;

export default prefab(() => {
  const rules = refs(Label, RULES);
  return (
    <Page name="CorpsHelpView">
      <CorpsHelpView rules={rules} />
      <Dialog w={660} h={930} title="COMMON_RULE_TITLE" close={[CorpsHelpView, 'onClickClose']}>
        <Well {...WELL} />
        <Scroll {...WELL} radius={20}>
          {ruleColumn(rules, WELL.h, { x: 66, w: 500 })}
        </Scroll>
      </Dialog>
    </Page>
  );
});
