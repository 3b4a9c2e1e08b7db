/** A tall screen shows a fight larger: it takes less of the field's width and more of its depth, and the camera comes closer. */
import { DESIGN_HEIGHT, screen } from '#engine';

/** What the boards above and the heads below leave free on the lowest screen. */
const FREE_HEIGHT = 720;
/** The part that the size takes of what is free beyond that. */
const GROWTH = 0.4;

export const freeHeight = () => FREE_HEIGHT + screen.height - DESIGN_HEIGHT;
export const fightSize = () => 1 + GROWTH * (freeHeight() / FREE_HEIGHT - 1);
