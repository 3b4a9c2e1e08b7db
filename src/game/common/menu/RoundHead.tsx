/** The player's head in a golden ring, around x, y. */
import { Mask, type Ref, type Sprite } from '#engine';
import { At, color, Disc, Icon, light, type Placed, shade } from '../widgets';

export function RoundHead({ sprite, size, ...at }: Placed & { sprite: Ref<Sprite>; size: number }) {
  const rim = size / 2;
  const window = rim - 14;
  return (
    <At name="head" {...at}>
      <Disc r={rim - 0.5} paint={color.ink} />
      <Disc r={rim - 5.5} paint={shade(color.yellow)} />
      <Disc x={-1} y={-1} r={rim - 7} paint={color.yellow} />
      <Disc r={window + 4} paint={color.ink} />
      <Disc r={window} paint={light(color.blue, 0.45)} />
      <At width={window * 2} height={window * 2}>
        <Mask radius={window} />
        <Icon sprite={sprite} y={-1} size={window * 2.25} />
      </At>
    </At>
  );
}
