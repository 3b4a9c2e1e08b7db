/** A scrolling list in a field that is sunk into the paper. */
import { At, List, type ListProps, Well } from '#game/common/widgets';

/** How much narrower the rows are than the field around them. */
export const WELL_MARGINS = 24;

export function WellList({ x, y, w, h, ref, active, ...list }: ListProps) {
  return (
    <At ref={ref} active={active} x={x} y={y}>
      <Well w={w} h={h} />
      <List {...list} x={4} y={4} w={w - 8} h={h - 8} radius={20} top={10} bottom={10} spacing={8} />
    </At>
  );
}
