/** The sheet of paper under funds and deals, with its tabs at the left and a host behind it. */
import { Component, Label, Layout, type Node, type Ref, ref, refs } from '#engine';
import { type HostFigure, HostFigurePart } from '#game/common/HostFigure';
import { lostHeight } from '#game/common/utils/nodes';
import {
  At,
  BalancedText,
  Choice,
  type Click,
  choose,
  color,
  Flat,
  FOOT_TOP,
  Icon,
  List,
  type ListProps,
  Paper,
  RedDot,
  Slab,
  Tappable,
} from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';

const RAIL = { top: 496, w: 138, first: 534, h: 104, gap: 5 };
/** The upper edge of the paper, the same on all pages of the market. */
export const PAPER_TOP = RAIL.top - 3;
/** The paper's height, which reaches the lower end of the tallest screen. */
const DEPTH = 1300;
export const SHEET = { left: 152, top: 516, w: 586 };

export class SideTabs extends Component {
  choices: Choice[] = [];
  dots: Node[] = [];
  /** Two captions per tab: one for when it is chosen, and one for when it is not. */
  captions: Label[] = [];

  choose(index: number) {
    choose(this.choices, index);
  }

  showTabs(areOpen: boolean[]) {
    for (const [i, { node }] of this.choices.entries()) node.active = areOpen[i];
  }

  showDots(areLit: boolean[]) {
    for (const [i, dot] of this.dots.entries()) dot.active = areLit[i];
  }

  rename(index: number, name: () => string) {
    for (const caption of this.captions.slice(index * 2, index * 2 + 2))
      i18nUtil.t(caption, 'COMMON_NULL', { 1: name });
  }
}

interface RailTabProps {
  name: string;
  mark: string;
  text: string;
  click: Click;
}

interface RailTabRefs {
  choice: Ref<Choice>;
  dot: Node;
  captions: Ref<Label>[];
}

export function MarketSheet({
  sideTabs,
  host,
  tabs,
}: {
  sideTabs: Ref<SideTabs>;
  host: Ref<HostFigure>;
  tabs: RailTabProps[];
}) {
  const [choices, dots] = [tabs.map(() => ref(Choice)), tabs.map(() => <RedDot x={120} y={16} active={false} />)];
  const captions = tabs.map(() => refs(Label, 2));
  const strip = (y: number, h: number, paint: string) => <Flat x={-5} y={y} w={205} h={h} paint={paint} radius={0} />;
  return (
    <>
      <HostFigurePart host={host} x={606} y={RAIL.top + 36} room={262} />
      {[strip(RAIL.top, DEPTH, color.plum), strip(RAIL.top, 9, '#8a62cf'), strip(RAIL.top - 4, 6, color.ink)]}
      <Paper name="sheet" x={RAIL.w} y={PAPER_TOP} w={660} h={DEPTH} />
      <At name="rail" x={RAIL.w / 2} y={RAIL.first} width={RAIL.w} anchorY={1}>
        <Layout type="column" gapY={RAIL.gap - lostHeight(8)} />
        <SideTabs ref={sideTabs} choices={choices} dots={dots} captions={captions.flat()} />
        {tabs.map((tab, i) => (
          <RailTab {...tab} choice={choices[i]} dot={dots[i]} captions={captions[i]} />
        ))}
      </At>
    </>
  );
}

/** The chosen tab looks like a part of the paper. */
function RailTab({ mark, text, choice, dot, captions, ...tab }: RailTabProps & RailTabRefs) {
  const caption = (label: Ref<Label>, paint: string) => (
    <BalancedText text={text} label={label} x={75} y={76} w={120} h={46} size={20} paint={paint} strong dense />
  );
  const on = (
    <At>
      <Slab x={6} y={3} w={140} h={RAIL.h - 6} radius={24} paint={color.paper} width={6} />
      <Flat x={112} y={0} w={31} h={RAIL.h} paint={color.ink} radius={0} />
      <Flat x={110} y={6} w={41} h={RAIL.h - 12} paint={color.paper} radius={0} />
      {caption(captions[0], color.ink)}
    </At>
  );
  const off = <At>{caption(captions[1], '#f0e4ff')}</At>;
  return (
    <Tappable {...tab} x={-RAIL.w / 2} w={RAIL.w} h={RAIL.h}>
      {[off, on]}
      <Icon icon={mark} x={73} y={32} size={50} />
      {dot}
      <Choice ref={choice} on={on} off={off} />
    </Tappable>
  );
}

/** A list of rows from `y` down to the page buttons. */
export function SheetList({ x = SHEET.left, y = SHEET.top, w = SHEET.w, ...list }: SheetListProps) {
  const top = y - 8;
  return <List {...list} x={x - 4} y={top} w={w + 8} h={FOOT_TOP - top} left={4} top={8} bottom={40} spacing={8} />;
}
type SheetListProps = Omit<ListProps, 'w' | 'h'> & { w?: number };
