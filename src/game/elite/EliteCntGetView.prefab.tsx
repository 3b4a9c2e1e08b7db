/** The dialog that gives tickets in return for a short video. */
import { videoGiftPage } from '#game/common/videoGifts/videoGiftPage';
import { Data } from '#game/data/Data';
import { EliteCntGetView } from './EliteCntGetView';

const offer = { text: 'Elite_22', values: { 1: () => String(Data.constConfig.videoChallengeNum) } };

export default videoGiftPage(EliteCntGetView, 'Elite_23', 'ticketElite', undefined, offer);
