import { prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Page } from '#game/common/widgets';

export default prefab(() => (
  <Page name="BattleView">
    <At x={375} y={667} zIndex={-1}>
      <Scenery place="map-1" />
    </At>
  </Page>
));
