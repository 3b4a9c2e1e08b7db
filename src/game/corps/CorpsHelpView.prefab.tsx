/** Numbered rules in a well, each as high as its text. */
import { Label, Layout, prefab, refs } from '#engine';
import { Dialog, Page, Paragraph, Scroll, Text, Well } from '#game/common/widgets';
import { CorpsHelpView } from './CorpsHelpView';

const WELL = { x: 32, y: 70, w: 596, h: 800 };
const RULES = 6;
const SIZE = 27;

export default prefab(() => {
  const rules = refs(Label, RULES);
  return (
    <Page name="CorpsHelpView">
      <CorpsHelpView rules={rules} />
      <Dialog w={660} h={930} title="COMMON_RULE_TITLE" close={[CorpsHelpView, 'onClickClose']}>
        <Well {...WELL} />
        <Scroll {...WELL} radius={20}>
          <Layout type="column" gapY={16} paddingTop={22} paddingBottom={22} />
          {rules.map((label, index) => (
            <Paragraph label={label} x={66} w={500} size={SIZE}>
              <Text string={`${index + 1}.`} x={-36} y={SIZE * 0.64} size={SIZE} strong />
            </Paragraph>
          ))}
        </Scroll>
      </Dialog>
    </Page>
  );
});
