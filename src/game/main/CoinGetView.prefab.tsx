/** The dialog that gives gold for a video. */

import { videoGiftPage } from '#game/common/videoGifts/videoGiftPage';
import { CoinGetView } from './CoinGetView';

export default videoGiftPage(CoinGetView, 'RES_GET_COIN', 'gold');
