/** Shows what an action has brought; when it closes, the goods fly off. Opened through `showRewardCommon`. */
import { Layout, type Node, type ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Rewards } from '#game/data/records';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseView } from '#game/module/BaseView';
import { LayerType } from '#game/module/LayerType';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { showFlyToBag, showRewardFly } from '#game/module/services/mainMenu';
import { bringRewardForward } from '#game/module/services/rewardPopups';
import { tutorial } from '#game/module/services/tutorial';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { sortRwd } from './utils/goodsOrder';
import { type RewardEntry, rewardEntries } from './utils/rewardLists';
import { popOneByOne } from './widgets';

const COLUMNS = 4;
const ROWS_WITHOUT_SCROLLING = 4;
/** Where goods and chest stand if there is one row of goods, if there are two, and so on. y goes up from the middle. */
const ARRANGEMENTS = [
  { goodsY: 68, chestY: -298, chestScale: 1 },
  { goodsY: 120, chestY: -298, chestScale: 1 },
  { goodsY: 110, chestY: -350, chestScale: 0.86 },
  { goodsY: 64, chestY: -422, chestScale: 0.71 },
];
/** A hero of this quality or better gets a reveal of their own when newly won. */
const RARE_QUALITY = 3;

export interface RewardPopupData {
  rewards: Rewards;
  _isToBag?: boolean;
  _isShowBag?: boolean;
  _endFunc?: () => void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    CommonRewardView: RewardPopupData;
  }
}

export class CommonRewardView extends BaseView<RewardPopupData> {
  layout!: BaseContent<RewardEntry>;
  chest!: Node;
  /** Shown around a single row of goods; more rows would cover them. */
  sparks!: Node;
  /** The chest and the hint, for a few goods. `longPage` shows many in a window that scrolls, with a button below. */
  shortPage!: Node;
  longPage!: Node;
  scroll!: ScrollView;

  private _showHighQList: RewardEntry[] = [];

  onOpen() {
    SoundManager._ins.playEffect(SoundType.common_reward, false);
    const entries = rewardEntries(this.data.rewards);
    this._showHighQList = entries.filter(isRareNewHero);
    this.revealNextHero();
    this.layout.setData(sortRwd(entries));
    this.arrange(Math.max(1, Math.ceil(entries.length / COLUMNS)));
    popOneByOne(this.layout.node.children, { apart: 0 });
  }

  registerEvent() {
    this.listen(EventConst.CONTINUE_SHOW_RWD, this.revealNextHero);
    this.listen(EventConst.VIEW_CHANGED, this.followToTab);
  }

  onClickClose() {
    const { rewards, _isToBag, _isShowBag = false } = this.data;
    if (_isToBag) showFlyToBag(rewards, _isShowBag);
    else showRewardFly(rewards);
    this.close();
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
    EventCenter.dispatchEvent(EventConst.NATIONAL_UPDATE_LOTTERY_ELE);
    // Only after `CHECK_UNLOCK`: the banner of a new feature comes before the tutorial's hand.
    for (const step of ['Sign_End', 'Statue_Btn_2', 'Statue_Btn_4'] as const) tutorial.showGuide('GuideFirst', step);
  }

  onClose() {
    this.data._endFunc?.();
  }

  /** Brings this popup back to the front after a change of tabs, as the new tab's page would hide it. */
  private followToTab() {
    const menu = UIView._ins.getView(ViewType.MenuNode);
    const siblings = this.node.parent?.children ?? [];
    if (menu && siblings.indexOf(menu) > siblings.indexOf(this.node)) bringRewardForward();
  }

  private arrange(rows: number) {
    const goods = this.layout.node;
    const grid = goods.getComponent(Layout);
    if (grid) grid.centersRows = rows === 1;
    grid?.updateLayout();
    const scrolls = rows > ROWS_WITHOUT_SCROLLING;
    this.longPage.active = scrolls;
    this.shortPage.active = !scrolls;
    if (scrolls) {
      const { content } = this.scroll;
      content.height = goods.height + 32;
      content.addChild(goods).setPosition(content.width / 2, -content.height / 2);
      return;
    }
    const { goodsY, chestY, chestScale } = ARRANGEMENTS[rows - 1];
    goods.y = goodsY;
    this.chest.y = chestY;
    this.chest.scale = chestScale;
    this.sparks.active = rows === 1;
  }

  private revealNextHero() {
    const hero = this._showHighQList.shift();
    if (hero) UIView._ins.showView(ViewType.ShopHighQView, LayerType.uiLayer, hero);
  }
}

function isRareNewHero({ icon }: RewardEntry) {
  return icon.includes('heroNew_') && (getHeroInfoById(icon.split('_')[1])?.quality ?? 0) >= RARE_QUALITY;
}
