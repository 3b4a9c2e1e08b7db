/** The dialog behind a help button. */
import type { Label, Ref } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { Click } from './buttons';
import { Dialog } from './dialogs';
import { Paragraph, Text } from './lettering';
import { Scroll } from './lists';
import { Well } from './panels';
import { At } from './place';

const WELL = { x: 32, y: 70, w: 556 };
const SIZE = 27;

interface RulesProps {
  /** Text keys, or labels for code to fill. */
  rules: (string | Ref<Label>)[];
  step?: number;
  close: Click;
}

/** Numbered paragraphs, each with so much room. Those that a dialog cannot hold are scrolled to. */
export function RulesDialog({ rules, step = 122, close }: RulesProps) {
  const length = rules.length * step + 48;
  const h = Math.min(length, 900);
  return (
    <Dialog h={h + 130} title="COMMON_RULE_TITLE" close={close}>
      <Well {...WELL} h={h} />
      <Scroll {...WELL} h={h} length={length}>
        {rules.map((rule, index) => (
          <At y={42 + index * step}>
            <Text string={`${index + 1}.`} x={30} size={SIZE} strong />
            <Paragraph
              {...(typeof rule === 'string' ? { text: rule } : { label: rule })}
              x={62}
              w={470}
              h={step - 12}
              size={SIZE}
            />
          </At>
        ))}
      </Scroll>
    </Dialog>
  );
}

/** One text that holds all the rules, a line each, goes into the labels without its numbers, and follows the language. */
export function showRules(labels: Label[], text: () => string) {
  const ruleAt = (index: number) =>
    text()
      .split(/\n+/)
      [index]?.replace(/^\d+\.\s*/, '') ?? '';
  for (const [index, label] of labels.entries()) i18nUtil.t(label, 'COMMON_NULL', { 1: () => ruleAt(index) });
}
