/** Accounts at typical points of the game, for `npm run seed`, tests and the tour. Features add state in `seed`. */
import { FIRST_BOUGHT } from '#config/firstTopUp';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { parLevel, parStars, placeAt } from '#config/par';
import { levelsWorth } from '#config/teamLevels';
import { MODE_IDS, UNLOCKS, type UnlockName } from '#config/unlocks';
import { Const, Rating } from '#game/data/Const';
import { HeroClass } from '#game/data/tables';
import { newHero } from '#game/rules/heroRecord';
import { DAY_MS } from '../core/calendar';
import type { Context } from '../core/Feature';
import { keepers } from '../core/Keeper';
import { clearUpTo } from './campaign';
import { heroRecords } from './heroes';
import { newPlayer, type Player } from './Player';
import { TROOP_SLOTS } from './troops';
import { isUnlocked } from './unlocks';

/** `d` sections are cleared on the account's day `day`. */
export const PRESETS = {
  new: { d: 0, day: 1, heroes: 0 },
  /** The tutorial is done. */
  guided: { d: 4, day: 1, heroes: 5 },
  day1: { d: 30, day: 1, heroes: 12 },
  day3: { d: 60, day: 3, heroes: 18 },
  day8: { d: 120, day: 8, heroes: 24 },
  day30: { d: 240, day: 30, heroes: heroRows.length },
  /** Has bought what can be bought. */
  payer: { d: 60, day: 3, heroes: 24 },
  /** Leads a guild that has applicants. */
  leader: { d: 60, day: 3, heroes: 18 },
};

export type PresetName = keyof typeof PRESETS;
export type Preset = (typeof PRESETS)[PresetName] & { name: PresetName };

export const isPresetName = (name: string): name is PresetName => Object.hasOwn(PRESETS, name);

/** Gold and experience for some `levels`, and diamonds: from day 2 on what the player of `npm run balance` has left. */
const PURSES = { firstDay: { levels: 3, diamondsPerSection: 20 }, later: { levels: 0.4, diamond: 350 } };
const PAYER_DIAMONDS = 50_000;
const FIGHTERS = 2;

/** Under these keys the client notes that it has announced an unlock. */
const ANNOUNCED: Partial<Record<UnlockName, number[]>> = {
  sevenDays: [Const.UNLOCK_ACTIVITY_SEVENDAY],
  benefits: [Const.UNLOCK_GIFT_WELFARE],
  equipment: [Const.UNLOCK_EQUIP_GUIDE],
  shop: [Const.UNLOCK_SHOP],
  arena: [Const.UNLOCK_PK],
  newZone: [Const.UNLOCK_NEW_ZONE],
  pets: [Const.UNLOCK_PET],
  cycle: [Const.UNLOCK_CYCLE],
  guild: [Const.UNLOCK_CORPS],
  workshop: [Const.UNLOCK_SMITHY],
  artifacts: [Const.UNLOCK_ARTIFACT],
  festival: [Const.UNLOCK_NEW_YEAR],
  holiday: [Const.UNLOCK_NATIONAL],
};

export function presetPlayer(uid: number, playerName: string, name: PresetName, now: number, context: Context): Player {
  const preset = { ...PRESETS[name], name };
  const player = { ...newPlayer(uid, now - (preset.day - 1) * DAY_MS), name: playerName };
  if (name === 'new') return player;

  const { d } = preset;
  clearUpTo(player, placeAt(d));
  player.level = parLevel(d);
  player.idleSince = now;
  player.barrier.taskId = firstOpenGoal(player);
  fillPurse(player, preset);
  gatherHeroes(player, preset);
  markAsSeen(player);
  // The client has shown the survey after a legendary hero on one of the days before.
  if (preset.day > 1) player.clientData[Const.SATISFACTION_RECORD] = Rating.Asked;
  for (const keeper of keepers()) keeper.seed?.(player, d, { ...preset, ...context, now });
  return player;
}

function fillPurse({ goods, level }: Player, { d, day, name }: Preset) {
  const { firstDay, later } = PURSES;
  const [levels, saved] =
    day === 1 ? [firstDay.levels, d * firstDay.diamondsPerSection] : [later.levels, later.diamond];
  Object.assign(goods, levelsWorth(levels, level + 1), { diamond: name === 'payer' ? PAYER_DIAMONDS : saved });
}

function firstOpenGoal({ barrier }: Player) {
  if (barrier.full) return 0;
  const isOpen = ([map, section]: number[]) => (map - barrier.map || section - barrier.largeLevel) >= 0;
  return configFile.barrierTaskConfig.find(({ conditionNum }) => isOpen(conditionNum))?.id ?? 0;
}

/** The commoner heroes come first, as they do from summons. */
function gatherHeroes(player: Player, { d, heroes, name }: Preset) {
  const choice = heroRows.filter(({ uuid }) => name === 'payer' || !FIRST_BOUGHT.includes(uuid));
  const byQuality = choice.toSorted((a, b) => a.quality - b.quality).map(({ uuid }) => uuid);
  const ids = [...new Set([...player.heroes.map(({ uuid }) => uuid), ...byQuality])].slice(0, heroes);
  player.heroes = ids.map((uuid) => newHero(configFile, uuid));
  for (const hero of player.heroes) hero.star = Math.max(hero.star, parStars(d));

  const ranked = heroRecords(player)
    .toSorted((a, b) => b.power - a.power)
    .map(({ uuid }) => uuid);
  const fighters = ranked.filter((id) => heroRows.find(({ uuid }) => uuid === id)?.heroType === HeroClass.Fighter);
  player.troop = [...new Set([...fighters.slice(0, FIGHTERS), ...ranked])].slice(0, TROOP_SLOTS);
}

/** Marks the tutorial and the banners as seen, so that they do not cover the preset's screens. */
export function markAsSeen(player: Player) {
  Object.assign(player.clientData, { [Const.GUIDE_END]: 1, [Const.GUIDE_VERSION]: 2 });
  const modes: Partial<Record<UnlockName, number>> = MODE_IDS;
  for (const name of Object.keys(UNLOCKS) as UnlockName[]) {
    if (!isUnlocked(player, name)) continue;
    const mode = modes[name];
    for (const mark of ANNOUNCED[name] ?? []) player.clientData[mark] = 1;
    if (mode) player.clientData[Const.UNLOCK_ACTIVITY + mode] = 1;
  }
}
