/** Dialogs that all features share. */
import { Const } from '#game/data/Const';
import { grant } from '#server/player/goods';
import { given, HEROES, open, openWithTexts, type Stops, wait } from '../steps';

const SOME_GOODS = { gold: 12_800, diamond: 60, exp: 5410, hero_302: 3 };
const MANY_GOODS = { ...SOME_GOODS, ...Object.fromEntries(HEROES.map((id) => [`hero_${id}`, 2])) };
const HEAPS = { ...MANY_GOODS, key1: 2, drug: 4, dust1: 90, blue: 36, purple: 5, arenaTicket: 2, hang_exp_8: 1 };
const tip = { title: 'HERO_BUFF_151', des: 'HERO_BUFF_153' };

/** Earlier stops may have unlocked the guild. */
const lockedGuild = given(({ clientData }) => {
  clientData[Const.UNLOCK_CORPS] = 0;
});

const rareGoods = given((player) => {
  Object.assign(player.artifacts, { lastUuid: 0, owned: [], unseen: [] });
  grant(player, { prop1: 1, special4: 1 });
});

export default {
  'common/CommonRewardView': [open('CommonRewardView', { rewards: SOME_GOODS })],
  'common/CommonRewardView-full': [open('CommonRewardView', { rewards: MANY_GOODS }), wait(0.5)],
  'common/CommonRewardView-scroll': [open('CommonRewardView', { rewards: HEAPS }), wait(1)],
  'common/MenuNode-rewards': [
    open('CommonRewardView', { rewards: { ...SOME_GOODS, blue: 20 }, _isToBag: true, _isShowBag: true }),
    wait(0.5),
    'CommonRewardView/anywhere',
    wait(0.5),
  ],
  'common/PreviewGoods': [open('PreviewGoods', { icon: 'gold', num: 500 })],
  'common/PreviewGoods-hero': [open('PreviewGoods', { icon: 'hero_302', num: 1 })],
  'common/CommonTipView': [openWithTexts('CommonTipView', tip, { winType: 2 })],
  'common/CommonHelpView': [openWithTexts('CommonHelpView', { title: 'GOODS_XINXI_2', des: 'HERO_BUFF_609' })],
  'common/CommonUnlockTipView': [
    openWithTexts('CommonUnlockTipView', { title: 'TJP_0', des: 'HERO_BUFF_609', unlockDes: 'HERO_BUFF_505' }),
  ],
  'common/UnlockView': [open('UnlockView', { cfg: { key: 'TJP_0' }, unlockType: 6 }), wait(0.3)],
  'common/UpdateTipView': [open('UpdateTipView')],
  'common/Toast': [lockedGuild, 'btn_soon', wait(0.3)],
  'common/LoadMask': [(game) => game.page.evaluate(() => window.game.UIView._ins.showLoading(undefined, 0)), wait(0.3)],
  'common/SatisfactionView': [open('SatisfactionView')],
  'main/DiamondLessView': [open('DiamondLessView')],
  'main/ForbidView': [open('ForbidView')],
  'common/PreviewGoodsExchange': [rareGoods, open('PreviewGoodsExchange', { icon: 'prop1', num: 1 })],
  'common/PreviewGoodsArtifact': [rareGoods, open('PreviewGoodsArtifact', { icon: '_artifact_', num: 1 })],
} satisfies Stops;
