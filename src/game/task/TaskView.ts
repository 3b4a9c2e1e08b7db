/** The quest book: the quests of the day and of the week, achievements, and the statue, which grows with them. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { type Choice, choose } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Achievement } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { tabDots } from './dots';
import { flyIcons } from './quests/flyIcons';
import type { PassPanel } from './quests/PassPanel';
import { PERIODS } from './quests/periods';
import type { QuestPage } from './quests/QuestPage';
import type { StatuePage } from './statue/StatuePage';

/** The tab that opens first, counted from 1. */
type TaskData = { index: number } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    TaskView: TaskData;
  }
}

enum Tab {
  Daily,
  Weekly,
  Achievements,
  Statue,
}

const TITLES = ['HERO_BUFF_316', 'HERO_BUFF_317', 'HERO_BUFF_567', 'HERO_BUFF_568'];
const MARKET_PASS_PAGE = 3;

export class TaskView extends ClosableView<TaskData> {
  title!: Label;
  btns: Choice[] = [];
  dots: Node[] = [];
  library!: Node;
  quests!: QuestPage;
  pass!: PassPanel;
  achievementPage!: Node;
  scrollViewA!: BaseList<Achievement>;
  statue!: StatuePage;

  private tab?: Tab;

  onOpen() {
    this.select((this.data?.index ?? 1) - 1);
  }

  registerEvent() {
    this.listen(EventConst.TASK_GET_RWD, this.showTaskFly);
    this.listen(EventConst.TASK_JUMP_TO, this.onClickClose);
    this.listen(EventConst.UPDATE_MAIN_RED, this.updateRed);
    this.follow(['statueInfo'], this.refreshStatue);
    this.listen(EventConst.STATE_RESYNCED, this.catchUp);
  }

  onClickBtns(_event: unknown, number: string) {
    const tab = Number(number) - 1;
    if (tab === this.tab) return;
    playClickSound();
    this.select(tab);
  }

  onClickBp() {
    UIView._ins.showView(ViewType.MarketView, LayerType.uiLayer, { first: MARKET_PASS_PAGE });
    this.onClickClose();
  }

  private select(tab: Tab) {
    this.tab = tab;
    choose(this.btns, tab);
    i18nUtil.t(this.title, TITLES[tab]);
    this.library.active = tab !== Tab.Statue;
    this.achievementPage.active = tab === Tab.Achievements;
    this.statue.node.active = tab === Tab.Statue;
    this.quests.open(PERIODS.at(tab));
    this.pass.show(this.quests.node.active);
    if (tab === Tab.Achievements) this.scrollViewA.setDataProvider(Data.StatueData.tasks);
    if (tab === Tab.Statue) this.statue.redraw();
    this.updateRed();
  }

  private catchUp() {
    this.quests.fetch();
    this.pass.show(this.quests.node.active);
    this.refreshStatue();
    this.updateRed();
  }

  private refreshStatue() {
    if (this.tab === Tab.Achievements) this.scrollViewA.refreshItems(Data.StatueData.tasks);
    this.statue.redraw();
  }

  /** Lets points fly: from a quest to the boxes, or from a box to the battle pass. */
  private showTaskFly({ type }: { type: 'item' | 'box' }) {
    this.quests.fetch();
    if (type === 'item') flyIcons('images/task/task_box_1', this.quests.boxes.totalLab.node);
    else if (this.pass.node.active)
      flyIcons(this.pass.icon.path, this.pass.icon.node, () => this.isOpen && this.pass.grow());
  }

  private updateRed() {
    tabDots().forEach((hasDot, tab) => {
      this.dots[tab].active = hasDot;
    });
    this.pass.showDot();
  }
}
