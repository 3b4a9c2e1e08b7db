/** Creatures that live and work in the rooms of the game and in the abyss. Foot at 0,0. */
import { light } from '../style';
import { eye } from './beasts';
import { box, ellipse, flat, oval, puff, put, solid, stroke } from './draw';
import { shade } from './tint';

/** Small dragon, lying down, its nose to the right. */
export const dragon = (skin = '#f4a08e') =>
  solid('M-74 -62C-112 -92 -104 -134 -72 -150C-72 -126 -44 -124 -30 -84Z', shade(skin, 0.16), { cast: [5, 5] }) +
  solid('M-108 0C-124 -52 -84 -92 -30 -88C22 -84 50 -50 50 0Q-30 12 -108 0Z', skin, {
    cast: [12, 8],
    detail: flat('M10 -62C34 -44 40 -20 34 6H70V-70Z', '#ffe4b8'),
  }) +
  solid('M-4 -106C-18 -118 -22 -134 -20 -148C-6 -142 8 -132 14 -118Z', '#fff0cf', { cast: [3, 3], width: 2.5 }) +
  solid(
    'M-16 -74C-30 -116 12 -138 46 -126C70 -118 110 -116 112 -92C114 -70 84 -62 52 -62C20 -58 -8 -56 -16 -74Z',
    skin,
    { cast: [7, 8] },
  ) +
  stroke('M56 -76Q84 -72 106 -84', shade(skin, 0.4), 3.5) +
  flat(ellipse(100, -102, 3.5, 3), shade(skin, 0.46)) +
  eye(38, -104, 9) +
  stroke('M26 -118L50 -113', shade(skin, 0.46), 4.5) +
  [
    [-60, -88],
    [-84, -72],
    [-36, -90],
  ]
    .map(([x, y]) =>
      solid(`M${x - 9} ${y + 3}L${x - 3} ${y - 15}L${x + 9} ${y}Z`, '#ffd08a', { cast: [2, 2], width: 2.5 }),
    )
    .join('');

/** An imp, the abyss's clerk; `awake` opens its eyes. */
export const imp = (skin = '#f29aa2', awake = false) =>
  solid(
    'M-26 -62C-44 -72 -44 -92 -36 -102C-32 -88 -22 -82 -12 -80ZM26 -62C44 -72 44 -92 36 -102C32 -88 22 -82 12 -80Z',
    '#fff0cf',
    { cast: [3, 3], width: 2.5 },
  ) +
  solid('M-34 0C-46 -56 -34 -88 0 -88C34 -88 46 -56 34 0Z', skin, { cast: [8, 6] }) +
  (awake ? eye(-11, -52, 6) + eye(12, -52, 6) : stroke('M-19 -50q8 7 16 0M5 -50q8 7 16 0', shade(skin, 0.46), 3.5)) +
  stroke('M-22 -54a11 11 0 1 0 22 0a11 11 0 1 0 -22 0M2 -54a11 11 0 1 0 22 0a11 11 0 1 0 -22 0', '#8a6a9c', 3) +
  flat(ellipse(1, -34, 5, 4), shade(skin, 0.46));

/** A soul that waits for its turn; `hat` is 1 to 3, or 0 for none. */
export function soul(hat = 0, fill = '#fbf4ff') {
  const hats = [
    '',
    solid('M-26 -72H26V-80H16V-102H-16V-80H-26Z', '#8d83b8', { cast: [5, 0], width: 2.5 }),
    solid('M-28 -72Q0 -62 28 -72C26 -94 -26 -94 -28 -72Z', '#f2b27c', { cast: [5, 3], width: 2.5 }),
    solid('M-20 -74L-24 -98L-9 -86L0 -102L9 -86L24 -98L20 -74Q0 -68 -20 -74Z', '#ffd36b', { cast: [4, 3], width: 2.5 }),
  ];
  return (
    solid('M-26 0V-46C-26 -84 26 -84 26 -46V0Q17 12 9 2Q0 -8 -9 2Q-17 12 -26 0Z', fill, {
      cast: [7, 4],
      tone: '#d8c4ee',
      rim: '#a78cc8',
    }) +
    flat(ellipse(-6, -46, 3.6, 5), '#7a628f') +
    flat(ellipse(10, -46, 3.6, 5), '#7a628f') +
    stroke('M-3 -30h10', '#7a628f', 3.5) +
    hats[hat]
  );
}

/** Mole with a lamp on his helmet. */
export const miner = () =>
  solid('M-30 0C-38 -52 -24 -74 2 -74C28 -74 38 -50 30 0Q0 6 -30 0Z', '#a893b4', { cast: [8, 5] }) +
  solid('M-20 0C-24 -30 -12 -40 4 -40C20 -40 26 -28 20 0Z', '#8fb9e8', { cast: [5, 3], width: 2.5 }) +
  flat(ellipse(-6, -56, 2.6, 3.2), '#4a3358') +
  flat(ellipse(16, -56, 2.6, 3.2), '#4a3358') +
  solid(ellipse(8, -48, 9, 7), '#f8b0b2', { cast: [2, 2], width: 2.5 }) +
  solid('M-30 -64C-28 -94 32 -94 34 -64Q2 -72 -30 -64Z', '#ffd36b', { cast: [6, 5] }) +
  solid(ellipse(8, -78, 9), '#fff8d8', { cast: [2, 2], width: 2.5 });

/** Goat; `verdict` is the card it holds up. */
export const goat = (verdict?: number) =>
  (verdict === undefined
    ? ''
    : stroke('M34 -40L58 -84', '#b98a68', 5) +
      solid(box(34, -132, 50, 54, 6), '#ffffff', { cast: [4, 4], tone: '#dfe4f4', rim: '#9aa5cc' }) +
      figure(verdict, 59, -93, 40)) +
  stroke('M-24 -14V2M-10 -12V3M14 -12V3M26 -14V2', '#b9a6a8', 8) +
  solid('M-36 -14C-42 -44 -20 -52 8 -50C34 -48 44 -34 34 -14Q0 -4 -36 -14Z', '#fff6ea', {
    cast: [7, 6],
    tone: '#e2d2dc',
  }) +
  solid(
    'M10 -80C2 -98 -8 -102 -18 -100C-8 -92 -4 -82 2 -74ZM26 -82C30 -100 40 -106 50 -104C42 -96 40 -84 34 -76Z',
    '#d9b98c',
    { cast: [2, 2], width: 2.5 },
  ) +
  solid('M0 -70C0 -88 36 -88 38 -70C40 -52 32 -36 22 -36C10 -36 0 -52 0 -70Z', '#fff6ea', {
    cast: [5, 5],
    tone: '#e2d2dc',
  }) +
  solid('M16 -38Q20 -18 24 -38Z', '#e9dcd8', { cast: [2, 2], width: 2.5 }) +
  flat(ellipse(11, -66, 2.8, 3.6), '#5b4056') +
  flat(ellipse(28, -66, 2.8, 3.6), '#5b4056') +
  stroke('M15 -48q5 4 10 0', '#8f6d78', 3);

/** Letters and figures that are part of a picture. */
export const figure = (text: string | number, x: number, y: number, size: number, fill = '#6b4a78') =>
  `<text x="${x}" y="${y}" font-family="Titan One" font-size="${size}" fill="${fill}" text-anchor="middle">${text}</text>`;

/** Pigeon in uniform; `post` is in its beak. */
export const pigeon = (coat = '#b8c6e2', post = '') =>
  stroke('M-6 -4V2M6 -4V2', '#f59e80', 4) +
  solid(
    'M-34 -22C-48 -26 -54 -34 -54 -40C-40 -38 -30 -40 -20 -44C-10 -50 -2 -46 4 -44C2 -62 14 -72 26 -70C40 -68 42 -54 36 -46C40 -20 22 -4 2 -4C-16 -4 -28 -10 -34 -22Z',
    coat,
    { cast: [6, 6] },
  ) +
  solid('M-30 -28C-20 -40 0 -38 8 -28C2 -14 -18 -12 -30 -28Z', shade(coat, 0.14), { cast: [3, 4], width: 2.5 }) +
  solid('M39 -60L52 -55L39 -51Z', '#ffc46b', { cast: [2, 1], width: 2.5 }) +
  eye(28, -58, 4.6) +
  solid('M8 -68C10 -84 42 -84 42 -66Q24 -72 8 -68Z', '#f08f84', { cast: [4, 3], width: 2.5 }) +
  (post
    ? put(
        58,
        -46,
        solid(box(-15, -10, 30, 21, 3), post, {
          cast: [3, 3],
          width: 2.5,
          detail: stroke('M-15 -9L0 3L15 -9', shade(post, 0.3), 2.5),
        }),
        {
          turn: 12,
        },
      )
    : '');

export const crab = (shell = '#f79a86') =>
  [-1, 1]
    .map(
      (side) =>
        stroke(`M${side * 28} -14L${side * 46} -6M${side * 26} -8L${side * 42} 3`, shade(shell, 0.26), 6) +
        stroke(`M${side * 30} -24Q${side * 46} -28 ${side * 46} -44`, shell, 9) +
        put(
          side * 47,
          -52,
          solid('M-13 4C-20 -14 -6 -22 0 -18L-2 -4L8 -18C18 -8 12 10 0 12Q-8 12 -13 4Z', shell, { cast: [3, 3] }),
          { flip: side < 0 },
        ),
    )
    .join('') +
  solid('M-36 -16C-34 -44 34 -44 36 -16C30 2 -30 2 -36 -16Z', shell, { cast: [7, 6] }) +
  [-11, 11].map((x) => stroke(`M${x} -34V-46`, shade(shell, 0.3), 4) + eye(x, -49, 6)).join('') +
  stroke('M-9 -14q9 8 18 0', shade(shell, 0.5), 3.5);

/** An owl with glasses. */
export const owl = (coat = '#cfa98a') =>
  solid('M-38 0C-50 -60 -42 -88 -40 -106L-22 -94Q0 -100 22 -94L40 -106C42 -88 50 -60 38 0Q0 12 -38 0Z', coat, {
    cast: [9, 5],
    detail:
      flat(ellipse(0, -14, 24, 34), light(coat, 0.5)) +
      stroke('M-12 -28q6 6 12 0t12 0M-12 -12q6 6 12 0t12 0', shade(coat, 0.2), 3),
  }) +
  [-17, 17]
    .map(
      (x) =>
        solid(ellipse(x, -72, 17), '#fffaf0', { cast: [2, 3], rim: '#8a6a9c', width: 4 }) +
        flat(`M${x - 17} -74a17 17 0 0 1 34 0Z`, light(coat, 0.25)) +
        flat(ellipse(x, -69, 4.5, 5), '#4a3358'),
    )
    .join('') +
  solid('M-6 -64H6L0 -50Z', '#ffc46b', { cast: [2, 2], width: 2.5 });

/** A worm that lives in a book. */
export const bookworm = (skin = '#bfe08a') =>
  stroke('M0 0C-14 -22 10 -34 2 -54', shade(skin, 0.46), 25) +
  stroke('M0 0C-14 -22 10 -34 2 -54', skin, 19) +
  eye(-5, -58, 5) +
  eye(8, -58, 5) +
  stroke('M-13 -58a8 8 0 1 0 16 0a8 8 0 1 0 -16 0M2 -58a7 7 0 1 0 14 0a7 7 0 1 0 -14 0', '#8a5f7a', 2.5) +
  stroke('M-2 -46q4 3 8 0', shade(skin, 0.5), 2.5);

/** The beast that the guild hunts, waiting for its food. */
export const beast = (fur = '#c7b3ec') => {
  const tuft = puff(oval(0, -178, 168, 150, 17, 0.05, 4), 0.56);
  return (
    solid(
      'M-130 -150C-196 -160 -222 -92 -204 -46C-194 -22 -158 -20 -146 -46ZM130 -150C196 -160 222 -92 204 -46C194 -22 158 -20 146 -46Z',
      fur,
      {
        cast: [12, 8],
      },
    ) +
    [-1, 1]
      .map((side) =>
        put(side * 92, -296, solid('M-24 18C-34 -20 -20 -56 10 -72C8 -40 20 -14 28 12Z', '#fff0cf', { cast: [7, 5] }), {
          flip: side > 0,
        }),
      )
      .join('') +
    solid(tuft, fur, { cast: [26, 22] }) +
    flat(puff(oval(0, -110, 96, 76, 13, 0.04, 2), 0.56), light(fur, 0.5)) +
    [-84, 84]
      .map(
        (x) =>
          solid(`M${x - 52} 2C${x - 56} -38 ${x + 56} -38 ${x + 52} 2Q${x} 12 ${x - 52} 2Z`, fur, { cast: [9, 7] }) +
          [-24, 0, 24]
            .map((toe) =>
              solid(`M${x + toe - 9} 4Q${x + toe} -16 ${x + toe + 9} 4Z`, '#fff6e6', { cast: [2, 2], width: 2.5 }),
            )
            .join(''),
      )
      .join('') +
    eye(-46, -226, 17) +
    eye(46, -226, 17) +
    solid('M-20 -206Q0 -216 20 -206Q14 -188 0 -186Q-14 -188 -20 -206Z', '#8d6fb4', { cast: [4, 4], width: 2.5 }) +
    stroke('M-62 -176Q0 -136 62 -176', shade(fur, 0.46), 6) +
    solid('M-44 -165L-37 -188L-24 -157ZM44 -165L37 -188L24 -157Z', '#ffffff', { cast: [3, 3], width: 2.5 }) +
    flat(ellipse(-92, -192, 19, 11), '#f6b3cb') +
    flat(ellipse(92, -192, 19, 11), '#f6b3cb')
  );
};
