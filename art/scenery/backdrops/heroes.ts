/** The hall behind the hero screens: a pedestal in the sun, among dusty trophies. */
import { light } from '../../style';
import { napper, penguin } from '../beasts';
import { box, ellipse, flat, overscan, put, solid, stroke } from '../draw';
import { mover } from '../living';
import { dust, flames, snores } from '../moving';
import { beam, book, chandelier, chandelierFlames, cup, painting, planks, rug, shelf, view } from '../room';
import { banner, barrel, sheep, star } from '../things';
import { shade } from '../tint';

const wall = '#fbe8c9';
const wood = '#dfae80';

const hall = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + overscan}" fill="${wall}"/>` +
  [0, 1, 2, 3, 4, 5, 6].map((i) => flat(`M${i * 110} ${-overscan}h55V780h-55Z`, light(wall, 0.4))).join('') +
  view(375, 600, 240, 390) +
  painting(146, 270, 118, 130, '#a9dcf2', put(-6, 52, sheep(), { scale: 1.5 })) +
  painting(604, 270, 118, 130, '#fbc3ae', put(0, 78, penguin(), { scale: 1.5 })) +
  shelf(146, 470, 180, wood, [
    [-52, cup()],
    [6, cup('#dfe8f2'), { scale: 0.8 }],
    [52, book('#f79f86')],
    [66, book('#82b6ee', 50)],
  ]) +
  shelf(604, 470, 180, wood, [
    [-66, book('#9ad08a', 48)],
    [-50, book('#cbb2f0', 40)],
    [-4, cup(), { scale: 1.1 }],
    [
      52,
      cup('#e8b48a'),
      {
        scale: 0.7,
      },
    ],
  ]) +
  chandelier(375, 168) +
  `<rect x="0" y="734" width="750" height="60" fill="${wood}"/>` +
  stroke('M0 734H750', shade(wood, 0.46), 4) +
  Array.from({ length: 9 }, (_, i) => stroke(`M${i * 94} 744v36`, shade(wood, 0.22), 4)).join('') +
  planks(792, '#f3cfa2') +
  flat('M270 792H480L700 1537H50Z', '#fff0c4', 'fill-opacity=".5"') +
  beam(14, -210, 840, 70, '#cf9668') +
  beam(736, -210, 840, 70, '#cf9668') +
  solid(box(-20, 30, 790, 50, 8), '#cf9668', { cast: [0, 14] }) +
  rug(375, 1010, 310, 98, ['#f08f84', '#ffe0a8']) +
  solid('M215 968V1004A160 48 0 0 0 535 1004V968Z', '#d8cfe8', { cast: [30, 0] }) +
  solid(ellipse(375, 968, 160, 48), '#f7f3fc', { cast: [0, 5] }) +
  stroke(ellipse(375, 966, 128, 36), '#ddd3ec', 4) +
  flat(star(375, 1031, 17), '#ffd36b') +
  put(76, 910, barrel(), { scale: 1.2 }) +
  put(640, 1150, napper());

export const heroes = {
  hall,
  movers: () => [
    flames('hall', 375, 168, chandelierFlames),
    mover('red-banner', 'hall', 146, 540, banner('#f79f86', 90, 170), { sway: [1.2, 5] }),
    mover('blue-banner', 'hall', 604, 540, banner('#82b6ee', 90, 170), { sway: [1.2, 5], phase: 0.3 }),
    dust('hall', [
      [300, 760],
      [420, 900],
      [470, 700],
      [350, 1080],
    ]),
    snores('hall', 606, 1092, { size: 0.7, paint: '#fff6e0' }),
  ],
};
