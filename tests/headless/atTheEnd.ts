/**
 * For the `setUp` of a new account: it has played for over a year and bought what can be bought, and nothing that it has
 * can be raised any further.
 */
import { arenaRankRewards } from '#config/arena';
import { artifactGoods, artifacts } from '#config/artifacts';
import { NIGHTMARE_CHAPTERS, SECTIONS_PER_CHAPTER } from '#config/chapters';
import { ELITE_STAGES } from '#config/elite';
import { equipmentOf, equipUpgrade } from '#config/equipment';
import { corpsGrades } from '#config/guild';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { upTo } from '#config/numbers';
import { LAST_DISTANCE } from '#config/par';
import { DAILY_GIFTS } from '#config/perks';
import { MET_BY_LEVEL, SHRINE } from '#config/petBoard';
import { pets } from '#config/pets';
import { stageRows } from '#config/pinnacle';
import { POINTS_TO_LEVEL } from '#config/privileges';
import { storerooms } from '#config/smithy';
import { LEVELS_PER_TIER, smithies, TOOLS } from '#config/smithyTools';
import { SHELF_KINDS, WARE_QUALITIES, wares } from '#config/smithyWares';
import { ACHIEVEMENTS, STATUE } from '#config/statue';
import { LAST_LEVEL } from '#config/teamLevels';
import { TOWER_FLOORS } from '#config/tower';
import { TRIAL_ROWS } from '#config/trials';
import { Const } from '#game/data/Const';
import { PET_GRADES, PET_PLACES, Track } from '#game/data/tables';
import { topLevel } from '#game/rules/artifacts';
import { priceOf } from '#game/rules/equipment';
import { newHero } from '#game/rules/heroRecord';
import { DAY_MS } from '#server/core/calendar';
import type { Context } from '#server/core/Feature';
import { keepers } from '#server/core/Keeper';
import { ladderAt } from '#server/features/arena/ladder';
import { addPoints } from '#server/features/arena/state';
import { stepsOf } from '#server/features/artifacts/keeper';
import { BOXES, publishStars } from '#server/features/elite/state';
import { guildOfPlayer } from '#server/features/guild/Guild';
import { swapPlaces } from '#server/features/pinnacle/ladder';
import { ownPlace, strongestTeams, updateIncome } from '#server/features/pinnacle/state';
import { pieceOf } from '#server/features/smithy/anvil';
import { placesOf } from '#server/features/smithy/collection';
import { publishFloors } from '#server/features/tower/ranks';
import { clearUpTo } from '#server/player/campaign';
import { addDeed, DEEDS } from '#server/player/deeds';
import { grant, sumOf } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { markAsSeen, PRESETS } from '#server/player/presets';
import { RIVALS } from '#server/world/rivals';

const AGE_DAYS = 400;
const MANY = 500_000;
/** More points than any computer player gains in a season. */
const ARENA_LEAD = 3000;
const BEST_ROLL = 0.999;

const idsOf = (rows: readonly { id: number }[]) => Object.fromEntries(rows.map(({ id }) => [id, 1]));
const soldOut = (rows: readonly { id: number; limitNum: number }[]) =>
  Object.fromEntries(rows.map(({ id, limitNum }) => [id, limitNum]));

export function atTheEnd(player: Player, context: Context) {
  const now = player.createdAt;
  player.createdAt -= AGE_DAYS * DAY_MS;
  player.level = LAST_LEVEL;
  clearUpTo(player, { track: Track.Nightmare, map: NIGHTMARE_CHAPTERS.length, largeLevel: SECTIONS_PER_CHAPTER });
  player.barrier.taskId = 0;
  // The best come first, as in the player's list.
  const heroes = heroRows.toSorted((a, b) => b.quality - a.quality);
  player.heroes = heroes.map(({ uuid, quality }) => {
    const stars = configFile.heroStarUp.filter((row) => row.quality === quality).map(({ level }) => level);
    return { ...newHero(configFile, uuid), star: Math.max(...stars), card: 40 };
  });
  player.troop = strongestTeams(player)[0];
  markAsSeen(player);
  const preset = { ...PRESETS.payer, name: 'payer' as const, d: LAST_DISTANCE, day: AGE_DAYS + 1 };
  for (const keeper of keepers()) keeper.seed?.(player, LAST_DISTANCE, { ...preset, ...context, now });

  // The goals of the running events are reached, too.
  for (const { events = [] } of keepers()) for (const event of events) event.settle(player, now);
  for (const deed of DEEDS) addDeed(player, deed, MANY);
  for (const quality of WARE_QUALITIES.keys()) addDeed(player, 'forge', MANY, quality + 1);

  fillBags(player);
  raiseAll(player);
  claimAll(player);
  leadAll(player, { ...context, now });
}

function fillBags(player: Player) {
  for (const { type } of configFile.goodTools)
    if (!/^(hero_|special|.*Dui$|petEgg|material1$)/.test(type)) grant(player, { [type]: MANY });
  for (const row of artifacts) grant(player, { [artifactGoods(row)]: 2 });
  player.artifacts.unseen = [];
}

function raiseAll(player: Player) {
  const { artifacts, kennel, smithy, statue } = player;
  for (const { uuid, heroType } of heroRows) {
    const spent = sumOf(...equipUpgrade.map((step) => priceOf(step, heroType)));
    for (const { equipId } of equipmentOf(uuid)) player.equipment[equipId] = { level: equipUpgrade.length, spent };
  }
  for (const artifact of artifacts.owned) artifact.level = topLevel(stepsOf(artifact));

  const best = pets.filter(({ petRank }) => petRank === PET_GRADES.length).map(({ uuid }) => uuid);
  Object.assign(kennel, {
    board: Array.from({ length: PET_PLACES }, (_, place) => best[place % best.length]),
    shrineLevel: SHRINE.topLevel,
    met: Object.fromEntries(pets.map(({ uuid }) => [uuid, Math.max(...MET_BY_LEVEL)])),
    greeted: pets.map(({ uuid }) => uuid),
  });
  player.pet = kennel.board[0];

  statue.level = STATUE.topLevel;
  smithy.workshop = smithies.length;
  smithy.storeroom.level = storerooms.length;
  for (const [index, tool] of smithy.tools.entries()) tool.level = (TOOLS[index].ascents.length + 1) * LEVELS_PER_TIER;
  for (const ware of wares) {
    smithy.best[ware.uuid] = pieceOf(ware, smithies.length, BEST_ROLL, 0).strength;
    smithy.seen[ware.uuid] = 1;
  }
  for (const kind of SHELF_KINDS) {
    const finest = wares.filter(({ equipType }) => equipType === kind).sort((a, b) => b.equipQuality - a.equipQuality);
    smithy.shelves[kind] = placesOf(player, kind).map(() => pieceOf(finest[0], smithies.length, BEST_ROLL, 0));
  }
  player.tower.cleared = TOWER_FLOORS.map((floors) => floors.length);
  for (const { id, threeStarsCondition } of ELITE_STAGES) player.elite.met[id] = [...threeStarsCondition];
  player.islandPass = { points: MANY, isBought: true };
  Object.assign(player.mining, { grade: configFile.miningPassRewards.length, hasLuxury: true });
  player.trials.won = Object.fromEntries(Object.entries(TRIAL_ROWS).map(([trial, rows]) => [trial, rows.length]));
}

function claimAll(player: Player) {
  const { perks, funds, invitations, statue } = player;
  statue.claimed = Object.fromEntries(ACHIEVEMENTS.map(({ key, goals }) => [key, goals.length]));
  player.elite.openedBoxes = BOXES.map(({ id }) => id);
  player.privilegeGifts = upTo(POINTS_TO_LEVEL.length);
  player.arena.claimed = arenaRankRewards.map(({ id }) => id);
  player.pinnacle.claimed = idsOf(stageRows);
  Object.assign(perks, {
    draws: { count: configFile.welfareDraws.length, last: 0 },
    signs: { count: DAILY_GIFTS.length, last: 0 },
    topUps: { count: configFile.welfarePurchases.length, last: 0 },
    levelGot: idsOf(configFile.welfareLevels),
    topUpGot: idsOf(configFile.welfarePurchases),
  });
  for (const [name, rows] of [
    ['growth', configFile.growPackage],
    ['tower', configFile.towerPackage],
  ] as const) {
    const rounds = Math.max(...rows.map(({ round }) => round));
    funds[name] = { round: rounds + 1, paidRound: rounds, claimed: idsOf(rows) };
  }
  const levels = [...new Set(configFile.battlePass.map(({ seasonId }) => seasonId))];
  Object.assign(player.pass, { free: levels, paid: levels });
  invitations.guests = RIVALS.slice(0, 60).map(({ uid }) => uid);
  invitations.claimed = configFile.inviteNewConfig.map(({ id }) => id);
  player.deals.nd1 = soldOut(configFile.newbieDeals1);
  player.deals.hr = soldOut(configFile.heroRecruitmentDeals);
  player.deals.d = idsOf(configFile.buyDiamond);
}

/** The first of each ranking. */
function leadAll(player: Player, context: Context & { now: number }) {
  const { world, now } = context;
  swapPlaces(world, ownPlace({ player, world, now }), 1);
  updateIncome(player, 1, now);
  player.pinnacle.best = 1;
  addPoints(player, ARENA_LEAD);
  player.clientData[Const.ARENA_ACTIVITY_BADGE_RECORD] = player.arena.bestBadge;
  ladderAt(world, now).set(player.uid, player.arena.score);
  for (const tower of TOWER_FLOORS.keys()) publishFloors(world, player, tower);
  publishStars(world, player);
  const guild = guildOfPlayer(world, player.uid);
  if (guild) guild.grade = corpsGrades.length;
}
