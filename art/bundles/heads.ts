/** The head of every hero and monster under its id, cut to the window of a frame. */
import { FIGURE_IDS } from '#config/figureIds';
import { head, who } from '../figures/index';
import { at } from '../interface/draw';
import type { Bundle } from '../pack/bundle';
import { framedFace } from '../screens/common/signs';

export default {
  pictures: Object.fromEntries(
    Object.entries(FIGURE_IDS).map(([figure, id]) => [
      `images/commonItem/hero/${id}`,
      { width: 124, height: 124, draw: () => framedFace(at(50, 50, head(who(figure)))) },
    ]),
  ),
} satisfies Bundle;
