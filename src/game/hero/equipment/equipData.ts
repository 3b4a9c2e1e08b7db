/** What the equipment screens are opened with. */
import { getEquipInfoById, getHeroDataById } from '#game/data/lookups/heroes';
import type { HeroEquip } from '#game/data/records';

export interface EquipData {
  equipData: HeroEquip;
  /** The piece belongs to a hero in the collection, so nothing can be bought. */
  isPreview?: boolean;
}

export const ownerOf = ({ uuid }: HeroEquip) => getEquipInfoById(uuid)?.heroId ?? 0;

/** The slot as it is now. Each answer replaces the records, so an own slot is looked up again. */
export function currentSlot({ equipData, isPreview }: EquipData): HeroEquip {
  return (isPreview ? undefined : getHeroDataById(ownerOf(equipData))?.equip[equipData.pos - 1]) ?? equipData;
}
