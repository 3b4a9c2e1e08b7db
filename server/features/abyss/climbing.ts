/**
 * The climb through the abyss: choosing the mode, the fights and the injuries that last, revival, the sweep and the
 * final box.
 */
import { GOLD_HOURS, SWEEP_BOXES, SWEEP_TO_FLOOR } from '#config/abyss';
import { configFile } from '#config/index';
import type { CountById, FightHero, Rewards } from '#game/data/records';
import { isRecord } from '#game/data/shapes';
import { ABYSS_FLOORS, AbyssMode } from '#game/data/tables';
import { fullLife, hasFallen, lifeShare } from '#game/rules/abyss';
import { rewardsOfRows } from '#game/rules/rewards';
import type { Call, Feature } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { distanceOf } from '../../player/campaign';
import { addDeed } from '../../player/deeds';
import { beginFight, endFight, refuseRepeated } from '../../player/fights';
import { charge, grant, sumOf } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { goldWith, privilegeLevel } from '../../player/privileges';
import { NOT_THIS_FLOOR } from '../../player/refusals';
import { requireOwnPets } from '../../player/teamPets';
import { troopHeroes } from '../../player/troops';
import { LOCKED, requireUnlocked } from '../../player/unlocks';
import { abyssRecord } from './keeper';
import { drawOffer, drawSweepOffer } from './offers';
import { currentFloor, guardsOf, isFull, type Round, requireMode } from './round';

const MODE_CHOSEN = {
  en: "This round's mode is already chosen.",
  zh: '本轮已选择难度',
  tw: '本輪已選擇難度',
  id: 'Mode babak ini sudah dipilih.',
};
const CHOOSE_FIRST = {
  en: 'Choose your reward first.',
  zh: '请先选择奖励',
  tw: '請先選擇獎勵',
  id: 'Pilih hadiahmu dulu.',
};
const FALLEN = {
  en: 'A fallen hero has to be revived first.',
  zh: '阵亡的英雄需要先复活',
  tw: '陣亡的英雄需要先復活',
  id: 'Hero yang gugur harus dibangkitkan dulu.',
};
const ALIVE = {
  en: 'This hero has not fallen.',
  zh: '该英雄并未阵亡',
  tw: '該英雄並未陣亡',
  id: 'Hero ini belum gugur.',
};
const NO_BOX = {
  en: 'There is no box to open.',
  zh: '没有可开启的宝箱',
  tw: '沒有可開啟的寶箱',
  id: 'Tidak ada peti untuk dibuka.',
};

const MOST_BEGUN = 3;
/** How much stronger one buff can make a troop. */
const EDGE_PER_BUFF = 0.25;

export const handlers: Feature = {
  abyss_show: ({ player, now }) => ({ abyss: abyssRecord(player, now) }),
  abyss_blood: ({ player }) => ({ blood: player.abyss.blood }),

  abyss_mode({ player, form, random }) {
    const mode = form.oneOf('mode', [AbyssMode.Normal, AbyssMode.Nightmare]);
    requireUnlocked(player, 'abyss');
    if (mode === AbyssMode.Nightmare) requireUnlocked(player, 'nightmareAbyss');
    if (player.abyss.mode !== AbyssMode.None) refuse(MODE_CHOSEN);
    Object.assign(player.abyss, { mode, distance: distanceOf(player), seed: Math.floor(random() * 2 ** 31) });
  },

  abyss_fight_show({ player, form }) {
    if (form.int('id') !== nextFloor(player)) refuse(NOT_THIS_FLOOR);
    const enemyHeroes = guardsOf(player);
    const gold = Object.values(goldFor(player, GOLD_HOURS.floor)).reduce((sum, part) => sum + part);
    return {
      enemyHeroes,
      enemyPlayer: { name: '', headImg: enemyHeroes.troop[0], statueAdd: {} },
      enemyBlood: player.abyss.guardBlood,
      blood: player.abyss.blood,
      rewards: { gold },
    };
  },

  /** Starts a fight. Its troop also becomes the main troop. */
  fight_update_attr(call) {
    const { player, form, now } = call;
    const { blood, begun } = player.abyss;
    nextFloor(player);
    player.troop = form.ints('troop');
    if (player.troop.some((id) => hasFallen(id, blood))) refuse(FALLEN);
    [player.pet] = requireOwnPets(call);
    player.abyss.begun = [beginFight(player, now, player.troop), ...begun].slice(0, MOST_BEGUN);
  },

  /** A fight that was begun in time is paid, though its round has ended meanwhile. */
  abyss_fight_end(call) {
    const { player, form } = call;
    const { overrun, ...today } = player.abyss;
    const isOf = (round: Round) => round.begun.length > 0 && form.int('id') === currentFloor(round);
    if (!overrun || isOf(today) || !isOf(overrun)) return endFloor(call);
    player.abyss = overrun;
    const answer = endFloor(call);
    // Nobody could open the final box of that round any more, so it is paid here.
    if (isFull(overrun)) answer.rewards = sumOf(answer.rewards ?? {}, openBox(player));
    player.abyss = today;
    return answer;
  },

  abyss_revival({ player, form }) {
    requireMode(player);
    const { uuid } = form.row('hid', player.heroes, 'uuid');
    if (!hasFallen(uuid, player.abyss.blood)) refuse(ALIVE);
    charge(player, { drug: 1 });
    delete player.abyss.blood[uuid];
  },

  abyss_sweep(call) {
    const { player } = call;
    if (privilegeLevel(player) < configFile.constConfig.fastUnlock) refuse(LOCKED);
    const first = nextFloor(player);
    if (first > SWEEP_TO_FLOOR) refuse(NOT_THIS_FLOOR);
    for (let floor = first; floor <= SWEEP_TO_FLOOR; floor++) {
      if (floor % SWEEP_BOXES.every === 0) player.abyss.sweepOffers[floor] = drawSweepOffer(call);
    }
    return { rewards: clearUpTo(player, SWEEP_TO_FLOOR) };
  },

  abyss_open_box: ({ player }) => ({ rewards: openBox(player) }),
};

function endFloor(call: Call<'bld' | 'check' | 'ebd' | 'endedAt' | 'id' | 'win'>): { flag: number; rewards?: Rewards } {
  const { player, form } = call;
  const round = player.abyss;
  const { begun } = round;
  refuseRepeated(call);
  // A loss that the device had kept and sends late: it is booked already, or its round is over.
  if (begun.length === 0 && !form.flag('win')) return { flag: 0 };
  if (form.int('id', 1) <= round.cleared) refuseSilently('Won already.');
  const isCurrent = round.mode !== AbyssMode.None && form.int('id') === currentFloor(round);
  // The report is from an earlier round. The answer must keep the device from sending it again at every login.
  if (begun.length === 0) return isCurrent ? { flag: 1 } : refuseSilently('Its round has ended.');
  if (form.int('id') !== nextFloor(player)) refuse(NOT_THIS_FLOOR);

  const guards = guardsOf(player).heroes;
  const standing = guards.filter(({ uuid }) => !hasFallen(uuid, round.guardBlood));
  // Another device may have begun with other heroes. The report is for the fight of the heroes whose health it gives.
  const health = form.json('bld');
  const among = begun.filter(({ heroes }) => isRecord(health) && heroes.every((id) => id in health));
  const troop = troopHeroes(player, (among[0] ?? begun[0]).heroes);
  const [blood, guardBlood] = [posted(call, 'bld', troop), posted(call, 'ebd', standing)];
  const opposition = {
    enemies: standing,
    lifeLeft: Math.min(...standing.map((guard) => lifeShare(guard, round.guardBlood))),
    edge: 1 + EDGE_PER_BUFF * round.buffs.length,
    isUnlogged: true,
  };
  const { isWon, flag, fight } = endFight(call, opposition, { among });
  round.begun = begun.filter(({ since }) => since !== fight?.since);
  if (flag) return { flag };

  Object.assign(round.blood, blood);
  // Unhurt heroes have no entry: with one, they would look wounded after the next level.
  for (const hero of troop) if (lifeShare(hero, blood) === 1) delete round.blood[hero.uuid];
  if (!isWon) {
    // All guards may have fallen just as the time ran out. One has to be left, as a win over none is not believed.
    if (Object.values(guardBlood).every((left) => left === 0)) guardBlood[standing[0].uuid] = 1;
    Object.assign(round.guardBlood, guardBlood);
    return { flag };
  }
  const rewards = clearUpTo(player, round.cleared + 1);
  if (!isFull(round)) round.offer = drawOffer(call);
  return { rewards, flag };
}

function openBox(player: Player): Rewards {
  const { finalBox } = requireMode(player);
  if (!isFull(player.abyss) || player.abyss.isBoxOpen) refuse(NO_BOX);
  player.abyss.isBoxOpen = true;
  return grant(player, { ...goldFor(player, GOLD_HOURS.finalBox), ...finalBox });
}

/** The floor to fight for next. Refuses while an offer of buffs waits, because the next offer would replace it. */
function nextFloor(player: Player) {
  requireMode(player);
  if (isFull(player.abyss)) refuse(NOT_THIS_FLOOR);
  if (player.abyss.offer.length > 0) refuse(CHOOSE_FIRST);
  return currentFloor(player.abyss);
}

/** The health that the client reports for these units, but at most their full life without bonuses. */
function posted<Field extends string>({ form }: Call<Field>, field: Field, units: FightHero[]): CountById {
  const map = form.json(field);
  return Object.fromEntries(
    units.map((unit) => {
      const left = isRecord(map) && map[unit.uuid];
      if (typeof left !== 'number' || left < 0) refuse(`The request's field "${field}" is missing or malformed.`);
      return [unit.uuid, Math.min(left, fullLife(unit))];
    }),
  );
}

const goldFor = (player: Player, hours: number): Rewards =>
  goldWith(player, 'abyssGold', idleHours(player, 'gold', hours * requireMode(player).pay));

function clearUpTo(player: Player, floor: number): Rewards {
  const rows = requireMode(player).floors.slice(player.abyss.cleared, floor);
  const goods = rewardsOfRows(rows.map(({ box, boxNum }) => ({ rewardType: box, rewardNum: boxNum })));
  const sum = sumOf(goldFor(player, GOLD_HOURS.floor * rows.length), goods);
  Object.assign(player.abyss, { cleared: floor, guardBlood: {}, begun: [] });
  addDeed(player, 'abyssFloor', rows.length);
  if (floor === ABYSS_FLOORS) addDeed(player, 'abyssClear');
  return grant(player, sum);
}
