/** One upgrade of a skill: yellow and ticked once it is unlocked. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { At, BalancedText, color, Icon, type Placed, Row } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';

export interface Upgrade {
  textKey: string;
  /** What it adds to the skill's first number. */
  gain: number;
  isUnlocked: boolean;
  /** The level that unlocks it; left out, the line doesn't say. */
  comesAt?: number;
}

export class UpgradeLine extends Component {
  unlocked!: Node;
  locked!: Node;
  text!: Label;

  show(upgrade?: Upgrade) {
    this.node.active = upgrade !== undefined;
    if (!upgrade) return;
    const { textKey, gain, isUnlocked, comesAt } = upgrade;
    const note = () =>
      comesAt ? `\n<color=${color.tooLittle}>${i18n.t('HERO_BUFF_429', { 1: comesAt })}</color>` : '';
    this.unlocked.active = isUnlocked;
    this.locked.active = !isUnlocked;
    this.text.color = isUnlocked ? color.ink : color.muted;
    write(this.text, () => i18n.t(textKey, { 1: gain }) + note());
  }
}

export function UpgradeRow({ line, w, ...at }: Placed & { line: Ref<UpgradeLine>; w: number }) {
  const own = partsOf(UpgradeLine);
  const ground = (node: Ref<Node>, paint: string, icon: string) => (
    <Row ref={node} w={w} h={118} paint={paint}>
      <Icon icon={icon} x={48} y={56} size={54} />
    </Row>
  );
  return (
    <At {...at}>
      <UpgradeLine ref={line} parts={own} />
      {ground(own.unlocked, '#fff0b8', 'check')}
      {ground(own.locked, '#eee0d6', 'lock')}
      <BalancedText label={own.text} x={90} y={56} w={w - 106} h={100} size={25} anchor="start" rich />
    </At>
  );
}
