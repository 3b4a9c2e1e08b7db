/** The editor of the defence, with the summit as its background. */
import { prefab } from '#engine';
import { DefencePage } from '#game/fight/defence/DefencePage';
import { PvpTroopView } from './PvpTroopView';

export const bundles = ['scenery-pinnacle'];

export default prefab(() => <DefencePage name="PvpTroopView" screen={PvpTroopView} place="pinnacle" />);
