import type { Game } from '#tests/browser/harness/index';
import { open, type Stops } from '../steps';

const SETTINGS = 'MenuNode/player';
const type = (field: string, text: string) => (game: Game) => game.type(field, text);

const role = { name: 'Bartholomew', teamLevel: 108, headImg: 302 };
const zones = {
  zoneIdx: 45,
  zoneInfo: [
    { ...role, zoneId: 7 },
    { ...role, zoneId: 12, name: 'Biscuit', current: true },
  ],
};

export default {
  'setting/SettingView': [SETTINGS],
  'setting/SettingLaguageView': [SETTINGS, 'btnLanguage'],
  'setting/SettingHeadView': [SETTINGS, 'changeHeadBtn'],
  'setting/SettingHeroView': [SETTINGS, 'changeHeadBtn', 'head301'],
  'setting/SettingNameView-filled': [SETTINGS, 'changeNameBtn', type('field', 'Lady Biscuit')],
  'setting/SettingCodeView': [SETTINGS, 'codeBtn'],
  'setting/SettingCopyView': [SETTINGS, 'btnCustom'],
  'setting/SettingCopyView-community': [SETTINGS, 'btnQQ'],
  'setting/PrivacyView': [SETTINGS, 'SettingView/privacy'],
  'setting/SettingServerView': [open('SettingServerView', zones)],
  'setting/SettingServerView-group3': [open('SettingServerView', zones), 'SettingServerView/tab2'],
  // These screens exist only in other editions.
  'setting/SettingBindingView-connected': [open('SettingBindingView')],
  'setting/SettingLoginWayView': [open('SettingLoginWayView')],
  'setting/SettingCustomerView': [open('SettingCustomerView')],
  'setting/SettingMoreView': [open('SettingMoreView')],
  'setting/SettingUserInfoView': [open('SettingUserInfoView')],
  'setting/SettingPrivacyView': [open('SettingPrivacyView')],
  'setting/QQDesktopView': [open('QQDesktopView')],
  'setting/UserAgreeView': [open('UserAgreeView')],
  'setting/UserAgreeView-xiaomi': [open('UserAgreeView', 'xiaomi')],
  'setting/AgeView': [open('AgeView')],
  'setting/VertifyView-refused': [open('VertifyView'), type('nameBox', '王小明'), 'submit'],
  'guide/RandomNameView': [open('RandomNameView'), 'random'],
} satisfies Stops;
