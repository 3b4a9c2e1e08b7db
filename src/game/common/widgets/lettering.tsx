/** Text in the kit's styles. y is the middle of the letters. */
import { Label, Layout, Mask, Node, type Ref, RichText, ref, Sprite } from '#engine';
import { ComLocalizedSprite } from '#game/i18n/ComLocalizedSprite';
import { LocalizedLabel } from '#game/i18n/LocalizedLabel';
import type { TextValues } from '#game/i18n/wording';
import { color } from './palette';
import { ANCHOR_X, type Anchor, At, HStack, type Placed } from './place';
import { Flat } from './shapes';

/** What a widget says: a text key that follows the language, a fixed `string`, or whatever code puts into `label`. */
export interface Words {
  text?: string;
  values?: TextValues;
  string?: string;
  label?: Ref<Label>;
  /** A picture of the words, which stands in their place in simplified Chinese. */
  art?: string;
}

export interface LetteringProps extends Placed, Words {
  size?: number;
  paint?: string;
  anchor?: Anchor;
  /** The width that it shrinks to. */
  max?: number;
  /** Reads colour and outline tags. */
  rich?: boolean;
}

export interface TitleProps extends LetteringProps {
  ink?: string;
  /** The width of the outline's pen, and how far the outline hangs down, as shares of the letters' size. */
  edge?: number;
  drop?: number;
  bend?: number;
  /** With both, it breaks into lines and shrinks to fit that box. */
  w?: number;
  h?: number;
}

/** No letters should be smaller than this on the page. */
export const SMALLEST_LETTERS = 20;

type Style = Partial<Omit<Label, 'node'>>;
const ALIGN = { start: 'left', middle: 'center', end: 'right' } as const;

/** Splits a widget's attributes into its words and all others. */
export function splitWords<T extends Words>({ text, values, string, label, art, ...rest }: T) {
  return [{ text, values, string, label, art }, rest] as const;
}

/** Big lettering with an ink outline, around x. */
export function Title({ ink = color.ink, edge = 0.2, drop = 0.07, bend, w, h, size = 40, ...props }: TitleProps) {
  const outline = { outlineColor: ink, outlineWidth: (size * edge) / 2, outlineDrop: size * drop };
  const style = { font: 'title', lineSpacing: 1.12, bend, overflow: w ? 'shrink' : 'none', ...outline } as const;
  return (
    <Lettering {...props} size={size} paint={props.paint ?? color.white} style={style} box={{ width: w, height: h }} />
  );
}

/** Plain text, ink on paper, from x to the right. */
export function Text({ strong, anchor = 'start', ...props }: LetteringProps & { strong?: boolean }) {
  return <Lettering {...props} anchor={anchor} style={{ bold: strong }} />;
}

/** Small light lettering with an ink edge, over pictures; y is the middle of the first line. */
export function Caption({ size = 20, y = 0, ...props }: LetteringProps) {
  const style = { bold: true, lineSpacing: 0.98, outlineColor: color.ink, outlineWidth: size * 0.14 };
  const paint = props.paint ?? color.white;
  return <Lettering {...props} y={y - size * 0.49} size={size} paint={paint} style={style} box={{ anchorY: 1 }} />;
}

export interface ParagraphProps extends LetteringProps {
  w: number;
  /** It shrinks to this height; without one it grows. */
  h?: number;
  strong?: boolean;
}

/** Text broken into lines; y is the middle of the first line. */
export function Paragraph({ w, h, strong, size = 26, y = 0, anchor = 'start', ...props }: ParagraphProps) {
  const style = { bold: strong, overflow: h ? 'shrink' : 'grow', verticalAlign: 'top' } as const;
  const box = { width: w, height: h, anchorY: 1 };
  return <Lettering {...props} y={y - size * 0.64} size={size} anchor={anchor} style={style} box={box} />;
}

/** Text in lines of nearly equal length; y is the middle of the whole. `dense` lines need less height. */
export function BalancedText({ w, h, strong, dense, size = 27, ...props }: ParagraphProps & { dense?: boolean }) {
  const balanced = (props.anchor ?? 'middle') === 'middle';
  const spacing = dense && { lineSpacing: 1.1 };
  const style = { bold: strong, overflow: h ? 'shrink' : 'grow', balanced, ...spacing } as const;
  return <Lettering {...props} size={size} style={style} box={{ width: w, height: h }} />;
}

/** A heading on paper between two lines, around x. */
export function Heading({ w = 560, size = 27, ...props }: Placed & Words & { w?: number; size?: number }) {
  const [words, at] = splitWords(props);
  const rule = () => <Flat y={-2} w={w / 2} h={4} paint={color.paperEdge} radius={0} />;
  return (
    <At {...at} width={w} height={size * 2}>
      <Mask />
      <HStack gap={20}>
        {rule()}
        <Title {...words} size={size} paint={color.ink} edge={0} drop={0} max={w - 80} />
        {rule()}
      </HStack>
    </At>
  );
}

function Lettering(
  props: LetteringProps & { style: Style; box?: { width?: number; height?: number; anchorY?: number } },
) {
  const {
    text,
    values,
    string,
    art,
    label = art ? ref(Label) : undefined,
    size = 26,
    paint = color.ink,
    anchor = 'middle',
    ...more
  } = props;
  const { max, rich, style, box, children, ...at } = more;
  const Kind: typeof Label = rich ? RichText : Label;
  const letters = (place: Omit<Placed, 'children'>) => (
    <At {...place} {...box} anchorX={ANCHOR_X[anchor]}>
      <Kind {...style} ref={label} string={string} fontSize={size} color={paint} align={ALIGN[anchor]} maxWidth={max} />
      {text !== undefined && <LocalizedLabel textKey={text} values={values} />}
      {children}
    </At>
  );
  if (!art) return letters(at);
  const picture = ref(Node);
  return (
    <At {...at} anchorX={ANCHOR_X[anchor]}>
      <Layout type="row" />
      <ComLocalizedSprite localizedNode={picture} localizedLabel={label} />
      <At name="art" ref={picture} active={false}>
        <Sprite path={art} />
      </At>
      {letters({})}
    </At>
  );
}
