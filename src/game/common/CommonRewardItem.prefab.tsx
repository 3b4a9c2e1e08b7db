/** Goods in their frame, as a cell of its own. */
import { prefab } from '#engine';
import { Goods } from './cells/Goods';
import { CELL } from './widgets';

export default prefab(() => <Goods name="CommonRewardItem" x={-CELL / 2} y={-CELL / 2} />);
