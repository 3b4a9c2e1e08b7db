/** Presents a rare hero that the player has just won. Name and stars show once the hero stands still. */
import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getQualityFontColor, heroOf, LEGENDARY_HERO, RARE } from '#game/common/dealing/qualities';
import { ShareManager } from '#game/common/ShareManager';
import { campPath, classPath, popOneByOne, type StarRow } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getHeroInitCfgByQuality } from '#game/data/lookups/heroes';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { HeroRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { tutorial } from '#game/module/services/tutorial';
import { tgaLog } from '#game/network/analytics';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Entrance } from './reveal/Entrance';
import { RevealView } from './reveal/RevealView';

const STARS_APART = 0.05;
const PANEL_RISE = 420;

export class ShopHighQView extends RevealView {
  entrance!: Entrance;
  newNode!: Node;
  bottomNode!: Node;
  qualityNode!: Sprite;
  nameLab!: Label;
  starNode!: StarRow;
  typeNode!: Sprite;
  typeLab!: Label;
  campNode!: Sprite;
  campLab!: Label;
  sOrLLab!: Label;
  sOrLLab2!: Label;
  shareNode!: Node;
  shareRwdLab!: Label;

  private readonly sharing = new RequestLock();

  onOpen() {
    const hero = heroOf(this.data.icon);
    this.shareNode.active = (Global.isWX || Global.isQQ) && (hero?.quality ?? 0) >= RARE;
    if (!hero) return this.introduce();
    this.describe(hero);
    if (hero.quality >= LEGENDARY_HERO) SoundManager._ins.playEffect(SoundType.hero_get_first);
    if (this.shareNode.active) tgaLog('heroBox', { share_hero_trigger: 1 });
    // The tutorial lets nothing be touched until its hero has arrived.
    if (Global.GuideStoped) this.blockInput();
    this.entrance.play(hero, () => this.introduce());
  }

  onClose() {
    tutorial.showGuide('GuideFirst', 'Click_Battle_2');
  }

  onClickShare() {
    playClickSound();
    tgaLog('heroBox', { share_hero_click: 1 });
    ShareManager._ins.share(undefined, undefined, undefined, () => this.claimShare(), undefined, true);
  }

  private describe({ name, quality, heroType, campsite, attackRange }: HeroRow) {
    this.qualityNode.path = `images/hero/nameBand-${quality}`;
    i18nUtil.t(this.nameLab, name);
    this.nameLab.color = getQualityFontColor(quality);
    this.starNode.count = getHeroInitCfgByQuality(quality)?.star ?? 1;
    this.typeNode.path = classPath(heroType);
    i18nUtil.t(this.typeLab, `COMMON_HERO_OCCU_${heroType}`);
    this.campNode.path = campPath(campsite);
    i18nUtil.t(this.campLab, `ZY_MC_${campsite}`);
    i18nUtil.t(this.sOrLLab, attackRange > 0 ? 'COMMON_HERO_TIPS4' : 'COMMON_HERO_TIPS3');
    i18nUtil.t(this.sOrLLab2, attackRange > 0 ? 'COMMON_HERO_TIPS2' : 'COMMON_HERO_TIPS1');
    this.shareRwdLab.string = String(Data.constConfig.recruitDiamond);
  }

  private introduce() {
    const { bottomNode, newNode } = this;
    this.unblockInput();
    bottomNode.active = true;
    bottomNode.y -= PANEL_RISE;
    tween(bottomNode).by(0.22, { y: PANEL_RISE }, easing.quadOut).start();
    Object.assign(newNode, { active: true, scale: 2.6, opacity: 0 });
    tween(newNode).to(0.18, { scale: 1, opacity: 255 }, easing.quadIn).start();
    popOneByOne(this.starNode.node.children, { delay: 0.1, apart: STARS_APART });
  }

  private claimShare() {
    const hero = heroOf(this.data.icon);
    if (!hero) return;
    this.sharing.postReq(
      ServerMsg.share_hero,
      `hid=${hero.uuid}`,
      expecting({ rewards }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
        EventCenter.dispatchEvent(EventConst.UPDATE_SHOP_INFO);
        if (this.isOpen) this.shareNode.active = false;
      }),
    );
  }
}
