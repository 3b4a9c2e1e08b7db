/**
 * A long text that scrolls. Each paragraph is a label of its own, and only those in sight are painted: all of a real
 * policy would take too much of a phone's memory.
 */
import { Label, Node, type Ref, ref, ScrollView } from '#engine';
import { Paragraph, Scroll, type Sized, Well } from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import { ExBaseList } from '#game/module/ExBaseList';

/** Matches a heading: a short line without punctuation at its end. */
const HEADING = /^.{0,32}[^\p{P}]$/u;

export const paragraphsOf = (text: string) => text.split('\n').flatMap((line) => line.trim() || []);

class ReadingParagraph extends BaseItem<string> {
  label!: Label;

  onData() {
    const isHeading = HEADING.test(this.data);
    this.label.bold = isHeading;
    this.label.fontSize = isHeading ? 29 : 25;
    this.label.string = this.data;
  }
}

export function Reading({ paragraphs, ...box }: Sized & { paragraphs: Ref<ExBaseList<string>> }) {
  const [label, scroll, content] = [ref(Label), ref(ScrollView), ref(Node)];
  const item = (
    <Paragraph name="paragraph" label={label} x={24} w={box.w - 56}>
      <ReadingParagraph label={label} />
    </Paragraph>
  );
  return (
    <Well {...box}>
      <node active={false}>{item}</node>
      <Scroll x={4} y={6} w={box.w - 8} h={box.h - 10} radius={20} scroll={scroll} content={content}>
        <ExBaseList
          ref={paragraphs}
          item={item}
          scrollView={scroll}
          content={content}
          spacing={16}
          top={20}
          bottom={24}
        />
      </Scroll>
    </Well>
  );
}
