/** The evening sky over the islands of the New Year. */
import { dice, ellipse, flat, put } from '../draw';
import { cloudBank } from '../nature';
import { star } from '../things';
import { fireworks } from './newyear';

const GLOW = ['#8f80de', '#a796ea', '#c6b0f2', '#e6cdf4'];

function sky() {
  const roll = dice(7);
  const twinkle = () => put(roll() * 750, roll() * 520 - 160, flat(star(0, 0, 4 + roll() * 5, 4, 0.36), '#fff3c4'));
  return (
    flat('M0 -200H750V1540H0Z', '#7e6fd0') +
    GLOW.map((paint, i) => flat(ellipse(375, 700, 660 - i * 110, 620 - i * 120), paint)).join('') +
    Array.from({ length: 34 }, twinkle).join('')
  );
}

const clouds = () =>
  cloudBank(880, '#d9c6f6', 2) +
  cloudBank(1160, '#efe2fb', 3) +
  cloudBank(1252, '#fbf4ff', 4) +
  flat('M0 1300H750V1540H0Z', '#fbf4ff');

export const dusk = {
  sky,
  clouds,
  movers: () =>
    fireworks([
      [120, 250, 96, '#ffb3c3'],
      [628, 246, 120, '#ffe08a'],
      [66, 560, 44, '#a9ecd4'],
      [690, 520, 50, '#bcd9ff'],
    ]),
};
