/** A name that can be pressed, over a place in a picture. */
import { Button, Widget } from '#engine';
import { FitContent } from './behaviour/FitContent';
import type { Pressable } from './buttons';
import { splitWords, Text, type Words } from './lettering';
import { color, mix } from './palette';
import { At } from './place';
import { SlabLayers } from './shapes';
import { RedDot } from './signs';

/** As wide as its words, around x, y. */
export function Placard(props: Pressable & Words & { size?: number; paint?: string }) {
  const [words, { size = 28, paint = color.paper, click, button, dot, children, ...at }] = splitWords(props);
  const name = <Text {...words} y={-3} size={size} anchor="middle" strong />;
  return (
    <At {...at} width={size * 2} height={size * 2 - 4}>
      {click && <Button ref={button} click={click} />}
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
