/** The root of the game after the login. It opens the menu, and keeps times and pushed records alive. */
import { audio, Component, screen } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateCorpsAskList, updateCorpsBasic, updateCorpsShow } from '#game/common/menu/guild';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { WXPayManager } from '#game/common/WXPayManager';
import { Global } from '#game/data/Global';
import { FightScreen } from '#game/fight/FightScreen';
import { sendKeptReports } from '#game/fight/requests/sendKeptReports';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { HOME_VIEWS, ViewType } from '#game/module/ViewType';
import { Socket } from '#game/network/Socket';
import { isMiniGame, platform } from '#game/platform/Platform';
import { activityRemainCD, setNextOnlineReward } from './scene/activityTimes';
import { addCloudCover } from './scene/cloudCover';
import { everySecond } from './scene/everySecond';
import { fetchMissedPushes, renewPushesAfterSleep } from './scene/missedPushes';
import { announceNewDays } from './scene/newDay';
import { adRemainCD, giftRemainCD, onHookTimeAdd, vipRemainCD } from './scene/playerTimes';
import { mainUnlockAni } from './unlock/homeHands';
import { UnlockWalk } from './unlock/UnlockWalk';

/** Kept fight reports are sent again so often, since the line may have come back unnoticed. */
const KEPT_REPORT_SECONDS = 30;

export class MainScene extends Component {
  private readonly unlocks = new UnlockWalk();
  private stopNewDays?: () => void;
  private stopTickers?: () => void;
  private stopBackKey?: () => void;
  private stopForeground?: () => void;

  onLoad() {
    Global.stageWidth = screen.width;
    Global.stageHeight = screen.height;
    if (isMiniGame()) addCloudCover();
    Toast.init();
    const views = UIView._ins;
    // A notice that is open when the login ends would lie under home, unseen, and count as its cover.
    views.destroyAllView({ except: HOME_VIEWS });
    this.registerEvent();
    views.showView(ViewType.MenuNode, LayerType.uiLayer, undefined, true);
    views.showView(ViewType.UserIdView, LayerType.userIdLayer, undefined, true);
    setNextOnlineReward();
    WXPayManager._ins.watchStore();
    WXPayManager._ins.check();
    this.stopNewDays = announceNewDays();
    const countDowns = [onHookTimeAdd, adRemainCD, vipRemainCD, giftRemainCD, activityRemainCD];
    this.stopTickers = everySecond(...countDowns, renewPushesAfterSleep());
  }

  start() {
    // The push client outlives a login. Closed, it connects again as the new player.
    if (Global.SocketItem) Global.SocketItem.close();
    else Global.SocketItem = new Socket();
    Global.MainSceneOpen = true;
    this.stopBackKey = platform.watchBackKey(() => UIView._ins.onBackPressed());
    this.stopForeground = platform.watchForeground(() => this.onForeground());
    platform.reportRole?.('enterGame', getTempScore());
    this.sendKeptReports();
    this.schedule(this.sendKeptReports, KEPT_REPORT_SECONDS);
  }

  update() {
    TimerManager.update();
  }

  /** On the way back to the login, `leaveGame` calls this before the engine does. */
  onDestroy() {
    Global.MainSceneOpen = false;
    this.stopTickers?.();
    this.stopNewDays?.();
    this.stopBackKey?.();
    this.stopForeground?.();
    EventCenter.offOwner(this);
  }

  private registerEvent() {
    EventCenter.onEvent(EventConst.NEED_UPDATE, this.showUpdateTipView, this);
    EventCenter.onEvent(EventConst.STATE_RESYNCED, this.sendKeptReports, this);
    EventCenter.onEvent(EventConst.CHECK_UNLOCK, this.checkUnlock, this);
    EventCenter.onEvent(EventConst.PLAY_UNLOCK_MAIN_FUNC, mainUnlockAni, this);
    EventCenter.onEvent(EventConst.UPDATE_CORPS_DATA_BASIC, updateCorpsBasic, this);
    EventCenter.onEvent(EventConst.UPDATE_CORPS_DATA_ASK_LIST, updateCorpsAskList, this);
    EventCenter.onEvent(EventConst.UPDATE_CORPS_SHOW, updateCorpsShow, this);
    EventCenter.onEvent(EventConst.PUSHES_MISSED, fetchMissedPushes, this);
  }

  /** An open fight screen sees to its report itself. */
  private sendKeptReports() {
    if ([...UIView._ins.winMap.values()].some((view) => view.active && view.getComponent(FightScreen))) return;
    sendKeptReports();
  }

  private onForeground() {
    WXPayManager._ins.onForeground();
    // This host leaves the music paused. During a video `isSoundOn` is false, and it has to stay so.
    if (Global.isWX && platform.os === 'android' && Global.isSoundOn) audio.resumeMusic();
  }

  private showUpdateTipView() {
    UIView._ins.showView(ViewType.UpdateTipView, LayerType.uiLayer);
  }

  private checkUnlock() {
    if (UIView._ins.isShow(ViewType.BattleView)) this.unlocks.run();
  }
}
