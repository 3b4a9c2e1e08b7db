/** The sounds of the cannon that fights the festive boss, and of what its shots do. */
import type { Layer, Recipe } from '../kit/recipe';
import { hit, inRoom, mix, noise, tone } from '../kit/recipe';

const bubble = (from: number, to: number, time: number) =>
  tone({
    pitch: [
      [0, from],
      [time * 0.8, to],
    ],
    bell: [1, 0.5],
    level: [
      [0, 0],
      [time * 0.2, 0.8],
      [time, 0],
    ],
  });

export default {
  octopus_bullet_show: {
    use: 'a bubble swells up',
    level: -19,
    make: () => mix([0, bubble(240, 520, 0.12)], [0.09, bubble(380, 860, 0.11), 0.7]),
  },

  octopus_bullet_fire: {
    use: 'a fire bomb hits, and flames flare up',
    level: -18,
    make: () =>
      mix(
        [0, tone({ pitch: '0:420 0.05:170 0.16:100', level: '0:0 0.004:0.8 0.17:0', drive: 1.8 })],
        [0, noise({ band: '0:600 0.12:1400 0.55:700', q: 0.8, grain: 70, level: '0:0 0.1:0.9 0.55:0', seed: 3 })],
      ),
  },

  octopus_bullet_bomb: {
    use: 'the bubble bursts',
    level: -18,
    make: () =>
      mix(
        [0, tone({ pitch: '0:330 0.03:700', level: '0:0 0.002:0.7 0.05:0' })],
        [0.02, tone({ pitch: '0:260 0.1:120', level: '0:0 0.004:0.7 0.18:0', drive: 1.8 })],
        [0.015, noise({ band: '0:1800 0.2:650', q: 0.8, grain: 420, level: '0:0 0.005:0.8 0.26:0', seed: 5 })],
        [0.12, bubble(700, 1100, 0.06), 0.5],
        [0.19, bubble(560, 980, 0.06), 0.4],
      ),
  },

  octopus_bullet_time: {
    use: 'the time bomb explodes',
    level: -20,
    make: () =>
      inRoom(
        mix(
          [0, tone({ pitch: '0:300 0.08:100 0.8:44', level: '0:0 0.004:1 0.8:0', drive: 2.6 })],
          [0, noise({ band: '0:1400 0.25:600 0.95:220', q: 0.6, level: '0:0 0.006:1 0.95:0', seed: 2 })],
          [0.15, noise({ band: 1300, q: 1, grain: 90, level: '0:0 0.05:0.4 0.75:0', seed: 6 })],
        ),
        0.3,
        0.8,
      ),
  },

  octopus_cannon_fire: {
    use: 'the cannon goes off',
    level: -17,
    make: () =>
      inRoom(
        mix(
          [0, tone({ pitch: '0:380 0.05:150 0.3:82', level: '0:0 0.003:1 0.32:0', drive: 2.6 })],
          [0, noise({ band: '0:1100 0.25:300', q: 0.7, level: '0:0 0.004:0.8 0.28:0', seed: 4 })],
          [0.03, bubble(420, 900, 0.12), 0.7],
        ),
        0.12,
        0.4,
      ),
  },

  octopus_cannon_reload: {
    use: 'clack, ratchet, clack',
    level: -19,
    make: () =>
      mix(
        [0, hit('lowBlock', 0.8), 0.7],
        ...[0.1, 0.14, 0.18, 0.22, 0.26].map((at, i): Layer => [at, hit('tick', 0.7, i), 0.5 + i * 0.06]),
        [0.33, hit('block', 0.9), 0.6],
        [0.33, tone({ pitch: '0:210 0.04:130', level: '0:0 0.002:0.7 0.09:0' })],
      ),
  },
} satisfies Record<string, Recipe>;
