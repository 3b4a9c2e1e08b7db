/** The score board, the tall hero card and the loser's cloud. */
import { frame } from '../../interface/badges';
import { at, box, clip, disc, fill, soft, solid, star, stroke } from '../../interface/draw';
import type { Picture } from '../../pack/bundle';
import { color, quality, shade } from '../../style';
import { frameCrest } from '../common/signs';

/** The left side's plate; the right one is mirrored by the screen. */
export const scorePlate = (paint: string): Picture => ({
  width: 334,
  height: 100,
  draw: () =>
    at(4, 4, solid(soft([0, 0, 326, 0, 310, 92, 0, 92], [22, 6, 6, 22]), paint, { cut: 0, cutY: 7, rim: 4, width: 6 })),
});

export const versusStar: Picture = {
  width: 124,
  height: 124,
  draw: () => solid(star(62, 62, 56, 43, 10, 4), color.yellow, { cut: 0, cutY: 7 }),
};

export const darkLamp: Picture = {
  width: 48,
  height: 48,
  draw: () => solid(disc(24, 24, 20), '#5b4170', { cut: -5, deep: '#472f5c', width: 4 }),
};

export const cloud: Picture = {
  width: 280,
  height: 128,
  draw: () =>
    solid('M38 120C6 120 0 76 34 68C32 30 90 16 114 42C140 0 214 10 220 56C262 50 280 106 240 120Z', '#aab4d4', {
      cut: 8,
      rim: 5,
    }),
};

const CARD = { w: 126, h: 146, foot: 34, room: 20 };
const cardWindow = box(9, 9, CARD.w - 18, CARD.h - 18, 17);

const card = (draw: () => string): Picture => ({
  width: CARD.w + CARD.room * 2,
  height: CARD.h + CARD.room * 2,
  draw: () => at(CARD.room, CARD.room, draw()),
});

export const cardBack = (q: number) => card(() => frame(CARD.w, CARD.h, q));

/** What lies over the head: the band for the stars, the window's line and the ornaments. */
export const cardTop = (q: number) =>
  card(() => {
    const { w, h, foot } = CARD;
    const band =
      fill(`M0 ${h - foot}H${w}V${h}H0Z`, shade(quality[q], 0.42)) + stroke(`M0 ${h - foot}H${w}`, color.ink, 3.5);
    const whole = frame(w, h, q, band);
    const below = box(-CARD.room, h - foot - 2, w + CARD.room * 2, foot + CARD.room, 1);
    return stroke(cardWindow, color.ink, 3.5) + clip(below, whole) + at(1, 0, frameCrest(q));
  });
