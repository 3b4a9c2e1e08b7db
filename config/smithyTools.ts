/** What improves the wares: the workshops, the tools and the materials, and the tasks that unlock them. */
import {
  type ForgeAttrRow,
  SmithyTaskKind,
  type SmithyTaskRow,
  WHOLE_DISPLAY,
  type WorkshopRow,
} from '#game/data/tables';
import { WARE_QUALITIES } from './smithyWares';
import type { TableShare } from './tableShare';
import { lastStageOf } from './unlocks';

export enum ForgeAttr {
  /** Raises the odds of the fine qualities by this share. */
  Quality = 1,
  Strength,
  /** The share of failures and scrap that is avoided. */
  Care,
  Silver,
  /** The chance that a ware costs no bread. */
  Thrift,
}
export type ForgeBonus = Partial<Record<ForgeAttr, number>>;

/** What each grade of a refined attribute gives. */
export const REFINED_STEP: Record<ForgeAttr, number> = {
  [ForgeAttr.Quality]: 0.02,
  [ForgeAttr.Strength]: 8,
  [ForgeAttr.Care]: 0.015,
  [ForgeAttr.Silver]: 0.015,
  [ForgeAttr.Thrift]: 0.004,
};
export const REFINE = { attributes: 3, gradeOdds: [40, 30, 18, 9, 3] };

const smithyTasks: SmithyTaskRow[] = [];
const TASK_TEXTS = { 1: 'TJP_5051', 2: 'TJP_5052', 5: 'TJP_5053', 9: 'TJP_5054' };
/** The text for tasks that ask for the best quality, without "or better". */
const BEST_QUALITY_TEXT = 'TJP_5055';
/** Adds a task and returns its uuid. Tasks count what the player has done since the account was made. */
function task(type: SmithyTaskKind, ...typeNum: number[]) {
  const isForBest = type === Quality && typeNum[1] === WARE_QUALITIES.length;
  const desc = isForBest ? BEST_QUALITY_TEXT : TASK_TEXTS[type];
  return smithyTasks.push({ uuid: smithyTasks.length + 1, type, typeNum, desc });
}
const { Forges, Orders, Stage, Quality } = SmithyTaskKind;

/** `strength` multiplies the strength of all wares that a workshop forges. */
export const WORKSHOPS = [
  { strength: 1, tasks: [] },
  { strength: 1.2, tasks: [task(Stage, lastStageOf(4, 10)), task(Quality, 15, 3), task(Forges, 200)] },
  { strength: 1.45, tasks: [task(Stage, lastStageOf(7, 10)), task(Quality, 10, 4), task(Orders, 15)] },
  { strength: 1.9, tasks: [task(Stage, lastStageOf(8, 15)), task(Quality, 28, 4), task(Forges, 1800)] },
];

export const LEVELS_PER_TIER = 5;
/** Each higher tier of a tool counts as much as this many levels. */
export const ASCENT_LEVELS = 2;
/** How much `cast` it costs to raise a tool from this level to the next. */
export const toolCost = (level: number) => 4 + 3 * level;

/** Hammer, tongs, bellows and furnace: what a level gives, and the task before each further tier. */
export const TOOLS: { perLevel: ForgeBonus; ascents: number[] }[] = [
  {
    perLevel: { [ForgeAttr.Quality]: 0.01, [ForgeAttr.Strength]: 5, [ForgeAttr.Care]: 0.005 },
    ascents: [100, 400, 1000, 2500].map((count) => task(Forges, count)),
  },
  {
    perLevel: { [ForgeAttr.Strength]: 2, [ForgeAttr.Care]: 0.015, [ForgeAttr.Silver]: 0.005 },
    ascents: [3, 12, 30, 70].map((count) => task(Orders, count)),
  },
  {
    perLevel: { [ForgeAttr.Quality]: 0.01, [ForgeAttr.Strength]: 1, [ForgeAttr.Thrift]: 0.004 },
    ascents: [10, 50, 130, 350].map((count) => task(Quality, count, 3)),
  },
  {
    perLevel: { [ForgeAttr.Quality]: 0.01, [ForgeAttr.Silver]: 0.01, [ForgeAttr.Thrift]: 0.001 },
    ascents: [2, 8, 20, 60].map((count) => task(Quality, count, 4)),
  },
];

/** The materials by `typeId`, from 1. The first never runs out; of the others each ware uses up one. */
export const MATERIALS: { attr?: ForgeAttr; amount?: number }[] = [
  {},
  { attr: ForgeAttr.Care, amount: 1 },
  { attr: ForgeAttr.Strength, amount: 150 },
  { attr: ForgeAttr.Quality, amount: 1.5 },
  {},
];
export const PLAIN_MATERIAL = 1;
/** This material has no bonus: the quality is drawn `draws` times, and the best counts. */
export const LUCKY_MATERIAL = { typeId: 5, draws: 4 };

export const displayOf = (attr: ForgeAttr) => (attr === ForgeAttr.Strength ? WHOLE_DISPLAY : 1);
export const FORGE_ATTRS: ForgeAttr[] = Object.keys(REFINED_STEP).map(Number);
export const taskRow = (uuid: number) => smithyTasks[uuid - 1];

export const smithies = WORKSHOPS.map(
  ({ tasks }, i): WorkshopRow => ({ id: i + 1, name: `TJP_${3051 + i}`, taskGroup: tasks }),
);

const smithyForgeAttrs = FORGE_ATTRS.map(
  (uuid): ForgeAttrRow => ({
    uuid,
    name: `TJP_${1000 + uuid}`,
    describe: `TJP_${10000 + uuid}`,
    display: displayOf(uuid),
  }),
);

export const tables: TableShare = { smithies, smithyTasks, smithyForgeAttrs };
