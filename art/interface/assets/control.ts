/** Buttons, tabs, rows and plates that screens swap by path. */
import { color } from '../../style';
import { bar } from '../badges';
import { candy, tab } from '../controls';
import { fill } from '../draw';
import { icon } from '../icons';
import { row } from '../panels';
import { ground, plate } from './parts';
import type { Rule, Size } from './rule';

const button = (paint: string): [() => string, Size] => [() => candy(176, 72, paint), [176, 72, [38, 34, 38, 36]]];
const tabPiece = (state: 'on' | 'off'): [() => string, Size] => [
  () => tab('', 180, state === 'on'),
  [180, 106, [36, 40, 36, 40]],
];

/** Lines of lists; true for the player's own, the chosen and the reached ones. */
const lines = {
  'commonPanel/tower_rank_19': true,
  'commonPanel/tower_rank_20': false,
  'pet/pet_34': true,
  'pet/pet_33': false,
  'pet/skill_panel_1': true,
  'pet/skill_panel_2': false,
  'task/task_11': true,
  'task/task_12': false,
  'dEgg/other/bp_panel_3': true,
  'dEgg/other/bp_panel_4': false,
  'newYear/images/boss/bp_panel_1': true,
  'newYear/images/boss/bp_panel_2': false,
};
/** Days of the sign-in calendars: ordinary, special, today; grey once claimed. */
const days = {
  'sign/sign_6': color.yellow,
  'sign/sign_7': color.blue,
  'sign/sign_8': color.orange,
  'sign/sign_9': color.violet,
  'dEgg/active/dEgg_sign_1_1': color.blue,
  'dEgg/active/dEgg_sign_1_2': '#a9a3b8',
  'dEgg/active/dEgg_sign_2_1': color.violet,
  'dEgg/active/dEgg_sign_2_2': '#8b7fa8',
  'dEgg/active/dEgg_sign_3': color.yellow,
};

export const controlRules: Rule[] = [
  ...Object.entries({
    seven_btn_1: 'yellow',
    seven_btn_2: 'blue',
    seven_btn_3: 'grey',
    seven_btn_4: 'green',
    seven_btn_7: 'red',
    setting_btn_3: 'blue',
    privilege_info_btn_2: 'yellow',
    common_btn_gray: 'grey',
    limit_btn_1: 'green',
  }).map(([name, paint]): Rule => [`commonBtn/${name}`, ...button(paint)]),
  ['mainScene/barrier_btn', ...button('yellow')],
  ['mainScene/barrier_btn_0', ...button('grey')],
  ['hero/hero_12', ...tabPiece('on')],
  ['hero/hero_13', ...tabPiece('off')],
  ['arena/images/reward/arena_toggle_1', ...tabPiece('on')],
  ['arena/images/reward/arena_toggle_2', ...tabPiece('off')],
  ['elite/image/elite_fight_troop_sel_2', ...tabPiece('on')],
  ['elite/image/elite_fight_troop_sel_1', ...tabPiece('off')],
  ['task/task_btn_1', ...button('yellow')],
  ['task/task_btn_3', ...button('grey')],
  ...Object.entries(lines).map(
    ([name, marked]): Rule => [name, () => row(640, 110, marked ? { paint: '#ffe9a0' } : {}), [640, 110]],
  ),
  ...Object.entries(days).map(([name, paint]): Rule => [name, () => ground(150, 180, paint), [150, 180]]),
  ['commonItem/bag_frag_progress_2', () => bar(116, 18, 1, 'blue'), [116, 18]],
  ['commonItem/bag_frag_progress_3', () => bar(116, 18, 1, 'green'), [116, 18]],
  ['mainScene/barrier_lv_1', () => plate('#a9a3b8'), 56],
  ['mainScene/barrier_lv_2', () => plate(color.yellow), 56],
  ['dEgg/other/bp_image_2', () => plate(color.yellow), 72],
  ['dEgg/other/bp_image_3', () => plate('#a9a3b8'), 72],
  ['newYear/images/other/bp_score', () => icon('passPoint'), 60],
  ['common/common_gray', () => fill('M0 0H64V64H0Z', color.night, 'opacity=".7"'), [64, 64]],
];
