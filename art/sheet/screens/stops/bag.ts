/** The bag, its dialog, and the small dialogs that give something for a video. */
import { given, open, type Stops, wait } from '../steps';

const GOODS = { prop1: 5, hang_gold_8: 12, hang_gold_24: 2, hang_exp_8: 9, epicScroll: 41, legendScroll: 5, jewel: 3 };
const MORE = { blue: 1240, purple: 80, super2: 4, key1: 1, arenaTicket: 7, drug: 2, dust1: 1240, dust2: 86 };
const PIECES = { fragment_301: 135, fragment_302: 35, fragment_403: 50, fragment_406: 2, soulStone3: 24 };

const stocked = given((player) => Object.assign(player.goods, GOODS, MORE, PIECES));
const item = (icon: string, num: number, _gotMax?: number) =>
  open('PreviewGoodsBag', { icon, num, _gotMax, _isUsedItem: _gotMax !== undefined, _isBag: true });

export default {
  'main/BagView': [stocked, open('BagView')],
  'main/BagView-artifacts': [stocked, open('BagView'), 'tab2', wait(0.2)],
  'main/BagView-shards': [stocked, open('BagView'), 'tab3', wait(0.2)],
  'common/PreviewGoodsBag': [stocked, item('hang_gold_8', 12, 12), 'more', 'more'],
  'common/PreviewGoodsBag-shard': [stocked, item('fragment_301', 135, 2)],
  'common/PreviewGoodsBag-few': [stocked, item('fragment_302', 35, 0)],
  'common/PreviewGoodsBag-look': [stocked, item('blue', 1240)],
  'common/PreviewGoodsBag-choices': [item('prop1', 5, 5), 'choice/more'],
  'main/EnergyGetView': [open('EnergyGetView')],
  'main/CoinGetView': [open('CoinGetView')],
  'main/BarrierTaskView': [open('BarrierTaskView')],
  'main/BarrierTaskView-reached': [
    given((player) => Object.assign(player.barrier, { taskId: 1 })),
    open('BarrierTaskView'),
  ],
} satisfies Stops;
