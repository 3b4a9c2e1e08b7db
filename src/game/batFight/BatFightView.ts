/** The fight with the giant to whom a bat has led. Five heroes wear him down, and faster while the player swipes. */
import type { Label, Node, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP } from '#game/battle/rules/constants';
import { EFFECT, Effects, preloadSkeletons } from '#game/battle/view/Effects';
import type { FlyingBat } from '#game/common/FlyingBat';
import { getHeadImg } from '#game/common/utils/assetPaths';
import { SPECIEL_BOSS } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { Rewards } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { preloadCrowd } from '#game/fight/ending/Crowd';
import type { WinPanel } from '#game/fight/ending/WinPanel';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { BatField, BatFightHero } from './BatFightHero';

const HERO_HP = 10_000;
/** `deaf`: how long the win page ignores touches at first, or the finger that still swipes would close it unseen. */
const SECONDS = { check: 0.5, beforeWinPage: 0.5, deaf: 1 };

const heroIds = () => ([1, 2, 3, 4, 5] as const).map((place) => Data.petsConstConfig[`heroNumber${place}`]);

export class BatFightView extends ClosableView implements BatField {
  boss!: BatFightHero;
  heroes: BatFightHero[] = [];
  bulletLayer!: Node;
  effectLayer!: Node;
  numberLayer!: Node;
  bat!: FlyingBat;
  bossHead!: Sprite;
  bossHpLab!: Label;
  bossBar!: MaskProgress;
  attackLab!: Label;
  winPanel!: WinPanel;
  effects!: Effects;

  override onLoad() {
    this.effects = new Effects(this.effectLayer);
    this.bat.node.active = true;
    this.bat.fly();
  }

  onOpen() {
    this.initHero();
    this.updateBossHp();
    this.schedule(this.updateBossHp, SECONDS.check);
    preloadSkeletons(EFFECT.ghost);
    preloadCrowd(heroIds());
    UIView._ins.hideView(ViewType.BattleView);
  }

  override update(dt: number) {
    this.effects.advance(dt);
  }

  override onClickClose() {
    super.onClickClose();
    if (UIView._ins.getView(ViewType.BattleView)) UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
  }

  private initHero() {
    const { bossLife, bossLifeGrow } = Data.petsConstConfig;
    const heroHp = bossLife + Data.TeamData.level * bossLifeGrow;
    this.bossHead.path = getHeadImg(SPECIEL_BOSS.BOSS2);
    this.boss.initData({ heroId: SPECIEL_BOSS.BOSS2, camp: CAMP.OTHER, battleController: this, heroHp });
    heroIds().forEach((heroId, place) => {
      this.heroes[place].initData({ heroId, camp: CAMP.MINE, battleController: this, heroHp: HERO_HP });
    });
  }

  private updateBossHp() {
    const { heroHp, heroTotalHp } = this.boss;
    this.bossHpLab.string = formatNum(heroHp);
    this.bossBar.Progress = heroHp / heroTotalHp;
    if (heroHp <= 0) return this.win();
    this.attackLab.string = formatNum(Math.floor(this.heroes.reduce((sum, hero) => sum + hero.getSecondDamage(), 0)));
  }

  private win() {
    this.unschedule(this.updateBossHp);
    SoundManager._ins.playEffect(SoundType.battle_end);
    for (const hero of this.heroes) hero.endFight();
    this.bulletLayer.destroyChildren();
    const onAnswer = expecting({ rewards }, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.UPDATE_PET_DELIVER);
      if (this.isOpen) this.scheduleOnce(() => this.showWin(answer.rewards), SECONDS.beforeWinPage);
    });
    Http._ins.postReq(ServerMsg.pets_fight_boss, 'win=true', onAnswer);
  }

  private showWin(won: Rewards) {
    SoundManager._ins.playEffect(SoundType.battle_won);
    this.winPanel.show(heroIds(), { rewards: won });
    this.blockInput();
    this.scheduleOnce(this.unblockInput, SECONDS.deaf);
  }
}
