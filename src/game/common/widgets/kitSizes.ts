/**
 * The sizes at which the kit's pictures are drawn; the art program reads them too.
 * Lips and corners depend on a part's height, so a widget takes the nearest one and scales it evenly.
 */
export const BUTTON_PAINTS = ['yellow', 'blue', 'green', 'red', 'grey'] as const;
export const BUTTON_HEIGHTS = [56, 72, 92, 104, 114] as const;
export const ROUND_BUTTON_SIZES = [58, 74, 84, 100] as const;

export const BAR_PAINTS = ['green', 'blue', 'yellow', 'red'] as const;
export const BAR_HEIGHTS = [18, 24, 28, 38] as const;

export const RIBBON_PAINTS = ['blue', 'red', 'yellow', 'violet', 'steel'] as const;
/** The drawn width of a ribbon for each height. */
export const RIBBON_WIDTHS = { 84: 520, 136: 670 } as const;
export const RIBBON_HEIGHTS = [84, 136] as const;
/** Free room above a ribbon in its picture, and the picture's height, as shares of the ribbon's height. */
export const RIBBON_ROOM = { above: 0.07, height: 1.28 };

/** White boxes and outlines, which get their colour in the game. */
export const BOX_RADII = [6, 12, 24, 48] as const;
export const OUTLINE_WIDTHS = [2, 3, 4, 5, 6, 8, 10] as const;
/** Clear pixels around a white box, so that its edge stays smooth at any scale. */
export const BOX_PADDING = 2;

export type ButtonPaint = (typeof BUTTON_PAINTS)[number];
export type BarPaint = (typeof BAR_PAINTS)[number];
export type RibbonPaint = (typeof RIBBON_PAINTS)[number];

export function nearest<T extends number>(sizes: readonly T[], wanted: number): T {
  const error = (size: number) => Math.abs(Math.log(size / Math.max(wanted, 0.01)));
  return sizes.reduce((best, size) => (error(size) < error(best) ? size : best));
}
