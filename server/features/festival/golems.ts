/** The golems: beaten in order, and back each day. */
import { configFile } from '#config/index';
import { getDEggEnemyData } from '#game/rules/golems';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { did } from '../../player/deeds';
import { endFight } from '../../player/fights';
import type { Player } from '../../player/Player';
import { festivalAt, rowsAt } from './current';

const NOT_HIS_TURN = {
  en: "It is not this golem's turn.",
  zh: '当前无法挑战该石魔',
  tw: '目前無法挑戰該石魔',
  id: 'Bukan giliran golem ini.',
};

const beatenToday = (player: Player, now: number) => Object.keys(festivalAt(now).taken(player, 'golems', now)).length;

export const keeper: Keeper = {
  records(player, now) {
    const festival = festivalAt(now);
    if (!festival.isOpen(player, now)) return {};
    const [stages, beaten] = [rowsAt(configFile.snowBarriers, now), beatenToday(player, now)];
    const next = stages.at(beaten);
    // One who is out of the player's reach would keep the dot on all day.
    const invites = next !== undefined && next.describeNum <= player.level;
    const fightDot = Number(invites && festival.run(player, now).phase === 'running');
    return { snow: { id: Math.min(beaten + 1, stages.length), full: Number(!next), fightDot } };
  },
};

export const handlers: Feature = {
  snow_fight_end(call) {
    const { player, form, now } = call;
    const festival = festivalAt(now);
    festival.needRunning(call);
    const id = form.int('id');
    const stage = rowsAt(configFile.snowBarriers, now)[id - 1];
    if (!stage || (form.flag('win') && id !== beatenToday(player, now) + 1)) refuse(NOT_HIS_TURN);
    if (player.fight.since) did(player, 'golem');

    const { heroes } = getDEggEnemyData(stage, configFile.heroDetails, player.level).enemyHeroes;
    const enemies = heroes.map((unit) => ({ ...unit, power: stage.power / heroes.length }));
    const { isWon, flag } = endFight(call, { enemies });
    const prize = { id, goods: rewardsOfRow(stage), isReached: true };
    return { rewards: isWon ? festival.claim(call, 'golems', prize) : {}, flag };
  },
};
