/** The market, and its dialogs. */
import { dayOf } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

type Change = (player: Player, today: number) => void;

/** Opens the market, after undoing what earlier stops have bought. */
function market(change?: Change): Step[] {
  const setUp: Step = (game) =>
    given((player) => {
      atSection(3, 9)(player);
      Object.assign(player.deals, { nd1: {}, vcn: {} });
      Object.assign(player.funds.growth, { paidRound: 0, claimed: {} });
      Object.assign(player.pass, { isBought: false, free: [1, 2, 3, 4, 5, 6], paid: [] });
      for (const card of Object.values(player.monthCards)) Object.assign(card, { level: 0, lastDay: 0, paidDay: 0 });
      // Just enough points for a level of the battle pass.
      player.goods.season = 840;
      change?.(player, dayOf(game.site.server.now()));
    })(game);
  return [setUp, 'btnMarket', see('MarketView/buy'), wait(0.6)];
}

const funds = (change?: Change) => [...market(change), 'fundsPage', wait(0.6)];
const pass = (change?: Change) => [...market(change), 'passPage', wait(0.6)];
const specials = (change?: Change) => [...market(change), 'specials'];

export default {
  'market/MarketView': market(({ deals }) => Object.assign(deals.nd1, { 5: 1 })),
  'market/MarketView-daily': [...market(), 'MarketView/daily'],
  'market/MarketView-gemPacks': [...market(), 'gemPacks'],
  'market/MarketView-specials': specials(),
  'market/MarketView-passLocked': [...market(atSection(1, 15)), 'passPage'],
  'market/MarketView-cards': funds(({ monthCards }, today) => {
    monthCards.smc = { level: 1, lastDay: today + 22, paidDay: today - 1 };
  }),
  'market/MarketView-cardsClaimed': funds(({ monthCards }, today) => {
    monthCards.smc = { level: 1, lastDay: today + 22, paidDay: today };
    monthCards.bmc = { level: 3, lastDay: today + 29, paidDay: today };
  }),
  'market/MarketView-fundOffered': [...funds(), 'growthFund'],
  'market/MarketView-fundBought': [
    ...funds((player) => Object.assign(player.funds.growth, { paidRound: 1, claimed: { 1: 1 } })),
    'growthFund',
  ],
  'market/MarketView-battlePass': pass(),
  'market/MarketView-battlePassOwned': pass((player) => Object.assign(player.pass, { isBought: true, paid: [6] })),
  'market/MCHelpView': [...funds(), 'cardRules'],
  'market/MarketBpBuyView': [...pass(), 'buyPass'],
  'market/MarketNormalGiftView': [...specials(), 'collections'],
  'market/MarketNormalGiftView-purchased': [
    ...specials(({ deals }) => Object.assign(deals.vcn, { 2: 1 })),
    'collections',
    'bundle2',
  ],
  'market/MarketSelHeroView': [...specials(), 'switchHero', 'option302'],
  'market/MarketSelHeroView-filtered': [...specials(), 'switchHero', 'filter4', 'option404'],
} satisfies Stops;
