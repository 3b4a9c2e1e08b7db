/** The daily deal with keys for the trials. */
import { DailyDeal } from '#game/common/DailyDeal';

export class ResBuyView extends DailyDeal {}
