/** Bread, the forge itself, and the one piece that waits on the anvil. */
import { configFile } from '#config/index';
import { CARD_TERMS, SECONDS_PER_BREAD, SMITHY } from '#config/smithy';
import { ForgeAttr, LUCKY_MATERIAL, MATERIALS, PLAIN_MATERIAL, WORKSHOPS } from '#config/smithyTools';
import { FINE_QUALITY, FORGE, scraps, WARE_QUALITIES, wareRow, waresOf } from '#config/smithyWares';
import type { ForgeOutcome } from '#game/data/records';
import { WareKind, type WareRow, WareUse } from '#game/data/tables';
import { pick, pickWeighted, type Random } from '../../core/dice';
import { refuseSilently } from '../../core/Refusal';
import { addDeed, deedsEver } from '../../player/deeds';
import { charge, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { refill } from '../../player/refill';
import { hasCard } from './card';
import { orderFor } from './orders';
import { attributesOf, pricing, sell } from './pieces';
import { onceUnlocked, type Piece } from './state';
import { toolBonus } from './tools';
import { materialInUse, materialKey } from './workshops';

export function refillBread(player: Player, now: number) {
  const { smithy } = player;
  const periodMs = (SECONDS_PER_BREAD * 1000) / (hasCard(player, now) ? 1 + CARD_TERMS.fasterBread : 1);
  smithy.breadAt = refill(player, { goods: 'bread', limit: SMITHY.workshopBreadNum, periodMs }, smithy.breadAt, now);
}

/** `roll` is from 0 to just under 1. The `extra` strength does not raise the price. */
export function pieceOf(row: WareRow, workshop: number, roll: number, extra: number): Piece {
  const { strengths } = WARE_QUALITIES[row.equipQuality - 1];
  const strength = strengths[Math.floor(roll * strengths.length)] * WORKSHOPS[workshop - 1].strength;
  const price = Math.round(strength * FORGE.pricePerStrength[row.sellType - 1]);
  return { uuid: row.uuid, strength: row.equipType === WareKind.Other ? 0 : Math.round(strength + extra), price };
}

/** One forge with that material: a ware, scrap or nothing. */
function strike(player: Player, material: number, random: Random): Piece | undefined {
  const { attr, amount = 0 } = MATERIALS[material - 1];
  const bonus = (wanted: ForgeAttr) => toolBonus(player, wanted) + (attr === wanted ? amount : 0);
  // Nothing fails until auto-forge opens, so that the player sees what the forge is for.
  const isLearning = deedsEver(player, 'forge') < configFile.constConfig.automaticMake;
  const [slip, risk] = [random(), isLearning ? 0 : 1 - bonus(ForgeAttr.Care)];
  if (slip < FORGE.nothing * risk) return undefined;
  if (slip < (FORGE.nothing + FORGE.scrap) * risk) {
    return { uuid: pick(random, scraps).uuid, strength: 0, price: FORGE.scrapPrice };
  }
  const odds = WARE_QUALITIES.map(({ odds }, i) => odds * (i + 1 >= FINE_QUALITY ? 1 + bonus(ForgeAttr.Quality) : 1));
  const draws = material === LUCKY_MATERIAL.typeId ? LUCKY_MATERIAL.draws : 1;
  const drawQuality = () => 1 + pickWeighted(random, [...odds.keys()], (i) => odds[i]);
  const quality = Math.max(...Array.from({ length: draws }, drawQuality));
  const { workshop } = player.smithy;
  const choices = waresOf(workshop).filter(({ equipQuality }) => equipQuality === quality);
  const ware = pickWeighted(random, choices, ({ equipType }) =>
    quality > 1 && equipType === WareKind.Other ? FORGE.oddityOdds : 1,
  );
  return pieceOf(ware, workshop, random(), bonus(ForgeAttr.Strength));
}

function forge(player: Player, random: Random) {
  const { smithy } = player;
  charge(player, { bread: 1 });
  if (random() < toolBonus(player, ForgeAttr.Thrift)) grant(player, { bread: 1 });
  const material = materialInUse(player);
  if (material !== PLAIN_MATERIAL) charge(player, { [materialKey(material)]: 1 });
  // Deselects a material that has run out. Otherwise it would be used again, without being chosen, once more is bought.
  smithy.material = materialInUse(player);

  const piece = strike(player, material, random);
  const row = piece && wareRow(piece.uuid);
  addDeed(player, 'forge', 1, row?.equipQuality);
  if (!piece) return;
  const best: number | undefined = smithy.best[piece.uuid];
  if (row) smithy.best[piece.uuid] = Math.max(best ?? 0, piece.strength);
  // The first piece of a ware is no record, since there was none to beat.
  smithy.anvil = {
    ...piece,
    isFirst: Boolean(row) && best === undefined,
    isRecord: piece.strength > (best ?? Infinity),
  };
}

export function anvilRecord(player: Player, now: number): ForgeOutcome {
  const { anvil } = player.smithy;
  if (!anvil) return { uuid: 0, forgingTime: 1 };
  const { uuid, strength } = anvil;
  const row = wareRow(uuid);
  return {
    uuid,
    strength,
    damage: Number(!row),
    attrMap: attributesOf(anvil),
    price: pricing(player, now)(anvil),
    firstGot: Number(anvil.isFirst),
    newRecode: Number(anvil.isRecord),
    forgingTime: row ? WARE_QUALITIES[row.equipQuality - 1].blows : 1,
    buttonType: [
      WareUse.Sell,
      ...(orderFor(player, uuid) ? [WareUse.Deliver] : []),
      ...(row && row.equipType !== WareKind.Other ? [WareUse.Stock] : []),
    ],
  };
}

export const handlers = onceUnlocked({
  /** While a piece waits on the anvil, the answer is that piece, and no bread is taken. */
  smithy_forge_equip({ player, random, now }) {
    if (!player.smithy.anvil) forge(player, random);
    return { smithyForgeEquipInfo: anvilRecord(player, now) };
  },

  smithy_sale_curr_equip({ player, now }) {
    const piece = player.smithy.anvil ?? refuseSilently('The anvil is empty.');
    player.smithy.anvil = null;
    return sell(player, piece, now);
  },
});
