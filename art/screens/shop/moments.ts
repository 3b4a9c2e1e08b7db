/** Drawings for the results and reveals of a summons. White ones are tinted in the game. */
import { at, box, disc, each, fill, rays, solid, star, stroke } from '../../interface/draw';
import { color, light } from '../../style';

/** The ring of the gate through which heroes come, around 0,0; its opening has the radius 132. */
export const gateRing = () =>
  solid(disc(0, 0, 161), '#e5dcf4', { cut: 9, rim: 5, width: 6 }) +
  fill(disc(0, 0, 134), color.ink) +
  each([45, 135, 225, 315], (turn) => at(0, 0, solid(star(147, 0, 13), color.yellow, { cut: 0, width: 3.5 }), 1, turn));

export const whirl = () =>
  each([0, 60, 120, 180, 240, 300], (turn) =>
    at(0, 0, fill('M0 0C20 -50 66 -56 86 -10C60 -32 30 -24 0 0Z', '#fffaf0', 'opacity=".9"'), 1.32, turn),
  ) + fill(disc(0, 0, 32), color.white);

/** The wishing well, 340 wide. Its foot is at 0,0. */
export const wishingWell = () =>
  each([-128, 106], (x) => solid(box(x, -290, 22, 230, 8), '#c5793f', { cut: 6 })) +
  solid('M-170 -280 0 -384 170 -280Q172 -262 156 -262H-156Q-172 -262 -170 -280Z', '#f2675f', {
    cut: 0,
    cutY: 12,
    over: stroke('M-84 -330-96 -262M0 -380V-262M84 -330 96 -262', '#c93f4c', 6),
  }) +
  solid(disc(0, -120, 150, 40), '#8b93b8', { cut: 0, width: 6 }) +
  fill(disc(0, -118, 116, 27), '#49d3e8') +
  fill(disc(-10, -122, 76, 14), '#b6f4ff') +
  solid('M-150 -120A150 40 0 0 0 150 -120L136 -14Q0 30 -136 -14Z', '#b9c0de', {
    cut: 18,
    over: stroke(
      'M-146 -62Q0 -10 146 -62M-92 -94V-42M-20 -80V-26M58 -84V-32M-60 -40V12M20 -24V18M96 -50V2',
      '#8b93b8',
      5,
    ),
  });

export const cardBack = (w: number, h: number) =>
  solid(box(3, 3, w - 6, h - 6, 22), '#5b3a8e', { cut: 7, width: 5 }) +
  stroke(box(15, 15, w - 30, h - 30, 14), color.yellow, 4) +
  solid(star(w / 2, h / 2, 38), color.yellow, { cut: 4, width: 4.5 });

/** Rays around 0,0. */
export const shine = (radius: number) => rays(0, 0, radius, color.white, 12, 8);

/** Pointed rays around 0,0, for a light whose ends are all in sight. */
export function beams(radius: number) {
  const [long, wide] = [radius * 0.71, radius * 0.094];
  const ray = fill(`M0 0L${long} ${-wide}L${radius} 0L${long} ${wide}Z`, color.white);
  return each([0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330], (turn) => at(0, 0, ray, 1, turn));
}

export const ring = (radius: number) => stroke(disc(0, 0, radius), color.white, radius * 0.12);

/** The podium on which a new hero stands. Its middle is at 0,0. */
export const podium = () =>
  solid('M-280 0V34A280 50 0 0 0 280 34V0Z', '#e0a94f', { cut: 14, width: 6 }) +
  solid(disc(0, 0, 280, 50), '#fff1c4', { cut: 0, width: 6 }) +
  stroke(disc(0, -2, 236, 37), light(color.yellow, 0.3), 5);

/** A star-shaped sticker around 0,0. */
export const sticker = () => solid(star(0, 0, 112, 92, 14, 5), color.red, { cut: 9, rim: 5, width: 6 });

/** A row of onlookers from behind, some with their arms up; their heads begin at y = 70. */
export const crowd = () =>
  fill(
    each([0, 1, 2, 3, 4, 5, 6], (i) => {
      const [x, top] = [i * 124 + 14, 70 + ((i * 53) % 34)];
      const arms = box(x - 12, top - 54, 24, 130, 12) + box(x + 96, top - 66, 24, 140, 12);
      return box(x, top, 108, 400, 54) + (i % 3 === 1 ? arms : '');
    }),
    color.white,
  ) + fill('M0 200H890V260H0Z', color.white);
