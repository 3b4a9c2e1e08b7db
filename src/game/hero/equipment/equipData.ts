/** What the equipment screens are opened with. */
import { getEquipInfoById, getHeroDataById } from '#game/data/lookups/heroes';
import type { HeroEquip } from '#game/data/records';

export interface EquipData {
  equipData: HeroEquip;
  /** Of a hero in the collection: nothing can be bought. */
  isPreview?: boolean;
}

export const ownerOf = ({ uuid }: HeroEquip) => getEquipInfoById(uuid)?.heroId ?? 0;

/** Every answer replaces the records, so an own slot is looked up anew. */
export function currentSlot({ equipData, isPreview }: EquipData): HeroEquip {
  return (isPreview ? undefined : getHeroDataById(ownerOf(equipData))?.equip[equipData.pos - 1]) ?? equipData;
}
