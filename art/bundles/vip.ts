/** Pictures that only the subscription, the offers and the privilege levels need. */
import { at, thin } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { emptySlot, pointer, priceTag } from '../screens/vip/pieces';

const large = (name: string, size: number, line: number): Picture => ({
  width: size,
  height: size,
  draw: () => at(0, 0, thin(icon(name), line), size / 100),
});

export default {
  pictures: {
    'images/vip/crown': large('crown', 300, 0.45),
    'images/vip/crownCushion': large('crownCushion', 180, 0.6),
    'images/vip/present': large('present', 128, 0.85),
    'images/vip/emptySlot': { width: 120, height: 120, draw: () => emptySlot(120) },
    'images/vip/priceTag': { width: 216, height: 100, draw: priceTag },
    'images/vip/pointer': { width: 56, height: 36, draw: pointer },
  },
} satisfies Bundle;
