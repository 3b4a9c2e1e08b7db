/** Uses every tool of the mining game where it finds most, or else to get deeper, and claims the free track. */
import { configFile } from '#config/index';
import type { MiningRecord } from '#game/data/records';
import { type Cell, dig, holdsFind, MineTool, TOOL_GOODS } from '#game/rules/mining';
import { gridOf, openCells } from '#server/testing/mining';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'mining',
  atLogin(account) {
    const record = () => account.shown.miningInfo;
    for (let mine = record(); mine?.miningCountDown; mine = record()) {
      const { grade, freeReward } = mine;
      const row = configFile.miningPassRewards.find(({ id, level }) => level <= grade && !freeReward[id]);
      if (row) {
        account.call('mining_pass_reward', { id: row.id, type: 'free' });
        account.spend(EFFORT.goal);
      } else if (!useTool(account, mine)) return;
    }
  },
};

function useTool(account: Account, mine: MiningRecord) {
  const tool = [MineTool.Bomb, MineTool.Bit, MineTool.Hoe].find((one) => mine[TOOL_GOODS[one]] > 0);
  if (tool === undefined) return false;
  const appeal = (cell: Cell) => {
    const { hits, scroll } = dig(gridOf(mine.map), tool, cell);
    return 2 * hits.filter(({ was }) => holdsFind(was)).length + Math.sign(scroll) + cell[0] / 10;
  };
  const pos = openCells(mine.map, tool).reduce((best, cell) => (appeal(cell) > appeal(best) ? cell : best));
  account.call('mining_play', { prop: TOOL_GOODS[tool], pos });
  account.spend(EFFORT.again);
  return true;
}
