/** The first screen. Every byte here delays the first frame. */
import texts from '#game/i18n/texts/login';
import { GANG } from '#game/login/scene/gang';
import { at } from '../interface/draw';
import { iconAt } from '../interface/icons';
import { chineseLogo, logo } from '../interface/logo';
import type { Bundle } from '../pack/bundle';
import { agePlate, gangFigure, ground } from '../screens/login/pieces';

/** Each language shows one of the logos. They have pages of their own, so that the others do not load. */
const LOGO = { width: 750, height: 370, density: 1.25, alone: true };

export default {
  pictures: {
    ...Object.fromEntries(GANG.map((member) => [`images/login/gang/${member.hero}`, gangFigure(member)])),
    // A blank line gives an empty ribbon, on which the game sets the slogan.
    'images/login/logo': { ...LOGO, draw: () => at(20, 10, logo({ line: ' ' }), 0.71) },
    'images/login/logoSimplified': { ...LOGO, draw: () => chineseLogo(texts.GAME_TITLE.zh) },
    'images/login/logoTraditional': { ...LOGO, draw: () => chineseLogo(texts.GAME_TITLE.tw) },
    'images/login/ground': { width: 750, height: 440, draw: ground },
    'images/login/age': { width: 76, height: 88, draw: agePlate },
    'images/login/flag': { width: 70, height: 70, draw: () => iconAt('flag', 35, 35, 70) },
  },
} satisfies Bundle;
