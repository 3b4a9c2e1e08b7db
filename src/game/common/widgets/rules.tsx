/** The dialog behind a help button. */
import { Component, type Label, Layout, type Ref, ref } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { Click } from './buttons';
import { Dialog } from './dialogs';
import { Paragraph, Text } from './lettering';
import { Scroll } from './lists';
import { Well } from './panels';

const WELL = { x: 32, y: 70, w: 556 };
const SIZE = 27;
const LEAST_GAP = 22;

interface RulesProps {
  /** Text keys, or labels for code to fill. */
  rules: (string | Ref<Label>)[];
  /** The room of one paragraph with its gap, on average. */
  step?: number;
  close: Click;
}

interface RulesLook {
  x?: number;
  w?: number;
  size?: number;
  paint?: string;
}

/** Divides the free room evenly among the gaps between the paragraphs. */
class EvenGaps extends Component {
  layout!: Layout;
  room = 0;

  override lateUpdate() {
    const { children } = this.node;
    const used = children.reduce((sum, { height }) => sum + height, 0);
    const gap = Math.max(LEAST_GAP, (this.room - used) / (children.length + 1));
    Object.assign(this.layout, { gapY: gap, paddingTop: gap, paddingBottom: gap });
  }
}

/** Numbered paragraphs that fill `room` from above, as children of a box or a `Scroll`. */
export function ruleColumn(rules: RulesProps['rules'], room: number, look: RulesLook = {}) {
  const { x = 62, w = 470, size = SIZE, paint } = look;
  const layout = ref(Layout);
  return [
    <EvenGaps layout={layout} room={room} />,
    <Layout ref={layout} type="column" />,
    ...rules.map((rule, index) => (
      <Paragraph
        {...(typeof rule === 'string' ? { text: rule } : { label: rule })}
        x={x}
        w={w}
        size={size}
        paint={paint}
      >
        <Text string={`${index + 1}.`} x={-32} y={size * 0.64} size={size} paint={paint} strong />
      </Paragraph>
    )),
  ];
}

/** If the paragraphs do not fit into the dialog, they scroll. */
export function RulesDialog({ rules, step = 122, close }: RulesProps) {
  const length = rules.length * step + 48;
  const h = Math.min(length, 900);
  return (
    <Dialog h={h + 130} title="COMMON_RULE_TITLE" close={close}>
      <Well {...WELL} h={h} />
      <Scroll {...WELL} h={h}>
        {ruleColumn(rules, length)}
      </Scroll>
    </Dialog>
  );
}

/** Puts each line of a text into a label of its own, without the number that it begins with. Follows the language. */
export function showRules(labels: Label[], text: () => string) {
  const ruleAt = (index: number) =>
    text()
      .split(/\n+/)
      [index]?.replace(/^\d+\.\s*/, '') ?? '';
  for (const [index, label] of labels.entries()) i18nUtil.t(label, 'COMMON_NULL', { 1: () => ruleAt(index) });
}
