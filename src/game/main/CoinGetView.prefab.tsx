/** The dialog that gives gold for a video. */
import { CoinGetView } from './CoinGetView';
import { videoGiftPage } from './videoGifts/videoGiftPage';

export default videoGiftPage(CoinGetView, 'RES_GET_COIN', 'gold');
