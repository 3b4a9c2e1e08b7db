/** A tall screen shows a fight larger: it takes less of the field's width and more of its depth, and the camera comes closer. */
import { DESIGN_HEIGHT, screen } from '#engine';
import { notchHeight } from '#game/common/utils/nodes';

/** What the boards above and the heads below leave free on the lowest screen. */
const [FREE_HEIGHT, FREE_MIDDLE] = [720, 60];
/** The part that the size takes of what is free beyond that. */
const GROWTH = 0.4;

export const freeHeight = () => FREE_HEIGHT + screen.height - DESIGN_HEIGHT - notchHeight();
/** Of what is free, seen from the battle line. */
export const freeMiddle = () => FREE_MIDDLE - notchHeight() / 2;
export const fightSize = () => 1 + GROWTH * (freeHeight() / FREE_HEIGHT - 1);
