/** The clouds that close and open between two chapters. */
import { prefab, ref, Skeleton } from '#engine';
import { At, Page } from '#game/common/widgets';
import { BarrierNextView } from './BarrierNextView';

export default prefab(() => {
  const spine = ref(Skeleton);
  return (
    <Page name="BarrierNextView">
      <BarrierNextView spine={spine} />
      <At name="clouds" x={375} y={667}>
        <Skeleton ref={spine} path="spine/ui/next_map" />
      </At>
    </Page>
  );
});
