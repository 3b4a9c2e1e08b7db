/** The levels of a pass along a line: each has a reward for everybody, and one for owners of the luxury track. */
import {
  type Children,
  Component,
  type ComponentProps,
  Label,
  Node,
  partsOf,
  type Ref,
  ref,
  refs,
  Sprite,
} from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import type { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { Prize, PrizeItem } from '../cells';
import type { GoodsEntry } from '../utils/rewardLists';
import { At, Box, type Click, color, Flat, List, RedDot, Slab, Tappable } from '../widgets';
import { LevelStar, starPath } from './LevelStar';

export const PASS_ROW = { w: 666, h: 240 };
const CARD = { w: 270, h: 204, cell: 136 };
/** The piece of the line above the first level, and how much of it is lit while no level is reached. */
const LEAD = { h: 50, unreached: 36 };

export interface PassStep {
  id: number;
  level: number;
  /** A track may have no reward at a level. */
  free?: GoodsEntry;
  paid?: GoodsEntry;
  _isGotFree: boolean;
  _isGotSp: boolean;
  /** The player's level. */
  _level: number;
  _isUnlock: boolean;
  _isLast: boolean;
}

export type PassTrack = 'free' | 'paid';

/** Whether a reward of this level waits to be taken. */
export const isWaiting = ({ level, free, paid, _isGotFree, _isGotSp, _level, _isUnlock }: PassStep) =>
  level <= _level && Boolean((free && !_isGotFree) || (paid && _isUnlock && !_isGotSp));

/** One level of the ladder. The item of each pass extends it and sends the claim. */
export class PassStepItem extends BaseItem<PassStep> {
  star!: Sprite;
  LvLab!: Label;
  ProgressNode!: Node;
  ProgressNodeBg!: Node;
  /** The free side comes first, here and in the other lists. */
  cards: Node[] = [];
  prizes: PrizeItem[] = [];
  waiting: Node[] = [];
  dimmed: Node[] = [];

  onData() {
    const { level, free, paid, _isGotFree, _isGotSp, _level, _isUnlock, _isLast } = this.data;
    const isReached = level <= _level;
    const open = isReached ? 'ready' : 'ahead';
    const states = [_isGotFree ? 'taken' : open, _isGotSp ? 'taken' : _isUnlock ? open : 'locked'] as const;
    this.node.name = `level${level}`;
    this.LvLab.string = String(level);
    this.star.path = starPath(isReached ? 'reached' : 'ahead');
    this.ProgressNodeBg.height = _isLast ? PASS_ROW.h / 2 : PASS_ROW.h;
    this.ProgressNode.active = isReached;
    this.ProgressNode.height = level === _level ? PASS_ROW.h / 2 : PASS_ROW.h;
    for (const [side, goods] of [free, paid].entries()) {
      this.cards[side].active = goods !== undefined;
      if (goods) this.prizes[side].data = { ...goods, state: states[side] };
      this.waiting[side].active = states[side] === 'ready';
      this.dimmed[side].active = !isReached;
    }
  }

  onClickGotFree() {
    playClickSound();
    const { level, free, _isGotFree, _level } = this.data;
    if (_isGotFree || level > _level) showPreviewGoods(free);
    else this.claim('free');
  }

  onClickGotSp() {
    playClickSound();
    const { level, paid, _isGotSp, _level } = this.data;
    if (_isGotSp || level > _level) showPreviewGoods(paid);
    else this.claim('paid');
  }

  /** Called for a reward that is reached and not taken, whether the luxury track is bought or not. */
  protected claim(_track: PassTrack) {}
}

export class PassLadder extends Component {
  list!: BaseList<PassStep>;
  lead!: Node;
  FirstProgress!: Node;

  /** Shows the first level with something to take, or else the player's own. */
  open(steps: PassStep[]) {
    this.list.setDataProvider(steps, true);
    this.list.content.addChild(this.lead).setPosition(0, 0);
    this.showLead(steps);
    const focus = steps.findIndex((step) => step.level === step._level || isWaiting(step));
    if (focus > 0) this.scheduleOnce(() => this.list.scrollToIndex(focus));
  }

  refresh(steps: PassStep[]) {
    this.list.refreshItems(steps);
    this.showLead(steps);
  }

  private showLead([first]: PassStep[]) {
    this.FirstProgress.height = first?._level > 0 ? LEAD.h : LEAD.unreached;
  }
}

const Strip = ({ w, paint, ...at }: { w: number; paint: string; x?: number; ref?: Ref<Node>; height: number }) => (
  <At {...at} width={w} anchorY={1} color={paint}>
    <Sprite path="images/kit/white" />
  </At>
);

interface PassListProps {
  ladder: Ref<PassLadder>;
  /** A `PassRow`. */
  item: Node;
  y: number;
  foot?: number;
}

/** From `y` down to `foot`, however tall the screen is. It goes directly into a `Page`, and needs the bundle "pass". */
export function PassList({ ladder, item, y, foot = 1334 }: PassListProps) {
  const own = partsOf(PassLadder);
  return (
    <List
      list={own.list}
      item={item}
      x={20}
      y={y}
      w={710}
      h={foot - y}
      left={22}
      top={LEAD.h}
      bottom={20}
      spacing={0}
      stretch={{ top: y, bottom: 1334 - foot }}
      fitsEdges
    >
      <PassLadder ref={ladder} parts={own} />
      <At ref={own.lead}>
        <Strip w={31} paint={color.ink} height={LEAD.h} />
        <Strip ref={own.FirstProgress} w={21} paint={color.yellow} height={LEAD.h} />
      </At>
    </List>
  );
}

interface PassRowProps {
  /** Gives the tag of the pass's own item: `item={(parts) => <MyItem {...parts} />}`. */
  item(parts: ComponentProps<PassStepItem>): Children;
  children?: Children;
}

export function PassRow({ item, children }: PassRowProps) {
  const [star, LvLab, prizes] = [ref(Sprite), ref(Label), refs(PrizeItem, 2)];
  const [ProgressNode, ProgressNodeBg] = refs(Node, 2);
  const [cards, waiting, dimmed] = [refs(Node, 2), refs(Node, 2), refs(Node, 2)];
  const { w, h } = PASS_ROW;
  const card = (side: number, name: string, paint: string, deep: string, click: Click) => (
    <Tappable
      name={name}
      ref={cards[side]}
      x={side * (w - CARD.w)}
      y={(h - CARD.h) / 2}
      w={CARD.w}
      h={CARD.h}
      click={click}
    >
      <Slab w={CARD.w} h={CARD.h} radius={30} paint={paint} deep={deep} cutY={9} width={3.5} ink="#94707a" />
      <Flat ref={dimmed[side]} w={CARD.w} h={CARD.h} radius={30} paint={color.night} alpha={0.1} />
      <Slab ref={waiting[side]} w={CARD.w} h={CARD.h} radius={30} paint="#ffe590" deep="#e8a53a" cutY={9}>
        <RedDot x={CARD.w - 12} y={12} />
      </Slab>
      <Prize item={prizes[side]} x={(CARD.w - CARD.cell) / 2} y={30} size={CARD.cell} preview={false} />
    </Tappable>
  );
  return (
    <Box w={w} h={h}>
      {item({ star, LvLab, ProgressNode, ProgressNodeBg, cards, prizes, waiting, dimmed })}
      <Strip ref={ProgressNodeBg} x={w / 2} w={31} paint={color.ink} height={h} />
      <Strip ref={ProgressNode} x={w / 2} w={21} paint={color.yellow} height={h} />
      {card(0, 'free', '#fffaf0', color.paperEdge, [PassStepItem, 'onClickGotFree'])}
      {card(1, 'luxury', '#e6d6ff', '#a98ad8', [PassStepItem, 'onClickGotSp'])}
      <LevelStar sprite={star} label={LvLab} x={w / 2} y={h / 2} size={100} />
      {children}
    </Box>
  );
}
