/** The rules of the guild, or those of its boss. */
import type { Label } from '#engine';
import { showRules } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';

export const GUILD_RULES = 1;
export const BOSS_RULES = 2;

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsHelpView: { type: number };
  }
}

export class CorpsHelpView extends ClosableView<{ type: number }> {
  rules: Label[] = [];

  override onOpen() {
    const key = this.data.type === GUILD_RULES ? 'LEGION_77' : 'LEGION_78';
    showRules(this.rules, () => i18n.t(key, { 1: Data.constConfig.corpsUnlockLevel }));
  }
}
