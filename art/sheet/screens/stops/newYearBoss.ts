/** The New Year's boss board, its dialogs and its league. */
import { NYGridType } from '#game/data/tables';
import { dayOf, startOfDay } from '#server/core/calendar';
import type { Board } from '#server/features/island/state';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { headingFor, withBoard } from '#server/testing/bossBoard';
import { secondsToEvent } from '#server/testing/eventDates';
import { atSection } from '#tests/headless/campaign';
import { given, open, type Step, type Stops, see, wait } from '../steps';

const MIDWAY = { beaten: 3, life: 8500, energy: 12, levels: { bomb: 3, fireBomb: 2, timeBomb: 5 } };

function board(changes: Partial<Board> = {}, more?: (player: Player, now: number) => void): Step[] {
  const travel: Step = async (game) => {
    game.site.passTime(secondsToEvent('island', game.site.server.now(), 3));
    await given((player) => {
      atSection(4, 2)(player);
      markAsSeen(player);
    })(game);
    await given((player) => {
      withBoard(player, { ...MIDWAY, ...changes }, { drumstick: 6, drawing: 5 });
      player.league = { festival: player.league.festival, division: 2, best: 2, paid: [1, 2] };
      more?.(player, game.site.server.now());
    })(game);
  };
  return [travel, 'btnSnow', 'NewYearMainView/boss', see('NewYearBossView'), wait(1.8)];
}

const turn = ['NewYearBossView/start', wait(0.8), 'NewYearBossView/start'];
const league = [
  ...board({}, ({ league }, now) => {
    league.entry = { index: 1, endsAt: startOfDay(dayOf(now) + 1), score: 52_000, d: 47 };
  }),
  'NewYearBossView/ranking',
];
const outcome = (lastLevel: number, nextLevel: number, lastRank: number) => [
  open('NewYearBossRanksEndView', { lastLevel, nextLevel, lastRank }),
];
const enhance = [...board(), 'NewYearBossView/enhance'];

export default {
  'newYear/NewYearBossView': board(),
  'newYear/NewYearBossView-stop': [...board(), 'NewYearBossView/start'],
  'newYear/NewYearBossView-hit': [
    ...board({ ...headingFor(NYGridType.FireBomb), life: 6000, potions: 2, fuse: { turns: 3, damage: 1600 } }),
    ...turn,
    see('burning'),
  ],
  'newYear/NewYearBossView-propTip': [...board(), 'grid_8/NewYearDropItem'],
  'newYear/NewYearBossEndView': [open('NewYearBossEndView', { level: 5 }), wait(0.6)],
  'newYear/NewYearBossHelpView': [open('NewYearBossHelpView')],
  'newYear/NewYearBossRwdView': [...board(), 'NewYearBossView/rewards'],
  'newYear/NewYearBossDrumstickView': [...board(), 'NewYearBossView/drumsticks'],
  'newYear/NewYearBossUpgradeView': enhance,
  'newYear/NewYearBossUpgradeView-result': [...enhance, 'NewYearBossUpgradeView/enhance', see('roll/tapToClose')],
  'newYear/NewYearBossRanksView': league,
  'newYear/NewYearBossRanksView-reward': [...league, 'rank1/gift'],
  'newYear/NewYearBossRanksView-help': [...league, 'NewYearBossRanksView/help'],
  'newYear/NewYearBossRanksView-empty': [open('NewYearBossRanksView', { level: 1, maxLevel: 1 })],
  'newYear/NewYearBossRanksRwdView': [open('NewYearBossRanksRwdView', { level: 2 })],
  'newYear/NewYearBossRanksEndView': outcome(2, 3, 2),
  'newYear/NewYearBossRanksEndView-demotion': outcome(4, 3, 19),
} satisfies Stops;
