/** Tabs at the foot of the screen, where the thumb is, for the pages of one place. */
import type { Button, Label, Node, Ref, Sprite } from '#engine';
import { Choice } from './behaviour/Choice';
import { type Click, Tappable } from './buttons';
import { BalancedText } from './lettering';
import { color } from './palette';
import { Deck } from './panels';
import { At, type Placed } from './place';
import { Flat, Icon, Slab } from './shapes';
import { RedDot } from './signs';

/** Where the tabs begin on the page. */
export const FOOT_TOP = 1216;
const HEIGHT = 1334 - FOOT_TOP;

export interface FootTabProps extends Placed {
  mark: string;
  text?: string;
  click: Click;
  choice: Ref<Choice>;
  /** Adds a hidden red dot. */
  dot?: Ref<Node>;
  /** Adds a hidden lock. */
  lock?: Ref<Node>;
  /** Two of each, for the chosen and the plain look of the tab. Code sets their pictures and texts. */
  marks?: Ref<Sprite>[];
  captions?: Ref<Label>[];
  button?: Ref<Button>;
}

/** The deck with its tabs, all of one width. Put it into `Bottom`, and call `choose`. */
export function FootTabs({ tabs, deep, rim }: { tabs: FootTabProps[]; deep?: string; rim?: string }) {
  const w = 750 / tabs.length;
  return (
    <At name="footTabs">
      <Deck y={FOOT_TOP} deep={deep} rim={rim} />
      {tabs.map((tab, i) => (
        <FootTab {...tab} x={i * w} y={FOOT_TOP} w={w} />
      ))}
    </At>
  );
}

/** The chosen tab is raised, and looks like paper. */
export function FootTab(props: FootTabProps & { w: number }) {
  const { mark, text, choice, dot, lock, w, marks, captions, children, ...box } = props;
  const caption = (paint: string, label?: Ref<Label>) => (
    <BalancedText
      text={text}
      label={label}
      x={w / 2}
      y={86}
      w={w - 16}
      h={46}
      size={w > 160 ? 24 : 20}
      paint={paint}
      strong
      dense
    />
  );
  const on = (
    <At>
      <Slab x={4} y={-30} w={w - 8} h={220} radius={30} paint={color.paper} width={6} rim={5} />
      <Icon icon={mark} sprite={marks?.[0]} x={w / 2} y={22} size={80} />
      {caption(color.ink, captions?.[0])}
    </At>
  );
  const off = (
    <At>
      <Flat x={-2} y={26} w={4} h={70} paint={color.ink} alpha={0.35} radius={0} />
      <Icon icon={mark} sprite={marks?.[1]} x={w / 2} y={40} size={62} />
      {caption('#fbf3ff', captions?.[1])}
    </At>
  );
  return (
    <Tappable {...box} w={w} h={HEIGHT}>
      {[off, on]}
      {lock && <Icon ref={lock} icon="lock" x={w / 2 + 26} y={54} size={36} active={false} />}
      {dot && <RedDot ref={dot} x={w / 2 + 36} y={10} active={false} />}
      {children}
      <Choice ref={choice} on={on} off={off} />
    </Tappable>
  );
}
