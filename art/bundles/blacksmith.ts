/** The workshop's anvils, wares and signs. */
import { framed } from '../interface/assets/parts';
import { at, disc, solid } from '../interface/draw';
import { iconAt } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import {
  anvil,
  anvilRim,
  blow,
  centred,
  hammer,
  ingot,
  orderSeal,
  STONES,
  seal,
  WARES,
} from '../screens/blacksmith/pieces';
import { color } from '../style';

const KIND_SIGNS = ['ring', 'amulet', 'sword', 'armor', 'feather'];
const ANVIL = { width: 420, height: 310 };

const pictures: Record<string, Picture> = {
  'images/blacksmith/anvilRim': { ...ANVIL, density: 0.8, draw: () => at(210, 284, anvilRim()) },
  'images/blacksmith/hammer': { width: 270, height: 140, draw: hammer },
  'images/blacksmith/ingot': { width: 140, height: 54, draw: ingot },
  'images/blacksmith/blow': centred(204, blow),
  'images/blacksmith/seal': centred(144, () => seal(color.red, 66)),
};
STONES.forEach((stone, i) => {
  pictures[`images/blacksmith/image_${i + 1}`] = { ...ANVIL, alone: true, draw: () => at(210, 284, anvil(stone)) };
});
KIND_SIGNS.forEach((sign, i) => {
  const badge = () => solid(disc(0, 0, 31), color.paper, { cut: 5, width: 5, rim: 3 }) + iconAt(sign, 0, 0, 42);
  pictures[`images/blacksmith/result_type_${i + 1}`] = centred(70, badge);
  pictures[`images/blacksmith/grade_${i + 1}`] = { width: 124, height: 160, draw: () => at(62, 62, orderSeal(i + 1)) };
  pictures[`images/blacksmith/equip/bg_${i + 1}`] = { width: 164, height: 164, draw: () => framed(i + 1) };
});
for (const [uuid, draw] of WARES) pictures[`images/blacksmith/equip/${uuid}`] = { width: 100, height: 100, draw };

export default { pictures } satisfies Bundle;
