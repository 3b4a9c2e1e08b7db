/** How the month cards work. */
import { CommonHelpView, type HelpData } from '#game/common/CommonHelpView';

declare module '#game/module/ViewType' {
  interface ViewData {
    MCHelpView: HelpData;
  }
}

export class MCHelpView extends CommonHelpView {}
