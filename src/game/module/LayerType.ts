/** The five full-screen layers, from the lowest to the topmost. */

export const LayerType = {
  /** Nearly every screen and dialog. */
  uiLayer: 'uiLayer',
  /** Flying rewards, banners and the new-map transition. */
  topLayer: 'topLayer',
  /** Loading masks and input blocks. */
  highestLayer: 'highestLayer',
  /** The tutorial. */
  guideLayer: 'guideLayer',
  /** The player-id stamp and the rating prompt. */
  userIdLayer: 'userIdLayer',
} as const;

export type LayerType = keyof typeof LayerType;
