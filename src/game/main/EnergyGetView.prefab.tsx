/** The dialog that gives stamina for a video. */
import { EnergyGetView } from './EnergyGetView';
import { videoGiftPage } from './videoGifts/videoGiftPage';

export default videoGiftPage(EnergyGetView, 'MINING_TIPS44', 'stamina');
