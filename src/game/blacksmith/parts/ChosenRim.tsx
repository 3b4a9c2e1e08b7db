/** The golden rim around a chosen cell. It takes the cell's size. */
import { At, color, Flat, type Placed } from '#game/common/widgets';

export function ChosenRim({ w, h, radius, ...at }: Placed & { w: number; h: number; radius: number }) {
  const box = { x: -3, y: -3, w: w + 6, h: h + 6, radius };
  return (
    <At name="chosen" {...at}>
      <Flat {...box} line={14} />
      <Flat {...box} line={7} ink={color.yellow} />
    </At>
  );
}
