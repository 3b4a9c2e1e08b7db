/** Shortens the collection room's wait by some minutes, for a video or for diamonds. */

import type { Label, Node, Sprite } from '#engine';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { claimByVideo } from '#game/common/videoClaim';
import { isVip } from '#game/data/lookups/purchases';
import { write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import type { ShownText } from '#game/i18n/wording';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { HasteDialog } from './shelves/HasteDialog';

interface TimeTipData {
  cost: string;
  costNum: number;
  desc: ShownText;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithTimeTipView: TimeTipData;
  }
}

export class BlacksmithTimeTipView extends HasteDialog<TimeTipData> {
  desc!: Label;
  coin!: Sprite;
  price!: Label;
  nor!: Node;
  vip!: Node;

  onOpen() {
    write(this.desc, this.data.desc);
    this.coin.path = getRwdPath(this.data.cost);
    this.price.string = formatNum(this.data.costNum);
    this.nor.active = !isVip();
    this.vip.active = isVip();
  }

  onClickFree() {
    if (this.request.locked) return;
    playClickSound();
    claimByVideo({ videoType: 'collection_upgrade' }, () =>
      this.send(ServerMsg.smithy_reduce_time, 'useVideo=true&type=2'),
    );
  }

  onClickPaid() {
    playClickSound();
    if (confirmPricesAreCurrent()) this.send(ServerMsg.smithy_reduce_time, 'useVideo=false&type=1');
  }
}
