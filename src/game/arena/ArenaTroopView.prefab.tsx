/** The editor of the defence, with the arena as its background. */
import { prefab } from '#engine';
import { DefencePage } from '#game/fight/defence/DefencePage';
import { ArenaTroopView } from './ArenaTroopView';

export const bundles = ['scenery-arena'];

export default prefab(() => <DefencePage name="ArenaTroopView" screen={ArenaTroopView} place="arena" />);
