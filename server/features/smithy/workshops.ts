/** The tasks, the workshops that they open, and the material in use. */
import { PLACES } from '#config/places';
import { displayOf, MATERIALS, PLAIN_MATERIAL, smithies, taskRow } from '#config/smithyTools';
import { WARE_QUALITIES } from '#config/smithyWares';
import type { ForgeMaterial, SmithyFields } from '#game/data/records';
import { SmithyTaskKind } from '#game/data/tables';
import { refuse } from '../../core/Refusal';
import { distanceOf } from '../../player/campaign';
import { deedsEver } from '../../player/deeds';
import { countOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { LOCKED } from '../../player/unlocks';
import { NOT_OWNED } from './refusals';
import { onceUnlocked } from './state';

/** The progress stops at the task's target, so that the record does not change for ever. */
export function progressOf(player: Player, uuid: number): number {
  const { type, typeNum } = taskRow(uuid);
  const [target, leastQuality] = typeNum;
  if (type === SmithyTaskKind.Stage) return Number(distanceOf(player) >= PLACES[target - 1].distance);
  if (type !== SmithyTaskKind.Quality) {
    return Math.min(target, deedsEver(player, type === SmithyTaskKind.Orders ? 'order' : 'forge'));
  }
  let count = 0;
  for (let quality = leastQuality; quality <= WARE_QUALITIES.length; quality++)
    count += deedsEver(player, 'forge', quality);
  return Math.min(target, count);
}

export function isDone(player: Player, uuid: number): boolean {
  const { type, typeNum } = taskRow(uuid);
  return progressOf(player, uuid) >= (type === SmithyTaskKind.Stage ? 1 : typeNum[0]);
}

/** The first locked workshop; one above the last when all are unlocked. */
export function firstShutWorkshop(player: Player): number {
  return smithies.find(({ taskGroup }) => !taskGroup.every((uuid) => isDone(player, uuid)))?.id ?? smithies.length + 1;
}

export function workshopsRecord(player: Player): SmithyFields['smithyInfo'] {
  const unlockingSmithy = firstShutWorkshop(player);
  const locks = smithies.map(({ id, taskGroup }) => {
    const Tasks = Object.fromEntries(taskGroup.map((uuid) => [uuid, progressOf(player, uuid)]));
    return [id, { unlock: Number(id < unlockingSmithy), Tasks }];
  });
  return { currentSmithy: player.smithy.workshop, unlockingSmithy, smithy: Object.fromEntries(locks) };
}

export const materialKey = (typeId: number) => `material${typeId}`;

function ownedMaterials(player: Player): ForgeMaterial[] {
  return MATERIALS.flatMap(({ attr, amount }, index) => {
    const [typeId, count] = [index + 1, countOf(player, materialKey(index + 1))];
    const bonus = attr && { attrType: attr, attrNum: amount, display: displayOf(attr) };
    return count > 0 || typeId === PLAIN_MATERIAL ? { typeId, count, ...bonus } : [];
  });
}

/** The chosen material, or the plain one when that has run out. */
export const materialInUse = (player: Player) =>
  countOf(player, materialKey(player.smithy.material)) > 0 ? player.smithy.material : PLAIN_MATERIAL;

export const materialsRecord = (player: Player) => ({
  currentMaterial: materialInUse(player),
  material: ownedMaterials(player),
});

export const handlers = onceUnlocked({
  smithy_smithy_change({ player, form }) {
    const { id } = form.row('id', smithies, 'id');
    if (id >= firstShutWorkshop(player)) refuse(LOCKED);
    player.smithy.workshop = id;
  },

  smithy_material_change({ player, form }) {
    const id = form.int('id', 1, MATERIALS.length);
    if (!ownedMaterials(player).some(({ typeId }) => typeId === id)) refuse(NOT_OWNED);
    player.smithy.material = id;
  },
});
