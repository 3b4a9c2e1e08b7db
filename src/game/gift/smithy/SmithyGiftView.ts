/** Offers the daily deal with bread when the player has none left to forge with. */
import { DailyDeal } from '#game/common/DailyDeal';

export class SmithyGiftView extends DailyDeal {}
