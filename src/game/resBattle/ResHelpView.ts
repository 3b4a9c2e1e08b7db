/** How the trials work. */
import { ClosableView } from '#game/module/ClosableView';

export class ResHelpView extends ClosableView {}
