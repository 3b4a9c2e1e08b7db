/** The cards of what the golden fish has given, and the fish itself. */
import { prefab } from '#engine';
import { CARDS_BUNDLES, CardsPage } from '#game/common/festival/CardsPage';
import { GroundShadow, Picture } from '#game/common/widgets';
import { NewYearGetView } from './NewYearGetView';
import { PRAYING } from './NewYearWishView';

export const bundles = CARDS_BUNDLES;

export default prefab(() => (
  <CardsPage View={NewYearGetView} kind={PRAYING} paint="#7a3f9e" mark="wishStone">
    <GroundShadow r={96} />
    <Picture path="images/festival/well-granted" x={-105} y={-257} w={210} h={265} />
  </CardsPage>
));
