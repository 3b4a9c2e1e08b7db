/** When a tab of the main menu has something waiting behind it. */
import { CorpsMemberPost } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { nextLevelPrice, shortageOf } from '#game/data/lookups/heroes';
import { ShopBox } from '#game/data/tables';
import { hasModeDot, listedModes } from '../modes';
import { getPetAtlasRed, getPetEggRed, getPetExchangeRed } from './petDots';
import { isLocked, type MenuTab, TabId } from './tabs';

/** The boxes of the summoning page that can be free. `firstFree` says how often each still is. */
const FREE_BOXES = [ShopBox.Gold, ShopBox.Diamond, ShopBox.EpicRecruit, ShopBox.Exp];

const RULES: Record<TabId, () => unknown> = {
  [TabId.Shop]: () =>
    Data.ShopData.shopList?.some(({ uuid = 0, firstFree = 0 }) => FREE_BOXES.includes(uuid) && firstFree > 0),
  [TabId.Pets]: () => getPetAtlasRed() || getPetEggRed() || getPetExchangeRed(),
  [TabId.Heroes]: () => Data.HeroData.heroes.some(({ dot }) => dot) || canLevelUp(),
  [TabId.Home]: () => false,
  [TabId.PvE]: () => listedModes(Data.activityConfig1).some(hasModeDot),
  [TabId.PvP]: () => listedModes(Data.activityConfig2).some(hasModeDot),
  [TabId.Guild]: hasGuildDot,
};

export const hasRedDot = (tab: MenuTab) => !isLocked(tab) && Boolean(RULES[tab.id]());

function canLevelUp() {
  const price = nextLevelPrice();
  return price !== undefined && !shortageOf(price);
}

function hasGuildDot() {
  const { corpsBasic, corpsSignDot, corpsAskFullDot, corpsAskExist, corpsAskCoolDown, corpsRequestDot } =
    Data.CorpsData;
  if (!corpsBasic?.id) return false;
  const { position, members = 0, membersLimit = 0 } = corpsBasic;
  const mayAskForHelp = !corpsAskExist && !corpsAskCoolDown;
  const mayAdmit = corpsRequestDot && position !== CorpsMemberPost.Member && members < membersLimit;
  return corpsSignDot || corpsAskFullDot || mayAskForHelp || mayAdmit;
}
