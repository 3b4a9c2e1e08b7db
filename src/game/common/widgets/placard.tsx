/** A name over a place in a picture. */
import { type Node, type Ref, Widget } from '#engine';
import { FitContent } from './behaviour/FitContent';
import { splitWords, Text, type Words } from './lettering';
import { color, mix } from './palette';
import { At, type Placed } from './place';
import { SlabLayers } from './shapes';
import { RedDot } from './signs';

/** As wide as its words, around x, y. */
export function Placard(props: Placed & Words & { size?: number; paint?: string; dot?: Ref<Node> }) {
  const [words, { size = 28, paint = color.paper, dot, children, ...at }] = splitWords(props);
  const name = <Text {...words} y={-3} size={size} anchor="middle" strong />;
  return (
    <At {...at} width={size * 2} height={size * 2 - 4}>
      <SlabLayers paint={paint} radius={size * 0.8} cutY={8} deep={mix(paint, '#a5602c', 0.62)} rim={4} />
      {name}
      <FitContent content={name} padding={22} />
      {dot && (
        <RedDot ref={dot} y={7 - size} active={false}>
          <Widget right={6} />
        </RedDot>
      )}
      {children}
    </At>
  );
}
