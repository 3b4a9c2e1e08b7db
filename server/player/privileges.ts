/** What the VIP subscription and the privilege points give a player. */
import { configFile } from '#config/index';
import { POINTS_TO_LEVEL } from '#config/privileges';
import type { Rewards } from '#game/data/records';
import type { PrivilegeKind } from '#game/data/tables';
import { privilegeValue } from '#game/rules/offers';
import type { Player } from './Player';

export const isVip = (player: Player, now: number) => player.vip.until > now;

/** The level, and the points gathered beyond it. */
export function privilegeStanding(player: Player) {
  let [level, points] = [0, player.goods.vipExp ?? 0];
  while (level < POINTS_TO_LEVEL.length && points >= POINTS_TO_LEVEL[level]) points -= POINTS_TO_LEVEL[level++];
  return { level, points };
}

export const privilegeLevel = (player: Player) => privilegeStanding(player).level;

/** Gold with the privilege's extra gold, which has a marked key so that the client can show it. */
export function goldWith(player: Player, kind: PrivilegeKind, gold: number): Rewards {
  const extra = Math.floor(gold * privilege(player, kind));
  return extra > 0 ? { gold, 'vld@gold': extra } : { gold };
}

/** A share (0.1 is 10 %) or a count, as `config/privileges.ts` says. */
export function privilege(player: Player, kind: PrivilegeKind): number {
  return privilegeValue(configFile.valdorAddType[privilegeLevel(player)], kind) ?? 0;
}
