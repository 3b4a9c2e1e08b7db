/** The mining game of the snow festival. */
import { upTo } from '#config/numbers';
import { MINING_EVENT } from '#server/features/mining/state';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { secondsToEvent } from '#server/testing/eventDates';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

// biome-ignore format: a board
const BOARD = [
  [0, 0, 0, 0, 1, 2],
  [1, 0, 1, 0, 6, 1],
  [21, 0, 2, 0, 0, 17],
  [1, 13, 8, 1, 0, 1],
  [2, 0, 0, 0, 0, 4],
  [1, 1, 5, 0, 2, 1],
  [14, 2, 1, 7, 1, 19],
];

function mine(pass: Partial<Player['mining']> = {}, claimed = 0): Step[] {
  const arrive: Step = async (game) => {
    game.site.passTime(secondsToEvent('snow', game.site.server.now(), 6));
    await given((player) => {
      atSection(4, 2)(player);
      markAsSeen(player);
      player.rounds = {};
    })(game);
    await given((player) => {
      const map = player.mining.map.map(({ ld }, row) => ({ li: 33 + row, ld: BOARD[row] ?? ld }));
      Object.assign(player.mining, { map, hoesUsed: 3, ...pass });
      for (const level of upTo(claimed)) {
        for (const track of ['free', 'special']) MINING_EVENT.note(player, track, level, game.site.server.now());
      }
      Object.assign(player.goods, { hoe: 12, bit: 2, bomb: 3 });
    })(game);
  };
  return [arrive, 'btnSnow', 'DEggMainView/mine', see('DEggMineView/depth'), wait(0.5)];
}

const pass = (state: Partial<Player['mining']>, claimed?: number) => [
  ...mine(state, claimed),
  'DEggMineView/pass',
  see('DEggMineBPView/score'),
  wait(0.6),
];
const COMPLETE = { grade: 30, hoesUsed: 100, hasLuxury: true };
const ranking = [
  ...mine(),
  'earth/cell6_3',
  wait(1.5),
  'DEggMineView/ranking',
  see('DEggMineRankView/rank1'),
  wait(0.8),
];

export default {
  'dEgg/DEggMineView': mine(),
  'dEgg/DEggMineBPView': pass({ grade: 6 }, 5),
  'dEgg/DEggMineBPView-complete': pass(COMPLETE, 29),
  'dEgg/DEggMineBPAddView': [...pass({ grade: 6 }), 'DEggMineBPView/chest'],
  'dEgg/DEggMineBPAddView-owned': [...pass(COMPLETE), 'DEggMineBPView/chest'],
  'dEgg/DEggMineBPUnlockView': [...pass({ grade: 6 }), 'DEggMineBPView/unlock'],
  'dEgg/DEggMineRankView': ranking,
  'dEgg/DEggMineRankView-rewards': [...ranking, 'DEggMineRankView/tab1'],
} satisfies Stops;
