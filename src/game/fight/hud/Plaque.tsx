/** What a fight is about, on a sign that hangs from the score board until it begins. Put it into a `Top`. */
import { At, Flat, type Placed, Slab, Title, type Words } from '#game/common/widgets';

const WIDTH = 268;
const HOOKS = [34, 234];

export function Plaque({ paint, lines = 1, active, ref, ...words }: Words & PlaqueLook) {
  const h = 28 + 34 * lines;
  return (
    <At name="plaque" x={375 - WIDTH / 2} y={146} active={active} ref={ref}>
      {HOOKS.map((x) => (
        <Flat x={x - 3} w={7} h={22} paint="#6b4460" />
      ))}
      <Slab x={2} y={14} w={WIDTH - 4} h={h} radius={26} paint={paint} cut={0} cutY={8} rim={4} />
      <Title {...words} x={WIDTH / 2} y={11 + h / 2} w={WIDTH - 28} h={h - 16} size={28} />
    </At>
  );
}

interface PlaqueLook extends Pick<Placed, 'active' | 'ref'> {
  paint: string;
  lines?: number;
  rich?: boolean;
}
