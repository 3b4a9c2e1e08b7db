/** The banners of the codex's groups, and the stamps of its sets. */
import { crop } from '../crop';
import { at, disc, fill, solid } from '../interface/draw';
import { iconAt } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { backdrop, isLand, scene } from '../scenery/place';
import { anvil, centred, STONES, setDone, setOpen } from '../screens/blacksmith/pieces';
import { color } from '../style';

const [W, H] = [696, 174];
const GROUPS = [
  { place: 'library', top: 440, sign: 'codex', tint: '#5a3a8c' },
  { place: 'workshop', top: 682, sign: 'fire', tint: '#8f3a4c' },
  { place: 'meadow', top: 480, sign: 'feather', tint: '#2f7d4c' },
  { place: 'snow', top: 420, sign: 'crystal', tint: '#2c62ad' },
  { place: 'volcano', top: 360, sign: 'lightning', tint: '#a1442c' },
];

function banner({ place, top, tint }: (typeof GROUPS)[number], stone?: string) {
  const view =
    at(-24, -top, isLand(place) ? scene(place) : backdrop(place)) + (stone ? at(572, 178, anvil(stone), 0.5) : '');
  return crop(view, [0, 0, W, H]) + fill(`M0 0H400Q470 ${H / 2} 400 ${H}H0Z`, tint);
}

const pictures: Record<string, Picture> = {
  'images/blacksmith/images/dex_image_1': centred(88, setOpen),
  'images/blacksmith/images/dex_image_2': centred(88, setDone),
};
GROUPS.forEach((group, i) => {
  const draw = () => banner(group, STONES[i - 1]);
  const sign = () => solid(disc(0, 0, 54), color.paper, { cut: 6, rim: 4, width: 6 }) + iconAt(group.sign, 0, -2, 74);
  pictures[`images/blacksmith/dex_banner_${i + 1}`] = { width: W, height: H, draw };
  pictures[`images/blacksmith/images/dex_icon_${i + 1}`] = centred(116, sign);
});

export default { pictures } satisfies Bundle;
