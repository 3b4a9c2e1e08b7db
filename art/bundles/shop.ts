/** Pictures that only the summoning screens need. */
import { at, thin } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle, Picture } from '../pack/bundle';
import { centredPicture } from '../screens/common/centredPicture';
import { basicCard, CARD_WIDTH, deck, duck, heroicCard, jar, shutCard, water, wishCard } from '../screens/shop/cards';
import { crowd, gateRing, podium, sticker, whirl, wishingWell } from '../screens/shop/moments';

/** A summoning card, with room all round for its outline. */
const card = (height: number, draw: (height: number) => string): Picture => ({
  width: CARD_WIDTH + 8,
  height: height + 8,
  draw: () => at(4, 4, draw(height)),
});

const large = (name: string, size: number): Picture => ({
  width: size,
  height: size,
  alone: true,
  draw: () => at(0, 0, thin(icon(name), 0.4), size / 100),
});

const pictures: Record<string, Picture> = {
  basic: card(204, basicCard),
  heroic: card(408, heroicCard),
  wish: card(408, wishCard),
  wishShut: { ...card(408, shutCard), density: 1 },
  deck: card(408, deck),
  duck: { ...centredPicture(112, 72, duck, 54), density: 2.6 },
  water: { width: 248, height: 170, draw: water },
  jar: { width: 124, height: 150, draw: jar },
  gate: centredPicture(332, 332, gateRing),
  whirl: centredPicture(240, 240, whirl),
  well: centredPicture(352, 410, wishingWell, 392),
  podium: centredPicture(572, 148, podium, 56),
  sticker: centredPicture(236, 236, sticker),
  crowd: { width: 890, height: 260, density: 0.75, draw: crowd },
  goldBox: large('goldBox', 420),
  gemBox: large('gemBox', 420),
  experienceBox: large('experienceBox', 420),
  wing: large('wing', 250),
};

export default {
  pictures: Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`images/shop/${name}`, picture])),
} satisfies Bundle;
