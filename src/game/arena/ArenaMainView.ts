/** The arena's main screen: badge, season and ranking, and the buttons to all its other screens. */
import type { Label, Node, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateModeDots } from '#game/common/modes';
import type { ArenaRankItem } from '#game/common/players';
import { type Candy, popOneByOne } from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { ArenaLadder, RankedPlayer } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { expecting } from '#game/network/expecting';
import { Http, type RequestOptions } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { Search } from './ArenaSearchView';
import { FIGHTS, LADDER } from './answers';
import { badgeName, getBadgeIcon } from './badges';
import { isSeasonRunning, seasonLine, timeText } from './season';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaMainView: ArenaLadder;
  }
}

const SHOP_TAB = 2;

const markOf = (key: number) => Number(Data.PlayerData.clientData[key] ?? 0);

export class ArenaMainView extends BaseView<ArenaLadder> {
  RankList!: BaseList<RankedPlayer>;
  MyRankItem!: ArenaRankItem;
  NoRank!: Node;
  BadgeIcon!: Sprite;
  BadgeLab!: Label;
  TimeLab!: Label;
  RedReward!: Node;
  RedBadge!: Node;
  RedRecord!: Node;
  BtnMatch!: Candy;
  BtnMatchLight!: Node;

  readonly #records = new RequestLock({ opensPage: true, asker: this });
  #isReloading = false;

  onOpen() {
    UIView._ins.hideView(ViewType.PKView);
    this.initView();
    this.RankList.setDataProviderDelay(this.data.list, true);
    popOneByOne([this.BadgeIcon.node], { delay: 0.15 });
    this.schedule(this.updateTime, 1);
  }

  registerEvent() {
    this.listen(EventConst.REFRESH_ARENA_MAIN_VIEW, this.refreshView);
    this.follow(['arenaInfo'], this.refreshRedpoint);
    this.listen(EventConst.STATE_RESYNCED, () => this.refreshView(false, { quiet: true }));
  }

  onClose() {
    this.unschedule(this.updateTime);
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.PKView, LayerType.uiLayer);
    this.close();
  }

  onClickBtnRecord() {
    playClickSound();
    const onFights = expecting(FIGHTS, ({ record = [] }) => {
      Data.ArenaData.recordDot = 0;
      updateModeDots();
      UIView._ins.showView(ViewType.ArenaRecordView, LayerType.uiLayer, { record });
      this.refreshRedpoint();
    });
    this.#records.getReq(ServerMsg.arena_fight_record, '', onFights);
  }

  onClickBtnShop() {
    playClickSound();
    UIView._ins.showView(ViewType.AbyssShopView, LayerType.uiLayer, { select: SHOP_TAB });
  }

  onClickBtnReward() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaRewardView, LayerType.uiLayer);
  }

  onClickBtnMatch() {
    playClickSound();
    if (isSeasonRunning()) UIView._ins.showView(ViewType.ArenaSearchView, LayerType.uiLayer, { t: Search.Present });
    else Toast.show(i18n.t('HERO_BUFF_311', { 1: timeText(Data.ArenaData.countdown) }));
  }

  onClickBtnTeam() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaTroopView, LayerType.uiLayer);
  }

  onClickBtnAdd() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaTicketView, LayerType.uiLayer);
  }

  onClickBtnHelp() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaHelpView, LayerType.uiLayer);
  }

  private refreshView(checksBadge?: boolean, options?: RequestOptions) {
    const settled = () => {
      this.#isReloading = false;
    };
    const onLadder = expecting(LADDER, (ladder) => {
      settled();
      if (!this.isOpen) return;
      this.data = ladder;
      this.RankList.refreshItems(ladder.list);
      if (checksBadge && markOf(Const.ARENA_ACTIVITY_BADGE_RECORD) < Data.ArenaData.arenaGrade) this.promote();
      else this.initView();
    });
    this.#isReloading = true;
    Http._ins.getReq(ServerMsg.arena_show, '', onLadder, settled, options);
  }

  /** Shows a new badge, which then flies onto this screen. Only when it has landed is the screen drawn with it. */
  private promote() {
    const badge = Data.ArenaData.arenaGrade;
    if (badge > 1 && !UIView._ins.isShow(ViewType.ArenaBadgeUpView)) {
      const show = { badge, pos: this.BadgeIcon.node.toWorld(), endFunc: () => this.isOpen && this.initView() };
      UIView._ins.showView(ViewType.ArenaBadgeUpView, LayerType.uiLayer, show);
    } else this.initView();
    saveClientData(Const.ARENA_ACTIVITY_BADGE_RECORD, badge);
  }

  private initView() {
    const { myRank, list } = this.data;
    const { type, arenaGrade } = Data.ArenaData;
    Global.arenaData = { rank: myRank.rank, type };
    this.greetSeason();
    this.MyRankItem.data = myRank;
    this.NoRank.active = list.length === 0;
    this.BadgeIcon.path = getBadgeIcon(arenaGrade);
    i18nUtil.t(this.BadgeLab, badgeName(arenaGrade));
    write(this.TimeLab, () => seasonLine());
    this.BtnMatch.paint = isSeasonRunning() ? 'yellow' : 'grey';
    this.BtnMatchLight.active = isSeasonRunning();
    this.refreshRedpoint();
  }

  /** Announces a new season. From then on, promotions count from the badge with which the player has entered it. */
  private greetSeason() {
    const { seasonGrade, arenaGrade } = Data.ArenaData;
    if (!isSeasonRunning() || markOf(Const.ARENA_ACTIVITY_RECORD) === seasonGrade) return;
    if (seasonGrade > 1) UIView._ins.showView(ViewType.ArenaBadgeUpView, LayerType.uiLayer);
    saveClientData(Const.ARENA_ACTIVITY_RECORD, seasonGrade);
    saveClientData(Const.ARENA_ACTIVITY_BADGE_RECORD, arenaGrade);
  }

  private refreshRedpoint() {
    this.RedReward.active = this.RedBadge.active = Boolean(Data.ArenaData.arenaDot);
    this.RedRecord.active = Boolean(Data.ArenaData.recordDot);
  }

  private updateTime() {
    write(this.TimeLab, () => seasonLine());
    const hasTurned = Global.arenaData.type !== Data.ArenaData.type;
    if (!hasTurned || this.#isReloading || Http._ins.isServerAway) return;
    this.refreshView();
    EventCenter.dispatchEvent(EventConst.REFRESH_ARENA_MAIN_VIEW, true);
  }
}
