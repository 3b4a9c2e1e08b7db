/** The elite stages. Starting a fight costs a ticket, however it ends; stars bring rewards only through the boxes. */
import { ELITE_STAGES, ELITE_TICKETS, eliteStrength, STAR_CONDITIONS } from '#config/elite';
import { enemiesWith } from '#config/enemies';
import { heroRows } from '#config/heroes';
import type { EliteEnemy, EliteRanks } from '#game/data/records';
import type { EliteStageRow } from '#game/data/tables';
import { isEliteOpen, metConditions } from '#game/rules/eliteStars';
import { sideOf } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { beginFight, endPaidFight, paidFights, payStart, unpaidStart } from '../../player/fights';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { NO_CHALLENGES } from '../../player/refusals';
import { requireOwnPets } from '../../player/teamPets';
import { TROOP_SLOTS } from '../../player/troops';
import { LOCKED, requireUnlocked } from '../../player/unlocks';
import { watchVideo } from '../../player/videos';
import { playerCardOf, rankedPlayers } from '../../world/cards';
import { BOXES, eliteRecord, publishStars, starRanking, TICKET_VIDEO, totalStars } from './state';

const TROOPS = 2;
const LISTED = 50;
const UNRANKED = -1;

const TOO_FEW_STARS = {
  en: 'This chest needs more stars.',
  zh: '星星不足，无法开启宝箱',
  tw: '星星不足，無法開啟寶箱',
  id: 'Peti ini butuh lebih banyak bintang.',
};

export const handlers: Feature = {
  constructor_show: ({ player, now }) => ({ counterpart: eliteRecord(player, now) }),

  counterpart_fight_show(call): EliteEnemy {
    const stage = openStage(call);
    const { elite } = call.player;
    const { troops, starts } = elite;
    elite.shown = stage.id;
    if (starts[stage.id]) starts[stage.id].isRepeatable = false;
    return {
      troop: Object.fromEntries(troops.map((troop, index) => [index + 1, troop])),
      usedPets: Object.fromEntries(petsOf(call.player).map((pet, index) => [index + 1, pet])),
      enemyHeroes: sideOf(enemiesOf(stage), stage.teamGrade),
      enemyPlayer: { name: '', headImg: stage.heroId[0], statueAdd: {} },
    };
  },

  counterpart_fight_start(call) {
    const { player, form, now } = call;
    const { elite } = player;
    requireUnlocked(player, 'elite');
    const troops = form.intLists('troop', TROOPS, TROOP_SLOTS);
    beginFight(player, now, ...troops.filter((troop, index) => index === 0 || troop.some(Boolean)));
    Object.assign(elite, { troops, pets: requireOwnPets(call, TROOPS) });
    elite.starts[elite.shown] ??= unpaidStart();
    payStart(player, elite.starts[elite.shown], () => {
      if (elite.tickets < 1) refuse(NO_CHALLENGES);
      elite.tickets--;
    });
  },

  counterpart_fight_end(call) {
    const { player, form, world } = call;
    const { elite } = player;
    const stage = openStage(call);
    const begun = elite.starts[stage.id] ? stage.id : 0;
    const start = elite.starts[begun];
    if (!start || paidFights(start).length === 0) return refuseSilently('No such fight is under way.');
    const { isWon, flag, fight } = endPaidFight(call, start, { enemies: enemiesOf(stage) });
    if (paidFights(start).length === 0) delete elite.starts[begun];
    if (!isWon || !fight) return { flag };
    const claimed = form.distinctInts('con');
    const earned = withinReach(stage, fight.heroes).filter((id) => claimed.includes(id));
    elite.met[stage.id] = [...new Set([...(elite.met[stage.id] ?? []), ...earned])];
    publishStars(world, player);
    return { flag };
  },

  counterpart_open_box({ player, form }) {
    const box = form.row('bid', BOXES, 'id');
    if (player.elite.openedBoxes.includes(box.id)) refuseSilently('Opened already.');
    if (totalStars(player) < box._baseStar) refuse(TOO_FEW_STARS);
    player.elite.openedBoxes.push(box.id);
    return { rewards: grant(player, rewardsOfRow(box)) };
  },

  counterpart_add_coin({ player, form, now }) {
    requireUnlocked(player, 'elite');
    if (!form.flag('useVideo') && !form.flag('share')) refuse('Tickets are given for a video or a share.');
    watchVideo(player, TICKET_VIDEO, now);
    player.elite.tickets += ELITE_TICKETS.perVideo;
  },

  counterpart_rank_show({ player, world }): EliteRanks {
    const ranking = starRanking(world);
    const card = playerCardOf(world, player.uid) ?? refuse(LOCKED);
    const myRank = { ...card, rank: ranking.rankOf(player.uid) ?? UNRANKED, score: totalStars(player) };
    return { myRank, list: rankedPlayers(world, ranking, LISTED) };
  },
};

/** The teams' pets. Until the player has chosen one here, the first team has that of the main troop. */
const petsOf = ({ elite: { pets }, pet }: Player) => (pets.some(Boolean) ? pets : pets.with(0, pet));

function openStage({ player, form }: Call<'id'>) {
  const stage = form.row('id', ELITE_STAGES, 'id');
  return isEliteOpen(stage, player.barrier) ? stage : refuse(LOCKED);
}

function enemiesOf({ id, heroId }: EliteStageRow) {
  const { distance, power } = eliteStrength(id);
  return enemiesWith(heroId, power, distance);
}

/** The star conditions that these heroes can meet. Only the client knows how the fight went, and it is believed. */
function withinReach({ threeStarsCondition }: EliteStageRow, started: number[]) {
  const heroes = heroRows.filter(({ uuid }) => started.includes(uuid));
  return metConditions(threeStarsCondition, STAR_CONDITIONS, { heroes, fallen: [], seconds: 0, byFirstTroop: true });
}
