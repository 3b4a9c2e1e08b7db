/** Summoning heroes: from the button to the grand reveal. */
import type { Layer, Recipe } from '../kit/recipe';
import { glitter, hit, inRoom, mix, noise, notes, tone } from '../kit/recipe';

export default {
  shop_hero_box: {
    use: 'summon button: the magic winds up',
    level: -18,
    make: () =>
      inRoom(
        mix(
          [0, hit('softKick'), 0.8],
          [
            0,
            tone({ pitch: '0:98 0.9:196', bell: [2, 0.6], wobble: [7, 0.01], level: '0:0 0.5:0.24 0.85:0.3 0.98:0' }),
          ],
          [0, noise({ band: '0:350 0.9:3000', q: 0.9, level: '0:0 0.8:0.3 0.98:0', seed: 5 })],
          [0.06, notes('harp', 'c4 f4 g4 c5 f5 g5 c6 f6 g6', 0.095, { vel: 0.45, grow: 0.05 }), 0.9],
          [0.94, glitter('c7+g6', 0.1), 0.5],
        ),
        0.35,
        0.9,
      ),
  },

  shop_hero_card: {
    use: 'a card turns over',
    level: -21,
    make: () =>
      inRoom(
        mix(
          [0, noise({ band: '0:700 0.07:2300 0.13:1100', q: 1.1, level: '0:0 0.06:0.5 0.13:0', seed: 2 })],
          [0.11, hit('tick'), 0.5],
          [0.11, tone({ pitch: '0:420 0.03:300', level: '0:0 0.002:0.5 0.06:0' })],
          [0.12, tone({ pitch: 1047, bell: [2, 0.3], level: '0:0 0.004:0.22 0.25:0' })],
        ),
        0.15,
        0.4,
      ),
  },

  shop_hero_new: {
    use: 'the card shows a hero not owned before',
    level: -20,
    make: () =>
      inRoom(
        mix(
          [0, notes('marimba', 'f5 c6 - a5 f6', 0.09, { vel: 0.75 })],
          [0, notes('pizzicato', 'f4 - - c4 f4+a4', 0.09, { vel: 0.8 }), 0.8],
          [0.36, notes('brass', 'a4+c5+f5', 0.42, { vel: 0.6 }), 0.3],
          [0.36, glitter('c6 f6 a6 c7', 0.07), 0.45],
          [0.34, hit('tambourine'), 0.5],
        ),
        0.3,
        0.9,
      ),
  },

  hero_get_first: {
    use: 'grand reveal of a hero',
    level: -16,
    make: () =>
      inRoom(
        mix(
          // the drum roll and the harp run before the reveal
          ...Array.from({ length: 13 }, (_, i): Layer => [i * 0.055, hit('lowTom', 0.5, i), 0.05 + i * 0.025]),
          [0, hit('swell'), 0.4],
          [0.1, notes('harp', 'f3 a3 c4 f4 a4 c5 f5 a5 c6 f6', 0.062, { vel: 0.5, grow: 0.03 }), 0.6],
          // the brass call
          [0.76, hit('taiko', 0.8), 0.4],
          [0.76, hit('cymbal', 0.6), 0.25],
          [0.76, notes('brass', 'c5 - - a4 c5 -', 0.12, { dur: 0.24, vel: 0.8 }), 0.45],
          [0.76, notes('brass', 'f4+a4 - - - e4+g4 -', 0.12, { dur: 0.3, vel: 0.65 }), 0.28],
          [0.76, notes('tuba', 'f2 - - - c3 -', 0.12, { dur: 0.3, vel: 0.75 }), 0.4],
          // the chord as the hero appears
          [1.48, notes('brass', 'f5', 1, { vel: 0.9 }), 0.5],
          [1.48, notes('brass', 'f4+a4+c5', 1, { vel: 0.8 }), 0.36],
          [1.48, notes('ensemble', 'f3+c4+a4+f5', 1.1, { vel: 0.8 }), 0.35],
          [1.48, notes('tuba', 'f2', 1, { vel: 0.85 }), 0.45],
          [1.48, hit('kick'), 0.7],
          [1.48, hit('taiko', 0.9, 2), 0.5],
          [1.48, hit('cymbal', 0.8, 2), 0.45],
          [1.48, notes('chimes', 'f5', 1, { vel: 0.7 }), 0.45],
          [1.55, glitter('c6 f6 a6 c7 f7 c7 a6 f6', 0.09), 0.35],
        ),
        0.35,
        1.2,
      ),
  },
} satisfies Record<string, Recipe>;
