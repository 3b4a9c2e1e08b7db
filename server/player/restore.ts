/** Turns a save into a player as the present code and tables need it. */
import { configFile } from '#config/index';
import { amount, asNumber, fits, isGiven, isRecord, mapOf, optional } from '#game/data/shapes';
import { newHero, type OwnedHero } from '#game/rules/heroRecord';
import { keepers } from '../core/Keeper';
import { moveToStage } from './campaign';
import { newPlayer, type Player } from './Player';

/** The parts that every save has. Without them it is damaged, and starting values would only hide the loss. */
const REQUIRED = ['goods', 'clientData', 'level', 'heroes', 'barrier'];

/** Maps whose keys differ from player to player. A new player's state does not show the types of their values. */
const COUNTS = ['goods', 'clientData', 'deeds'] as const;
const counts = mapOf(optional(amount));

/** A hero's id, or the address of a picture. */
const TEXT_OR_NUMBER = 'player.headImg';

/** A new player, only for comparison. */
let whole: Player | undefined;

/** A save is not filled up with the goods and marks that a new player starts with. */
const startOf = (uid: number, now: number): Player => ({ ...newPlayer(uid, now), goods: {}, clientData: {} });

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : Number.isNaN(value) ? 'no number' : typeof value);

/** Whether the save has all that a new player has, each of the same type. Nearly every save does. */
function isWhole(saved: unknown, start: unknown): boolean {
  if (isGiven(start) && (!isGiven(saved) || kindOf(saved) !== kindOf(start))) return false;
  if (!isRecord(start) || !isRecord(saved)) return saved !== undefined || start === undefined;
  return Object.keys(start).every((key) => isWhole(saved[key], start[key]));
}

/** Throws when `saved` cannot be a player's save. */
export function restorePlayer(saved: unknown, uid: number, now: number): Player {
  if (!isRecord(saved) || saved.uid !== uid) throw new Error('It holds no player of this uid.');
  const lost = REQUIRED.find((field) => saved[field] === undefined || saved[field] === null);
  if (lost) throw new Error(`It has no "${lost}".`);

  whole ??= startOf(uid, now);
  const player = isWhole(saved, whole) ? (saved as unknown as Player) : filled(saved, startOf(uid, now), 'player');
  for (const list of COUNTS) if (!fits(counts, player[list])) throw damaged(`player.${list}`);
  mendHeroes(player);
  mendCampaign(player);
  for (const keeper of keepers()) keeper.mend?.(player);
  return player;
}

const damaged = (path: string) => new Error(`"${path}" has another shape than it should.`);

/** Adds what a save lacks, and turns numbers that were saved as text into numbers again. */
function filled<T>(written: unknown, start: T, path: string): T {
  if (written === undefined) return start;
  if (path === TEXT_OR_NUMBER) return written as T;
  const saved = typeof start === 'number' ? asNumber(written) : written;
  if (isGiven(start) && isGiven(saved) && kindOf(saved) !== kindOf(start)) throw damaged(path);
  if (isRecord(saved) && isRecord(start)) {
    for (const [key, value] of Object.entries(start)) saved[key] = filled(saved[key], value, `${path}.${key}`);
  }
  return saved as T;
}

/** A hero that has left the tables is put aside, and returns with its row. */
function mendHeroes(player: Player) {
  const isKnown = ({ uuid }: OwnedHero) => configFile.heroDetails.some((row) => row.uuid === uuid);
  const all = [...player.heroes, ...player.retiredHeroes];
  player.retiredHeroes = all.filter((hero) => !isKnown(hero));
  player.heroes = all.filter(isKnown).map((hero) => filled(hero, newHero(configFile, hero.uuid), 'hero'));
  player.troop = player.troop.map((id) => (player.retiredHeroes.some(({ uuid }) => uuid === id) ? 0 : id));
}

/** Finds the stage's id from chapter and section, since ids shift when stages are added. */
function mendCampaign(player: Player) {
  const { barrier } = player;
  const stages = configFile.barrierConfig;
  const ahead = (stage: (typeof stages)[number]) =>
    stage.map - barrier.map || stage.largeLevel - barrier.largeLevel || stage.smallLevel - barrier.smallLevel;
  const stage = stages.findLast((row) => ahead(row) <= 0) ?? stages[0];
  if (ahead(stage) === 0) barrier.id = stage.id;
  else moveToStage(player, stage);
}
