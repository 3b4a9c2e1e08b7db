/** What the star conditions of the elite stages ask for, and how many stars each box needs. */
import type { BarrierRecord } from '#game/data/records';
import { type EliteStageRow, HeroClass, type HeroRow, type StarBoxRow, type StarConditionRow } from '#game/data/tables';

const EPIC = 3;

/** How a stage was won. */
export interface EliteWin {
  /** The heroes of both troops, even if the second has not fought. */
  heroes: Pick<HeroRow, 'uuid' | 'heroType' | 'quality'>[];
  /** Ids of the own heroes who fell, in both fights. */
  fallen: number[];
  seconds: number;
  byFirstTroop: boolean;
}

type Test = (win: EliteWin, num: number) => boolean;

const countOf = ({ heroes }: EliteWin, wanted: HeroClass) =>
  heroes.filter(({ heroType }) => heroType === wanted).length;
const none = (heroType: HeroClass) => (win: EliteWin) => countOf(win, heroType) === 0;
const atLeast = (heroType: HeroClass) => (win: EliteWin, num: number) => countOf(win, heroType) >= num;
const atMost = (heroType: HeroClass) => (win: EliteWin, num: number) => countOf(win, heroType) <= num;
const survives: Test = ({ heroes, fallen }, id) => heroes.some(({ uuid }) => uuid === id) && !fallen.includes(id);

/** Each test is for the condition ids up to `lastId` that no earlier test takes. */
const TESTS: [lastId: number, test: Test][] = [
  [0, () => false],
  [1, () => true],
  [6, ({ fallen }, num) => fallen.length <= num],
  [7, none(HeroClass.Support)],
  [8, none(HeroClass.Marksman)],
  [9, none(HeroClass.Mage)],
  [12, ({ seconds }, num) => seconds <= num],
  [13, ({ byFirstTroop }) => byFirstTroop],
  [16, atLeast(HeroClass.Fighter)],
  [19, atLeast(HeroClass.Support)],
  [22, atLeast(HeroClass.Mage)],
  [25, atLeast(HeroClass.Marksman)],
  [38, survives],
  [40, ({ heroes }, num) => heroes.filter(({ quality }) => quality === EPIC).length >= num],
  [42, atMost(HeroClass.Fighter)],
  [44, atMost(HeroClass.Marksman)],
  [46, atMost(HeroClass.Mage)],
];

const testOf = (id: number) => TESTS.find(([lastId]) => id <= lastId)?.[1];

/** Whether the condition's `num` is a hero's id. */
export const namesHero = (conditionId: number) => testOf(conditionId) === survives;

/** The given conditions that the win fulfils. An unknown condition is never fulfilled. */
export function metConditions(ids: number[], rows: readonly StarConditionRow[], win: EliteWin): number[] {
  return ids.filter((wanted) => rows.some(({ id, num }) => id === wanted && testOf(id)?.(win, num)));
}

/** Adds to each box how many stars open it: its own and those of all boxes before it. */
export function withThresholds(boxes: readonly StarBoxRow[]) {
  let sum = 0;
  return boxes.map((box) => {
    sum += box.starNum;
    return { ...box, _baseStar: sum };
  });
}

/** An elite stage opens once the normal stage that its row names is passed. */
export function isEliteOpen({ unlockCondition }: EliteStageRow, at: Pick<BarrierRecord, 'id' | 'next' | 'full'>) {
  return unlockCondition < at.id || (unlockCondition === at.id && Boolean(at.next || at.full));
}
