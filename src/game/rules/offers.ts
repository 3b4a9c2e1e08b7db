/** How the rows of gift packs and privilege levels are read. */
import { type GiftPackRow, PrivilegeAddType, type PrivilegeKind, type PrivilegeLevelRow } from '#game/data/tables';

export interface ChoiceSlot {
  ids: number[];
  counts: number[];
}

export function slotsOf(pack: GiftPackRow): ChoiceSlot[] {
  return ([1, 2, 3] as const)
    .map((slot) => ({ ids: pack[`choiceId${slot}`], counts: pack[`choiceNum${slot}`] }))
    .filter(({ ids }) => ids.length > 0);
}

/** Nothing where the level does not grant that kind. */
export function privilegeValue(level: PrivilegeLevelRow | undefined, kind: PrivilegeKind): number | undefined {
  return level?.additionNum[level.additionType.indexOf(String(PrivilegeAddType[kind]))];
}
