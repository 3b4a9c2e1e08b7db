/** What marks the sections of a chapter on the map. Each is drawn around the middle of the coin it stands on. */
import { box, disc, fill, rod, soft, solid, star, stroke } from '../interface/draw';
import { color, light, shade } from '../style';

const POLE = '#b9713a';

/** A thick coin lying on the road. */
function coin(paint: string, r = 38, thick = 12) {
  const flat = r * 0.68;
  const side = `M${-r} 0V${thick}A${r} ${flat} 0 0 0 ${r} ${thick}V0Z`;
  return (
    fill(disc(0, thick + 6, r + 8, flat + 5), color.ink, 'opacity=".18"') +
    fill(side, shade(paint, 0.42)) +
    stroke(side, color.ink, 5) +
    solid(disc(0, 0, r, flat), paint, { cut: 0, width: 5 }) +
    fill(disc(0, 2, r * 0.74, flat * 0.72), shade(paint, 0.14))
  );
}

const flag = (base: string, cloth: string) =>
  coin(base, 40) +
  rod('M-14 -2V-84', POLE, 7, 4.5) +
  solid(disc(-14, -88, 7), color.yellow, { cut: 2, width: 4 }) +
  cloth;

const tower = ({ wall, roof, lit, banner }: Record<'wall' | 'roof' | 'lit' | 'banner', string>) =>
  coin(roof, 56, 16) +
  solid(soft([-32, 4, -28, -72, 28, -72, 32, 4], 5), wall, { cut: 9 }) +
  solid(box(-37, -90, 74, 24, 6), light(wall, 0.25), { cut: 5 }) +
  solid(soft([-40, -88, 0, -140, 40, -88], 6), roof, { cut: 10 }) +
  solid('M-13 4V-18A13 14 0 0 1 13 -18V4Z', lit, { cut: 0, width: 4.5 }) +
  solid(disc(0, -50, 8), lit, { cut: 0, width: 4 }) +
  rod('M0 -138V-164', POLE, 5, 4) +
  solid(soft([3, -166, 34, -156, 3, -146], 3), banner, { cut: 0, width: 4.5 });

/** Every marker fits this box, whose middle is the middle of its coin. */
export const markerSize = { width: 140, height: 360 };

export const markers = {
  stone: () => coin('#d6cbe6', 27, 9),
  flag_ahead: () =>
    flag(
      '#ffb45c',
      solid('M-10 -80Q12 -88 40 -72L22 -60 40 -42Q12 -50 -10 -42Z', color.red, { cut: 0, cutY: 7 }) +
        fill(star(9, -62, 11), color.white),
    ),
  flag_passed: () =>
    flag(
      color.green,
      solid('M-10 -80Q14 -92 30 -78T58 -80Q50 -66 58 -44Q42 -36 26 -44T-10 -42Z', color.green, { cut: 0, cutY: 7 }) +
        stroke('M12 -62 21 -54 37 -70', color.white, 7),
    ),
  tower_ahead: () => tower({ wall: '#b8abc9', roof: color.red, lit: '#4a2c52', banner: '#ffe9bd' }),
  tower_passed: () => tower({ wall: '#efe5d2', roof: color.green, lit: color.yellow, banner: color.green }),
  /** Where the troop stands. Over it go the pin, the player's head in the pin's round window, and the rim. */
  here: () => fill(disc(0, 8, 62, 42), color.white, 'opacity=".55"') + coin(color.yellow, 46, 14),
  pin: () =>
    solid('M-50 -92A50 50 0 1 1 50 -92Q48 -54 0 -12Q-48 -54 -50 -92Z', color.yellow, { cut: 7, rim: 5, width: 6 }) +
    fill(disc(0, -92, 38), '#cfeaff'),
  pin_rim: () => stroke(disc(0, -92, 38), color.ink, 4.5),
  /** The plate for a section's number. */
  plate: () => solid(box(-44, 6, 88, 42, 20), '#5b3a8e', { cut: 0, cutY: 5, width: 5 }),
};
