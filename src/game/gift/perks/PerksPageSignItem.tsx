/** A week of the daily gifts. Its last day is the largest, and today stands out. */
import { partsOf, type Ref, refs } from '#engine';
import { Goods } from '#game/common/cells';
import { EVENT_SHEET } from '#game/common/events';
import { At, Bob, Box, color, Flat, Icon, Pulse, Row, Tag, Text } from '#game/common/widgets';
import type { DayRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { dayEntries, PerksPageDrawItem } from './PerksPageDrawItem';

export const WEEK = 7;
const SMALL = 90;

export interface WeekEntry {
  list: DayRow[];
  _day: number;
  _todayGot: number;
}

export class PerksPageSignItem extends BaseItem<WeekEntry> {
  days: PerksPageDrawItem[] = [];

  onData() {
    const { list, _day: Day, _todayGot: TodayGot } = this.data;
    const entries = dayEntries(list, { Day, TodayGot });
    for (const [k, cell] of this.days.entries()) {
      cell.node.active = k < entries.length;
      if (k < entries.length) cell.data = entries[k];
    }
  }
}

export function WeekRow() {
  const days = refs(PerksPageDrawItem, WEEK);
  return (
    <Row w={EVENT_SHEET.inner} h={334}>
      <PerksPageSignItem days={days} />
      {days.map((item, k) =>
        k < WEEK - 1 ? (
          <SignDay item={item} x={30 + (k % 3) * 142} y={36 + Math.floor(k / 3) * 160} size={SMALL} />
        ) : (
          <SignDay item={item} x={482} y={80} size={SMALL * 1.56} />
        ),
      )}
    </Row>
  );
}

function SignDay({ item, size, ...at }: { item: Ref<PerksPageDrawItem>; x: number; y: number; size: number }) {
  const parts = partsOf(PerksPageDrawItem);
  const radius = size * 0.17;
  return (
    <Box {...at} w={size} h={size}>
      <PerksPageDrawItem ref={item} parts={parts} />
      <Goods item={parts.reward} size={size} />
      <At name="isClaimed" ref={parts.gotMark}>
        <Flat x={2} y={2} w={size - 4} h={size - 4} radius={radius} paint={color.night} alpha={0.5} />
        <Icon icon="check" x={size / 2} y={size / 2 - 2} size={size * 0.7} />
      </At>
      <At name="isReady" ref={parts.canGotMark}>
        <Flat x={-4} y={-4} w={size + 8} h={size + 8} radius={radius + 4} line={5} ink="#f08a1d">
          <Pulse swell={1.04} />
        </Flat>
        <At x={size / 2} y={-17}>
          <Bob height={3} />
          <Tag text="JC_FL_11" max={110} />
        </At>
      </At>
      <Text
        label={parts.dayLabel}
        x={size / 2}
        y={size + 19}
        size={size > SMALL ? 28 : 23}
        anchor="middle"
        max={size + 44}
        strong
      />
    </Box>
  );
}
