/** Dialogs that all features share. */
import { Data } from '#game/data/Data';
import type { Game } from '#tests/browser/harness/index';
import { loadRareGoods, OWN_ARTIFACT } from '#tests/headless/rareGoods';

import { HEROES, open, openWorded, type Stops, wait } from '../steps';

const SOME_GOODS = { gold: 12_800, diamond: 60, exp: 5410, hero_302: 3 };
const MANY_GOODS = { ...SOME_GOODS, ...Object.fromEntries(HEROES.map((id) => [`hero_${id}`, 2])) };
const tip = { title: 'HERO_BUFF_151', des: 'HERO_BUFF_153' };

/** The page gets the boxes and artifacts of the tests, which show every state. */
async function withRareGoods(game: Game) {
  loadRareGoods();
  const rare = Object.entries(Data).filter(([key]) => /^(good|artifact|attribute|Backpack)/.test(key));
  await game.page.evaluate((tables) => void Object.assign(window.game.Data, tables), Object.fromEntries(rare));
}

export default {
  'common/CommonRewardView': [open('CommonRewardView', { rewards: SOME_GOODS })],
  'common/CommonRewardView-full': [open('CommonRewardView', { rewards: MANY_GOODS }), wait(0.5)],
  'common/PreviewGoods': [open('PreviewGoods', { icon: 'gold', num: 500 })],
  'common/PreviewGoods-hero': [open('PreviewGoods', { icon: 'hero_302', num: 1 })],
  'common/CommonTipView': [openWorded('CommonTipView', tip, { winType: 2 })],
  'common/CommonHelpView': [openWorded('CommonHelpView', { title: 'GOODS_XINXI_2', des: 'LIMIT_DIAMOND_EARN' })],
  'common/CommonUnlockTipView': [
    openWorded('CommonUnlockTipView', { title: 'TJP_0', des: 'LIMIT_DIAMOND_EARN', unlockDes: 'HERO_BUFF_505' }),
  ],
  'common/UnlockView': [open('UnlockView', { cfg: { key: 'TJP_0' }, unlockType: 2 }), wait(0.3)],
  'common/UpdateTipView': [open('UpdateTipView')],
  'common/SatisfactionView': [open('SatisfactionView')],
  'main/DiamondLessView': [open('DiamondLessView')],
  'main/ForbidView': [open('ForbidView')],
  'common/PreviewGoodsExchange': [withRareGoods, open('PreviewGoodsExchange', { icon: 'prop1', num: 1 })],
  'common/PreviewGoodsArtifact': [
    withRareGoods,
    open('PreviewGoodsArtifact', { icon: '_artifact_', num: OWN_ARTIFACT }),
  ],
} satisfies Stops;
