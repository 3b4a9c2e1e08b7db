/** Functions that call the main menu, or do nothing while it is not loaded. */
import type { Point } from '#engine';
import type { Rewards } from '#game/data/records';
import { UIView } from '../UIView';
import { ViewType } from '../ViewType';

/** What the framework asks of `MenuNode`. */
export interface MainMenu {
  /** The screen of a chosen tab is still loading. */
  readonly isSwitching: boolean;
  show(): void;
  showTop(): void;
  hideTop(): void;
  updateRedDot(): void;
  updateUnlockFunc(): void;
  showRewardsFly2(rewards: Rewards): void;
  showRewardsFlyToBag(rewards: Rewards, showBag: boolean, onDone?: () => void): void;
  /** `from` is in world coordinates. */
  showCoinBurst(amount: number, from: Point): void;
  showBattleView(): void;
  showShopView(onReady?: () => void): void;
  showHeroView(): void;
  showActivityView(): void;
}

export function mainMenu() {
  return UIView._ins.getViewComponent<MainMenu>(ViewType.MenuNode);
}

export function showMenu() {
  mainMenu()?.show();
}

export function updateMenuRed() {
  mainMenu()?.updateRedDot();
}

export function showRewardFly(rewards: Rewards) {
  mainMenu()?.showRewardsFly2(rewards);
}

export function showFlyToBag(rewards: Rewards, showBag = true, onDone?: () => void) {
  mainMenu()?.showRewardsFlyToBag(rewards, showBag, onDone);
}
