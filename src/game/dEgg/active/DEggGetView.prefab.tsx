/** The cards of what the reindeer has given, and the reindeer itself. */
import { prefab } from '#engine';
import { CARDS_BUNDLES, CardsPage } from '#game/common/festival/CardsPage';
import { GroundShadow, Picture } from '#game/common/widgets';
import { FEEDING } from './DEggDeerView';
import { DEggGetView } from './DEggGetView';

export const bundles = [...CARDS_BUNDLES, 'festival-snow'];

export default prefab(() => (
  <CardsPage View={DEggGetView} kind={FEEDING} paint="#2f7f78" mark="deerGrass">
    <GroundShadow y={-4} r={84} />
    <Picture path="images/festival/reindeer-fed" x={-120} y={-264} w={240} h={270} />
  </CardsPage>
));
