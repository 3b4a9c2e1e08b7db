/** The dialog that gives stamina for a video. */

import { videoGiftPage } from '#game/common/videoGifts/videoGiftPage';
import { EnergyGetView } from './EnergyGetView';

export default videoGiftPage(EnergyGetView, 'MINING_TIPS44', 'stamina');
