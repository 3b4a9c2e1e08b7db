/** The dialog that gives energy, with a tired climber. */
import { videoGiftPage } from '#game/common/videoGifts/videoGiftPage';
import { Figure } from '#game/common/widgets';
import { TowerEnergyView } from './TowerEnergyView';

export default videoGiftPage(TowerEnergyView, 'MINING_TIPS44', 'stamina', () => (
  <Figure who="stump" animation="idle_slow" x={290} y={30} scale={0.8} />
));
