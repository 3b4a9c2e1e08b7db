/** A dialog with a scrolling text of rules, for `CommonHelpView` and the screens that are one by another name. */
import { Label, Node, ref, ScrollView, Widget } from '#engine';
import type { CommonHelpView } from './CommonHelpView';
import { Dialog, Page, Paragraph, Scroll, Well } from './widgets';

export function HelpPage({ name, View }: { name: string; View: typeof CommonHelpView }) {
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
    <Page name={name}>
      <View {...{ title, descLab, panel, scroll }} />
      <Dialog ref={panel} h={600} titleLabel={title} close={[View, 'onClickClose']} stretched={text} />
    </Page>
  );
}
