/** The rules of the boss board. */
import { ClosableView } from '#game/module/ClosableView';

export class NewYearBossHelpView extends ClosableView {}
