/** The guild's boss: who it is, how long it stays, the player's highest damage, and the boxes that damage opens. */
import { clock, type Label, type Skeleton, type Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { getSkillIconSpr } from '#game/common/utils/assetPaths';
import { showHero } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getSkillBaseById, getSkillByHeroId } from '#game/data/lookups/skills';
import type { CorpsBossRecord } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { getDesParamsObj, toDecimal1 } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { BossBox } from './boss/CorpsBossBoxItem';
import { boxesOf, currentBoss, isPaid } from './boss/hunt';
import { fetchCorpsRanking } from './CorpsBossRankView';
import { SEASON } from './CorpsBossRewardView';
import { BOSS_RULES } from './CorpsHelpView';

const CLOCK = 'corpsBoss';
const HOUR = 3600;

export class CorpsBossView extends ClosableView {
  boss!: Skeleton;
  nameLab!: Label;
  timeLab!: Label;
  skillIcon!: Sprite;
  skillLab!: Label;
  damageLab!: Label;
  boxes!: BaseList;
  goodsTip!: GoodsTipBox;

  /** When the boss's time ends, by the latest record. A fight that is left early brings no new one. */
  #cycle?: { record: CorpsBossRecord; endsAt: number };
  readonly #request = new RequestLock({ opensPage: true });

  override onOpen() {
    this.goodsTip.hide();
    const boxes = this.boxEntries();
    const firstUnpaid = boxes.findIndex(({ reward }) => !isPaid(reward));
    this.boxes.setDataProvider(boxes);
    this.boxes.scrollToIndex(firstUnpaid < 0 ? boxes.length - 1 : firstUnpaid);
    this.redraw();
  }

  override registerEvent() {
    this.listen(EventConst.CLICK_BOSS_BOX, this.showBoxGoods);
    this.follow(['corpsHuntingInfo'], this.redraw);
  }

  override onClose() {
    TimerManager.getClock(CLOCK)?.dispose();
  }

  onClickHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.CorpsHelpView, LayerType.uiLayer, { type: BOSS_RULES });
  }

  onClickRank() {
    playClickSound();
    fetchCorpsRanking(this.#request, (ranking) => {
      if (this.isOpen) UIView._ins.showView(ViewType.CorpsBossRankView, LayerType.uiLayer, ranking);
    });
  }

  onClickReward() {
    playClickSound();
    const onAnswer = expecting(SEASON, (season) => {
      if (this.isOpen) UIView._ins.showView(ViewType.CorpsBossRewardView, LayerType.uiLayer, season);
    });
    this.#request.getReq(ServerMsg.corps_hunting_reward, '', onAnswer);
  }

  onClickBattle() {
    playClickSound();
    const { id: bossType, maxHurt: highestDamege } = Data.CorpBossData;
    const bossInfo = currentBoss();
    const fight = { battleType: BATTLE_TYPE.BOSS, bossType, bossInfo, highestDamege };
    if (bossInfo) UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, fight);
  }

  private redraw() {
    this.showBoss();
    this.damageLab.string = String(Data.CorpBossData.maxHurt ?? 0);
    this.boxes.refreshItems(this.boxEntries());
    this.countDown();
  }

  private showBoss() {
    const boss = currentBoss();
    const family = boss ? getSkillByHeroId(boss.uuid) : 0;
    const skill = family ? getSkillBaseById(family) : undefined;
    showHero(this.boss, boss?.uuid ?? 0);
    i18nUtil.t(this.nameLab, boss?.name ?? 'COMMON_NULL', { 1: '' });
    this.skillIcon.path = skill ? getSkillIconSpr(family) : '';
    i18nUtil.t(
      this.skillLab,
      skill?.talentDec ?? 'COMMON_NULL',
      getDesParamsObj(skill?.talentNum.map(toDecimal1) ?? ['']),
    );
  }

  private boxEntries(): BossBox[] {
    const { id, maxHurt = 0, hurtRewardGot: gotInfo = {} } = Data.CorpBossData;
    const rows = boxesOf(id);
    return rows.map((reward, index) => ({
      reward,
      gotInfo,
      highestDamege: maxHurt,
      preDamage: rows[index - 1]?.damageValue ?? 0,
    }));
  }

  private countDown() {
    const record = Data.CorpBossData;
    if (this.#cycle?.record !== record) this.#cycle = { record, endsAt: clock.now() + (record.valid ?? 0) * 1000 };
    const { endsAt } = this.#cycle;
    const secondsLeft = () => Math.max(0, Math.ceil((endsAt - clock.now()) / 1000));
    if (secondsLeft() === 0) return this.close();
    TimerManager.getClock(CLOCK)?.dispose();
    TimerManager.addClock(CLOCK, secondsLeft())?.registCallBack(this, this.close, () => {
      const valid = Math.max(0, secondsLeft() - 1);
      record.valid = valid;
      i18nUtil.t(this.timeLab, 'HERO_BUFF_86', { 1: Math.floor(valid / HOUR), 2: Math.floor((valid % HOUR) / 60) });
    });
  }

  private showBoxGoods({ pos, rwds }: EventPayloads['CLICK_BOSS_BOX']) {
    this.goodsTip.show(pos, rwds);
  }
}
