/** Each hero's four pieces: team levels open them, irons raise them, and a reset gives the irons back. */
import { equipmentOf, equipUpgrade } from '#config/equipment';
import { configFile } from '#config/index';
import { parEquipment } from '#config/par';
import type { HeroEquip, Rewards } from '#game/data/records';
import type { EquipRow } from '#game/data/tables';
import { IRONS, pieceBonus, priceOf, SlotStatus, wornSlot } from '#game/rules/equipment';
import { type HeroBonus, sumOfBonuses } from '#game/rules/heroBonus';
import { bareAttributes, heroRow } from '#game/rules/heroRecord';
import type { Call, Feature } from '../core/Feature';
import type { Keeper } from '../core/Keeper';
import { lastResults } from '../core/lastResults';
import { refuse } from '../core/Refusal';
import { addDeed } from '../player/deeds';
import { canPay, charge, countOf, grant, sumOf } from '../player/goods';
import { ownHero } from '../player/heroes';
import type { Player } from '../player/Player';

declare module '../player/Player' {
  interface FeatureState {
    /** The pieces above +0 by `equipId`, with what was paid, since prices may change before a reset. */
    equipment: Record<number, { level: number; spent: Rewards } | undefined>;
  }
}

const ENHANCE = 2;
const SLOTS = 4;

const LOCKED = {
  en: 'This gear is not unlocked yet.',
  zh: '该装备尚未解锁',
  tw: '該裝備尚未解鎖',
  id: 'Perlengkapan ini belum terbuka.',
};
const AT_LAST_LEVEL = {
  en: 'This gear has been enhanced to the Max Level.',
  zh: '该装备已强化至满级',
  tw: '該裝備已強化至滿級',
  id: 'Perlengkapan ini sudah mencapai level maksimum.',
};
const NOT_ENHANCED = {
  en: 'This gear has not been enhanced.',
  zh: '该装备尚未强化',
  tw: '該裝備尚未強化',
  id: 'Perlengkapan ini belum diperkuat.',
};

/** The irons of a preset: for the lesson on the first day, and what is left over on later days. */
const SEEDED_IRONS = { firstDay: { blue: 30 }, later: { blue: 5, purple: 5, yellow: 2 } };

const keptBonus = lastResults<HeroBonus>();
const keptSlot = lastResults<HeroEquip>();

export const keeper: Keeper = {
  opens: ['equipment'],
  start: () => ({ equipment: {} }),

  seed(player, d, { day }) {
    const level = parEquipment(d);
    for (const row of level > 0 ? player.troop.flatMap(equipmentOf) : []) {
      const spent = sumOf(...equipUpgrade.slice(0, level).map((step) => priceOf(step, classOf(row))));
      if (isOpen(player, row)) player.equipment[row.equipId] = { level, spent };
    }
    if (level > 0) grant(player, day === 1 ? SEEDED_IRONS.firstDay : SEEDED_IRONS.later);
  },

  heroBonus(player, { uuid }) {
    const worn = equipmentOf(uuid).filter((row) => isOpen(player, row));
    const levels = worn.map((row) => levelOf(player, row));
    return keptBonus(uuid, levels, () => sumOfBonuses(worn.map((row, index) => pieceBonus(row, levels[index]))));
  },

  heroFields(player, hero) {
    const equip = equipmentOf(hero.uuid).map((row, slot) => {
      const level = levelOf(player, row);
      const worn = keptSlot(row.equipId, [level, hero.star, player.level], () =>
        wornSlot(row, slot + 1, level, bareAttributes(configFile, hero, player.level)),
      );
      if (!isOpen(player, row)) return { ...worn, status: SlotStatus.Locked, power: 0 };
      // Irons are scarce, so only heroes in the main troop get a red dot for an upgrade.
      const price = player.troop.includes(hero.uuid) && nextPrice(player, row);
      return { ...worn, dot: Number(Boolean(price && canPay(player, price))) };
    });
    return { equip };
  },
};

export const handlers: Feature = {
  hero_new_equip(call) {
    const { player, form } = call;
    form.oneOf('opt', [ENHANCE]);
    const row = namedPiece(call);
    const price = nextPrice(player, row) ?? refuse(AT_LAST_LEVEL);
    charge(player, price);
    const spent = sumOf(player.equipment[row.equipId]?.spent ?? {}, price);
    player.equipment[row.equipId] = { level: levelOf(player, row) + 1, spent };
    addDeed(player, 'equipUp');
  },

  /** The answer has the player's new totals of irons. The client shows how many have come back. */
  hero_new_equip_reset(call) {
    const { player } = call;
    const { equipId } = namedPiece(call);
    const { spent } = player.equipment[equipId] ?? refuse(NOT_ENHANCED);
    const [{ type, num }] = configFile.equipReset;
    charge(player, { [type]: num });
    delete player.equipment[equipId];
    grant(player, spent);
    return Object.fromEntries(IRONS.map((iron) => [iron, countOf(player, iron)]));
  },
};

function namedPiece({ player, form }: Call<'hero' | 'pos'>) {
  const row = equipmentOf(ownHero(player, form.int('hero')).uuid)[form.int('pos', 1, SLOTS) - 1];
  return isOpen(player, row) ? row : refuse(LOCKED);
}

function nextPrice(player: Player, row: EquipRow) {
  const step = equipUpgrade.at(levelOf(player, row));
  return step && priceOf(step, classOf(row));
}

const isOpen = (player: Player, row: EquipRow) => player.level >= row.equipUnlockCondition;
const levelOf = (player: Player, row: EquipRow) => player.equipment[row.equipId]?.level ?? 0;
const classOf = (row: EquipRow) => heroRow(configFile, row.heroId).heroType;
