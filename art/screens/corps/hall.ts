/** Drawings for the guild's screens. */
import { box, clip, disc, fill, rays, soft, solid, stroke } from '../../interface/draw';
import { color } from '../../style';

export const TRIAL = { w: 392, h: 124 };

/** The plate that leads to the boss. */
export function trialPlate() {
  const [edge, window] = [box(3, 3, TRIAL.w - 6, TRIAL.h - 6, 34), box(6, 6, TRIAL.w - 12, TRIAL.h - 20, 30)];
  return (
    solid(edge, '#8d1c3d', { cut: 0, width: 6 }) +
    clip(window, fill(window, '#d63a55') + rays(314, 90, 300, '#e5526a', 16, 4)) +
    stroke(edge, color.ink, 6)
  );
}

const hill = (y: number) => `M-5 ${y}Q375 ${y - 20} 755 ${y}`;

/** The upper edge of the deck below the hall. */
export const deckEdge = () =>
  fill(`${hill(16)}V40H-5Z`, '#7d5cb8') + stroke(hill(23), '#a98ae0', 6) + stroke(hill(16), color.ink, 6);

/** The tail of another member's chat bubble; the player's is mirrored. Its open side lies over the bubble's edge. */
export const tail = (paint: string) =>
  solid(soft([24, 4, 3, 6, 24, 26], 3), paint, { cut: 0, width: 3.5, ink: '#9c7350' }) +
  fill(box(17.5, 0, 12, 30, 1), paint);

/** The podium on which a new member is welcomed, drawn around its middle. */
export const podium = () =>
  fill(disc(0, 20, 340, 52), '#5a3a8c') +
  solid(disc(0, 0, 340, 52), '#b99cf0', { cut: 0, width: 6, over: fill(disc(0, -8, 312, 40), '#cdb6f7') });
