/** The fight screen of most modes. */
import { prefab } from '#engine';
import { FIGHT_BUNDLES, FightScreenPart } from '#game/fight/FightScreenPart';
import { FightView } from './FightView';

export const bundles = FIGHT_BUNDLES;

export default prefab(() => <FightScreenPart screen={FightView} />);
