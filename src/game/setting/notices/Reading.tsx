/**
 * A long text that scrolls. Each paragraph is a label of its own, as a single label would exceed the largest texture.
 */
import { Label, Layout, type Ref, ref } from '#engine';
import { Paragraph, Scroll, type Sized, Well } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';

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

export function Reading({ paragraphs, ...box }: Sized & { paragraphs: Ref<BaseContent> }) {
  const label = ref(Label);
  const item = (
    <Paragraph name="paragraph" label={label} x={24} w={box.w - 56}>
      <ReadingParagraph label={label} />
    </Paragraph>
  );
  return (
    <Well {...box}>
      <node active={false}>{item}</node>
      <Scroll x={4} y={6} w={box.w - 8} h={box.h - 10} radius={20}>
        <Layout type="column" gapY={16} paddingTop={20} paddingBottom={24} />
        <BaseContent ref={paragraphs} item={item} />
      </Scroll>
    </Well>
  );
}
