/** How the treasure hunt works, and how likely each prize is. */
import { ClosableView } from '#game/module/ClosableView';

export class NationalDayLotteryHelpView extends ClosableView {}
