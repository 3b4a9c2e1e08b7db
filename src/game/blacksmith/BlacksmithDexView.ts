/** The codex, a book of all wares that the player has forged. */

import { Data } from '#game/data/Data';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CodexGroup } from './codex/BlacksmithDexItem';
import { showBonus } from './state';

export class BlacksmithDexView extends ClosableView {
  list!: BaseList<CodexGroup>;

  private readonly asking = new RequestLock({ opensPage: true, asker: this });

  onOpen() {
    this.list.setDataProvider(groups());
  }

  registerEvent() {
    this.follow(['equipGot', 'illustrateRed'], this.redraw);
  }

  onClickBonus() {
    showBonus(this.asking, ServerMsg.smithy_illustrate_attr);
  }

  private redraw() {
    this.list.refreshItems(groups());
  }
}

function groups(): CodexGroup[] {
  const sets = Data.smithyIllustratedsConfig;
  const types = [...new Set(sets.map(({ type }) => type))].sort((a, b) => a - b);
  return types.map((type) => ({ type, sets: sets.filter((set) => set.type === type) }));
}
