/** Which parts of the market, and which of their rows, a player has reached. */
import { configFile } from '#config/index';
import { type Gated, type ShopType, UnlockKind } from '#game/data/tables';
import { refuse } from '../../core/Refusal';
import { campaignRecord } from '../../player/campaign';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';
import { LOCKED } from '../../player/unlocks';

/** Whether a row's condition is met; false for kinds of conditions that the market's tables do not use. */
function meets(player: Player, { unlockCondition, unlockNum }: Gated): boolean {
  switch (unlockCondition) {
    case UnlockKind.Open:
      return true;
    case UnlockKind.StagePassed:
      return campaignRecord(player).id > unlockNum;
    case UnlockKind.TeamLevel:
      return standing(player, 'level') >= unlockNum;
    default:
      return false;
  }
}

export function isOpen(player: Player, type: ShopType): boolean {
  const row = configFile.payOpenConditions.find(({ shopType }) => shopType === type);
  return row !== undefined && meets(player, row);
}

export function requireOpen(player: Player, type: ShopType, row?: Gated) {
  if (!isOpen(player, type) || (row && !meets(player, row))) refuse(LOCKED);
}
