/** Buttons. All of them have a thick lower edge, onto which the face sinks when it is pressed. */
import { Button, type Children, type Handler, Label, type Node, type Ref, ref, Sprite, type TouchEvent } from '#engine';
import { BelowMenu } from './behaviour/BelowMenu';
import { Candy } from './behaviour/Candy';
import { Pulse } from './behaviour/motions';
import { BUTTON_HEIGHTS, type ButtonPaint, nearest, ROUND_BUTTON_SIZES } from './kitSizes';
import { splitWords, Text, Title, type Words } from './lettering';
import { At, Box, HStack, type Placed } from './place';
import { GainTag, PriceTag } from './prices';
import { Backing, Icon, Layer } from './shapes';
import { RedDot } from './signs';

const SIZES = { large: [380, 116], medium: [270, 92], small: [176, 72], wide: [560, 116] } as const;

export type Click = Handler<TouchEvent>;

export interface Pressable extends Placed {
  /** Left out, no `Button` is added: give one of your own, such as a `TouchButton`, as a child. */
  click?: Click;
  button?: Ref<Button>;
  /** Adds a hidden red dot. */
  dot?: Ref<Node>;
}

interface CandyProps extends Pressable {
  paint?: ButtonPaint;
  /** To change the paint from code. */
  candy?: Ref<Candy>;
  /** The one main button of a screen, which slowly grows and shrinks. */
  main?: boolean;
  /** What else sinks with the face, placed from the button's corner. */
  face?: Children;
}

export interface CandyButtonProps extends CandyProps, Words {
  size?: keyof typeof SIZES | readonly [w: number, h: number];
  /** Set it for words that need two lines in some language. */
  textSize?: number;
  /** The width that the words shrink to. By default they keep well clear of the round ends. */
  max?: number;
  /** An icon before the words. */
  mark?: string;
  markSprite?: Ref<Sprite>;
  /** Stands small under the words. */
  note?: Words;
}

export function CandyButton(props: CandyButtonProps) {
  const [words, { size = 'medium', textSize, max, mark, markSprite, note, face, ...candy }] = splitWords(props);
  const [w, h] = typeof size === 'string' ? SIZES[size] : size;
  const middle = (h - Math.round(h * 0.13)) / 2 + 1;
  const room = w - h * (w < h * 2.2 ? 0.62 : 0.72) - (mark ? h * 0.66 : 0);
  const title = words.label ?? ref(Label);
  const noteLabel = note?.label ?? ref(Label);
  const lettering = (
    <>
      <HStack x={w / 2} y={middle - (note ? h * 0.13 : 0)} gap={h * 0.06}>
        {mark !== undefined && <Icon name="mark" icon={mark} sprite={markSprite} size={h * 0.6} />}
        <Title {...words} label={title} size={textSize ?? h * (note ? 0.34 : 0.4)} max={max ?? room} />
      </HStack>
      {note && (
        <Text
          {...note}
          label={noteLabel}
          x={w / 2}
          y={middle + h * 0.21}
          size={h * 0.235}
          anchor="middle"
          max={w - 44}
          strong
        />
      )}
    </>
  );
  return <CandyBody {...candy} w={w} h={h} face={[lettering, face]} titles={[title]} notes={note ? [noteLabel] : []} />;
}

export interface PaidButtonProps extends CandyProps, Words {
  size?: readonly [w: number, h: number];
  mark: string;
  markSprite?: Ref<Sprite>;
  amount: Words;
}

/** A button that costs something: the amount stands on a dark plate, below the words or alone. */
export const PaidButton = (props: PaidButtonProps) => <AmountButton {...props} Tag={PriceTag} />;

/** A button that gives something: the amount stands behind a plus. It is always green. */
export const GainButton = (props: Omit<PaidButtonProps, 'paint'>) => (
  <AmountButton {...props} paint="green" Tag={GainTag} />
);

function AmountButton(props: PaidButtonProps & { Tag: typeof PriceTag }) {
  const [words, { size: [w, h] = [300, 112], mark, markSprite, amount, Tag, face, ...candy }] = splitWords(props);
  const hasWords = Object.values(words).some((one) => one !== undefined);
  const [title, sum] = [words.label ?? ref(Label), amount.label ?? ref(Label)];
  const place = hasWords ? { y: h * 0.62, h: h * 0.38 } : { y: h * 0.44, h: h * 0.56 };
  const lettering = (
    <>
      {hasWords && <Title {...words} label={title} x={w / 2} y={h * 0.26} size={h * 0.3} max={w - 44} />}
      <Tag {...amount} label={sum} {...place} x={w / 2} mark={mark} markSprite={markSprite} max={w - h} />
    </>
  );
  return <CandyBody {...candy} w={w} h={h} face={[lettering, face]} titles={hasWords ? [title, sum] : [sum]} />;
}

export function RoundButton({ mark, markSprite, size = 84, paint = 'blue', face, ...candy }: RoundButtonProps) {
  const sign = <Icon icon={mark} sprite={markSprite} x={size / 2} y={size / 2 - 2} size={size * 0.58} />;
  return <CandyBody {...candy} shape="round" paint={paint} w={size} h={size + 4} face={[sign, face]} />;
}
type RoundButtonProps = CandyProps & { mark: string; markSprite?: Ref<Sprite>; size?: number };

export const CloseButton = (props: Omit<RoundButtonProps, 'mark' | 'children'>) => (
  <RoundButton name="close" mark="cross" paint="red" size={72} {...props}>
    <BelowMenu />
  </RoundButton>
);

/** Makes any box tappable; it shrinks a little under the finger. */
export function Tappable({ click, button, dot, children, ...box }: Pressable & { w: number; h: number }) {
  return (
    <Box {...box}>
      {click && <Button ref={button} click={click} />}
      {children}
      {dot && <RedDot ref={dot} x={box.w - 9} y={9} active={false} />}
    </Box>
  );
}

/** The light round a button that is worth pressing; it takes the button's measures. */
export function Halo({ children, ...box }: Placed & { w: number; h: number }) {
  return (
    <Box {...box}>
      <Pulse fadeTo={130} swell={1.03} />
      <Layer paint="#fff3b0" radius={box.h * 0.46} line={10} insets={[-5, -5, -5, -5]} />
      <Layer paint="#ffe07a" radius={box.h * 0.54} line={5} alpha={0.55} insets={[-13, -13, -13, -13]} />
      {children}
    </Box>
  );
}

interface CandyBodyProps extends CandyProps {
  w: number;
  h: number;
  shape?: Candy['shape'];
  titles?: Ref<Label>[];
  notes?: Ref<Label>[];
}

function CandyBody({ shape = 'button', paint, candy, main, face, titles, notes, ...more }: CandyBodyProps) {
  const { click, button, dot, children, ...box } = more;
  const { w, h } = box;
  const isRound = shape === 'round';
  const drawnSize = isRound ? nearest(ROUND_BUTTON_SIZES, w) : nearest(BUTTON_HEIGHTS, h);
  const picture = ref(Sprite);
  const content = (
    <node>
      <At x={-w / 2} y={-h / 2}>
        {face}
      </At>
    </node>
  );
  const body = (
    <At x={w / 2} y={h / 2} width={w} height={h}>
      <Backing sprite={picture} scale={isRound ? 1 : h / drawnSize} />
      {content}
    </At>
  );
  const travel = (isRound ? 9 : h * 0.14) * 0.7;
  return (
    <Box {...box}>
      {click && <Button ref={button} click={click} transition="none" />}
      {body}
      {dot && <RedDot ref={dot} x={w - 12} y={8} active={false} />}
      {children}
      <Candy
        ref={candy}
        shape={shape}
        paint={paint}
        drawnSize={drawnSize}
        travel={travel}
        body={body}
        content={content}
        titles={titles}
        notes={notes}
        face={picture}
        breathes={main}
      />
    </Box>
  );
}
