/** The result of a failed forging. The scrap can only be sold, so there is no other way out. */
import { FreshWare } from './parts/FreshWare';

export class BlacksmithResult2View extends FreshWare {}
