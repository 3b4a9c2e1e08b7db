/** Small signs that tell a state. They lie around x, y unless they say otherwise. */
import { type Ref, refs, Sprite } from '#engine';
import { getHeadBg } from '../utils/assetPaths';
import { FitContent } from './behaviour/FitContent';
import { Hop } from './behaviour/motions';
import { StarRow } from './behaviour/StarRow';
import { SMALLEST_LETTERS, splitWords, Text, Title, type Words } from './lettering';
import { color } from './palette';
import { Plate } from './panels';
import { type Anchor, At, Box, HStack, type Placed } from './place';
import { Icon, Layer } from './shapes';

/** The width and height of a frame by which its children are placed, whatever its real size. */
export const CELL = 124;
const FRAME_PICTURE = 164;

type Sign = Omit<Placed, 'children'> & Words & { size?: number };

/** Marks something new, and hops every few seconds. */
export function RedDot({ children, ...at }: Placed) {
  return (
    <At name="red" {...at}>
      <Icon path="images/kit/dot" size={34}>
        <Hop />
      </Icon>
      {children}
    </At>
  );
}

export function Stars({ count, of, size = 26, row, ...at }: Placed & StarsOptions) {
  const stars = refs(Sprite, 5);
  return (
    <At name="stars" {...at}>
      {stars.map((star) => (
        <Icon sprite={star} size={size / 0.76} />
      ))}
      <StarRow ref={row} count={count} of={of} step={size * 0.86} stars={stars} />
    </At>
  );
}
interface StarsOptions {
  count?: number;
  of?: number;
  size?: number;
  row?: Ref<StarRow>;
}

/**
 * A level on a violet plate. x, y is its upper left corner; with anchor "middle", the middle of its upper edge.
 * Letters that are large for the plate's size take their room from its padding.
 */
export function LevelTag(props: Sign & { anchor?: Anchor; letters?: number; minWidth?: number }) {
  const [
    words,
    { size = 26, letters = Math.max(SMALLEST_LETTERS, size * 0.86), anchor = 'start', x = 0, y = 0, ...at },
  ] = splitWords(props);
  const look = { paint: '#5b3a8e', radius: size * 0.5, cutY: 4, width: 4 };
  const place = { x: anchor === 'start' ? x + 2 : x, y: y + 2 + size * 0.65, anchor };
  return (
    <Plate h={size * 1.3} padding={size * 1.34 - letters} minWidth={size * 1.5} look={look} {...at} {...place}>
      <Title {...words} y={-1} size={letters} edge={0.16} drop={0} />
    </Plate>
  );
}

/** A word on a small coloured plate: "New", "Ending soon". */
export function Tag(props: Sign & { paint?: string; max?: number; anchor?: Anchor }) {
  const [words, { size = 22, paint = color.red, max, ...at }] = splitWords(props);
  return (
    <Plate {...at} h={Math.max(30, size * 1.25)} padding={9} look={{ paint, radius: 13, cutY: 4, width: 4 }}>
      <Text {...words} y={-1} size={size} paint={color.white} anchor="middle" max={max} strong />
    </Plate>
  );
}

/** Words on a dark plate; `rich` for green values. */
export function Note(props: Sign & { rich?: boolean; max?: number }) {
  const [words, { size = 26, rich, max = 660, ...at }] = splitWords(props);
  return (
    <Plate {...at} h={size * 1.8} padding={size * 0.9} alpha={0.82}>
      <Text {...words} size={size} paint={color.paper} anchor="middle" max={max} rich={rich} strong />
    </Plate>
  );
}

/** A stamp in the place where the button was, once a reward has been claimed. */
export function Stamp(props: Sign) {
  const [words, { size = 27, ...at }] = splitWords({ text: 'TASK_RECEIVED', ...props });
  const paint = '#d8553f';
  const title = <Title {...words} size={size} paint={paint} edge={0} drop={0} />;
  return (
    <At turn={-8} {...at} width={size * 2} height={size * 1.88}>
      <Layer paint={paint} radius={size * 0.45} line={size * 0.18} />
      {title}
      <FitContent content={title} padding={size * 0.6} />
    </At>
  );
}

/** For what the player already has: a tick and a word in place of the button. */
export function DoneMark(props: Sign) {
  const [words, { size = 25, ...at }] = splitWords(props);
  return (
    <HStack {...at} gap={size * 0.15}>
      <Icon icon="check" y={-1} size={size * 1.3} />
      <Text {...words} size={size} paint={color.enough} strong />
    </HStack>
  );
}

/** Camps are numbered from 1 to 4. */
export const campPath = (camp: number) => `images/kit/camp-${camp}`;
/** Classes are numbered from 1 to 4. */
export const classPath = (heroType: number) => `images/kit/class-${heroType}`;
/** The window's line and the ornaments of a frame, to be laid over a head. */
export const frameTopPath = (quality: number) => `images/kit/frameTop-${quality}`;

export interface FrameProps extends Placed {
  size?: number;
  /** 0 is the grey frame. */
  q?: number;
  sprite?: Ref<Sprite>;
}

/** A quality frame with its corner at x, y. Whatever its size, children are placed as in one of 124 × 124. */
export function Frame({ size = CELL, q = 1, sprite, children, ...at }: FrameProps) {
  return (
    <Box {...at} w={size} h={size}>
      <Box w={CELL} h={CELL} scale={size / CELL}>
        <FrameLayer name="frame" path={q ? getHeadBg(q) : 'images/kit/frame-grey'} sprite={sprite} />
        {children}
      </Box>
    </Box>
  );
}

/** A picture with room around a frame for crown and studs. */
export function FrameLayer(props: Placed & { path?: string; sprite?: Ref<Sprite> }) {
  return <Icon {...props} x={CELL / 2} y={CELL / 2} size={FRAME_PICTURE} />;
}
