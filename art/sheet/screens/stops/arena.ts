/** The hub of the contests, and the arena. */
import { Const } from '#game/data/Const';
import { seasonAt } from '#server/features/arena/state';
import type { Player } from '#server/player/Player';
import type { Game } from '#tests/browser/harness/Game';
import { atLevel, given, hoursPass, open, type Step, type Stops, see, wait } from '../steps';

/** Moves the clock to so many hours into the next season. */
const intoSeason = (hours: number) => async (game: Game) => {
  const now = game.site.server.now();
  await hoursPass((seasonAt(now).nextAt - now) / 3_600_000 + hours)(game);
};

/** A master, who has been on the ladder since yesterday. */
const master = (more?: (player: Player) => void) => async (game: Game) => {
  await given(() => {})(game);
  const now = game.site.server.now();
  await given((player) => {
    Object.assign(player.arena, { season: seasonAt(now).number, score: 1380, bestBadge: 6, claimed: [2, 3, 4] });
    player.arena.settledAt = now - 72 * 3_600_000;
    Object.assign(player.clientData, { [Const.ARENA_ACTIVITY_RECORD]: 2, [Const.ARENA_ACTIVITY_BADGE_RECORD]: 6 });
    player.goods.arenaTicket = 3;
    more?.(player);
  })(game);
};

const hub = ['MenuNode/btn_pk', wait(1.2)];
const enter = [...hub, 'PKView/arena', see('ArenaMainView/challenge'), wait(1)];
const home = (more?: (player: Player) => void): Step[] => [intoSeason(100), master(more), ...enter];
const search = ['ArenaMainView/challenge', see('ArenaEnemyView/fight'), wait(0.6)];
const records = [...home(), 'ArenaMainView/record', see('fight1'), wait(0.6)];
const rewards = [...home(), 'ArenaMainView/rewards', see('badges'), wait(0.6)];
const troop = [...home(), 'ArenaMainView/lineup', see('ArenaTroopView/start'), wait(1.5)];
const fight = [...home(), ...search, 'ArenaEnemyView/fight', see('FightView/start')];
const fought = ['FightView/start', (game: Game) => game.fastForward(() => game.see('FightView/confirm')), wait(1.5)];
const promotion = (badge: number) => [open('arena/ArenaBadgeUpView', { badge, pos: { x: 0, y: 0 } }), wait(2.5)];
const spent = ({ arena }: Player) => Object.assign(arena.today, { fights: 3, changes: 2 });

export default {
  'activity/PKView': hub,
  'arena/ArenaMainView': home(),
  'arena/ArenaMainView-pause': [intoSeason(239), master(), ...enter],
  'arena/ArenaHelpView': [...home(), 'ArenaMainView/help'],
  'arena/ArenaPlayerInfoView': [...home(), 'ladder/rank2', wait(0.6)],
  'arena/ArenaPlayerInfoView-hero': [
    ...home(),
    'ladder/rank2',
    'ArenaPlayerInfoView/hero2',
    see('HeroInfoView'),
    wait(1.5),
  ],
  'arena/ArenaSearchView': [open('arena/ArenaSearchView', { t: 1 })],
  'arena/ArenaEnemyView': [...home(), ...search],
  'arena/ArenaEnemyView-paid': [...home(spent), ...search],
  'arena/ArenaTicketView': [...home(), 'ArenaMainView/arenaTicket', wait(0.6)],
  'arena/ArenaBadgeUpView': promotion(6),
  'arena/ArenaBadgeUpView-emperor': promotion(10),
  'arena/ArenaBadgeUpView-season': [open('arena/ArenaBadgeUpView'), wait(2.5)],
  'arena/ArenaRewardView': rewards,
  'arena/ArenaRewardView-daily': [...rewards, 'ArenaRewardView/tab1', wait(0.3)],
  'arena/ArenaRecordView': records,
  'arena/ArenaRecordInfoView': [...records, 'fight1', wait(0.6)],
  'arena/ArenaTroopView': troop,
  'arena/ArenaTroopView-pets': [...troop, 'ArenaTroopView/pet', wait(0.6)],
  'fight/FightViewArena': [...fight, wait(2.5)],
  'fight/FightViewArena-win': [...home(), ...search, atLevel(70), 'ArenaEnemyView/fight', ...fought],
  'fight/FightViewArena-lose': [...home(), ...search, atLevel(5), 'ArenaEnemyView/fight', ...fought],
} satisfies Stops;
