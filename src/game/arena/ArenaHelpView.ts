/** How the arena works. */
import { ClosableView } from '#game/module/ClosableView';

export class ArenaHelpView extends ClosableView {}
