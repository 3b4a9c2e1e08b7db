/** Everything about one artifact: what it gives, by luck, and for one hero only. */
import type { Label, Node, Sprite } from '#engine';
import { ClosableView } from '#game/module/ClosableView';
import type { CommonRewardItem, GoodsRecord } from './cells';
import { artifactInfo, HIDDEN } from './previews/artifactInfo';
import type { HeroFace } from './previews/HeroFace';
import type { SkillField } from './previews/SkillField';
import { getArtifactNameColor } from './utils/assetPaths';

/** Random attributes stand two in a line. */
export const LUCK_LINE = 68;
export const PANEL_WITHOUT_LUCK = 590;
const NAME_WIDTH = { alone: 360, besideWearer: 236 };

declare module '#game/module/ViewType' {
  interface ViewData {
    PreviewGoodsArtifact: GoodsRecord;
  }
}

export class PreviewGoodsArtifact extends ClosableView<GoodsRecord> {
  panel!: Node;
  icon!: CommonRewardItem;
  nameLab!: Label;
  MainPropLab!: Label;
  noneRow!: Node;
  luckRows: Node[] = [];
  OtherPropIcons: Sprite[] = [];
  OtherPropLabs: Label[] = [];
  skill!: SkillField;
  HeroNode!: Node;
  wearer!: HeroFace;

  onOpen() {
    const info = artifactInfo(this.data.icon, this.data.num);
    this.icon.data = { ...this.data, _isBag: false };
    this.nameLab.string = info.name;
    this.nameLab.color = getArtifactNameColor(info.quality);
    this.nameLab.maxWidth = info.wearer ? NAME_WIDTH.besideWearer : NAME_WIDTH.alone;
    this.MainPropLab.string = info.mainAttribute;
    this.showLuck(info.randomAttributes.slice(0, this.luckRows.length));
    this.skill.show(info.skill, info.wearer);
    this.HeroNode.active = info.wearer !== 0;
    if (info.wearer) this.wearer.show(info.wearer);
  }

  private showLuck(texts: string[]) {
    this.noneRow.active = texts.length === 0;
    this.luckRows.forEach((row, i) => {
      row.active = i < texts.length;
      this.OtherPropLabs[i].string = texts[i] ?? '';
      this.OtherPropIcons[i].path = texts[i] === HIDDEN ? 'images/dialogs/luckHidden' : 'images/dialogs/luck';
    });
    this.panel.height = PANEL_WITHOUT_LUCK + Math.max(1, Math.ceil(texts.length / 2)) * LUCK_LINE;
  }
}
