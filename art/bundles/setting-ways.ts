/**
 * The login accounts of the app stores. A key stands in for the stores' logos; a publisher puts the real ones into
 * `overrides/`.
 */
import { icon } from '../interface/icons';
import type { Bundle } from '../pack/bundle';

const key = { width: 100, height: 100, draw: () => icon('key') };

export default {
  pictures: { 'images/appleLogin/icon_apple': key, 'images/appleLogin/icon_google': key },
} satisfies Bundle;
