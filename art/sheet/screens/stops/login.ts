import { endpoints } from '#game/network/endpoints';
import { logInAs } from '#tests/browser/steps';

import { type Stops, see } from '../steps';

export default {
  'login/LoadingScene-name': [],
  'login/LoadingScene-failed': [
    async (game) => game.site.line.next(endpoints.user_login, { refuse: 40001 }),
    (game) => logInAs(game, 'tester'),
    see('problem'),
  ],
} satisfies Stops;
