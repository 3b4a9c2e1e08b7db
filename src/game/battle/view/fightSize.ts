/** A tall screen shows a fight larger: it takes less of the field's width and more of its depth, and the camera comes closer. */
import { DESIGN_HEIGHT, screen } from '#engine';
import { notchHeight } from '#game/common/utils/nodes';

/** What the boards above and the heads below leave free on the lowest screen. */
const [FREE_HEIGHT, FREE_MIDDLE] = [720, 60];
/** Figures grow by this part of what a taller screen adds to the free height. */
const GROWTH = 0.4;

export const freeHeight = () => FREE_HEIGHT + screen.height - DESIGN_HEIGHT - notchHeight();
/** The middle of the free height, measured from the battle line. */
export const freeMiddle = () => FREE_MIDDLE - notchHeight() / 2;
export const fightSize = () => 1 + GROWTH * (freeHeight() / FREE_HEIGHT - 1);
