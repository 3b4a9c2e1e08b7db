/** The common fight screen. */
import { prefab } from '#engine';
import { FIGHT_BUNDLES, FightScreenPart } from '#game/fight/FightScreenPart';
import { EliteFightView } from './EliteFightView';

export const bundles = FIGHT_BUNDLES;

export default prefab(() => <FightScreenPart screen={EliteFightView} />);
