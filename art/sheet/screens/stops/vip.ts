import { VipClaim } from '#game/data/tables';
import { grant } from '#server/player/goods';
import type { Game } from '#tests/browser/harness/index';
import { given, open, type Stops, see, wait } from '../steps';

const DAY_MS = 86_400_000;

const vip =
  (...claimedToday: VipClaim[]) =>
  (game: Game) =>
    given((player) => Object.assign(player.vip, { until: game.site.server.now() + 23 * DAY_MS, claimedToday }))(game);
const offers =
  (...triggers: number[]) =>
  (game: Game) =>
    given(({ gifts }) =>
      Object.assign(gifts, { since: Object.fromEntries(triggers.map((id) => [id, game.site.server.now()])) }),
    )(game);
const privileges = (vipExp: number, privilegeGifts: number[] = []) => [
  given((player) => {
    Object.assign(player, { privilegeGifts }).goods.vipExp = 0;
    grant(player, { vipExp });
  }),
  open('market/MarketPrivilegeView'),
  wait(1),
];
const emptySlot = 'Gift1View/reward1';

export default {
  'vip/VipView': [given((player) => Object.assign(player.vip, { until: 0 })), 'vipNode'],
  'vip/VipView-active': [vip(VipClaim.EpicBox), 'vipNode'],
  'vip/VipView-unfolded': [vip(VipClaim.Gems, VipClaim.EpicBox, VipClaim.LegendBox), 'vipNode', 'VipView/fold'],
  'vip/VipOpenView': [open('vip/VipOpenView'), see('VipOpenView')],
  'vip/FirstRechargeView': [given((player) => Object.assign(player, { firstPay: 0 })), 'firstRechargeNode'],
  'vip/FirstRecharge2View': [
    given((player) => Object.assign(player, { firstPay: 0 })),
    open('vip/FirstRecharge2View'),
    wait(0.6),
  ],
  'vip/FirstRechargeView-later': [given((player) => Object.assign(player, { firstPay: 2 })), 'firstRechargeNode'],
  'vip/Gift1View-plain': [offers(1), 'gift1Node'],
  'vip/RewardSelView-empty': [offers(3), 'gift1Node', 'tier3', emptySlot, 'candidate1', 'forward'],
  'vip/RewardSelView': [offers(3), 'gift1Node', 'tier2', emptySlot, 'candidate1'],
  'vip/Gift1View': [offers(1, 2, 4), 'gift1Node', 'Gift1View/right', wait(0.5), 'offer2/tier3'],
  'market/MarketView-privilegeHelp': ['btnMarket', wait(0.8), 'privilegeHelp'],
  'market/MarketPrivilegeView': privileges(900, [1, 2]),
  'market/MarketPrivilegeView-claimed': privileges(100, [1]),
  'market/MarketPrivilegeView-ahead': [...privileges(900), 'MarketPrivilegeView/right', wait(0.6)],
  'market/MarketPrivilegeView-highest': privileges(99_000),
} satisfies Stops;
