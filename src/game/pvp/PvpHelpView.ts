/** How the ladder works. */
import { ClosableView } from '#game/module/ClosableView';

export class PvpHelpView extends ClosableView {}
