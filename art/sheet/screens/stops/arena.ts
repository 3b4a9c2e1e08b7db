/** The hub of the contests, and the arena. */
import { Const } from '#game/data/Const';
import { DAY_MS, HOUR_MS } from '#server/core/calendar';
import { newDayCounts, newSeason, seasonAt, seasonCount } from '#server/features/arena/state';
import type { Player } from '#server/player/Player';
import type { Game } from '#tests/browser/harness/Game';
import { atLevel, given, hoursPass, open, type Step, type Stops, see, wait } from '../steps';

/** How long the player has been on the ladder, where others attack him. */
const RANKED_MS = 3 * DAY_MS;

/** Moves the clock on to a moment well within an arena season, unless it is there already. */
async function midSeason(game: Game) {
  const now = game.site.server.now();
  const { startsAt, closesAt, nextAt } = seasonAt(now);
  const due = (now < closesAt - HOUR_MS ? startsAt : nextAt) + RANKED_MS;
  if (due > now) await hoursPass((due - now) / HOUR_MS)(game);
}

const master = (more?: (player: Player) => void) => (game: Game) =>
  given((player) => {
    const now = game.site.server.now();
    const { arena, clientData } = player;
    Object.assign(arena, newSeason(now), { score: 1380, bestBadge: 6, claimed: [2, 3, 4], today: newDayCounts() });
    arena.settledAt = now - RANKED_MS;
    clientData[Const.ARENA_ACTIVITY_RECORD] = seasonCount(player);
    clientData[Const.ARENA_ACTIVITY_BADGE_RECORD] = 10;
    player.goods.arenaTicket = 3;
    more?.(player);
  })(game);

/** Forgets the attacks by others, which would pile up, as every stop goes through the same days on the ladder again. */
const forgetFights = async ({ site }: Game) =>
  site.server.edit('tester', ({ uid }, { world }) => world.remove('arenaHistory', uid));
const withPets = given(({ kennel }) => kennel.board.splice(0, 6, 1, 2, 3, 4, 5, 6));
const unlock = (unlockType: number, cfg: object) => [open('UnlockView', { unlockType, cfg }), wait(0.3)];

/** The season is over, and the next one begins at midnight. */
async function inBreak(game: Game) {
  const now = game.site.server.now();
  await hoursPass((seasonAt(now).closesAt - now) / HOUR_MS + 0.5)(game);
}

const hub = ['MenuNode/btn_pk', wait(1.2)];
const enter = [...hub, 'PKView/arena', see('ArenaMainView/challenge'), wait(1)];
const home = (more?: (player: Player) => void): Step[] => [midSeason, forgetFights, master(more), ...enter];
const search = ['ArenaMainView/challenge', see('ArenaEnemyView/fight'), wait(0.6)];
const records = [...home(), 'ArenaMainView/record', see('fight1'), wait(0.6)];
const rewards = [...home(), 'ArenaMainView/rewards', see('badges'), wait(0.6)];
const troop = [withPets, ...home(), 'ArenaMainView/lineup', see('ArenaTroopView/start'), wait(1.5)];
const fight = [...home(), ...search, 'ArenaEnemyView/fight', see('FightView/start')];
const fought = ['FightView/start', (game: Game) => game.fastForward(() => game.see('FightView/confirm')), wait(1.5)];
const promotion = (badge: number) => [open('arena/ArenaBadgeUpView', { badge, pos: { x: 0, y: 0 } }), wait(2.5)];
const spent = ({ arena }: Player) => Object.assign(arena.today, { fights: 3, changes: 2 });

export default {
  'activity/PKView': hub,
  'common/UnlockView-contests': unlock(11, { key: 'HERO_BUFF_113' }),
  'common/UnlockView-arena': unlock(12, { key: 'HERO_BUFF_255', uuid: 4 }),
  'arena/ArenaMainView': home(),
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
  'elite/EliteCoinView': [...home(), open('EliteCoinView'), wait(0.6)],
  'arena/ArenaTicketView': [...home(), 'ArenaMainView/arenaTicket', wait(0.6)],
  'arena/ArenaBadgeUpView': promotion(6),
  'arena/ArenaBadgeUpView-emperor': promotion(10),
  'arena/ArenaBadgeUpView-season': [open('arena/ArenaBadgeUpView'), wait(2.5)],
  'arena/ArenaRewardView': rewards,
  'arena/ArenaRewardView-daily': [...rewards, 'ArenaRewardView/tab1', wait(0.3)],
  'arena/ArenaRecordView': records,
  'arena/ArenaRecordInfoView': [...records, 'fight1', wait(0.6)],
  'arena/ArenaTroopView': troop,
  'arena/ArenaTroopView-gap': [
    ...troop,
    'heroList/hero302',
    'ArenaTroopView/pet',
    'pets/pet1',
    'petPicker/confirm',
    wait(1),
  ],
  'arena/ArenaTroopView-pets': [...troop, 'ArenaTroopView/pet', 'pets/pet1', wait(0.6)],
  'fight/FightViewArena': [...fight, wait(2.5)],
  'fight/FightViewArena-win': [...home(), ...search, atLevel(70), 'ArenaEnemyView/fight', ...fought],
  'fight/FightViewArena-lose': [...home(), ...search, atLevel(5), 'ArenaEnemyView/fight', ...fought],
  'arena/ArenaMainView-pause': [midSeason, inBreak, master(), ...enter],
} satisfies Stops;
