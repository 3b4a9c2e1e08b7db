/** What the hubs of both festivals do: stand in for the home screen, tell the time left, and fetch the new day. */
import type { Label } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { timeToHM } from '#game/i18n/timeFormat';
import type { BaseView } from '#game/module/BaseView';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { TimerManager } from '#game/module/timers/TimerManager';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { checkWindowOpen, type FestivalWindow, isWindowOpen } from './record';

/** The pages whose contents begin anew each day. */
const DAILY_PAGES = [ViewType.DEggMapView, ViewType.DEggSignView, ViewType.NewYearSignView, ViewType.NewYearBPTaskView];

export abstract class FestivalHub extends ClosableView {
  timeDescLab!: Label;
  timeLab!: Label;

  protected abstract readonly clockName: string;

  onOpen() {
    UIView._ins.hideView(ViewType.BattleView);
    this.initDailyCD();
    this.initCD();
    this.schedule(this.initCD, 1);
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_MAIN_RED, this.redraw);
    this.listen(EventConst.VIEW_CHANGED, this.giveWayToHome);
  }

  onClose() {
    this.unschedule(this.initCD);
    TimerManager.getClock(this.clockName)?.dispose();
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
  }

  /** Shows the current names and red dots. */
  protected abstract redraw(): void;

  /** Plays the click sound only for a `tap`: the "Go" button of a task leads on without one, and has made its own. */
  protected letsIn(window: FestivalWindow, tap: unknown) {
    if (tap) playClickSound();
    return checkWindowOpen(window);
  }

  private initCD() {
    const { battleCountDown = 0, signCountDown = 0 } = Data.DEggData;
    const hasBattles = isWindowOpen('battleCountDown');
    i18nUtil.t(this.timeDescLab, hasBattles ? 'christma_67' : 'christma_86');
    i18nUtil.t(this.timeLab, 'christma_68', timeToHM((hasBattles ? battleCountDown : signCountDown) * 1000));
    this.redraw();
  }

  private initDailyCD() {
    TimerManager.getClock(this.clockName)?.dispose();
    const { valid = 0 } = Data.DEggData;
    if (valid <= 0) return;
    TimerManager.addClock(this.clockName, valid).registCallBack(this, this.fetchNewDay, () => {
      if (Data.DEggData.valid) Data.DEggData.valid--;
    });
  }

  private fetchNewDay() {
    TimerManager.getClock(this.clockName)?.dispose();
    Http._ins.getReq(ServerMsg.snow_show, '', (answer) => {
      updateData(answer);
      if (this.isOpen) this.initDailyCD();
      for (const page of DAILY_PAGES) UIView._ins.getViewComponent<BaseView>(page)?.onOpen();
    });
  }

  /** Closes the hub once a jump, such as the advice after a lost fight, has brought the home screen back. */
  private giveWayToHome() {
    if (UIView._ins.isShow(ViewType.BattleView)) this.close();
  }
}
