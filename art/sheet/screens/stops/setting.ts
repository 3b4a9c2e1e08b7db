import type { Stops } from '../steps';

export default {
  'setting/SettingView': ['MenuNode/player'],
  'setting/SettingLaguageView': ['MenuNode/player', 'btnLanguage'],
} satisfies Stops;
