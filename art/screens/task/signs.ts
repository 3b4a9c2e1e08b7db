/** The signs of the quest book, each in 100 × 100. */
import { at, box, disc, each, fill, soft, solid, star, stroke } from '../../interface/draw';
import { color } from '../../style';

const STONE = '#d9d2e6';
const SEAL = '#4b9a45';

/** One boot of the founder's statue, of which only the boots are built. */
function boot(x: number) {
  const edge = [x, 14, x + 5, 7, x + 9, 13, x + 14, 6, x + 19, 12];
  const outline = soft([...edge, x + 19, 38, x + 30, 46, x + 30, 60, x, 60], [2, 1, 1, 1, 2, 5, 7, 4, 4]);
  return solid(outline, STONE, { cut: 5 });
}

/** The founder's unfinished statue. */
export const monument = () =>
  solid(box(10, 78, 80, 17, 5), STONE, { cut: 0, cutY: 5 }) +
  solid(box(18, 60, 64, 22, 4), '#ece6f5', { cut: 6 }) +
  each([26, 52], boot) +
  solid(soft([38, 66, 62, 66, 62, 76, 38, 76], 2), color.yellow, { cut: 0, width: 3.5 });

/** Stamped on a quest that is done. */
export const seal = () =>
  at(
    50,
    50,
    fill(star(0, 0, 50, 44, 16, 3), '#fff5de', 'opacity=".9"') +
      stroke(star(0, 0, 47, 41, 16, 3), SEAL, 5) +
      stroke(disc(0, 0, 33), SEAL, 3.5) +
      stroke('M-15 1L-4 13L17 -12', SEAL, 10),
    1,
    -12,
  );
