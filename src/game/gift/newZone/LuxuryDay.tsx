/** A day of the luxury pack. The last is twice as wide. */
import { partsOf, type Ref } from '#engine';
import { EVENT_SHEET, MarkedReward } from '#game/common/events';
import { At, Box, CandyButton, Cells, type Click, Flat, Slab, Tappable, Title } from '#game/common/widgets';
import { PerksPageDrawItem } from '../perks/PerksPageDrawItem';

export const LUXURY_DAYS = 7;
const CELL = { w: 158, h: 246, gap: 15 };
const COLUMNS = 4;

interface LuxuryDayProps {
  index: number;
  item: Ref<PerksPageDrawItem>;
  click: Click;
}

export function LuxuryDay({ index, item, click }: LuxuryDayProps) {
  const parts = partsOf(PerksPageDrawItem);
  const isLast = index === LUXURY_DAYS - 1;
  const { h, gap } = CELL;
  const w = isLast ? 2 * CELL.w + gap : CELL.w;
  const x = EVENT_SHEET.left + (index % COLUMNS) * (CELL.w + gap);
  const y = 504 + Math.floor(index / COLUMNS) * (h + gap);
  const card = { w, h, radius: 26, cutY: 8, rim: 4 };
  return (
    <Box x={x} y={y} w={w} h={h}>
      <PerksPageDrawItem ref={item} parts={parts} />
      <Tappable name="card" w={w} h={h} click={click}>
        <Slab {...card} paint={isLast ? '#ffcf5c' : '#bfe0fb'} />
        <Title label={parts.dayLabel} x={w / 2} y={44} size={30} max={w - 24} />
      </Tappable>
      <At name="isReady" ref={parts.canGotMark}>
        <Flat x={-5} y={-5} w={w + 10} h={h + 10} radius={31} paint="#fff3a8" line={5} ink="#f08a1d" />
        <Slab {...card} paint="#ffe590" />
        <CandyButton
          name="claim"
          x={w / 2 - 66}
          y={16}
          size={[132, 56]}
          paint="green"
          text="COMMON_GET"
          click={click}
          main
        />
      </At>
      <Cells cells={parts.rewards} item={<MarkedReward size={118} />} x={w / 2} y={151} gap={12} max={w - 24} />
    </Box>
  );
}
