/** The weekly and monthly events: two tabs at the bottom, each with its pages. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { openIdleRewards } from '#game/common/idleRewards';
import { jumpToMarketNormalView } from '#game/common/jumps';
import { gotoTaskAim } from '#game/common/utils/taskJumps';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import { CyclePageType } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTimeObject } from '#game/i18n/timeFormat';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Announcement } from './Announcement';
import { hasMonthlyDot, hasWeeklyDot } from './dots';
import type { PageArea } from './PageArea';
import { BALANCES, MONTHLY_PAGES, PAGES } from './pages';

const WEEKLY = 0;
const GEM_PACKS_TAB = 6;
const Aim = { Summoning: 5, Modes: 8 };

export class CycleActivityView extends BaseView {
  area!: PageArea;
  announcement!: Announcement;
  tabs: Choice[] = [];
  dots: Node[] = [];
  /** The balances above the pages, in the order of `BALANCES`. */
  balances: Node[] = [];

  private tab = WEEKLY;
  private page = 0;
  /** The week whose pages are drawn, and whether they were drawn as running. */
  private drawnWeek = '';
  private readonly idleRequest = new RequestLock({ opensPage: true });
  private readonly nextWeek = new RequestLock();
  private readonly nextMonth = new RequestLock();

  onOpen() {
    this.selectTab(WEEKLY);
    UIView._ins.hideView(ViewType.BattleView);
  }

  registerEvent() {
    this.listen(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, (page) => {
      // Every hub raises this event for its own tabs, so a page of another hub is ignored.
      if (typeof page === 'number' && this.pages.includes(page)) this.turnTo(page);
    });
    this.follow(['weeklyActivityInfo', 'monthlyActivityInfo', 'diamond'], this.refresh);
    // Raised each second. `refresh` is set from the end of a week until the next one has come.
    this.listen(EventConst.UPDATE_WEEKLY_ACTIVE_REMAIN, ({ refresh }) => {
      this.showTime();
      if (refresh) this.nextWeek.getReq(ServerMsg.weekly_show, '', updateData);
    });
    this.listen(EventConst.UPDATE_MOHTHLY_ACTIVE_REMAIN, ({ refresh }) => {
      if (refresh) this.nextMonth.getReq(ServerMsg.month_show, '', updateData);
    });
  }

  onClickToggle(_event: unknown, tab: string) {
    if (Number(tab) === this.tab) return;
    playClickSound();
    this.selectTab(Number(tab));
  }

  onClickJump() {
    playClickSound();
    if (this.page === CyclePageType.CrystalCollect) return openIdleRewards(this.idleRequest, this);
    gotoTaskAim(this.page === CyclePageType.ArenaKing ? Aim.Modes : Aim.Summoning);
    this.close();
  }

  onClickCounter(_event: unknown, goods: string) {
    playClickSound();
    showPreviewGoods({ icon: goods, num: getGoodsNum(goods) });
  }

  onClickBtnTopAdd(_event: unknown, balance: string) {
    playClickSound();
    const goods = BALANCES[Number(balance) - 1];
    if (goods === 'crystal') return this.turnTo(CyclePageType.CrystalShop);
    if (goods === 'arenaTicket') return void UIView._ins.showView(ViewType.ArenaTicketView, LayerType.uiLayer);
    if (goods === 'gold') gotoTaskAim(Aim.Summoning);
    else jumpToMarketNormalView(goods === 'diamond' ? GEM_PACKS_TAB : undefined);
    this.close();
  }

  onClickClose() {
    playClickSound();
    UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
    this.close();
  }

  private get pages() {
    return this.tab === WEEKLY ? Data.WeeklyActivityData.activity : MONTHLY_PAGES;
  }

  private get isAnnounced() {
    return this.tab === WEEKLY && !Data.WeeklyActivityData.open;
  }

  private selectTab(tab: number) {
    this.tab = tab;
    this.drawnWeek = weekOnShow();
    choose(this.tabs, tab);
    this.announcement.node.active = this.isAnnounced;
    this.area.node.active = !this.isAnnounced;
    if (this.isAnnounced) this.announcement.show(this.pages);
    this.turnTo(this.pages[0] ?? 0);
    this.showDots();
  }

  private turnTo(page: number) {
    this.page = page;
    const shown = PAGES[page]?.balances ?? [1];
    for (const [i, balance] of this.balances.entries()) balance.active = shown.includes(i + 1);
    this.showTime();
    this.area.empty();
    if (this.isAnnounced) return;
    this.blockInput();
    this.area.turnTo(page, this.pages, () => this.unblockInput());
  }

  private refresh() {
    if (this.tab === WEEKLY && this.drawnWeek !== weekOnShow()) return this.selectTab(WEEKLY);
    if (!this.isAnnounced) this.area.refresh(this.page, this.pages);
    this.showDots();
    this.showTime();
  }

  private showDots() {
    for (const [i, hasDot] of [hasWeeklyDot, hasMonthlyDot].entries()) this.dots[i].active = hasDot();
  }

  private showTime() {
    const left = formatTimeObject((this.tab === WEEKLY ? Data.WeeklyActivityData : Data.MonthlyActivityData).valid);
    if (this.isAnnounced) i18nUtil.t(this.announcement.time, 'HERO_BUFF_367', left);
    else i18nUtil.t(this.area.time, 'HERO_BUFF_346', left);
  }
}

function weekOnShow() {
  const { open, activity } = Data.WeeklyActivityData;
  return `${Boolean(open)} ${activity}`;
}
