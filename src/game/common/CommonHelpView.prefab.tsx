/** A dialog with a scrolling text of rules. */
import { Label, Node, prefab, ref, ScrollView, Widget } from '#engine';
import { CommonHelpView } from './CommonHelpView';
import { Dialog, Page, Paragraph, Scroll, Well } from './widgets';

export default prefab(() => {
  const [title, descLab, panel, scroll] = [ref(Label), ref(Label), ref(Node), ref(ScrollView)];
  const text = (
    <Well w={556} h={470}>
      <Widget left={32} top={70} bottom={60} />
      <Scroll scroll={scroll} x={4} w={548} h={454} stretch={{ top: 8, bottom: 8 }}>
        <Paragraph label={descLab} x={24} y={34} w={500} size={27} />
      </Scroll>
    </Well>
  );
  return (
    <Page name="CommonHelpView">
      <CommonHelpView {...{ title, descLab, panel, scroll }} />
      <Dialog ref={panel} h={600} titleLabel={title} close={[CommonHelpView, 'onClickClose']} stretched={text} />
    </Page>
  );
});
