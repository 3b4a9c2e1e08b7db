/** The golems: beaten in order, and back each day. */
import { configFile } from '#config/index';
import { getDEggEnemyData } from '#game/rules/golems';
import { rewardsOfRow } from '#game/rules/rewards';
import { HOUR_MS } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { endFight } from '../../player/fights';
import type { Player } from '../../player/Player';
import { festivalAt, rowsAt } from './current';

const NOT_HIS_TURN = {
  en: "It is not this golem's turn.",
  zh: '当前无法挑战该石魔',
  tw: '目前無法挑戰該石魔',
  id: 'Bukan giliran golem ini.',
};

/** How many were beaten on the day of `at`. */
const beatenOn = (player: Player, at: number) => Object.keys(festivalAt(at).taken(player, 'golems', at)).length;

export const keeper: Keeper = {
  records(player, now) {
    const festival = festivalAt(now);
    if (!festival.isOpen(player, now)) return {};
    const [stages, beaten] = [rowsAt(configFile.snowBarriers, now), beatenOn(player, now)];
    const next = stages.at(beaten);
    // A golem for which the player's level is too low lights no dot, since that would stay on all day.
    const invites = next !== undefined && next.describeNum <= player.level;
    const fightDot = Number(invites && festival.run(player, now).phase === 'running');
    return { snow: { id: Math.min(beaten + 1, stages.length), full: Number(!next), fightDot } };
  },
};

export const handlers: Feature = {
  snow_fight_end(call) {
    const { player, form, now } = call;
    const festival = festivalAt(now);
    festival.requireOpen(call);
    const id = form.int('id');
    const stage = rowsAt(configFile.snowBarriers, now)[id - 1];
    const isHisTurn = (at: number) => id === beatenOn(player, at) + 1;
    const isInTime = (at: number) => festival.run(player, at).phase === 'running' && isHisTurn(at);
    // In the first hour of a day, a fight may still be for the day before: its troop was being chosen at midnight.
    const turnOf = (since: number) => [since, since - HOUR_MS].find(isInTime);
    const among = player.fights.filter(({ since }) => turnOf(since) !== undefined);
    if (among.length === 0) festival.requireRunning(call);
    if (id <= beatenOn(player, now) && among.length === 0) refuseSilently('Beaten already.');
    if (!stage || (form.flag('win') && among.length === 0 && !isHisTurn(now))) refuse(NOT_HIS_TURN);

    const { heroes } = getDEggEnemyData(stage, configFile.heroDetails, player.level).enemyHeroes;
    const enemies = heroes.map((unit) => ({ ...unit, power: stage.power / heroes.length }));
    const { isWon, flag, fight } = endFight(call, { enemies }, { among });
    if (!fight) return { rewards: {}, flag };
    addDeed(player, 'golem');
    const prize = { id, goods: rewardsOfRow(stage), isReached: true };
    return { rewards: isWon ? festival.claim({ player, now: turnOf(fight.since) ?? now }, 'golems', prize) : {}, flag };
  },
};
