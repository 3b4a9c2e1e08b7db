/** Drawings of the hero screens: the layers of a card, the band behind a name, the crest of the deck. */
import { frame, ornaments } from '../../interface/badges';
import { at, box, clip, fill, stroke } from '../../interface/draw';
import { ribbon } from '../../interface/panels';
import { color, quality, shade } from '../../style';

/** `foot` is where the band with the stars begins. */
export const CARD = { w: 160, h: 214, foot: 168 };
const rim = CARD.w * 0.072;
const cardWindow = box(rim, rim, CARD.w - rim * 2, CARD.h - rim * 2, CARD.w * 0.17 - rim / 2);

export const cardGround = (q: number) => frame(CARD.w, CARD.h, q);

/** Takes a head that is centred at 0,0. */
export const cardFace = (head: string) => clip(cardWindow, at(80, 87, head, 1.5));

/** What lies over the face: the band, the window's line and the ornaments. */
export function cardTop(q: number) {
  const { w, h, foot } = CARD;
  const band = fill(`M0 ${foot}H${w}V${h}H0Z`, shade(quality[q], 0.42)) + stroke(`M0 ${foot}H${w}`, color.ink, 3.5);
  return clip(cardWindow, band) + stroke(cardWindow, color.ink, 3.5) + ornaments(w, h, q, rim);
}

/** A ribbon in the colour of a quality with a dark field for the name, 418 × 72. */
export function nameBand(q: number) {
  const [w, h, edge, arch] = [418, 72, 9, 7];
  const [from, to] = [h * 0.62 + edge, w - h * 0.62 - edge];
  const upper = `M${from} ${arch + edge}Q${w / 2} ${edge - arch} ${to} ${arch + edge}`;
  const field = `${upper}V${h - edge - 1}Q${w / 2} ${h - edge - arch * 2 - 1} ${from} ${h - edge - 1}Z`;
  return ribbon(w, h, quality[q]) + fill(field, '#43285f') + stroke(field, color.ink, 3.5);
}

/** The arched upper edge of the deck, 760 × 48; its ends lie 24 below the picture's top. */
export function deckCrest() {
  const arc = (y: number) => `M0 ${y}Q380 ${y - 34} 760 ${y}`;
  return fill(`${arc(24)}V48H0Z`, '#7d5cb8') + stroke(arc(30), '#a98ae0', 6) + stroke(arc(24), color.ink, 6);
}
