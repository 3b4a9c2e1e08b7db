/**
 * The stages of the hard and the nightmare track. Each has several fights in a row, and each fight needs a different
 * team.
 */
import { configFile } from '#config/index';
import type { Rewards, Troop } from '#game/data/records';
import { Track } from '#game/data/tables';
import { campaignPosition } from '#game/rules/campaign';
import { enemyOfStage } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { campaignRecord } from '../../player/campaign';
import { addDeed } from '../../player/deeds';
import { beginFight, endFight } from '../../player/fights';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { requireOwnPets } from '../../player/teamPets';
import { requireOwnTroops, TROOP_SLOTS } from '../../player/troops';
import { NOT_THIS_STAGE } from './stageFight';

const TEAMS = 5;

const TEAM_HAS_WON = {
  en: 'A team that has won cannot be changed.',
  zh: '已获胜的队伍无法调整',
  tw: '已獲勝的隊伍無法調整',
  id: 'Tim yang sudah menang tidak bisa diubah.',
};

const TRACKS = {
  [Track.Hard]: {
    stages: configFile.hardBarriers,
    rewards: configFile.hardBarrierRewards,
    section: 'hardLevel',
    full: 'hardFull',
  },
  [Track.Nightmare]: {
    stages: configFile.nightBarriers,
    rewards: configFile.nightBarrierRewards,
    section: 'nightLevel',
    full: 'nightFull',
  },
} as const;

type TeamTrack = keyof typeof TRACKS;

export const handlers: Feature = {
  barrier_hard_fight_show: (call) => enemyOfStage(configFile, openFight(call, Track.Hard)),
  barrier_night_fight_show: (call) => enemyOfStage(configFile, openFight(call, Track.Nightmare)),
  barrier_hard_fight_end: (call) => endTeamFight(call, Track.Hard),
  barrier_night_fight_end: (call) => endTeamFight(call, Track.Nightmare),

  barrier_update_troop(call) {
    const { player, form, now } = call;
    const { barrier } = player;
    const { smallLevel } = openFight(call, barrier.nightMap ? Track.Nightmare : Track.Hard);
    const troops = form.intLists('troop', TEAMS, TROOP_SLOTS);
    requireOwnTroops(player, ...troops.filter((troop) => troop.some(Boolean)));
    const hardTroop = byNumber(troops);
    const hardPets = byNumber(requireOwnPets(call, TEAMS));
    const isChanged = (team: string) =>
      !isSameTroop(hardTroop[team], barrier.hardTroop[team]) || hardPets[team] !== barrier.hardPets[team];
    if (Object.keys(barrier.hardProgress).some(isChanged)) refuse(TEAM_HAS_WON);

    Object.assign(barrier, { hardTroop, hardPets });
    beginFight(player, now, hardTroop[smallLevel]);
    return { barrierInfo: campaignRecord(player) };
  },
};

const byNumber = <Item>(teams: Item[]) => Object.fromEntries(teams.map((team, index) => [index + 1, team]));

const isSameTroop = (one: Troop, other: Troop = []) => String(one.filter(Boolean)) === String(other.filter(Boolean));

function fightsOfStage({ barrier }: Player, track: TeamTrack) {
  const { map, section } = campaignPosition(barrier);
  return TRACKS[track].stages.filter((row) => row.map === map && row.largeLevel === section);
}

/** The fight that the form's `small` names. */
function openFight({ player, form }: Call<'small'>, track: TeamTrack) {
  const running = campaignPosition(player.barrier);
  if (running.track !== track || running.isClosed) refuse(NOT_THIS_STAGE);
  const fights = fightsOfStage(player, track);
  const fight = form.row('small', fights, 'smallLevel');
  return player.barrier.hardProgress[fight.smallLevel] ? refuse(NOT_THIS_STAGE) : fight;
}

/**
 * Whether a report is for an earlier section, because the player has gone on with another device. Without these fields
 * it is for the current one.
 */
function isBehind({ player, form }: Call<'map' | 'section'>): boolean {
  if (form.optional('map') === undefined) return false;
  const { map, section } = campaignPosition(player.barrier);
  return form.int('map') !== map || form.int('section') !== section;
}

function endTeamFight(call: Call, track: TeamTrack) {
  const { player } = call;
  if (isBehind(call)) refuseSilently('Won already.');
  const fight = openFight(call, track);
  // Only fights of this fight's own team count: otherwise one strong troop could win them all.
  const among = player.fights.filter(({ heroes }) => isSameTroop(heroes, player.barrier.hardTroop[fight.smallLevel]));
  const { isWon, flag } = endFight(call, { enemies: enemyOfStage(configFile, fight).enemyHeroes.heroes }, { among });
  if (isWon) {
    player.barrier.hardProgress[fight.smallLevel] = 1;
    addDeed(player, 'stageWon');
  }
  const isPassed = fightsOfStage(player, track).every(({ smallLevel }) => player.barrier.hardProgress[smallLevel]);
  return { rewards: isPassed ? passStage(player, track) : {}, flag, barrierInfo: campaignRecord(player) };
}

/** A chapter's last stage stays the current one until the player goes on. */
function passStage(player: Player, track: TeamTrack): Rewards {
  const { barrier } = player;
  const { rewards, section, full } = TRACKS[track];
  const { map } = campaignPosition(barrier);
  const index = rewards.findIndex((row) => row.map === map && row.largeLevel === barrier[section]);
  const following = rewards[index + 1];
  if (!following) barrier[full] = 1;
  else if (following.map !== map) barrier.next = 1;
  else barrier[section] = following.largeLevel;
  barrier.hardProgress = {};
  return grant(player, rewardsOfRow(rewards[index]));
}
