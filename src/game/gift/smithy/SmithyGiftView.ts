/** The baker drops in when the smith has run out of bread. */
import { DailyDeal } from '#game/common/DailyDeal';

export class SmithyGiftView extends DailyDeal {}
