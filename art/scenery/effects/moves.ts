/** Effects around the attacker: the sweep of a blow, the light under a skill, dust. `t` runs from 0 to 1. */
import { flat, times } from '../../paint';
import { color } from '../../style';
import { cloudlet, during, hoop, inked, move, settle, spot, streak, turnOf } from './shapes';

/** An arc from -200 to 200 that is drawn from the left and wiped from the left. */
export const sweep = (t: number) => {
  const [from, to] = [during(t, 0.35, 1.05), settle(during(t, -0.15, 0.45))];
  const steps = 16;
  const band = (width: number) => {
    const edge = (side: number) =>
      Array.from({ length: steps + 1 }, (_, i) => {
        const along = from + ((to - from) * i) / steps;
        const thickness = width * Math.sin(Math.PI * (i / steps) ** 1.8);
        return `${(400 * along - 200).toFixed(1)} ${(side * thickness - 70 * Math.sin(Math.PI * along)).toFixed(1)}`;
      });
    return `M${[...edge(-0.5), ...edge(0.5).reverse()].join('L')}Z`;
  };
  const width = 62 * (1 - during(t, 0.5, 1.2));
  return (
    inked(band(width), color.blue, 5) + flat(band(width * 0.62), '#bfe9ff') + flat(band(width * 0.28), color.white)
  );
};

/** The light behind a figure that uses its skill, rising from its feet. */
export const cast = (t: number) =>
  move(0, 0, hoop(70 + 90 * settle(t), 34 * (1 - during(t, 0.3, 1)), color.yellow, { squash: 0.32 })) +
  times(9, (i) => {
    const angle = -Math.PI / 2 + (i - 4) * 0.36;
    const [from, to] = [40 + 140 * during(t, 0.4, 1), 60 + (i % 2 ? 120 : 145) * settle(during(t, 0, 0.5))];
    const ray = streak(angle, from, to, 44 * (1 - t * 0.6));
    return to - from > 20 ? move(0, -100, inked(ray, i % 2 ? '#fff6c4' : color.yellow, 5)) : '';
  });

const DUST = [color.white, '#e9cfc0'] as const;

/** A puff of dust where a figure has just left or changed its shape. */
export const dustPuff = (t: number) =>
  times(6, (i) =>
    cloudlet(
      ...spot(turnOf(i / 6), 30 + 70 * settle(t)),
      (i % 2 ? 40 : 50) * (1 - during(t, 0.3, 1.05)),
      ...DUST,
      i + 1,
    ),
  ) + cloudlet(0, 0, 66 * (1 - during(t, 0.1, 0.7)), ...DUST);

/** The shock wave under something heavy that has landed. */
export const stomp = (t: number) =>
  hoop(80 + 130 * settle(t), 36 * (1 - during(t, 0.2, 0.95)), color.white, { squash: 0.28 }) +
  times(6, (i) => {
    const x = (i % 2 ? 1 : -1) * (70 + (40 + i * 16) * settle(t));
    return cloudlet(x, 8 - t * i * 9, (40 - i * 3) * (1 - during(t, 0.4, 1.05)), ...DUST, i + 1);
  });
