/** One hero as a square head with level, camp, class, equipment and stars. It takes no taps of its own. */
import type { Label, Node, Sprite } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { getCampBg, getHeadBg, getHeadImg, getHeroEquipQuality, getOccu, getOccuBg } from '../utils/assetPaths';
import { CELL, frameTopPath, type StarRow } from '../widgets';
import type { HeroSigns } from './goodsLook';

/** A level, or a record whose `status` under 1 says that the piece is not worn yet. */
type Equipment = number | { level: number; status?: number };

export interface HeroHeadRecord extends HeroSigns {
  uuid: number;
  level: number;
  star: number;
  equip?: readonly (Equipment | null | undefined)[];
}

const PLUS_SIZE = 70;

export class HeroItem extends BaseItem<HeroHeadRecord> {
  cardNode!: Sprite;
  cardBgNode!: Sprite;
  frameTop!: Sprite;
  qualityBgNode!: Sprite;
  campBgNode!: Sprite;
  occuNode!: Sprite;
  levelTag!: Node;
  lvLab!: Label;
  starNode!: StarRow;
  equipNode: Sprite[] = [];
  levelKey = 'COMMON_LV';

  onData() {
    const { uuid, quality, heroType, campsite, level, star, equip } = this.data;
    this.showPicture(getHeadImg(uuid), CELL);
    this.showSigns(true);
    this.cardBgNode.path = getHeadBg(quality);
    this.frameTop.path = frameTopPath(quality);
    this.qualityBgNode.path = getOccuBg(quality);
    this.campBgNode.path = getCampBg(campsite);
    this.occuNode.path = getOccu(heroType);
    i18nUtil.t(this.lvLab, this.levelKey, { 1: level });
    this.starNode.count = star;
    this.showEquipment(equip ?? []);
  }

  /** Shows an empty slot. */
  showNullHead() {
    this.showPicture('images/hero/equip_add', PLUS_SIZE);
    this.showSigns(false);
    this.cardBgNode.path = 'images/kit/frame-grey';
    this.starNode.count = 0;
    this.showEquipment([]);
  }

  private showPicture(path: string, size: number) {
    this.cardNode.path = path;
    this.cardNode.node.setSize(size, size);
  }

  private showSigns(active: boolean) {
    const signs = [this.frameTop, this.qualityBgNode, this.campBgNode, this.occuNode];
    for (const { node } of signs) node.active = active;
    this.levelTag.active = active;
  }

  private showEquipment(equip: NonNullable<HeroHeadRecord['equip']>) {
    this.equipNode.forEach((mark, i) => {
      const entry = equip[i];
      const piece = typeof entry === 'number' ? { level: entry } : entry;
      mark.node.active = Boolean(piece) && (piece?.status ?? 1) >= 1;
      if (piece) mark.path = getHeroEquipQuality(piece.level);
    });
  }
}
