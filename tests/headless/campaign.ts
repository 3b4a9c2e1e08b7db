/** Puts a player somewhere in the campaign, for the `setUp` of a login. */
import { configFile } from '#config/index';
import type { CampaignState } from '#game/rules/campaign';
import { standAt } from '#server/player/campaign';
import type { Player } from '#server/player/Player';

/** At the first stage of a normal section; `state` changes the record further. */
export const atSection =
  (map: number, section: number, state: Partial<CampaignState> = {}) =>
  (player: Player) => {
    const stage = configFile.barrierConfig.find((row) => row.map === map && row.largeLevel === section);
    if (!stage) throw new Error(`There is no section ${map}-${section}.`);
    standAt(player, stage);
    Object.assign(player.barrier, state);
  };
