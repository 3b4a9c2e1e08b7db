/** The shared player card of `common`, which the arena opens under a key of its own. */
import { prefab } from '#engine';
import { ArenaPlayerInfoView, PlayerCardPage } from '#game/common/players';

export default prefab(() => (
  <PlayerCardPage name="ArenaPlayerInfoView" view={(fields) => <ArenaPlayerInfoView {...fields} />} />
));
