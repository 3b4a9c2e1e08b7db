/** The points before a fight, and in brackets what came or went. */
import { Component, Label, type Ref, refs } from '#engine';
import { type Anchor, Icon, Line, type Placed, Title } from '#game/common/widgets';

const PAINT = { gain: '#bcff34', loss: '#ff4848' };

export class Points extends Component {
  before!: Label;
  change!: Label;

  show(before: number, change: number, { isGain } = { isGain: change >= 0 }) {
    this.before.string = String(before);
    this.change.string = `(${isGain ? '+' : ''}${change})`;
    this.change.color = isGain ? PAINT.gain : PAINT.loss;
  }
}

export function PointsLine({ points, ...line }: Placed & { points: Ref<Points>; anchor?: Anchor }) {
  const [before, change] = refs(Label, 2);
  return (
    <Line {...line} gap={5}>
      <Points ref={points} {...{ before, change }} />
      <Icon icon="trophy" size={42} />
      <Title name="points" label={before} size={30} />
      <Title name="change" label={change} size={28} />
    </Line>
  );
}
