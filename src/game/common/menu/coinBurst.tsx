/** A fountain of coins that ends in the gold counter. */
import { type Point, prefab } from '#engine';
import { showFlyEffectNode } from '#game/module/effects/flights';
import { getRwdPath } from '../utils/goodsPictures';
import { Icon } from '../widgets';

/** The number of coins for each digit of the amount, and the greatest number. */
const COINS = { perDigit: 6, most: 36 };

const coin = prefab(() => <Icon name="burstCoin" path={getRwdPath('gold')} size={72} />);

/** Both points are in world coordinates. */
export function burstCoins(amount: number, from: Point, counter: Point) {
  const count = Math.min(COINS.most, String(Math.floor(amount)).length * COINS.perDigit);
  if (amount > 0) showFlyEffectNode(coin, 'gold', count, from, counter);
}
