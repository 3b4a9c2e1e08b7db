/** Notes every change that the server makes to a player's purses, to compare it with the configuration. */
import { isDeepStrictEqual } from 'node:util';
import { expect } from 'vitest';
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import { endpoints } from '#game/network/endpoints';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Player } from '#server/player/Player';
import type { GameServer } from '#server/service/GameServer';

const PURSES = ['gold', 'exp', 'diamond'] as const;

interface Entry extends Record<(typeof PURSES)[number], number> {
  /** The id of the stage or the goal, or the level before the purchase. */
  number: number;
}

const entry = (number: number, gained: Rewards = {}, paid: Rewards = {}) =>
  ({ number, ...Object.fromEntries(PURSES.map((key) => [key, (gained[key] ?? 0) - (paid[key] ?? 0)])) }) as Entry;

const NUMBER_OF: Record<string, (player: Player) => number> = {
  [endpoints.barrier_end]: ({ barrier }) => barrier.id,
  [endpoints.barrier_task_reward]: ({ barrier }) => barrier.taskId,
  [endpoints.hero_new_levelUp]: ({ level }) => level,
};

const lastStageWon = ({ barrier }: Player) => (barrier.next || barrier.full ? barrier.id : barrier.id - 1);
const runningGoal = ({ barrier }: Player) => barrier.taskId || Number.POSITIVE_INFINITY;

export class Ledger {
  private readonly entries = new Map<string, Entry[]>();
  private readonly bookedRequests: string[] = [];
  private readonly opening: Player;

  constructor(
    private readonly server: GameServer,
    private readonly account: string,
  ) {
    this.opening = server.player(account);
    const answer = server.answer.bind(server);
    server.answer = (request) => {
      const before = server.player(account);
      const text = answer(request);
      const { goods } = server.player(account);
      if (isDeepStrictEqual(goods, before.goods)) return text;
      const path = new URL(request.address).pathname;
      this.bookedRequests.push(`${request.address} ${request.body}`);
      if (PURSES.every((key) => goods[key] === before.goods[key])) return text;
      this.entries.set(path, [...this.of(path), entry(NUMBER_OF[path]?.(before) ?? 0, goods, before.goods)]);
      return text;
    };
  }

  of(path: string): Entry[] {
    return this.entries.get(path) ?? [];
  }

  /** Checks that each stage, goal and level passed since the ledger was opened is in it once, with its row's goods. */
  expectEachBookedOnce() {
    const [from, to] = [this.opening, this.server.player(this.account)];
    const stages = configFile.barrierConfig.filter(({ id }) => id > lastStageWon(from) && id <= lastStageWon(to));
    const goals = configFile.barrierTaskConfig.filter(({ id }) => id >= runningGoal(from) && id < runningGoal(to));
    const levels = configFile.teamGrades.filter(({ level }) => level > from.level && level <= to.level);

    expect(this.bookedRequests).toEqual([...new Set(this.bookedRequests)]);
    expect(this.of(endpoints.barrier_end)).toEqual(stages.map((row) => entry(row.id, rewardsOfRow(row))));
    expect(this.of(endpoints.barrier_task_reward)).toEqual(
      goals.map(({ id, icon, displayNum }) => entry(id, { [icon]: displayNum })),
    );
    expect(this.of(endpoints.hero_new_levelUp)).toEqual(
      levels.map(({ level, costGold, upgradeExp }) => {
        const prize = configFile.teamUpgradeReward.find((row) => row.level === level);
        return entry(level - 1, prize && rewardsOfRow(prize), { gold: costGold, exp: upgradeExp });
      }),
    );
  }
}
