/** The mining game of the snow festival: its record, the pickaxes that come back, and a dig. */
import { configFile } from '#config/index';
import { GROUND, hoesForLevel, MINING } from '#config/mining';
import type { MiningFind, Rewards } from '#game/data/records';
import { type Cell, dig, type GirdType, isVisible, MineTool, obstacleAt, TOOL_GOODS } from '#game/rules/mining';
import { DAY_MS, secondsUntil } from '../../core/calendar';
import { pick } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { charge, countOf, grant, sumOf } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { refill } from '../../player/refill';
import { requireUnlocked } from '../../player/unlocks';
import { newBoard, scrolled } from './ground';
import { enterRanking } from './ranking';
import { chestsDue, isAtTop, isRunning, MINING_EVENT, newMining, seedOf, unclaimedRewards } from './state';

const HOES = { goods: 'hoe', limit: MINING.hoeLimit, periodMs: DAY_MS / MINING.hoesADay };
/** What a preset has done on each day of the round before today. */
const SEEDED_DAY = { floors: 36, levels: 3 };

const NOT_THERE = {
  en: 'You cannot dig there.',
  zh: '无法在此挖掘',
  tw: '無法在此挖掘',
  id: 'Tidak bisa menggali di sana.',
};

function miningInfo(player: Player, now: number) {
  const { map, hoeAt, grade, hoesUsed, hasLuxury } = player.mining;
  const runs = isRunning(player, now);
  return {
    map,
    hoe: countOf(player, 'hoe'),
    bit: countOf(player, 'bit'),
    bomb: countOf(player, 'bomb'),
    hoeRemainSecond: runs ? secondsUntil(hoeAt, now) : -1,
    miningCountDown: runs ? secondsUntil(MINING_EVENT.run(player, now).endsAt, now) : 0,
    grade,
    upgradeHoeCount: isAtTop(player) ? 0 : hoesUsed,
    needHoeCount: hoesForLevel(grade),
    circleHoeCount: isAtTop(player) ? hoesUsed : 0,
    freeReward: MINING_EVENT.taken(player, 'free', now),
    specialReward: MINING_EVENT.taken(player, 'special', now),
    unlockSpecial: Number(hasLuxury),
  };
}

const somethingWaits = (player: Player, now: number) =>
  countOf(player, 'hoe') >= HOES.limit || chestsDue(player) > 0 || unclaimedRewards(player, now).length > 0;

function handOutTools(player: Player, now: number) {
  if (!isRunning(player, now)) return;
  const { mining } = player;
  if (!mining.isEquipped) grant(player, { hoe: HOES.limit, ...MINING.welcome });
  mining.isEquipped = true;
  mining.hoeAt = refill(player, HOES, mining.hoeAt, now);
}

export const keeper: Keeper = {
  start: () => ({ mining: newMining() }),
  /** The level may have needed more pickaxes when the save was written. */
  mend(player) {
    const { mining } = player;
    if (!isAtTop(player)) mining.hoesUsed = Math.min(mining.hoesUsed, hoesForLevel(mining.grade) - 1);
  },
  events: [MINING_EVENT],
  catchUp: handOutTools,
  /** A dig may have started the refill, and pickaxes from anywhere may have ended it. */
  after: ({ player, now }) => handOutTools(player, now),

  records: (player, now) => ({
    miningInfo: miningInfo(player, now),
    miningDot: Number(isRunning(player, now) && somethingWaits(player, now)),
  }),

  seed(player, _d, { now, day: age }) {
    if (!isRunning(player, now)) return;
    MINING_EVENT.settle(player, now);
    const days = Math.min(MINING_EVENT.run(player, now).day, age - 1);
    player.mining.map = newBoard(seedOf(player), 1 + days * SEEDED_DAY.floors);
    player.mining.grade = Math.min(days * SEEDED_DAY.levels, configFile.miningPassRewards.length);
    for (let level = 1; level <= player.mining.grade; level++) MINING_EVENT.note(player, 'free', level, now);
    handOutTools(player, now);
  },
};

export const handlers: Feature = {
  mining_show({ player, now }) {
    requireUnlocked(player, 'festival');
    return { miningInfo: miningInfo(player, now) };
  },

  mining_play(call) {
    const { player, form } = call;
    const { mining } = player;
    MINING_EVENT.requireRunning(call);
    const goods = form.oneOf('prop', TOOL_GOODS);
    const tool: MineTool = TOOL_GOODS.indexOf(goods);
    const pos = form.ints('pos');
    const target: Cell = [pos[0], pos[1]];
    const before = mining.map.map(({ ld }) => ld);
    if (pos.length !== 2 || !isVisible(target) || obstacleAt(before, tool, target)) refuse(NOT_THERE);
    charge(player, { [goods]: 1 });

    const { hits, grid, scroll } = dig(before, tool, target);
    const dug = mining.map.map(({ li }, row) => ({ li, ld: grid[row] }));
    mining.map = scrolled(dug, scroll, seedOf(player));
    if (tool === MineTool.Hoe) countHoe(player);
    enterRanking(call);

    const posRewardInfo = hits.flatMap(({ cell, was }): MiningFind[] => {
      const rewards = yieldOf(was, call);
      return rewards ? [{ landId: was, rewards, position: cell }] : [];
    });
    return { posRewardInfo, rewards: grant(player, sumOf(...posRewardInfo.map(({ rewards }) => rewards))) };
  },
};

function countHoe(player: Player) {
  const { mining } = player;
  mining.hoesUsed++;
  if (isAtTop(player) || mining.hoesUsed < hoesForLevel(mining.grade)) return;
  mining.grade++;
  mining.hoesUsed = 0;
}

function yieldOf(code: GirdType, { player, random }: Call): Rewards | undefined {
  const yields = GROUND.find((kind) => kind.code === code)?.yields;
  if (!yields) return undefined;
  const goods = pick(random, yields);
  return goods.gold ? { gold: idleHours(player, 'gold', goods.gold / 60) } : goods;
}
