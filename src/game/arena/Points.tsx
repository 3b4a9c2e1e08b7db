/** A player's points before a fight, and in brackets those that he has won or lost in it. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { type Anchor, HStack, Icon, type Placed, Title } from '#game/common/widgets';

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
  const own = partsOf(Points);
  return (
    <HStack {...line} gap={5}>
      <Points ref={points} parts={own} />
      <Icon icon="trophy" size={42} />
      <Title name="points" label={own.before} size={30} />
      <Title name="change" label={own.change} size={28} />
    </HStack>
  );
}
