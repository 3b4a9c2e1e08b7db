/** Houses, stalls and a castle. Each house has an outline of its own, to be told apart at a glance. Foot at 0,0. */
import { light } from '../style';
import { box, edge, ellipse, flat, put, solid, stroke, type Ware } from './draw';
import { sleeper } from './faces';
import { banner, door, pane, star, tower, wall } from './things';
import { shade } from './tint';

/** Striped cloth: a roof edge with hanging scallops from `left` to `right`. */
export function awning(left: number, right: number, y: number, drop: number, [first, second]: string[], count = 7) {
  const step = (right - left) / count;
  return Array.from({ length: count }, (_, i) => {
    const x = left + i * step;
    return solid(
      `M${x} ${y}H${x + step}V${y + drop * 0.6}A${step / 2} ${drop * 0.45} 0 0 1 ${x} ${y + drop * 0.6}Z`,
      i % 2 ? second : first,
      {
        cast: [0, 5],
        width: 2.5,
      },
    );
  }).join('');
}

/** Market stall, 220 wide: counter, posts, striped roof; `goods` stand on the counter. */
export function stall({
  cloth = '#f58f8a',
  stripe = '#fff5de',
  wood = '#dba878',
  back = '#a97f8e',
  goods = [] as Ware[],
} = {}) {
  return (
    solid('M-96 0V-176H96V0Z', back, { cast: [-14, 0] }) +
    goods.map(([x, drawing, how]) => put(x, -64, drawing, how)).join('') +
    solid(box(-108, -68, 216, 72, 8), wood, {
      cast: [14, 0],
      detail: stroke('M-36 -60V10M36 -60V10', shade(wood, 0.2), 4),
    }) +
    solid(box(-118, -76, 236, 20, 7), light(wood, 0.3), { cast: [0, 7] }) +
    [-100, 100].map((x) => solid(box(x - 7, -186, 14, 190, 4), wood, { cast: [5, 0], width: 2.5 })).join('') +
    solid('M-124 -170L-96 -234H96L124 -170Z', cloth, {
      cast: [0, 0],
      detail: [-2, 0, 2]
        .map((i) => flat(`M${i * 36 - 18} -170L${i * 28 - 14} -234H${i * 28 + 14}L${i * 36 + 18} -170Z`, stripe))
        .join(''),
    }) +
    awning(-126, 126, -172, 40, [cloth, stripe])
  );
}

export function shopTent({ cloth = '#f58f8a', stripe = '#fff5de' } = {}) {
  const roof = 'M-118 -96C-70 -112 -24 -160 0 -214C24 -160 70 -112 118 -96Z';
  return (
    solid('M-100 0V-96H100V0Q0 12 -100 0Z', '#fbe6c4', { cast: [20, 0] }) +
    flat('M-62 2V-84H62V2Z', '#b98a8a') +
    flat('M-62 -84H62V-66H-62Z', '#9c6f7c') +
    solid(box(-76, -34, 152, 40, 6), '#dba878', { cast: [8, 4], detail: stroke('M-80 -18H80', '#b98a68', 4) }) +
    solid('M-50 -34C-54 -50 -46 -56 -40 -60H-28C-22 -56 -14 -50 -18 -34Z', '#9bd3f0', { cast: [4, 3], width: 2.5 }) +
    solid('M6 -34V-52Q14 -62 24 -52V-34ZM34 -34V-46Q42 -54 50 -46V-34Z', '#c9aee8', { cast: [4, 3], width: 2.5 }) +
    solid(roof, cloth, {
      cast: [16, 4],
      detail: flat('M-88 -90C-56 -110 -14 -160 0 -220L-30 -90ZM24 -90L0 -220C14 -160 56 -110 84 -90Z', stripe),
    }) +
    awning(-122, 122, -100, 38, [cloth, stripe]) +
    stroke('M0 -212V-240', '#a47b66', 5) +
    solid(star(0, -248, 20), '#ffd36b', { cast: [4, 4], width: 2.5 })
  );
}

/** Two swords and a shield over the door: where heroes live. */
export function heroHouse({ wall = '#fdeed2', roof = '#8fb9e8' } = {}) {
  const blade =
    solid('M-5 -44L0 -54L5 -44V10H-5Z', '#dfe8f2', { cast: [4, 0], width: 2.5 }) +
    solid(box(-14, 8, 28, 8, 3), '#ffd36b', { cast: [2, 2], width: 2.5 }) +
    solid(box(-4, 15, 8, 16, 3), '#b98a68', { cast: [2, 0], width: 2.5 });
  return (
    solid('M-112 0V-112H112V0Q0 12 -112 0Z', wall, { cast: [26, 0] }) +
    stroke('M-108 -6V-108M108 -6V-108M-108 -56H-54M54 -56H108', '#c98f63', 9) +
    pane(-80, -64, 34, 40) +
    pane(80, -64, 34, 40) +
    door(0, 6, 66, 84) +
    solid(
      'M-136 -92C-96 -120 -84 -196 -52 -200H52C84 -196 96 -120 136 -92Q128 -78 112 -84Q0 -98 -112 -84Q-128 -78 -136 -92Z',
      roof,
      {
        cast: [24, 8],
        detail: stroke(
          'M-100 -118q14 12 28 0t28 0t28 0t28 0t28 0t28 0t28 0M-84 -154q14 12 28 0t28 0t28 0t28 0t28 0t28 0',
          shade(roof, 0.2),
          3.5,
        ),
      },
    ) +
    put(
      0,
      -128,
      put(0, 10, blade, { turn: 48 }) +
        put(0, 10, blade, { turn: -48 }) +
        solid('M-30 -28Q0 -40 30 -28C32 4 18 24 0 32C-18 24 -32 4 -30 -28Z', '#f58f8a', {
          cast: [7, 5],
          detail: flat(star(0, -4, 15), '#fff0c0'),
        }),
    )
  );
}

export function guildHouse({ wall = '#efe0d0', roof = '#c9a2e4' } = {}) {
  return (
    solid('M-124 0V-100H124V0Q0 12 -124 0Z', wall, {
      cast: [28, 0],
      detail: stroke('M-90 -20h24M-30 -70h20M60 -24h26M84 -70h20', shade(wall, 0.16), 5),
    }) +
    solid('M-150 -78L-96 -148H96L150 -78Q142 -66 128 -70H-128Q-142 -66 -150 -78Z', roof, { cast: [22, 8] }) +
    solid('M-58 4V-138H58V4Q0 12 -58 4Z', light(wall, 0.3), { cast: [18, 0] }) +
    solid('M-82 -128L0 -232L82 -128Q74 -112 60 -120L0 -186L-60 -120Q-74 -112 -82 -128Z', roof, { cast: [10, 8] }) +
    solid(ellipse(0, -132, 25), '#bfe3f2', { cast: [8, 6], rim: '#fff3d6', width: 6 }) +
    stroke('M0 -157V-107M-25 -132H25', '#fff3d6', 4) +
    door(0, 6, 60, 82) +
    [-92, 92].map((x) => put(x, -64, banner('#9ad08a', 36, 56, '#fff5de'))).join('') +
    stroke('M0 -230V-276', '#a47b66', 5)
  );
}

/** Where the flags of the sleepy castle fly. */
export const castleMasts = [
  [-176, -268],
  [178, -244],
];

/** The landmark of the game: a sleeping castle in a nightcap. */
export function sleepyCastle({ stone = '#f8ebd8', cap = '#7fb2f0', roof = '#f79f86' } = {}) {
  const hat =
    'M-88 -226C-92 -330 -30 -404 46 -392C112 -382 152 -334 170 -262C146 -300 116 -312 90 -300C98 -276 96 -246 88 -226Q0 -206 -88 -226Z';
  const stripes =
    flat(
      'M-100 -282C-60 -250 50 -250 110 -284L104 -316C50 -284 -50 -284 -92 -318ZM-70 -356C-30 -326 60 -330 104 -360L70 -404C40 -376 -10 -374 -40 -396Z',
      light(cap, 0.45),
    ) + flat('M120 -400L100 -310L180 -250L190 -330Z', light(cap, 0.45));
  const cuff = Array.from({ length: 7 }, (_, i) =>
    ellipse(-84 + i * 28, -222 + Math.round(10 - (i - 3) ** 2 * 1.1), 21),
  ).join('');
  const bricks = stroke('M-58 -186h24M34 -196h20M-64 -40h20M44 -58h22M38 -24h18M-60 -76h14', shade(stone, 0.14), 5);
  return (
    put(-190, 0, wall({ width: 380, height: 92, stone })) +
    put(-176, 4, tower({ stone, height: 230, width: 82, roof, mast: true })) +
    put(178, 4, tower({ stone, height: 206, width: 80, roof, mast: true })) +
    put(-112, 2, tower({ stone, height: 290, width: 70, roof: cap })) +
    solid('M-84 4L-78 -226H78L84 4Q0 20 -84 4Z', stone, { cast: [26, 0], detail: bricks }) +
    put(-4, -140, sleeper('#8d6a78', '#fbc3ae', 1.08)) +
    solid('M-27 10V-40A27 27 0 0 1 27 -40V10Q0 15 -27 10Z', '#b98a68', {
      cast: [-7, 0],
      detail: stroke('M-9 14V-80M9 14V-80', '#97695c', 4),
    }) +
    solid(hat, cap, { cast: [16, 8], detail: stripes }) +
    stroke(cuff, edge('#e6dcf0'), 6) +
    flat(cuff, '#fffaf2') +
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) => stroke(`M${-92 + i * 28} ${-210 + Math.round(10 - (i - 3) ** 2 * 1.1)}q10 8 20 -2`, '#e2d5ec', 4))
      .join('') +
    solid(ellipse(172, -250, 24), '#fffaf2', { cast: [6, 7], tone: '#e2d5ec', rim: edge('#e6dcf0') })
  );
}
