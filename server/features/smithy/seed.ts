/**
 * The workshop of a preset: forged with the bread of its days so far, and with shelves that give the bonus planned in
 * `par`.
 */
import { interpolate } from '#config/numbers';
import { parFactor } from '#config/par';
import { CARD_TERMS, ORDERS_A_DAY, SECONDS_PER_BREAD } from '#config/smithy';
import { ForgeAttr, smithies } from '#config/smithyTools';
import { FORGE, SHELF_KINDS, WARE_QUALITIES, waresOf } from '#config/smithyWares';
import { dayOf } from '../../core/calendar';
import type { Keeper } from '../../core/Keeper';
import { addDeed } from '../../player/deeds';
import { grant } from '../../player/goods';
import { isUnlocked } from '../../player/unlocks';
import { pieceOf } from './anvil';
import { codexBonus, placesOf } from './collection';
import { toolBonus } from './tools';
import { firstShutWorkshop } from './workshops';

const FORGES_A_DAY = (24 * 3600) / SECONDS_PER_BREAD;
/** What a preset's workshop has reached, by progress in the campaign. */
const STOREROOM_LEVEL = { 30: 1, 60: 2, 120: 4, 240: 7 };
const TOOL_LEVEL = { 30: 1, 60: 3, 120: 8, 240: 18 };
const BEST_QUALITY = { 60: 3, 120: 4 };
const BEST_ROLL = 0.999;

export const seed: Keeper['seed'] = (player, d, { day, name, now }) => {
  if (!isUnlocked(player, 'workshop')) return;
  const { smithy } = player;
  const days = day - 1;
  for (const [i, { odds }] of WARE_QUALITIES.entries())
    addDeed(player, 'forge', Math.round((days * FORGES_A_DAY * odds) / 100), i + 1);
  addDeed(player, 'order', days * ORDERS_A_DAY);
  grant(player, { silver: 5 * d, cast: Math.round(d / 10) });
  smithy.workshop = firstShutWorkshop(player) - 1;
  smithy.storeroom.level = Math.round(interpolate(STOREROOM_LEVEL, d));
  for (const tool of smithy.tools) tool.level = Math.round(interpolate(TOOL_LEVEL, d));
  if (name === 'payer') smithy.card.lastDay = dayOf(now) + CARD_TERMS.days - day;

  const found = smithies
    .slice(0, Math.max(1, smithy.workshop - 1))
    .flatMap(({ id }) => waresOf(id))
    .filter(({ equipQuality }) => equipQuality <= interpolate(BEST_QUALITY, d));
  // A preset has a record for each ware, as if from many forges. Otherwise auto-forge would stop for a new record all
  // the time.
  const extra = toolBonus(player, ForgeAttr.Strength);
  for (const row of found) {
    smithy.best[row.uuid] = pieceOf(row, smithy.workshop, BEST_ROLL, extra).strength;
    smithy.seen[row.uuid] = 1;
  }

  const pieces = SHELF_KINDS.flatMap((kind) => {
    const finest = found.filter(({ equipType }) => equipType === kind).sort((a, b) => b.equipQuality - a.equipQuality);
    const shelf = placesOf(player, kind).map((_, i) => pieceOf(finest[i % 2], 1, 0.5, 0));
    smithy.shelves[kind] = shelf;
    return shelf;
  });
  // A piece's bonus is split between attack and life, and each of them needs the whole share.
  const share = parFactor('workshop', d) - 1 - (codexBonus(player).damagePre ?? 0);
  const factor = (2 * share) / FORGE.bonusPerStrength / pieces.reduce((sum, { strength }) => sum + strength, 0);
  for (const piece of pieces) {
    piece.strength = Math.round(piece.strength * factor);
    smithy.best[piece.uuid] = Math.max(smithy.best[piece.uuid], piece.strength);
  }
};
