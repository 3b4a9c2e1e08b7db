/**
 * The pictures of the dialogs that promise a present. A bundle called "setting" would load with the home screen.
 */
import { at, thin } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle } from '../pack/bundle';
import { appIcon, phone } from '../screens/setting/pictures';

export default {
  pictures: {
    'images/setting/gift': { width: 170, height: 170, draw: () => at(0, 0, thin(icon('gift'), 0.65), 1.7) },
    'images/setting/phone': { width: 548, height: 270, draw: phone },
    'images/setting/officialAccount': { width: 230, height: 230, draw: () => at(2, 2, appIcon(226)) },
  },
} satisfies Bundle;
