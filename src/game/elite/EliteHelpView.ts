/** How the elite stages work. */
import { ClosableView } from '#game/module/ClosableView';

export class EliteHelpView extends ClosableView {}
