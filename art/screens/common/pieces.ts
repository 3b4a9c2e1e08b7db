/** Drawings that several screens share and the kit lacks. */
import { at, box, clip, disc, fill, rays, soft, solid, star, stroke, times } from '../../interface/draw';
import { color } from '../../style';

/** The paper plates of the buttons `Entry` (78 × 76) and `Door` (104 × 100), which lead to other screens. */
export const entryPlate = () =>
  solid(box(2.5, 2.5, 73, 71, 28), color.paper, { cut: 0, cutY: 7, deep: '#e2b36c', width: 5 });
export const doorPlate = () =>
  solid(box(2.5, 2.5, 99, 95, 34), color.paper, { cut: 0, cutY: 9, deep: '#e2b36c', width: 5.5 });

/** The green plus of a money pill, 40 × 40. */
export const pillPlus = () =>
  solid(disc(20, 20, 17), color.green, { cut: 4, width: 4 }) + stroke('M12 20h16M20 12v16', color.white, 5);

/** A twinkle of radius 22, in 52 × 52. */
export const twinkle = () => solid(star(26, 26, 22, 7.5, 4, 2), '#fff6c9', { cut: 0, width: 4 });

/** Confetti, white and within 24 × 24. */
export const confettiShapes = [
  box(-9, -5, 18, 10, 3),
  disc(0, 0, 6),
  soft([-9, 7, 0, -9, 9, 7], 2),
  star(0, 0, 11),
].map((shape) => () => at(12, 12, fill(shape, color.white)));

/** The tip under a tooltip, 44 × 36; the tooltip's lower edge lies at 12. */
export const tooltipTip = () =>
  solid(soft([4, 8, 40, 8, 22, 32], 4), '#3d2144', { cut: 0 }) + fill('M8 2h28v8h-28Z', '#3d2144');

/** The knob of a slider, 62 × 62. */
export const knob = () => solid(disc(31, 31, 28), color.white, { cut: 6, deep: '#d5dff0', width: 5 });

/** The stone before each random attribute of an artifact, 36 × 36. */
export const luckStone = (paint: string) => solid(soft([18, 4, 32, 18, 18, 32, 4, 18], 3), paint, { cut: 4, width: 4 });

/** The ring of coins that turns while something loads, 168 × 168. */
export const busyRing = () =>
  times(8, (i: number) => {
    const turn = ((i * 45 - 90) * Math.PI) / 180;
    const coin = disc(84 + Math.cos(turn) * 66, 84 + Math.sin(turn) * 66, 5 + i * 1.2);
    return solid(coin, color.yellow, { cut: 2, width: 4 });
  });

/** The medal of the unlock banner, 320 × 320. */
export function medal() {
  const sky = disc(160, 160, 128);
  return (
    solid(disc(160, 160, 156), color.yellow, { cut: 12, rim: 9, width: 7 }) +
    fill(sky, '#8fd0f5') +
    clip(sky, rays(160, 160, 200, '#b5e2fa', 12)) +
    stroke(sky, color.ink, 6)
  );
}
