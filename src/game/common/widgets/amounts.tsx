/** Bars, money, prices and times. */
import { type Label, Mask, partsOf, type Ref, type Sprite } from '#engine';
import { MaskProgress } from '#game/module/MaskProgress';
import { BarLook } from './behaviour/BarLook';
import { Countdown } from './behaviour/Countdown';
import { RollingNumber } from './behaviour/RollingNumber';
import { type Pressable, Tappable } from './buttons';
import { BAR_HEIGHTS, type BarPaint, nearest } from './kitSizes';
import { SMALLEST_LETTERS, splitWords, Text, Title, type TitleProps, type Words } from './lettering';
import { color } from './palette';
import { Plate } from './panels';
import { type Anchor, At, Box, HStack, type Placed, type Sized } from './place';
import { Backing, Flat, Icon } from './shapes';

export interface BarProps extends Sized, Words {
  paint?: BarPaint;
  share?: number;
  /** What has just been lost stays visible for a moment, in a pale tone. */
  ghost?: boolean;
  /** Set its `Progress`. */
  bar?: Ref<MaskProgress>;
  /** Set its `paint`. */
  look?: Ref<BarLook>;
}

export function Bar(props: BarProps) {
  const [words, { paint, share = 0, ghost, bar, look, children, ...box }] = splitWords(props);
  const { w, h } = box;
  const drawnHeight = nearest(BAR_HEIGHTS, h);
  const scale = h / drawnHeight;
  const own = partsOf(BarLook);
  const window = (path?: string, sprite?: Ref<Sprite>) => (
    <At y={h / 2} width={0} height={h} anchorX={0}>
      <Mask />
      <Box y={-h / 2} w={w} h={h}>
        <Backing path={path} sprite={sprite} scale={scale} />
      </Box>
    </At>
  );
  const paleRest = ghost ? window(`images/kit/bar-ghost-${drawnHeight}`) : undefined;
  const filled = window(undefined, own.picture);
  const edge = <Flat w={4} h={h} paint={color.ink} radius={0} />;
  const hasWords = Object.values(words).some((one) => one !== undefined);
  const letters = Math.max(SMALLEST_LETTERS, h * 0.62);
  return (
    <Box {...box}>
      <Backing path={`images/kit/bar-track-${drawnHeight}`} scale={scale} />
      {[paleRest, filled, edge]}
      {hasWords && <Title {...words} x={w / 2} y={h / 2} size={letters} edge={0.24} max={w - h} />}
      {children}
      <MaskProgress ref={bar} Mask={filled} Progress={share} />
      <BarLook
        ref={look}
        parts={own}
        paint={paint}
        drawnHeight={drawnHeight}
        filled={filled}
        edge={edge}
        ghost={paleRest}
      />
    </Box>
  );
}

export interface PillProps extends Pressable {
  mark: string;
  markSprite?: Ref<Sprite>;
  w?: number;
  /** Adds a plus. Only for a pill that leads to where the player gets more. */
  plus?: boolean;
  label?: Ref<Label>;
  rolling?: Ref<RollingNumber>;
  /** The opacity of its plate. */
  alpha?: number;
}

/** Money at the top of a screen, 56 high; the icon stands out at the left. */
export function Pill({
  mark,
  markSprite,
  w = 172,
  alpha = 0.82,
  plus,
  label,
  rolling,
  children,
  ...pressable
}: PillProps) {
  const amount = { x: w / 2 + (plus ? 6 : 14), y: 28, size: 25, max: w - (plus ? 104 : 84), edge: 0.12, drop: 0 };
  return (
    <Tappable {...pressable} w={w} h={56}>
      <Flat x={16} y={6} w={w - 16} h={44} paint={color.dusk} alpha={alpha} line={4} />
      <Title {...amount} name="amount" label={label}>
        {rolling && <RollingNumber ref={rolling} />}
      </Title>
      <Icon name="icon" icon={mark} sprite={markSprite} x={28} y={28} size={56} />
      {plus && <Icon name="plus" path="images/kit/plus" x={w - 22} y={28} size={40} />}
      {children}
    </Tappable>
  );
}

/** Icon and amount, around x. */
export function Price(props: Omit<TitleProps, 'w' | 'h'> & { mark: string }) {
  const [words, { mark, size = 26, paint, max, ink, edge, drop = 0, rich, bend, ...line }] = splitWords(props);
  return (
    <HStack {...line} gap={size * 0.12}>
      <Icon icon={mark} size={size * 1.6} />
      <Title {...words} size={size} paint={paint} max={max} ink={ink} edge={edge} drop={drop} rich={rich} bend={bend} />
    </HStack>
  );
}

/** An amount in outlined letters turns red when the player has too little. */
export function showPrice(label: Label, price: number | string, purse: { enough: boolean }) {
  label.string = String(price);
  label.color = purse.enough ? color.white : color.lack;
}

export interface TimeLeftProps extends Omit<Placed, 'children'>, Words {
  anchor?: Anchor;
  /** The words read colour tags. */
  rich?: boolean;
  /** The time itself: write into it, or let `countdown` run. */
  time?: Ref<Label>;
  countdown?: Ref<Countdown>;
}

/** A clock, words if there are any, and the time in yellow; y is its upper edge. */
export function TimeLeft(props: TimeLeftProps) {
  const [words, { anchor = 'start', rich, time, countdown, y = 0, ...at }] = splitWords(props);
  return (
    <Plate {...at} y={y + 23} h={46} padding={6} anchor={anchor}>
      <HStack gap={6}>
        <Icon icon="clock" size={40} />
        <Text {...words} size={25} paint={color.paper} rich={rich} strong />
        <Text name="time" label={time} size={25} paint="#ffd75e" strong>
          {countdown && <Countdown ref={countdown} />}
        </Text>
        <At width={10} />
      </HStack>
    </Plate>
  );
}
