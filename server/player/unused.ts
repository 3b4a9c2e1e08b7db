/** Fields that a client expects and no feature of this server uses, with neutral values. */
import { MODE_IDS } from '#config/unlocks';
import type { Changes, LoginAnswer } from '#game/data/records';
import type { RecordParts } from '../core/Keeper';

export const unusedRecords = {
  shopDot: 0,
  equipDot: 0,
  fastFightDot: 0,
  rankFightDot: 0,
  treasureDot: 0,
  equip: {},
} satisfies RecordParts<Changes>;

export const unusedAtLogin = {
  setting: {},
  fastFight: {},
  rankInfo: {},
  rankConfig: [],
  /** Texts for shared links. Left empty, the client uses a title of its own. */
  shareConfigs: [],
  /** The seconds until a mode opens on its date. Here no mode waits for a date. */
  actOpens: Object.fromEntries(Object.values(MODE_IDS).map((id) => [id, 0])),
} satisfies RecordParts<LoginAnswer>;
