/** The amounts on buttons: what the player pays, and what he gets. Each of the two looks the same everywhere. */
import { type Node, type Ref, ref, Sprite } from '#engine';
import { FitContent } from './behaviour/FitContent';
import { PricePlate } from './behaviour/PricePlate';
import { splitWords, Title, type Words } from './lettering';
import { color } from './palette';
import { At, HStack, type Placed } from './place';
import { Icon, Layer } from './shapes';

interface AmountProps extends Omit<Placed, 'children'>, Words {
  h: number;
  mark: string;
  markSprite?: Ref<Sprite>;
  max?: number;
}

/** What the player pays. It stands on a dark plate, like his money at the top of the screen. */
export function PriceTag(props: AmountProps) {
  const [words, { h, mark, markSprite = ref(Sprite), max, ...at }] = splitWords(props);
  const plate: Node = <Layer paint={color.dusk} radius={h / 2} alpha={0.8} />;
  const content: Node = (
    <HStack gap={h * 0.1}>
      <Icon icon={mark} sprite={markSprite} size={h * 1.12} />
      <Title {...words} size={h * 0.76} edge={0.16} drop={0} max={max} />
    </HStack>
  );
  return (
    <At name="price" {...at} height={h}>
      <PricePlate plate={plate} mark={markSprite} />
      {plate}
      {content}
      <FitContent content={content} padding={h * 0.3} />
    </At>
  );
}

/** What the player gets. It stands behind a plus. */
export function GainTag(props: AmountProps) {
  const [words, { h, mark, markSprite, max, ...at }] = splitWords(props);
  return (
    <HStack name="gain" {...at} gap={h * 0.08}>
      <Icon icon="plus" size={h * 0.7} />
      <Icon icon={mark} sprite={markSprite} size={h * 1.2} />
      <Title {...words} size={h * 0.84} edge={0.18} max={max} />
    </HStack>
  );
}
