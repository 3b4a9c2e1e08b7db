/** The home page of the player's guild, with the buttons to all its other screens. */
import { Component, type Label, type Node, type Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type Candy, popOneByOne, showHero } from '#game/common/widgets';
import { CorpsMemberPost } from '#game/data/Const';
import { followRecords } from '#game/data/changes';
import { GUILD_KEYS } from '#game/data/corpsShapes';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { CorpsBanner } from '../Banner';
import { currentBoss } from '../boss/hunt';
import { GUILD_RULES } from '../CorpsHelpView';

const GUILD_SHOP = 4;

const isLeader = () => Data.CorpsData.corpsBasic?.position === CorpsMemberPost.Master;
const isTrialOpen = () => (Data.CorpsData.corpsBasic?.grade ?? 0) >= Data.constConfig.corpsUnlockLevel;

export class CorpsMainNode extends Component {
  banner!: CorpsBanner;
  nameLab!: Label;
  idLab!: Label;
  levelLab!: Label;
  medalLab!: Label;
  medalBar!: MaskProgress;
  memberLab!: Label;
  memberRed!: Node;
  leaderButtons: Node[] = [];

  signButton!: Node;
  askButton!: Candy;
  askIcon!: Node;
  askGlow!: Node;
  askTime!: Node;
  askTimeLab!: Label;

  trialPlate!: Node;
  trialLock!: Node;
  trialLab!: Label;
  trialRed!: Node;
  trialBoss!: Skeleton;

  readonly #opening = new RequestLock({ opensPage: true });
  readonly #collecting = new RequestLock();

  override onEnable() {
    followRecords([...GUILD_KEYS, 'corpsHuntingInfo'], this.initView, this);
    this.initView();
    if (this.signButton.active) popOneByOne([this.signButton]);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  initView() {
    this.unschedule(this.showAskButton);
    const { corpsBasic, corpsRequestDot, corpsSignDot } = Data.CorpsData;
    if (!corpsBasic?.id) return;
    if (Data.CorpsDotAsk) {
      Data.CorpsDotAsk = 0;
      EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    }

    const { id, name, grade, medal, needMedal, members, membersLimit, position } = corpsBasic;
    this.banner.show(corpsBasic);
    this.nameLab.string = name;
    this.idLab.string = `ID: ${id}`;
    this.levelLab.string = `Lv.${grade}`;
    this.medalLab.string = `${medal}/${needMedal}`;
    this.medalBar.Progress = Math.min(1, medal / needMedal || 0);
    this.memberLab.string = `${members}/${membersLimit}`;
    for (const button of this.leaderButtons) button.active = isLeader();
    this.memberRed.active = position !== CorpsMemberPost.Member && members < membersLimit && Boolean(corpsRequestDot);

    this.signButton.active = Boolean(corpsSignDot);
    this.askButton.node.active = !corpsSignDot;
    this.showAskButton();
    if (this.askTime.active) this.schedule(this.showAskButton, 1);
    this.collectChest();
    this.showTrial();
  }

  onClickBtnChangeName() {
    playClickSound();
    UIView._ins.showView(ViewType.CorpsChangeNameView, LayerType.uiLayer);
  }

  onClickBtnChangeInfo() {
    if (!isLeader()) return;
    playClickSound();
    UIView._ins.showView(ViewType.CorpsCreateView, LayerType.uiLayer, 'Change');
  }

  onClickBtnMember() {
    playClickSound();
    this.openAfter(ServerMsg.corps_member_list, ViewType.CorpsMenberView);
  }

  onClickBtnTrials() {
    playClickSound();
    if (!isTrialOpen()) return refuseTap(this.trialLock);
    this.openAfter(ServerMsg.corps_hunting_show, ViewType.CorpsBossView);
  }

  onClickBtnSign() {
    playClickSound();
    UIView._ins.showView(ViewType.CorpsSignView, LayerType.uiLayer);
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.CorpsHelpView, LayerType.uiLayer, { type: GUILD_RULES });
  }

  onClickBtnShop() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: GUILD_SHOP });
  }

  private openAfter(url: string, view: typeof ViewType.CorpsMenberView | typeof ViewType.CorpsBossView) {
    this.#opening.getReq(url, '', (answer) => {
      updateData(answer);
      if (this.isValid && this.node.activeInHierarchy) UIView._ins.showView(view, LayerType.uiLayer);
    });
  }

  /** Shows whether the player can ask for help, or how long he has to wait. The main scene counts the time down. */
  private showAskButton() {
    const { corpsAskCoolDown = 0, corpsAskExist } = Data.CorpsData;
    const mayAsk = corpsAskCoolDown <= 0 && !corpsAskExist;
    this.askButton.paint = mayAsk ? 'yellow' : 'grey';
    this.askIcon.grey = !mayAsk;
    this.askGlow.active = mayAsk;
    this.askTime.active = corpsAskCoolDown > 0;
    this.askTimeLab.string = formatTime(corpsAskCoolDown * 1000, true);
    if (!this.askTime.active) this.unschedule(this.showAskButton);
  }

  private collectChest() {
    if (!Data.CorpsData.corpsAskFullDot) return;
    Data.CorpsData.corpsAskFullDot = 0;
    EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    const onCollected = expecting({ rewards }, (answer) => {
      updateData(answer);
      showRewardCommon(answer.rewards, true);
    });
    this.#collecting.postReq(ServerMsg.corps_ask_got, '', onCollected);
  }

  private showTrial() {
    const { corpsRank = 0, dot = 0 } = Data.CorpBossData;
    const isOpen = isTrialOpen();
    this.trialPlate.grey = !isOpen;
    this.trialLock.active = !isOpen;
    this.trialRed.active = isOpen && dot > 0;
    showHero(this.trialBoss, currentBoss()?.uuid ?? 0);
    this.trialBoss.node.active = isOpen;
    if (isOpen) i18nUtil.t(this.trialLab, corpsRank > 0 ? 'LEGION_60' : 'LEGION_100', { 1: corpsRank });
    else i18nUtil.t(this.trialLab, 'LEGION_59', { 1: Data.constConfig.corpsUnlockLevel });
  }
}
