/** The preview of a cave that has to be fought for: beasts guard it, or another player mines it. */
import type { Label, Node, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { LineupRow } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { showPrice } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Steps } from '#game/fight/hud/Steps';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { caveGoods, QueueStatus } from '#game/rules/cave';
import { type Challenge, challengeKind, hasStaminaFor } from './challenge';
import { type CaveScene, caveTypeOf, qualityPaint, showDuration, showRate } from './looks';

declare module '#game/module/ViewType' {
  interface ViewData {
    MineBarrierView: Challenge;
  }
}

const QUALITY_DESC = ['COMMON_HERO_GRADE_2', 'COMMON_HERO_GRADE_3', 'COMMON_HERO_GRADE_4'];
/** What the row of stages adds to the dialog's height. */
export const STAGES_ROOM = 56;

export class MineBarrierView extends BaseView<Challenge> {
  panel!: Node;
  /** Everything below the row of stages. */
  lower!: Node;
  scene!: CaveScene;
  mineQualityLab!: Label;
  timeLab!: Label;
  speedDesc!: Label;
  rwdSpr!: Sprite;
  speedLab!: Label;
  enemyLab!: Label;
  powerLab!: Label;
  enemies!: LineupRow;
  barrierNode!: Node;
  btnDesc!: Label;
  energyNode!: Node;
  energyLab!: Label;

  private readonly cancelling = new RequestLock({ blocksInput: true });
  private curSel = 0;

  private get isGuarded() {
    return challengeKind(this.data) === 'guards';
  }

  override onOpen() {
    const type = caveTypeOf(this.data.mineData);
    this.scene.show(type);
    this.rwdSpr.path = getRwdPath(caveGoods(type));
    this.mineQualityLab.color = qualityPaint(type);
    i18nUtil.t(this.mineQualityLab, 'BATTLE_ZDXQ2', { 1: () => i18n.t(QUALITY_DESC[type.caveQuality - 1]) });
    this.energyNode.active = !this.isGuarded;
    if (this.isGuarded) this.showGuards();
    else this.showOccupier();
    this.barrierNode.active = this.isGuarded && this.data.enemyData.enemyTeam.length > 1;
    if (!this.barrierNode.active) {
      this.panel.height -= STAGES_ROOM;
      this.lower.y += STAGES_ROOM;
    }
    this.showTeam(0);
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_ENERGY, this.showCost);
  }

  onClickFight() {
    playClickSound();
    const isQueueFull = !Data.MineData.queues.some(({ status }) => status === QueueStatus.Empty);
    if (this.isGuarded && isQueueFull) return Toast.show(i18n.t('MINING_TIPS17'));
    if (!hasStaminaFor(this.data)) return;
    this.close();
    UIView._ins.showView(ViewType.MineFightView, LayerType.uiLayer, this.data);
  }

  onClickClose() {
    playClickSound();
    if (challengeKind(this.data) !== 'loot') return this.close();
    const leave = () => this.isOpen && this.close();
    // Without a connection the player may leave as well: the server ends a raid by itself if it is not finished.
    this.cancelling.postReq(
      ServerMsg.cave_plunder_cancel,
      `id=${this.data.mineData.id}`,
      leave,
      (refusal) => refusal || leave(),
    );
  }

  private showGuards() {
    const type = caveTypeOf(this.data.mineData);
    showDuration(this.timeLab, type);
    showRate(this.speedLab, type.hourYield);
    i18nUtil.t(this.speedDesc, 'MINING_TIPS25');
    i18nUtil.t(this.enemyLab, 'MINING_TIPS13');
    i18nUtil.t(this.btnDesc, 'MINING_TIPS46');
  }

  private showOccupier() {
    const { enemyPlayer, num = 0 } = this.data.enemyData;
    this.speedLab.string = String(num);
    i18nUtil.t(this.timeLab, 'MINING_TIPS9', { 1: enemyPlayer.name });
    i18nUtil.t(this.speedDesc, 'MINING_TIPS8');
    i18nUtil.t(this.enemyLab, 'MINING_TIPS14');
    i18nUtil.t(this.btnDesc, 'MINING_TIPS7');
    this.showCost();
  }

  private showCost() {
    const { displayEnergy } = caveTypeOf(this.data.mineData);
    showPrice(this.energyLab, displayEnergy, { enough: Data.PlayerData.energy >= displayEnergy });
  }

  private onClickSmallLv(stage: number) {
    playClickSound();
    if (stage !== this.curSel) this.showTeam(stage);
  }

  /** Shows one of the teams of guards. The fight always begins with the first. */
  private showTeam(stage: number) {
    const { enemyTeam } = this.data.enemyData;
    this.curSel = stage;
    this.powerLab.string = formatNum(this.enemies.showSide(enemyTeam[stage], { hasBoss: this.isGuarded }));
    const states = enemyTeam.map((_, index) => (index === stage ? 'now' : 'next'));
    this.barrierNode.destroyChildren();
    this.barrierNode.addChild(<Steps states={states} onTap={(index) => this.onClickSmallLv(index)} />);
  }
}
