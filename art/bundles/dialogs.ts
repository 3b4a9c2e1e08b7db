/** Pictures that only the common dialogs need. */
import { at, thin } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { luckStone, medal } from '../screens/common/pieces';
import { color, quality } from '../style';

/** A large picture of an icon. `line` below 1 makes its lines finer, which would otherwise grow with it. */
const large = (name: string, size: number, line: number): Picture => ({
  width: size,
  height: size,
  draw: () => at(0, 0, thin(icon(name), line), size / 100),
});

/** The icons of new entries and tabs in the unlock banner's medal, by unlock type from 1 on. */
const unlockSigns = 'portal seven events shop guild anvil island amulet piggy balloons arena trophy egg'.split(' ');

export default {
  pictures: {
    'images/dialogs/chest': large('chestGoldOpen', 410, 0.42),
    'images/dialogs/medal': { width: 320, height: 320, draw: medal },
    'images/dialogs/luck': { width: 36, height: 36, draw: () => luckStone(color.violet) },
    'images/dialogs/luckHidden': { width: 36, height: 36, draw: () => luckStone(quality[1]) },
    ...Object.fromEntries(unlockSigns.map((name, i) => [`images/dialogs/unlock-${i + 1}`, large(name, 176, 0.66)])),
  },
} satisfies Bundle;
