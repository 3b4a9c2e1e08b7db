/** All about one artifact: its main attribute, its random ones, and the skill that works for one hero only. */
import type { Label, Node, Sprite } from '#engine';
import { write } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import type { CommonRewardItem, GoodsRecord } from './cells';
import { artifactInfo, HIDDEN } from './previews/artifactInfo';
import type { HeroFace } from './previews/HeroFace';
import type { SkillField } from './previews/SkillField';
import { getArtifactNameColor } from './utils/assetPaths';

/** The height of a line, which holds two random attributes. */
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
    const { icon, num } = this.data;
    const info = () => artifactInfo(icon, num);
    const { quality, wearer, skill } = info();
    this.icon.data = { ...this.data, _isBag: false };
    write(this.nameLab, () => info().name);
    this.nameLab.color = getArtifactNameColor(quality);
    this.nameLab.maxWidth = wearer ? NAME_WIDTH.besideWearer : NAME_WIDTH.alone;
    write(this.MainPropLab, () => info().mainAttribute);
    this.showLuck(() => info().randomAttributes.slice(0, this.luckRows.length));
    this.skill.show(skill, wearer);
    this.HeroNode.active = wearer !== 0;
    if (wearer) this.wearer.show(wearer);
  }

  private showLuck(lines: () => string[]) {
    const texts = lines();
    this.noneRow.active = texts.length === 0;
    this.luckRows.forEach((row, i) => {
      row.active = i < texts.length;
      write(this.OtherPropLabs[i], () => lines()[i] ?? '');
      this.OtherPropIcons[i].path = texts[i] === HIDDEN ? 'images/dialogs/luckHidden' : 'images/dialogs/luck';
    });
    this.panel.height = PANEL_WITHOUT_LUCK + Math.max(1, Math.ceil(texts.length / 2)) * LUCK_LINE;
  }
}
