/** Fights are larger on a tall screen: the camera is closer, and shows less of the field's width but more depth. */
import { DESIGN_HEIGHT, screen } from '#engine';
import { notchHeight } from '#game/common/utils/nodes';

/** The height between the boards above and the hero cards below on the shortest screen, and its middle. */
const [FREE_HEIGHT, FREE_MIDDLE] = [720, 60];
/** The share of a taller screen's extra height by which figures grow. */
const GROWTH = 0.4;

export const freeHeight = () => FREE_HEIGHT + screen.height - DESIGN_HEIGHT - notchHeight();
/** The middle of the free height, measured from the battle line. */
export const freeMiddle = () => FREE_MIDDLE - notchHeight() / 2;
export const fightSize = () => 1 + GROWTH * (freeHeight() / FREE_HEIGHT - 1);
