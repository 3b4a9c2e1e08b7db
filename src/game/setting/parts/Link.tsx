/** Underlined words that lead to a text. */
import { Button, Widget } from '#engine';
import { type Click, Flat, type Placed, Text } from '#game/common/widgets';
import { FitContent } from '#game/common/widgets/behaviour/FitContent';
import { ANCHOR_X, type Anchor, At } from '#game/common/widgets/place';

const BLUE = '#2b6fc4';

interface LinkProps extends Placed {
  text: string;
  click: Click;
  size?: number;
  max: number;
  anchor?: Anchor;
}

/** A link, with `y` at the middle of its letters. The area for taps is larger than the letters. */
export function Link({ text, click, size = 24, max, anchor = 'middle', ...at }: LinkProps) {
  const words = <Text text={text} size={size} max={max} anchor="middle" paint={BLUE} strong />;
  return (
    <At {...at} width={size} height={64} anchorX={ANCHOR_X[anchor]}>
      <Button click={click} />
      {words}
      <Flat y={size * 0.64} w={size} h={2.5} paint={BLUE} radius={0}>
        <Widget left={8} right={8} />
      </Flat>
      <FitContent content={words} padding={8} />
    </At>
  );
}
