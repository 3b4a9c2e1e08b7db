/** The clouds that close and open between two chapters. */
import { partsOf, prefab, Skeleton } from '#engine';
import { At, Page } from '#game/common/widgets';
import { BarrierNextView } from './BarrierNextView';

export default prefab(() => {
  const view = partsOf(BarrierNextView);
  return (
    <Page name="BarrierNextView">
      <BarrierNextView parts={view} />
      <At name="clouds" x={375} y={667}>
        <Skeleton ref={view.spine} path="spine/ui/next_map" />
      </At>
    </Page>
  );
});
