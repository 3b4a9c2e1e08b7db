/** The home screen's own pictures: clouds, deck and the idle chest. */
import type { Bundle } from '../pack/bundle';
import {
  CHEST_BOX,
  chest,
  chestGlow,
  cloudBank,
  cloudBankSize,
  deckEdge,
  lootBehind,
  lootInFront,
} from '../screens/main/home';

const chestPiece = (draw: () => string) => ({ width: CHEST_BOX, height: CHEST_BOX, draw });

export default {
  pictures: {
    'images/home/clouds-fair': { ...cloudBankSize, draw: () => cloudBank('fair') },
    'images/home/clouds-storm': { ...cloudBankSize, draw: () => cloudBank('storm') },
    'images/home/deck': { width: 750, height: 48, draw: deckEdge },
    'images/home/chest-1': chestPiece(() => chest(0.25).back),
    'images/home/chest-2': chestPiece(() => chest(0.5).back),
    'images/home/chest-3': chestPiece(() => chest(1).back),
    'images/home/chest-lid': chestPiece(() => chest(0).lid),
    'images/home/chest-front': chestPiece(() => chest(0).front),
    'images/home/loot-front': chestPiece(lootInFront),
    'images/home/loot-behind': chestPiece(lootBehind),
    'images/home/glow': chestPiece(chestGlow),
  },
} satisfies Bundle;
