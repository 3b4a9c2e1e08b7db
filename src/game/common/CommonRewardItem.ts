/** The icon of any kind of goods. Lists reuse it, so each record has to set every part. */
import type { Label, Node, Sprite } from '#engine';
import { getFragmentInfo, replacePrefix } from '#game/data/goodsKey';
import { isArtifactNewShow } from '#game/data/lookups/artifacts';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { ARTIFACT_HEAD, type GoodsLook, goodsLook, voucherOf } from './cells/goodsLook';
import type { PreviewGoodsClick } from './cells/PreviewGoodsClick';
import { getCampBg, getHeadImg, getOccu, getOccuBg } from './utils/assetPaths';
import type { GoodsEntry } from './utils/rewardLists';
import { CELL, frameTopPath, type StarRow } from './widgets';

export interface GoodsRecord extends GoodsEntry {
  /** In the bag: fragments hide their count, and red dot and "New" may show. */
  _isBag?: boolean;
  _isHideOccu?: boolean;
  _isHideBg?: boolean;
  _isGray?: boolean;
  /** A tap opens no preview. The icon itself ignores this: the cell that holds it reads it. */
  _isHideClick?: boolean;
}

/** The picture of a thing, above its count. A hero's head fills the frame instead. y goes up from the middle. */
const THING = { size: 84, y: 5 };
const COUNT = { y: -41, yOverStars: -31, width: 104, widthBesideShard: 76 };

export class CommonRewardItem extends BaseItem<GoodsRecord> {
  static readonly ArtifactHead = ARTIFACT_HEAD;

  Icon!: Sprite;
  Bg!: Sprite;
  frameTop!: Sprite;
  Qualitybg!: Sprite;
  Campbg!: Sprite;
  Occu!: Sprite;
  TimeNode!: Node;
  TimeLabel!: Label;
  Cnt!: Label;
  StarNode!: StarRow;
  FragmentTip!: Node;
  Redpoint!: Node;
  ClickGoods?: PreviewGoodsClick;
  ArtifactLvBg!: Node;
  ArtifactLv!: Label;
  ArtifactSkill!: Node;
  ArtifactSkillHero!: Sprite;
  ArtifactSkillTip!: Node;
  ArtNew!: Node;
  hoursKey!: string;

  private _isHideClick = false;

  get isHideClick() {
    return this._isHideClick;
  }
  set isHideClick(value: boolean) {
    this._isHideClick = value;
    if (this.ClickGoods) this.ClickGoods.isHideClick = value;
  }

  setCntNodeVisible(visible: boolean) {
    this.Cnt.node.active = visible;
  }

  onData() {
    const record = this.data;
    if (!record) return;
    record.icon = replacePrefix(record.icon);
    const { icon, num } = record;
    const look = goodsLook(icon, num);
    this.showPicture(look);
    this.showSigns(look);
    this.showCount(look);
    this.showArtifact(look);
    this.showMarks();
    if (this.ClickGoods) this.ClickGoods.data = { type: icon, num };
    this.node.grey = Boolean(record._isGray);
  }

  private showPicture({ picture, frame, headQuality }: GoodsLook) {
    const size = headQuality ? CELL : THING.size;
    this.Icon.path = picture;
    this.Icon.node.setSize(size, size);
    this.Icon.node.y = headQuality ? 0 : THING.y;
    this.Bg.path = frame;
    this.Bg.node.active = !this.data._isHideBg;
    this.frameTop.path = headQuality && !this.data._isHideBg ? frameTopPath(headQuality) : '';
  }

  private showSigns({ signs, stars = 0 }: GoodsLook) {
    const shown = this.data._isHideOccu ? undefined : signs;
    for (const badge of [this.Qualitybg, this.Occu, this.Campbg]) badge.node.active = shown !== undefined;
    if (shown) {
      this.Qualitybg.path = getOccuBg(shown.quality);
      this.Occu.path = getOccu(shown.heroType);
      this.Campbg.path = getCampBg(shown.campsite);
    }
    this.StarNode.count = stars;
  }

  private showCount({ stars }: GoodsLook) {
    const { icon, num, _isBag } = this.data;
    const isFragment = getFragmentInfo(icon) !== undefined;
    const { Cnt, FragmentTip } = this;
    Cnt.node.active = !(_isBag && isFragment);
    Cnt.maxWidth = isFragment ? COUNT.widthBesideShard : COUNT.width;
    Cnt.string = num === -1 ? '#' : num > 0 && icon !== ARTIFACT_HEAD ? formatNum(num) : '';
    Cnt.node.y = stars ? COUNT.yOverStars : COUNT.y;
    FragmentTip.active = isFragment;
    FragmentTip.y = Cnt.node.y + 2;
  }

  private showArtifact({ artifactLevel = 0, skillOf }: GoodsLook) {
    this.ArtifactLvBg.active = artifactLevel > 0;
    if (artifactLevel > 0) this.ArtifactLv.string = `+${artifactLevel}`;
    this.ArtifactSkill.active = Boolean(skillOf);
    this.ArtifactSkillTip.active = skillOf === 'unknown';
    this.ArtifactSkillHero.path = skillOf && skillOf !== 'unknown' ? getHeadImg(skillOf) : '';
  }

  private showMarks() {
    const { icon, num, _isBag = false } = this.data;
    const voucher = voucherOf(icon);
    this.TimeNode.active = voucher !== undefined;
    if (voucher) i18nUtil.t(this.TimeLabel, this.hoursKey, { 1: voucher.hours });
    const isArtifact = icon === ARTIFACT_HEAD;
    this.ArtNew.active = _isBag && isArtifact && isArtifactNewShow(num);
    const enough = _isBag && !isArtifact ? getGoodsInfoByType(icon)?.redType : 0;
    this.Redpoint.active = enough ? num >= enough : false;
  }
}
