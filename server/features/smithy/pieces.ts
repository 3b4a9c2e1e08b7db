/** What a forged piece is worth: to the heroes while it stands on a shelf, and when it is sold. */
import { CARD_TERMS } from '#config/smithy';
import { ForgeAttr } from '#config/smithyTools';
import { FORGE, wareRow } from '#config/smithyWares';
import { SALE_COINS, WareKind } from '#game/data/tables';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { hasCard } from './card';
import type { Piece } from './state';
import { toolBonus } from './tools';

/** The share of a piece's bonus that goes to its kind's own attribute. A common piece has no other. */
const LEADING_SHARE = 2 / 3;
/** A bonus is a whole number of hundredths of a per cent. */
const STEPS = 10_000;

export function attributesOf({ uuid, strength }: Piece): Record<string, number> {
  const row = wareRow(uuid);
  if (!row || row.equipType === WareKind.Other) return {};
  const isForAttack = row.equipType === WareKind.Ring || row.equipType === WareKind.Weapon;
  const [leading, second] = isForAttack ? ['damagePre', 'lifeLimit'] : ['lifeLimit', 'damagePre'];
  const part = (share: number) => Math.round(strength * FORGE.bonusPerStrength * share * STEPS) / STEPS;
  if (row.equipQuality === 1) return { [leading]: part(1) };
  return { [leading]: part(LEADING_SHARE), [second]: part(1 - LEADING_SHARE) };
}

const coinOf = ({ uuid }: Piece) => SALE_COINS[(wareRow(uuid)?.sellType ?? 1) - 1];

/** The present selling prices. Tools and the card only raise those in silver. */
export function pricing(player: Player, now: number) {
  const more = toolBonus(player, ForgeAttr.Silver) + (hasCard(player, now) ? CARD_TERMS.moreSilver : 0);
  return (piece: Piece) => Math.round(piece.price * (coinOf(piece) === 'silver' ? 1 + more : 1));
}

export const sell = (player: Player, piece: Piece, now: number) => ({
  rewards: grant(player, { [coinOf(piece)]: pricing(player, now)(piece) }),
});
