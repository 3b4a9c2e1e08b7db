/** A hero's head as a cell of its own. */
import { prefab } from '#engine';
import { HeroHead } from './cells/HeroHead';
import { CELL } from './widgets';

export default prefab(() => <HeroHead name="CommonHeroItem" x={-CELL / 2} y={-CELL / 2} />);
