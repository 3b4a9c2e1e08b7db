/** Climbing: who guards a floor, the fight for it, the jump past easy ones, and more energy. */
import { enemiesWith } from '#config/enemies';
import { FLOOR_SKIP, floorDistance, floorPower, kingTimes, TOWER_ENERGY, TOWER_FLOORS } from '#config/tower';
import type { Enemy, Rewards } from '#game/data/records';
import { sideOf } from '#game/rules/enemySide';
import { rewardsOfRow } from '#game/rules/rewards';
import { clientDate } from '../../core/clock';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { endPaidFight, paidFights, payStart, unpaidStart } from '../../player/fights';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { NOT_THIS_FLOOR } from '../../player/refusals';
import { powerWithPet, troopSide } from '../../player/troops';
import { requireUnlocked } from '../../player/unlocks';
import { watchVideo } from '../../player/videos';
import { publishFloors, ranksOf } from './ranks';
import { currentFloor, ENERGY_VIDEO, energyRecord, isFull, MAIN_TOWER, spendEnergy, towerRecord } from './state';

const CLOSED = {
  en: 'This tower is closed today.',
  zh: '该塔今日未开放',
  tw: '該塔今日未開放',
  id: 'Menara ini tutup hari ini.',
};
const NO_ENERGY = {
  en: 'Not enough tower stamina.',
  zh: '登塔体力不足',
  tw: '登塔體力不足',
  id: 'Stamina menara tidak cukup.',
};

/** How much stronger a side tower's blessing can make a troop. */
const BLESSED_EDGE = 1.5;

export const handlers: Feature = {
  tower_show: ({ player, now }) => towerRecord(player, now),
  tower_check_open: (call) => void openTower(call),
  tower_rank_all: (call) => ranksOf(call.world, call.player, towerOf(call)),

  tower_fight_show(call) {
    const tower = climbableTower(call);
    call.player.tower.starts[tower].isRepeatable = false;
    return guardsOf(call.player, tower);
  },

  tower_jump_check(call) {
    const tower = climbableTower(call);
    const floors = floorsToJump(call.player, tower);
    return { jump: Number(floors > 0), toLayer: currentFloor(call.player, tower) + floors };
  },

  tower_jump(call) {
    const tower = climbableTower(call);
    const floors = floorsToJump(call.player, tower) || refuse(NOT_THIS_FLOOR);
    return { rewards: clear(call, tower, floors) };
  },

  /** Sent after `fight_update`. Energy is taken now and given back for a win, so a fight that is left costs it too. */
  tower_fight_start(call) {
    const { player, now } = call;
    const tower = climbableTower(call);
    const state = player.tower;
    payStart(player, state.starts[tower], () => {
      if (tower !== MAIN_TOWER) return;
      if (state.energy < 1) refuse(NO_ENERGY);
      state.energyAtStart = state.energy;
      spendEnergy(player, now);
    });
    return energyRecord(player, now);
  },

  /** Does not check the weekday, since a fight may end after midnight. */
  tower_fight_finish(call) {
    const { player, form, now } = call;
    const tower = towerOf(call);
    if (form.int('id') <= player.tower.cleared[tower]) refuseSilently('Won already.');
    if (form.int('id') !== currentFloor(player, tower)) refuse(NOT_THIS_FLOOR);
    const isClaimed = form.flag('win');
    const start = player.tower.starts[tower];
    if (paidFights(start).length === 0) return { ...towerRecord(player, now), flag: Number(isClaimed) };

    const enemies = guardsOf(player, tower).enemyHeroes.heroes;
    const opposition = { enemies, edge: tower === MAIN_TOWER ? 1 : BLESSED_EDGE };
    const { isWon, flag } = endPaidFight(call, start, opposition);
    // The energy is given back, but not on top of what has refilled since.
    if (isWon && tower === MAIN_TOWER) {
      const { energy, energyAtStart } = player.tower;
      player.tower.energy = Math.max(energy, Math.min(energy + 1, Math.max(energyAtStart, TOWER_ENERGY.most)));
    }
    const rewards = isWon ? clear(call, tower, 1) : {};
    return { ...towerRecord(player, now), rewards, flag };
  },

  tower_add_energy({ player, form, now }) {
    requireUnlocked(player, 'tower');
    if (!form.flag('useVideo') && !form.flag('share')) refuse('Stamina is given for a video or a share.');
    watchVideo(player, ENERGY_VIDEO, now);
    player.tower.energy += TOWER_ENERGY.perVideo;
    player.tower.energyAtStart += TOWER_ENERGY.perVideo;
    return energyRecord(player, now);
  },
};

const towerOf = ({ form }: Call<'type'>) => form.int('type', 1, TOWER_FLOORS.length) - 1;

/** The client goes by its device's weekday. This server runs on that device, so it asks the same calendar. */
function openTower(call: Call) {
  const tower = towerOf(call);
  requireUnlocked(call.player, tower === MAIN_TOWER ? 'tower' : 'sideTowers');
  const weekday = new Date(clientDate(call.now) * 1000).getDay() || 7;
  return kingTimes[tower].openTime.includes(weekday) ? tower : refuse(CLOSED);
}

function climbableTower(call: Call) {
  const tower = openTower(call);
  return isFull(call.player, tower) ? refuse(NOT_THIS_FLOOR) : tower;
}

function guardsOf(player: Player, tower: number): Enemy {
  const floor = currentFloor(player, tower);
  const { heroId, teamGrade } = TOWER_FLOORS[tower][floor - 1];
  const heroes = enemiesWith(heroId, floorPower(tower, floor), floorDistance(tower, floor));
  return { enemyHeroes: sideOf(heroes, teamGrade), enemyPlayer: { name: '', headImg: heroId[0], statueAdd: {} } };
}

/** The top floor is never skipped. */
function floorsToJump(player: Player, tower: number) {
  const power = powerWithPet(troopSide(player));
  const ahead = TOWER_FLOORS[tower].slice(player.tower.cleared[tower], -1);
  const floors = ahead.filter(({ layerNum }) => power >= FLOOR_SKIP.margin * floorPower(tower, layerNum)).length;
  return floors >= FLOOR_SKIP.fewestFloors ? floors : 0;
}

function clear({ player, world }: Call, tower: number, floors: number): Rewards {
  const { cleared, today } = player.tower;
  const sum: Rewards = {};
  for (const row of TOWER_FLOORS[tower].slice(cleared[tower], cleared[tower] + floors)) {
    for (const [key, count] of Object.entries(rewardsOfRow(row))) sum[key] = (sum[key] ?? 0) + count;
  }
  cleared[tower] += floors;
  today[tower] += floors;
  // Fights that are not reported yet were for floors that are cleared now.
  player.tower.starts[tower] = unpaidStart();
  publishFloors(world, player, tower);
  return grant(player, sum);
}
