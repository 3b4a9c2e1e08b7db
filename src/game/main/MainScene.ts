/**
 * The root of the game after the login. It opens the menu, counts times down, and fetches what a push has announced.
 */
import { audio, Component, screen } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateCorpsAskList, updateCorpsBasic, updateCorpsShow } from '#game/common/menu/guild';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { WXPayManager } from '#game/common/WXPayManager';
import { Global } from '#game/data/Global';
import { FightScreen } from '#game/fight/FightScreen';
import { sendKeptReports } from '#game/fight/requests/sendKeptReports';
import { i18n } from '#game/i18n/i18n';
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

/** How often fight reports that were kept on the device are sent: no event tells that the connection is back. */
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
    // A notice that is still open from the login would lie unseen under the home screen, which would then count as
    // covered.
    views.destroyAllView({ except: HOME_VIEWS });
    this.registerEvent();
    views.showView(ViewType.MenuNode, LayerType.uiLayer, undefined, true);
    views.showView(ViewType.UserIdView, LayerType.userIdLayer, undefined, true);
    setNextOnlineReward();
    WXPayManager._ins.watchStore();
    WXPayManager._ins.check();
    this.stopNewDays = announceNewDays();
    const countDowns = [onHookTimeAdd, adRemainCD, vipRemainCD, giftRemainCD, activityRemainCD];
    this.stopTickers = everySecond(...countDowns, i18n.updateAgoTexts, renewPushesAfterSleep());
  }

  start() {
    // The push client is kept from one login to the next. After it is closed, it connects again as the new player.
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

  /** `leaveGame` calls this on the way back to the login; later the engine calls it again. */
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

  /** Sends the fight reports that were kept on the device, unless a fight screen is open, which sends its own. */
  private sendKeptReports() {
    if ([...UIView._ins.winMap.values()].some((view) => view.active && view.getComponent(FightScreen))) return;
    sendKeptReports();
  }

  private onForeground() {
    WXPayManager._ins.onForeground();
    // WeChat on Android leaves the music paused. During a video `isSoundOn` is false, and the music must stay off.
    if (Global.isWX && platform.os === 'android' && Global.isSoundOn) audio.resumeMusic();
  }

  private showUpdateTipView() {
    UIView._ins.showView(ViewType.UpdateTipView, LayerType.uiLayer);
  }

  private checkUnlock() {
    if (UIView._ins.isShow(ViewType.BattleView)) this.unlocks.run();
  }
}
