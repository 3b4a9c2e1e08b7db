/** The menu, the map, the arena, the guild and the other places. */
import { camp, color, light, quality, shade } from '../../style';
import { at, box, disc, solid, star } from '../draw';
import { icon } from '../icons';
import { faces } from '../icons/faces';
import { inset } from '../icons/inset';
import { arenaBadge, guildCloth, guildSign, peakBadge, place } from '../icons/ranks';
import { dim, plate, trade, withSign } from './parts';
import { type Rule, to, turn } from './rule';

const throne = (paint: string) =>
  solid('M22 66V24C22 14 30 12 34 4L50 12 66 4C70 12 78 14 78 24V66Z', paint, { cut: 6, rim: 4 }) +
  solid(box(32, 24, 36, 38, 8), shade(paint, 0.35), { cut: 0, width: 4.5 }) +
  solid(box(10, 50, 16, 42, 6), color.yellow, { cut: 4 }) +
  solid(box(74, 50, 16, 42, 6), color.yellow, { cut: 4 }) +
  solid(box(22, 62, 56, 16, 7), light(paint, 0.3), { cut: 4 }) +
  solid(box(22, 76, 56, 14, 4), color.yellow, { cut: 4 }) +
  solid(disc(50, 12, 6.5), color.yellow, { cut: 2 });
const trials = [
  [color.orange, 'goldPile'],
  ['#35c4b8', 'experience'],
  [color.violet, 'castIronGold'],
  [color.blue, 'dustGold'],
];
const tabs = {
  shop: 'chestGold',
  egg: 'nest',
  card: 'heroes',
  battle: 'battle',
  active: 'portal',
  pk: 'arena',
  soon: 'guild',
};

export const placeRules: Rule[] = [
  ['arena/badge/badge_icon_*', arenaBadge, 150, to(10)],
  ['pvp/images/icon_badge*', peakBadge, 150, to(7)],
  ['arena/images/main/arena_rank_*', place, 72, to(3)],
  ['arena/images/record/arena_icon_success', () => icon('trophy'), 72],
  ['arena/images/record/arena_icon_loss', () => dim(icon('trophy')) + at(50, 46, icon('cross'), 0.5), 72],
  ['pvp/images/record_tip_1', () => icon('rise'), 36],
  ['pvp/images/record_tip_2', () => icon('fall'), 36],
  [
    'resBattle/res_*_1',
    (n) =>
      solid(star(50, 50, 49, 41, 16, 3), turn(trials, n)[0], { cut: 5, rim: 4 }) +
      inset(icon(turn(trials, n)[1]), 0.68),
    220,
    to(4),
  ],
  ['tower/occu_*_*', (n, on) => (on ? trade(n) : dim(trade(n))), 64, [1, 3, 4], [0, 1]],
  ['tower/tower_quality_*', (n) => plate(quality[Math.min(n, 5)]), 60, to(5)],
  ['tower/hero_wangzuo_*', (n) => throne(turn(camp.slice(1), n)), 130, to(4)],
  ['elite/image/elite_fight_troop_sta_*', (n) => [icon('check'), icon('battle'), icon('hourglass')][n - 1], 48, to(3)],

  ['corps/icons/icon_bg_*', guildCloth, 150, to(8)],
  ['corps/icons/icon_*', (n) => guildSign(n), 84, to(8)],
  [
    'corps/images/icon_box*',
    (n) => icon(turn(['chestWood', 'chestSilver', 'chestRare', 'chestEpic', 'chestLegend', 'chestGold'], n)),
    100,
    to(6),
  ],
  ['corps/emoji/chat_emoji_*', (n) => turn(Object.values(faces), n + 1)(), 60, to(15, 0)],
  ['corps/images/member_icon_*', (n) => icon(turn(['leader', 'deputy'], n)), 48, to(2)],
  ['task/mail_icon_1', () => icon('mail'), 80],
  ['task/mail_icon_2', () => icon('openMail'), 80],
  ['task/task_box_1', () => icon('star'), 60],

  ...Object.entries(tabs).flatMap(([name, one]): Rule[] => [
    [`common/common_${name}0`, () => withSign(dim(inset(icon(one), 0.86)), 'lock'), 88],
    [`common/common_${name}1`, () => inset(icon(one), 0.86), 88],
    [`common/common_${name}2`, () => icon(one), 104],
  ]),
  ['mainScene/btn_bag', () => inset(icon('backpack')), 84],
  ['mainScene/onhook_vip', () => icon('vip'), 40],
  ['mainScene/onhook_valdor', () => icon('crownCushion'), 40],
  ['mainScene/arrow_1', () => icon('arrowUp'), 44],
  ['mainScene/arrow_2', () => icon('arrowDown'), 44],
  ['mainScene/barrier_2', () => icon('flag'), 64],
  ['mainScene/barrier_3', () => withSign(dim(icon('flag')), 'check'), 64],
  ['mainScene/barrier_4', () => icon('city'), 96],
  ['mainScene/barrier_5', () => withSign(dim(icon('city')), 'check'), 96],
  [
    'mine/btn_queue_*',
    (n) => [withSign(dim(icon('minecart')), 'lock'), icon('minecart'), withSign(icon('minecart'), 'check')][n - 1],
    88,
    to(3),
  ],
];
