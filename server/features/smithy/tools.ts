/** The four tools: levels, tiers and refining, and what they add to a forge. */
import { toDecimals, upTo } from '#config/numbers';
import { SMITHY } from '#config/smithy';
import {
  ASCENT_LEVELS,
  displayOf,
  FORGE_ATTRS,
  type ForgeAttr,
  LEVELS_PER_TIER,
  REFINE,
  REFINED_STEP,
  TOOLS,
  toolCost,
} from '#config/smithyTools';
import type { ForgeTool } from '#game/data/records';
import { pickWeighted, shuffled } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { charge, countOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { AT_TOP, TASK_UNDONE } from './refusals';
import { onceUnlocked, type Tool } from './state';
import { isDone, progressOf } from './workshops';

const REFINE_PRICES = { diamond: SMITHY.toolReformA, cast: SMITHY.toolReformB };

const tierOf = (level: number) => Math.ceil(level / LEVELS_PER_TIER);

/** The fixed attributes by tool and level. They are worked out once, because every request asks for them. */
const FIXED = TOOLS.map(({ perLevel, ascents }) =>
  upTo((ascents.length + 1) * LEVELS_PER_TIER).map((level): Record<string, number> => {
    const steps = level + (tierOf(level) - 1) * ASCENT_LEVELS;
    return Object.fromEntries(Object.entries(perLevel).map(([attr, n]) => [attr, toDecimals(n * steps, 4)]));
  }),
);
const fixedAt = (index: number, level: number) => FIXED[index][level - 1];

function totalOf({ level, refined }: Tool, index: number) {
  const total = { ...fixedAt(index, level) };
  for (const { attrUuid, attrNum } of refined) total[attrUuid] = toDecimals((total[attrUuid] ?? 0) + attrNum, 4);
  return total;
}

export function toolBonus({ smithy }: Player, attr: ForgeAttr) {
  let sum = 0;
  for (const [index, { level, refined }] of smithy.tools.entries()) {
    sum += (fixedAt(index, level)[attr] ?? 0) + (refined.find(({ attrUuid }) => attrUuid === attr)?.attrNum ?? 0);
  }
  return sum;
}

/** What the next level asks for: a price, at the end of a tier a task, and at the top neither. */
function nextStep({ level }: Tool, index: number): { cost?: number; task?: number } {
  return level % LEVELS_PER_TIER > 0 ? { cost: toolCost(level) } : { task: TOOLS[index].ascents[tierOf(level) - 1] };
}

export function toolsRecord(player: Player): Record<string, ForgeTool> {
  const records = player.smithy.tools.map((tool, index): [number, ForgeTool] => {
    const { cost = 0, task } = nextStep(tool, index);
    return [
      index + 1,
      {
        icon: [index + 1, tierOf(tool.level), tool.level],
        dot: Number(task ? isDone(player, task) : cost > 0 && cost <= countOf(player, 'cast')),
        cost,
        task: task ? { [task]: progressOf(player, task) } : {},
        currFixedAttr: fixedAt(index, tool.level),
        nextFixedAttr: cost || task ? fixedAt(index, tool.level + 1) : {},
        currRecoinAttr: tool.refined,
        newRecoinAttr: tool.offered,
        allAttribute: totalOf(tool, index),
      },
    ];
  });
  return Object.fromEntries(records);
}

function chosen({ player, form }: Call<'id'>) {
  const index = form.int('id', 1, TOOLS.length) - 1;
  return { index, tool: player.smithy.tools[index] };
}

export const handlers = onceUnlocked({
  smithy_tool_upgrade(call) {
    const { tool, index } = chosen(call);
    const { cost, task } = nextStep(tool, index);
    if (cost) charge(call.player, { cast: cost });
    else if (!task) refuse(AT_TOP);
    else if (!isDone(call.player, task)) refuse(TASK_UNDONE);
    tool.level++;
  },

  smithy_tool_recoin(call) {
    const { player, form, random } = call;
    const { tool } = chosen(call);
    const coin = form.oneOf('payType', ['diamond', 'cast']);
    charge(player, { [coin]: REFINE_PRICES[coin] });
    tool.offered = shuffled(random, FORGE_ATTRS)
      .slice(0, REFINE.attributes)
      .map((attrUuid) => {
        const attrQuality = 1 + pickWeighted(random, [...REFINE.gradeOdds.keys()], (i) => REFINE.gradeOdds[i]);
        const attrNum = toDecimals(REFINED_STEP[attrUuid] * attrQuality, 4);
        return { attrUuid, attrNum, attrQuality, display: displayOf(attrUuid) };
      });
  },

  smithy_tool_change_attr(call) {
    const { tool } = chosen(call);
    if (tool.offered.length === 0) refuseSilently('Nothing has been refined.');
    Object.assign(tool, { refined: tool.offered, offered: [] });
  },
});
