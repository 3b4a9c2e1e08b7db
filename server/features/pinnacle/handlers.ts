/** The pinnacle's home: the box, the defence, the records and the rewards of the stages. */
import { PINNACLE, stageRows } from '#config/pinnacle';
import type { PinnacleDefence, PinnacleRecord, StageRewards } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { charge, countOf, grant } from '../../player/goods';
import { NOT_REACHED } from '../../player/refusals';
import { byTeamNumber, defenceOf, entryAt } from './contestants';
import { recordsOf } from './history';
import { bestPlacesOf, ladderPlaceAt, stageOf } from './ladder';
import { BOX_EMPTY, NO_MORE_TO_BUY } from './refusals';
import { challengesLeft, coinsInBox, incomeOf, ownPlace, updateIncome } from './state';
import { chosenTeams } from './teamFields';

const LEADERS = 3;
/** The box has a red dot when at least this share of it is full. */
const DOT_FROM = 0.5;

export const handlers: Feature = {
  pinnacle_show(call): PinnacleRecord {
    const { player, world, now } = call;
    const place = ownPlace(call);
    const [income, store] = [incomeOf(player), Math.floor(coinsInBox(player, now))];
    return {
      ...ladderPlaceAt(place),
      ...income,
      store,
      gatherDot: Number(store >= income.ceil * DOT_FROM),
      leaders: stageRows.map(({ stage }) => bestPlacesOf(world, stage, LEADERS).map((best) => entryAt(call, best))),
      fightCnt: challengesLeft(player),
      canBuyCnt: PINNACLE.purchasesADay - player.pinnacle.purchasesToday,
      valdorCurrency: countOf(player, 'valdorCurrency'),
    };
  },

  pinnacle_gather(call) {
    const { player, now } = call;
    updateIncome(player, ownPlace(call), now);
    const valdorCurrency = Math.floor(player.pinnacle.box.coins) || refuse(BOX_EMPTY);
    player.pinnacle.box.coins -= valdorCurrency;
    return { rewards: grant(player, { valdorCurrency }), store: 0 };
  },

  pinnacle_buy_cnt(call) {
    const { player } = call;
    ownPlace(call);
    if (player.pinnacle.purchasesToday >= PINNACLE.purchasesADay) refuse(NO_MORE_TO_BUY);
    charge(player, { diamond: PINNACLE.purchase.buyDiamond });
    player.pinnacle.purchasesToday++;
    player.pinnacle.boughtLeft += PINNACLE.purchase.buyNum;
  },

  pinnacle_defend_show(call): PinnacleDefence {
    ownPlace(call);
    const { troops, pets } = defenceOf(call.player);
    return { defend: byTeamNumber(troops), defendPet: byTeamNumber(pets) };
  },

  pinnacle_defend_save(call) {
    ownPlace(call);
    call.player.pinnacle.defence = chosenTeams(call, 'defend');
  },

  pinnacle_record({ player, world }) {
    player.pinnacle.hasUnseenMatch = false;
    return { list: recordsOf(world, player.uid) };
  },

  pinnacle_rank_reward(call): StageRewards {
    ownPlace(call);
    const { best, claimed } = call.player.pinnacle;
    const { grade, level, rank } = ladderPlaceAt(best);
    return { maxGrade: grade, maxLevel: level, maxRank: rank, rankGot: claimed };
  },

  pinnacle_rank_reward_got(call) {
    const { player, form } = call;
    const row = form.row('stage', stageRows, 'stage');
    ownPlace(call);
    const { best, claimed } = player.pinnacle;
    if (row.stage > stageOf(best)) refuse(NOT_REACHED);
    if (claimed[row.id]) refuseSilently('Claimed already.');
    claimed[row.id] = 1;
    return { rewards: grant(player, rewardsOfRow(row)), rankGot: claimed };
  },
};
