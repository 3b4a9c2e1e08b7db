/** What the two dialogs have in common that shorten the collection room's wait. */

import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { ClosableView } from '#game/module/ClosableView';
import type { Endpoint } from '#game/network/endpoints';
import { RequestLock } from '#game/network/RequestLock';
import { raise, smithy } from '../state';

export class HasteDialog<TData = undefined> extends ClosableView<TData> {
  protected readonly request = new RequestLock();

  registerEvent() {
    // The tab behind it shows whether a request whose answer was lost has acted.
    this.listen(EventConst.STATE_RESYNCED, this.close);
    // The wait may have been shortened from a dialog that was closed before the answer.
    this.listen(EventConst.BLACKSMITH_SHELF_UPNODE_REFRESH, this.close);
    this.follow(['smithyShelfInfo'], () => smithy().smithyShelfInfo.upgradeTime === 0 && this.close());
  }

  protected send<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>) {
    this.request.postReq(url, body, (answer) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_SHELF_UPNODE_REFRESH);
    });
  }
}
