/** The shelves and the codex, and what they give all heroes. */
import { storerooms } from '#config/smithy';
import { codexSets, SHELF_KINDS, wareRow, wares } from '#config/smithyWares';
import type { ShelfPlace } from '#game/data/records';
import { type HeroBonus, sumOfBonuses } from '#game/rules/heroBonus';
import { refuse, refuseSilently } from '../../core/Refusal';
import type { Player } from '../../player/Player';
import { LOCKED } from '../../player/unlocks';
import { attributesOf, pricing, sell } from './pieces';
import { NO_PLACE } from './refusals';
import { onceUnlocked } from './state';

/** The shelf's places for a kind of ware, the empty ones too. Kinds without a shelf have none. */
export function placesOf({ smithy }: Player, kind: number) {
  const length = storerooms[smithy.storeroom.level - 1].equipDepositLimit[kind - 1] ?? 0;
  return Array.from({ length }, (_, index) => smithy.shelves[kind]?.[index] ?? null);
}

export function shelvesRecord(player: Player, now: number): Record<string, ShelfPlace[]> {
  const priceOf = pricing(player, now);
  const shelf = (kind: number) =>
    placesOf(player, kind).map((piece) =>
      piece ? { id: piece.uuid, am: attributesOf(piece), pr: priceOf(piece) } : { id: 0 },
    );
  return Object.fromEntries(SHELF_KINDS.map((kind) => [kind, shelf(kind)]));
}

export const shelfBonus = (player: Player) =>
  sumOfBonuses(
    SHELF_KINDS.flatMap((kind) => placesOf(player, kind).map((piece) => (piece ? attributesOf(piece) : {}))),
  );

export const codexBonus = ({ smithy }: Player) =>
  sumOfBonuses(
    codexSets
      .filter(({ openCondition }) => openCondition.every((uuid) => uuid in smithy.best))
      .map(({ atlasAttribute, attributeNum }) =>
        Object.fromEntries(atlasAttribute.map((key, i) => [key, attributeNum[i]])),
      ),
  );

const listed = (bonus: HeroBonus) => ({ attrAdd: Object.entries(bonus).map(([type, num]) => ({ type, num })) });

export const handlers = onceUnlocked({
  smithy_place_shelf({ player }) {
    const { uuid, strength, price } = player.smithy.anvil ?? refuseSilently('The anvil is empty.');
    const kind = wareRow(uuid)?.equipType ?? refuse(NO_PLACE);
    const places = placesOf(player, kind);
    if (!places.includes(null)) refuse(NO_PLACE);
    player.smithy.shelves[kind] = places.with(places.indexOf(null), { uuid, strength, price });
    player.smithy.anvil = null;
  },

  smithy_sale_shelf_equip({ player, form, now }) {
    const kind = form.oneOf('typeId', SHELF_KINDS);
    const places = placesOf(player, kind);
    const index = form.int('equipIdx', 0, places.length - 1);
    const piece = places[index] ?? refuseSilently('That place is empty.');
    player.smithy.shelves[kind] = places.with(index, null);
    return sell(player, piece, now);
  },

  smithy_illustrate_dot({ player, form }) {
    const { uuid } = form.row('id', wares, 'uuid');
    if (!(uuid in player.smithy.best)) refuse(LOCKED);
    player.smithy.seen[uuid] = 1;
  },

  smithy_shelf_attr: ({ player }) => listed(shelfBonus(player)),
  smithy_illustrate_attr: ({ player }) => listed(codexBonus(player)),
});
