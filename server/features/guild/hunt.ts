/** The guild's boss: fought as often as wanted, and each box is paid once a week. */
import { constConfig } from '#config/constants';
import { corpsHuntingRewards, MEDALS } from '#config/guild';
import { configFile } from '#config/index';
import type { RankedCorps } from '#game/data/records';
import { heroRow } from '#game/rules/heroRecord';
import { rewardsOfRows } from '#game/rules/rewards';
import { rowFighter } from '#game/rules/rowFighter';
import { secondsToNextDay } from '../../core/calendar';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { endFight } from '../../player/fights';
import { grant } from '../../player/goods';
import { mostDamageASecond } from '../../player/plausibility';
import { troopHeroes } from '../../player/troops';
import { playerCardOf } from '../../world/cards';
import { addMedals, type Guild, gradeOf, tellMembers } from './Guild';
import { bestOf, cycleAt, huntInfo, isHuntOpen, rankedGuilds, startPaying, updateRank } from './huntState';
import { requireMember } from './rights';
import { REFUSALS } from './words';

const RANKING = { members: 1, guilds: 2 };
const SHOWN_GUILDS = 50;

export const handlers: Feature = {
  corps_hunting_show(call) {
    requireHunter(call);
    return huntInfo(call);
  },

  /** A fight that runs over the week's end counts for the new boss. */
  corps_hunting_hurt(call) {
    const { player, form, now } = call;
    const { guild, member } = requireHunter(call);
    const damage = form.int('h', 0, Number.MAX_SAFE_INTEGER);
    const own = player.guild;
    if (!couldHaveDealt(call, damage)) {
      if (damage > 0 && damage === own.best) refuseSilently('Counted already.');
      refuse(REFUSALS.suchDamage);
    }
    const isRecord = damage > own.best;
    own.best = Math.max(own.best, damage);
    member.best = Math.max(member.best, damage);
    if (!own.hasHunted) {
      addMedals(guild, MEDALS.hunt, member);
      tellMembers(call, guild, 'corps:medal');
    }
    own.hasHunted = true;
    startPaying(call);

    const boxes = corpsHuntingRewards.filter(
      ({ id, bossType, damageValue }) =>
        bossType === cycleAt(now).id && damageValue <= damage && !own.paidBoxes.includes(id),
    );
    own.paidBoxes.push(...boxes.map(({ id }) => id));
    return { rewards: grant(player, rewardsOfRows(boxes)), new: Number(isRecord), ...huntInfo(call) };
  },

  corps_hunting_rank(call) {
    const { guild } = requireHunter(call);
    const type = call.form.oneOf('type', Object.values(RANKING));
    return type === RANKING.guilds ? guildRanking(call, guild) : memberRanking(call, guild);
  },

  corps_hunting_reward: (call) => ({
    rank: updateRank(call, requireHunter(call).guild),
    valid: secondsToNextDay(call.now),
  }),
};

function requireHunter(call: Call) {
  const seated = requireMember(call);
  return isHuntOpen(seated.guild) ? seated : refuse(REFUSALS.trialYet);
}

/** Ends the fight under way. The damage is believed if the troop could have beaten a boss of that much life in time. */
function couldHaveDealt(call: Call, damage: number): boolean {
  const { player, now } = call;
  const boss = rowFighter({ ...heroRow(configFile, cycleAt(now).heroId[0]), life: damage });
  const { isWon, fight } = endFight(call, { enemies: [boss] }, { isClaimed: true });
  const most = mostDamageASecond(troopHeroes(player, fight?.heroes ?? [])) * constConfig.countDown;
  return isWon && damage <= most;
}

function guildRanking(call: Call, own: Guild) {
  const rowOf = ({ guild, rank, score }: { guild: Guild; rank: number; score: number }): RankedCorps => ({
    c: guild.id,
    n: guild.name,
    l: guild.grade,
    f: guild.flag,
    i: guild.icon,
    rank,
    score,
    mn: [guild.members.length, gradeOf(guild).membersLimit],
  });
  const ranked = rankedGuilds(call);
  const mine = ranked.find(({ guild }) => guild === own) ?? { guild: own, rank: 0, score: 0 };
  return { list: ranked.slice(0, SHOWN_GUILDS).map(rowOf), myRank: rowOf(mine) };
}

/** The members of the player's own guild, ranked by damage. */
function memberRanking({ player, world, now }: Call, guild: Guild) {
  const rows = guild.members
    .flatMap((member) => {
      const card = playerCardOf(world, member.uid);
      return card ? [{ ...card, score: bestOf(guild, member, now) }] : [];
    })
    .sort((a, b) => b.score - a.score)
    .map((row, index) => ({ ...row, rank: row.score > 0 ? index + 1 : 0 }));
  return { list: rows.filter(({ rank }) => rank > 0), myRank: rows.find(({ u }) => u === player.uid) };
}
