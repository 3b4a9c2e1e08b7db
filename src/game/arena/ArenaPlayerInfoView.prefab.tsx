/** The card is shared, and so stands in `common`; only its key is the arena's. */
import { prefab } from '#engine';
import { ArenaPlayerInfoView, PlayerCardPage } from '#game/common/players';

export default prefab(() => (
  <PlayerCardPage name="ArenaPlayerInfoView" view={(fields) => <ArenaPlayerInfoView {...fields} />} />
));
