/** The seven tabs of the main menu, from left to right. */
import { ACTIVITY_UUID, Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { ViewType } from '#game/module/ViewType';
import { getUnlockDesc } from '../utils/unlocks';

/** The tabs' ids, which `onClickBottomBtn` takes. */
export const TabId = { Shop: '1', Pets: '2', Heroes: '3', Home: '4', PvE: '5', PvP: '6', Guild: '7' } as const;
export type TabId = (typeof TabId)[keyof typeof TabId];

export interface MenuTab {
  id: TabId;
  /** The name of the tab's button. */
  name: string;
  caption: string;
  view: ViewType;
  icon: string;
  /** Follows the caption; all seven fill the bar. */
  width: number;
  /** The key in the client data that is set once the tab is open, and the row of `unlockingConfig` that opens it. */
  lock?: { mark: number; rule: number; namesTab: boolean };
}

export const TABS: readonly MenuTab[] = [
  { id: TabId.Shop, name: 'btn_shop', caption: 'HERO_BUFF_453', view: ViewType.ShopView, icon: 'chestGold', width: 92 },
  {
    id: TabId.Pets,
    name: 'btn_pet',
    caption: 'CH_XT_3',
    view: ViewType.PetView,
    icon: 'egg',
    width: 115,
    lock: { mark: Const.UNLOCK_PET, rule: 18, namesTab: true },
  },
  { id: TabId.Heroes, name: 'btn_card', caption: 'HERO_XINXI_28', view: ViewType.HeroView, icon: 'heroes', width: 89 },
  { id: TabId.Home, name: 'btn_battle', caption: 'BATTLE_ZY', view: ViewType.BattleView, icon: 'battle', width: 136 },
  {
    id: TabId.PvE,
    name: 'btn_active',
    caption: 'COMMON_ACTIVITY',
    view: ViewType.ActivityView,
    icon: 'portal',
    width: 100,
    lock: { mark: Const.UNLOCK_ACTIVITY + ACTIVITY_UUID.TOWER, rule: 1, namesTab: true },
  },
  {
    id: TabId.PvP,
    name: 'btn_pk',
    caption: 'KF_JDC_59',
    view: ViewType.PKView,
    icon: 'trophy',
    width: 133,
    lock: { mark: Const.UNLOCK_PK, rule: 19, namesTab: false },
  },
  {
    id: TabId.Guild,
    name: 'btn_soon',
    caption: 'LEGION_82',
    view: ViewType.CorpsView,
    icon: 'guild',
    width: 85,
    lock: { mark: Const.UNLOCK_CORPS, rule: 11, namesTab: true },
  },
];

export const indexOfTab = (id: TabId) => Number(id) - 1;
export const tabOf = (id: TabId) => TABS[indexOfTab(id)];

export const isLocked = ({ lock }: MenuTab) => lock !== undefined && !Data.PlayerData.clientData[lock.mark];

export const requirementOf = ({ lock }: MenuTab) => (lock ? getUnlockDesc(lock.rule) : '');

/** What a locked tab answers to a tap. */
export function lockedText(tab: MenuTab) {
  const requirement = requirementOf(tab);
  return tab.lock?.namesTab ? i18n.t('MENU_LOCKED_TAB', { 1: requirement, 2: i18n.t(tab.caption) }) : requirement;
}
