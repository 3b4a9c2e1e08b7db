/** Two troops side by side on a panel that is 690 wide, their bars facing each other. */
import type { Ref } from '#engine';
import { At } from '#game/common/widgets';
import { StatColumn } from './StatColumn';

export const HALF = 309;

export function TwoColumns({ left, right, y }: { left: Ref<StatColumn>; right: Ref<StatColumn>; y: number }) {
  return (
    <>
      <At name="mine" x={26} y={y}>
        <StatColumn ref={left} w={HALF} />
      </At>
      <At name="other" x={355} y={y}>
        <StatColumn ref={right} w={HALF} mirrored />
      </At>
    </>
  );
}
