/** The arena's key for the shared player card in `common`. */
import { prefab } from '#engine';
import { ArenaPlayerInfoView, PlayerCardPage } from '#game/common/players';

export default prefab(() => (
  <PlayerCardPage name="ArenaPlayerInfoView" view={(fields) => <ArenaPlayerInfoView {...fields} />} />
));
