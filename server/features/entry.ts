/** What a client asks before it logs in. */
import type { OpenFeature } from '../core/Feature';
import { envConf } from '../player/loginAnswer';

export const openHandlers: OpenFeature = {
  basic_hook: ({ origin }) => ({ url: origin }),
  basic_env: () => ({ envConf }),
};
