/** A player's head in a golden ring, around x, y. */
import { Mask, type Ref, type Sprite } from '#engine';
import { At, color, Disc, Flat, Icon, light, type Placed, shade } from '../widgets';

interface RoundHeadProps extends Placed {
  sprite: Ref<Sprite>;
  size: number;
  /** The colour behind the head, which is shown in a pale tone. */
  paint?: string;
}

export function RoundHead({ sprite, size, paint = color.blue, ...at }: RoundHeadProps) {
  const rim = size / 2;
  const window = rim - 14;
  return (
    <At name="head" {...at}>
      <Disc r={rim - 0.5} paint={color.ink} />
      <Disc r={rim - 5.5} paint={shade(color.yellow)} />
      <Disc x={-1} y={-1} r={rim - 7} paint={color.yellow} />
      <Disc r={window} paint={light(paint, 0.45)} />
      <At width={window * 2} height={window * 2}>
        <Mask radius={window} />
        <Icon sprite={sprite} y={-1} size={window * 2.25} />
      </At>
      {/* A mask's edge is jagged: the line lies over it. */}
      <Flat x={-window} y={-window} w={2 * window} h={2 * window} radius={window} line={4.5} />
    </At>
  );
}
