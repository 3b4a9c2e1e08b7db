/** Who has dug deepest in a round, and the mail that pays for it when the round ends. */
import { configFile } from '#config/index';
import { DEPTH_ROW } from '#game/rules/mining';
import { rewardsOfRow } from '#game/rules/rewards';
import { runOf } from '../../core/calendar';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';
import { playerCardOf, rankedPlayers, zoneOfPlayer } from '../../world/cards';
import { type Rival, rivalDice } from '../../world/rivals';
import type { World } from '../../world/World';

declare module '../../player/Player' {
  interface FeatureState {
    /** When the round ends whose rank is still to be rewarded; 0 for none. The next round may begin before it is. */
    miningRankDueAt: number;
  }
}

const LISTED = 50;
/** Computer players with at least this progress in the campaign take part. */
const LEAST_DISTANCE = 40;
/**
 * A computer player digs about this deep in a round, plus its progress in the campaign. A free player with every tool
 * reaches 390.
 */
const RIVAL_FLOORS = 220;
const FIRST_FLOOR = DEPTH_ROW + 1;

const letter = (rank: number) => ({
  title: { en: 'Mining Master', zh: '挖矿大师', tw: '挖礦大師', id: 'Master Tambang' },
  content: {
    en: `The digging is over, and you finished at rank ${rank}. Wipe your boots, then take your reward.`,
    zh: `你在挖矿排行中名列第${rank}。先擦擦靴子，再收下奖励吧。`,
    tw: `你在挖礦排行中名列第${rank}。先擦擦靴子，再收下獎勵吧。`,
    id: `Kamu naik ke permukaan di peringkat ${rank}. Lap sepatumu, lalu ambil ini.`,
  },
});

const depthOf = ({ mining }: Player) => mining.map[DEPTH_ROW].li;

function rankingAt(world: World, at: number) {
  const { number, startsAt, endsAt } = runOf('snow', at);
  const gone = Math.min(1, (at - startsAt) / (endsAt - startsAt));
  const floorOf = (rival: Rival) => {
    const inAll = (RIVAL_FLOORS + rival.d) * (0.4 + (rival.zeal + rivalDice(rival, 'mining', number)()) / 2);
    return FIRST_FLOOR + Math.floor(inAll * gone);
  };
  return world.ranking(`mining ${number}`, (rival) => (rival.d >= LEAST_DISTANCE ? floorOf(rival) : undefined));
}

export function enterRanking({ player, now, world }: Call) {
  const { number, endsAt } = runOf('snow', now);
  world.ranking(`mining ${number}`).set(player.uid, depthOf(player));
  player.miningRankDueAt = endsAt;
}

export const keeper: Keeper = {
  start: () => ({ miningRankDueAt: 0 }),

  catchUp(player, now, { world }) {
    const at = player.miningRankDueAt;
    if (!at || now < at) return;
    player.miningRankDueAt = 0;
    const rank = rankingAt(world, at).rankOf(player.uid) ?? 0;
    const band = configFile.miningRankRewards.find(({ ranking: [first, last] }) => rank >= first && rank <= last);
    if (band) sendMail(player, { ...letter(rank), rewards: rewardsOfRow(band), at }, now);
  },
};

export const handlers: Feature = {
  mining_rank_show({ player, now, world }) {
    requireUnlocked(player, 'festival');
    const ranking = rankingAt(world, now);
    const own = { rank: ranking.rankOf(player.uid) ?? 0, score: depthOf(player), zone: player.zone };
    return {
      list: rankedPlayers(world, ranking, LISTED).map((row) => ({ ...row, zone: zoneOfPlayer(world, row.u) })),
      myRank: { ...playerCardOf(world, player.uid), ...own },
    };
  },
};
