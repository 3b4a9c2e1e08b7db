/** The second tab of a hero's page: the one artifact that it wears. The page redraws it after every change. */
import { Component, type Label, type Node, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type ArtifactInfo, HIDDEN, instanceInfo } from '#game/common/previews/artifactInfo';
import type { HeroFace } from '#game/common/previews/HeroFace';
import { getArtifactBg, getArtifactIcon, getArtifactNameColor } from '#game/common/utils/assetPaths';
import { getArtifactDataByUid, getArtifactInfoById } from '#game/data/lookups/artifacts';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { ShownHero } from '../shownHero';
import type { ArtifactLines } from './ArtifactLines';
import { ArtifactPutter } from './ArtifactPutter';

export class HeroArtifactNode extends Component {
  empty!: Node;
  BtnNullAdd!: Node;
  filled!: Node;
  buttons!: Node;
  frame!: Sprite;
  picture!: Sprite;
  levelTag!: Node;
  levelLab!: Label;
  nameLab!: Label;
  lines!: ArtifactLines;
  activeGround!: Node;
  noSkill!: Node;
  skillHead!: HeroFace;
  skillTitle!: Label;
  skillText!: Label;
  status!: Label;

  #hero!: ShownHero;
  readonly #putter = new ArtifactPutter();

  initNode(hero: ShownHero) {
    this.#hero = hero;
    const worn = hero.isOther ? hero.otherArtifact : getArtifactDataByUid(hero.artifact);
    const { artifactId = 0, level = 0, randAttrs = [], randSkill = 0 } = worn ?? {};
    this.empty.active = !artifactId;
    this.filled.active = Boolean(artifactId);
    this.BtnNullAdd.active = this.buttons.active = !hero.isOther;
    if (!artifactId) return;
    const infoNow = () => instanceInfo({ artifactId, level, randAttrs, randSkill });
    const info = infoNow();
    this.frame.path = getArtifactBg(info.quality || 1);
    this.picture.path = getArtifactIcon(getArtifactInfoById(artifactId)?.artifactType ?? 1);
    this.levelTag.active = level > 0;
    this.levelLab.string = `+${level}`;
    write(this.nameLab, () => infoNow().name);
    this.nameLab.color = getArtifactNameColor(info.quality);
    this.lines.show(infoNow);
    this.showSkill(info.skill);
  }

  onClickBtnAdd() {
    if (this.#hero.isOther) {
      playClickSound();
      return Toast.show(i18n.t('CHECK_EQUIP_2'));
    }
    EventCenter.dispatchEvent(EventConst.HIDE_UNLOCK_ART_FINGER, false);
    this.onClickBtnChange();
  }

  onClickBtnChange() {
    playClickSound();
    UIView._ins.showView(ViewType.HeroArtifactEquipView, LayerType.uiLayer, { heroId: this.#hero.uuid });
  }

  onClickBtnStrengthen() {
    playClickSound();
    UIView._ins.showView(ViewType.HeroArtifactEnhanceView, LayerType.uiLayer, this.#hero.artifact);
  }

  onClickBtnUnload() {
    playClickSound();
    this.#putter.put(this.#hero.uuid, this.#hero.artifact);
  }

  /** An artifact's skill works only for the hero whose face is on it. */
  private showSkill(skill: ArtifactInfo['skill']) {
    const row = typeof skill === 'object' ? skill : undefined;
    const works = row?.heroId === this.#hero.uuid;
    const isHidden = skill === 'hidden';
    this.noSkill.active = skill === 'none';
    this.activeGround.active = works;
    const hiddenTitle = () => (isHidden ? `${i18n.t('HERO_BUFF_487')}(${HIDDEN})` : '');
    write(this.skillTitle, () => (row ? i18n.t(row.name1) : hiddenTitle()));
    this.skillTitle.color = works ? '#ffe27a' : '#e8e2f0';
    write(this.skillText, () => (row ? i18n.t(row.name) : isHidden ? HIDDEN : ''));
    this.skillHead.node.active = this.status.node.active = Boolean(row?.heroId);
    if (!row?.heroId) return;
    this.skillHead.show(row.heroId);
    this.skillHead.node.grey = !works;
    this.status.color = works ? '#85ef45' : '#d6d6d6';
    i18nUtil.t(this.status, works ? 'HERO_BUFF_492' : 'HERO_BUFF_495');
  }
}
