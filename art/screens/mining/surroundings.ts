/** What lies around and behind the board of the mining game. */
import { box, disc, each, fill, soft, starPoints, stroke } from '../../interface/draw';
import { penguin } from '../../scenery/beasts';
import { put } from '../../scenery/draw';
import { pine } from '../../scenery/nature';
import { igloo } from '../../scenery/things';
import { color } from '../../style';

const snowyPine = (height: number) => pine({ height, leaf: '#7fb7bd', snow: '#f3f7ff' });

/** The top 240 of the page. Sky and rock go on in plain colours. */
export const surface = (rock: string) =>
  fill(disc(375, 260, 560, 200), '#a9c1f3') +
  put(40, 190, snowyPine(130)) +
  put(716, 186, snowyPine(110)) +
  put(176, 176, igloo() + fill('M-54 6V-24A22 24 0 0 1 -10 -24V6Z', '#ffe79a'), { scale: 0.8 }) +
  put(506, 182, penguin(), { scale: 0.64 }) +
  fill('M-10 176Q180 150 375 172T760 168V250H-10Z', '#f3f8ff') +
  stroke('M-10 176Q180 150 375 172T760 168', '#a9bfe6', 3.5) +
  fill('M-10 214Q60 196 130 214T270 210T420 214T570 208T760 214V250H-10Z', rock);

/** Light and dark patches for a wall of any colour. None crosses the upper or lower edge, so it repeats. */
export const patches = (w: number, h: number) =>
  each([...Array(22).keys()], (i) => {
    const [x, y] = [(((i * i * 37 + i * 173) % 97) / 97) * w, 30 + (i / 22) * (h - 50)];
    return fill(disc(x, y, 26 + (i % 4) * 9, 14 + (i % 3) * 5), i % 2 ? color.white : '#3b1d4d', 'opacity=".1"');
  });

export const aimLight = (paint: string) =>
  fill(box(-46, -46, 92, 92, 20), paint, 'opacity=".42"') + stroke(box(-45, -45, 90, 90, 20), '#fffbe8', 5);

export function blast() {
  const flame = (r: number, turn: number) => soft(starPoints(0, 0, r, r * 0.66, 11, turn), 5);
  return (
    fill(flame(94, -90), color.orange) +
    stroke(flame(94, -90), color.ink, 3) +
    fill(flame(70, -74), color.yellow) +
    fill(flame(42, -90), '#fffbe8')
  );
}
