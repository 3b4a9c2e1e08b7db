/** The cards of the abyss: its buffs, and the doors to its two modes. */
import { at, box, clip, disc, fill, rays, solid, stroke } from '../../interface/draw';
import { scene } from '../../scenery/place';
import { color, light, mix, png, quality, shade, svg } from '../../style';

export const BUFF_CARD = { width: 216, height: 380 };
export const BUFF_WINDOW = { width: 192, height: 148 };
export const DOOR = { width: 344, height: 528 };

/** A buff of level 1 has the colours of quality 2, and so on. */
export function buffCard(level: number) {
  const paint = quality[level + 1];
  const { width: w, height: h } = BUFF_CARD;
  return (
    fill(box(3, 3, w - 6, h - 6, 34), shade(paint, 0.45)) +
    solid(box(3, 3, w - 6, h - 18, 34), paint, { cut: 0, rim: 5, width: 0 }) +
    fill(box(13, 13, w - 26, h - 38, 26), color.paper) +
    stroke(box(3, 3, w - 6, h - 6, 34), color.ink, 6)
  );
}

export function buffWindow(level: number) {
  const paint = quality[level + 1];
  const { width: w, height: h } = BUFF_WINDOW;
  const window = box(3, 3, w - 6, h - 6, 22);
  const glow = rays(w / 2, h / 2, 160, light(paint, 0.62), 12, 6) + fill(disc(w / 2, 78, 56), light(paint, 0.75));
  return clip(window, fill(window, mix(paint, color.paper, 0.4)) + glow) + stroke(window, color.ink, 4);
}

export function door({ paint, land, lit }: { paint: string; land: 'meadow' | 'volcano'; lit: string }) {
  const [w, h] = [DOOR.width - 8, DOOR.height - 8];
  const window = box(14, 14, w - 28, h - 142, 30);
  // The land is drawn to pixels first, as the renderer gives up on a land inside a clip.
  const pixels = png(svg(w, h, at(-150, -330, scene(land), 0.86)), 1.5).toString('base64');
  const view = `<image width="${w}" height="${h}" href="data:image/png;base64,${pixels}"/>`;
  return at(
    4,
    4,
    fill(box(0, 0, w, h, 46), shade(paint, 0.5)) +
      fill(box(3, 3, w - 6, h - 22, 43), paint) +
      fill(box(9, 9, w - 18, h - 34, 38), light(paint, 0.22)) +
      clip(window, view + fill(window, lit, 'opacity=".3"')) +
      stroke(window, color.ink, 5) +
      stroke(box(0, 0, w, h, 46), color.ink, 7),
  );
}

/** The light behind a door, within 100 × 100. */
export const halo = (paint: string) =>
  `<radialGradient id="halo"><stop offset=".45" stop-color="${paint}" stop-opacity=".75"/>` +
  `<stop offset="1" stop-color="${paint}" stop-opacity="0"/></radialGradient>${fill(disc(50, 50, 50), 'url(#halo)')}`;
