/** The cells of the bag's three tabs. A cell without a record is an empty place. */
import type { Button, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CommonRewardItem } from '#game/common/cells';
import type { Pieces } from '#game/common/previews/PiecesBar';
import { getFragmentInfo } from '#game/data/goodsKey';
import { isArtifactNewShow } from '#game/data/lookups/artifacts';
import { updateData } from '#game/data/merge';
import type { BagRecord } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

export class BagRewardItem extends BaseItem<BagRecord | null> {
  icon!: CommonRewardItem;
  NullNode!: Node;
  button!: Button;

  onData() {
    const { data } = this;
    this.NullNode.active = !data;
    this.icon.node.active = Boolean(data);
    this.button.interactable = Boolean(data);
    if (data) this.icon.data = data;
  }

  onClickBtn() {
    if (!this.data) return;
    playClickSound();
    this.open({ ...this.data });
  }

  protected open(record: BagRecord) {
    UIView._ins.showView(ViewType.PreviewGoodsBag, LayerType.uiLayer, record);
  }
}

export class BagFragmentItem extends BagRewardItem {
  pieces!: Pieces;

  override onData() {
    super.onData();
    const { data } = this;
    this.pieces.node.active = Boolean(data && getFragmentInfo(data.icon));
    if (data) this.pieces.show(data);
  }
}

export class BagArtifactItem extends BagRewardItem {
  protected override open(record: BagRecord) {
    if (record.icon === CommonRewardItem.ArtifactHead) {
      UIView._ins.showView(ViewType.PreviewGoodsArtifact, LayerType.uiLayer, record);
      if (isArtifactNewShow(record.num)) markSeen(record.num);
    } else if (record.icon.includes('artifact')) {
      super.open(record);
    } else {
      UIView._ins.showView(ViewType.PreviewGoods, LayerType.uiLayer, record);
    }
  }
}

function markSeen(uuid: number) {
  Http._ins.postReq(ServerMsg.artifact_new, `id=${uuid}`, (answer) => {
    updateData(answer);
    EventCenter.dispatchEvent(EventConst.UPDATE_BAG_VIEW, answer);
  });
}
