/** A dialog with a scrolling text of rules, for `CommonHelpView` and the screens that extend it. */
import { partsOf, Widget } from '#engine';
import type { CommonHelpView } from './CommonHelpView';
import { Dialog, Page, Paragraph, Scroll, Well } from './widgets';

export function HelpPage({ name, View }: { name: string; View: typeof CommonHelpView }) {
  const view = partsOf(View);
  const text = (
    <Well w={556} h={470}>
      <Widget left={32} top={70} bottom={60} />
      <Scroll scroll={view.scroll} x={4} w={548} h={454} stretch={{ top: 8, bottom: 8 }}>
        <Paragraph label={view.descLab} x={24} y={34} w={500} size={27} />
      </Scroll>
    </Well>
  );
  return (
    <Page name={name}>
      <View parts={view} />
      <Dialog ref={view.panel} h={600} titleLabel={view.title} close={[View, 'onClickClose']} stretched={text} />
    </Page>
  );
}
