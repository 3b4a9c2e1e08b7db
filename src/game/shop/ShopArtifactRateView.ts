/** What the well may give, and how likely it is. */
import type { Label, Sprite } from '#engine';
import { getRwdBgPath, getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import type { WishRateRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';

export class ShopArtifactRateView extends ClosableView {
  listView!: BaseList<WishRateRow>;

  onOpen() {
    this.listView.setDataProvider(Data.artifactBoxesConfig);
  }
}

export class ShopArtifactRateItem extends BaseItem<WishRateRow> {
  bgNode!: Sprite;
  sprNode!: Sprite;
  descLab!: Label;
  weightLab!: Label;

  onData() {
    const { icon, describe, weight } = this.data;
    this.bgNode.path = getRwdBgPath(icon);
    this.sprNode.path = getRwdPath(icon);
    i18nUtil.t(this.descLab, describe);
    this.weightLab.string = weight;
  }
}
