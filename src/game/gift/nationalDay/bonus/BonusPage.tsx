/** Two rows of presents: for time online, and for the day's top-ups. */
import { Node, partsOf, type Ref, ref } from '#engine';
import { GoodsTip } from '#game/common/cells/GoodsTip';
import { EventTop } from '#game/common/events';
import {
  AboveHomeBar,
  At,
  Bar,
  Bottom,
  Cells,
  color,
  Icon,
  Page,
  Paper,
  Paragraph,
  type Placed,
  Slab,
  Title,
} from '#game/common/widgets';
import type { BaseContent } from '#game/module/BaseContent';
import { Invitation } from '../HolidayPage';
import { NationalPageType } from '../pages';
import { BonusCard, type BonusEntry, CARD } from './NationalDaySignItem';
import { NationalDaySignNode } from './NationalDaySignNode';
import { REWARD_POSITIONS } from './topUpBar';

const BAR = { x: 40, w: 646 };
/** The distance between cards, so that each stands at its mark on the bar. */
const PITCH = (BAR.w * (REWARD_POSITIONS[3] - REWARD_POSITIONS[0])) / 3;
const FIRST_CARD = BAR.x + BAR.w * REWARD_POSITIONS[0] - CARD.w / 2;

export function BonusPage(node: Placed) {
  const own = partsOf(NationalDaySignNode);
  return (
    <Page name="bonus" {...node}>
      <EventTop>
        <Invitation page={NationalPageType.Sign} who="waddles" time={own.RemainLab} note="activity_national18" />
      </EventTop>
      <Bottom>
        <AboveHomeBar />
        <Board y={446} h={354} mark="clock" title="activity_national19" text="activity_national20">
          <Cards y={122} cells={own.TimeRewards} kind="online" />
        </Board>
        <Board y={808} h={398} mark="moneyBox" title="activity_national23" text="activity_national24">
          <Cards y={170} cells={own.PayRewards} kind="topUp">
            <At x={BAR.x - FIRST_CARD} y={-46}>
              <Bar w={BAR.w} h={28} paint="yellow" bar={own.PayProgress} />
              <At ref={own.PayTipScore} y={14}>
                <Slab x={-34} y={-23} w={68} h={46} radius={20} paint={color.yellow} cutY={6} />
                <Title name="paid" label={own.PayTipScoreLab} y={-2} size={25} max={58} />
              </At>
            </At>
          </Cards>
        </Board>
      </Bottom>
      <GoodsTip goodsTip={own.tip} />
      <NationalDaySignNode parts={own} />
    </Page>
  );
}

function Board({
  y,
  h,
  mark,
  title,
  text,
  children,
}: Placed & { h: number; mark: string; title: string; text: string }) {
  return (
    <At x={12} y={y}>
      <Paper w={726} h={h} radius={40} />
      <Icon icon={mark} x={62} y={54} size={68} />
      <Title text={title} x={104} y={40} size={32} anchor="start" paint={color.ink} edge={0} drop={0} />
      <Paragraph text={text} x={104} y={73} w={596} h={54} size={21} paint={color.muted} />
      {children}
    </At>
  );
}

/**
 * A row of rewards under its bar. More than four are drawn smaller together with the bar, so that their marks still
 * fit.
 */
function Cards({
  y,
  cells,
  kind,
  children,
}: Placed & { cells: Ref<BaseContent<BonusEntry>>; kind: 'online' | 'topUp' }) {
  const whole = ref(Node);
  return (
    <At ref={whole} x={FIRST_CARD} y={y}>
      {children}
      <Cells
        cells={cells}
        item={<BonusCard kind={kind} />}
        y={CARD.h / 2}
        gap={PITCH - CARD.w}
        max={BAR.w + 20}
        whole={whole}
        anchor="start"
      />
    </At>
  );
}
