/** The endless, decorative fight on the home screen: the troop in two rows, and monsters that keep coming. */
import type { HeroRow } from '#game/data/tables';
import { Battle, type BattleOptions } from './Battle';
import { CAMP, type Camp, type Direction, EDGE, toSteps } from './constants';
import { calculateHeroProp } from './unit/stats';

const ROWS = [
  { rowNum: 1, y: 60, slots: [0, 1] },
  { rowNum: 2, y: 0, slots: [2, 3, 4] },
];
type Row = (typeof ROWS)[number];

/** The view draws the heroes further apart. */
const HERO_SPACING = 50;
const MONSTER_IDS = [501, 502, 503];
const MONSTERS_PER_ROW = 2;
const SPAWN_SECONDS = 8;
const SPAWN_X = EDGE + 100;
const OWN_STATS = [
  'life',
  'repelResist',
  'attackSpeed',
  'attackRange',
  'movingSpeed',
  'physicsResist',
  'magicResist',
] as const;

export class Skirmish extends Battle {
  private readonly mannedRows: Row[];

  /** `troop` is five hero ids, 0 for an empty slot. */
  constructor(troop: readonly number[], options: BattleOptions) {
    super(options);
    const heroesOf = (row: Row) => row.slots.map((slot) => troop[slot]).filter((heroId) => heroId > 0);
    this.mannedRows = ROWS.filter((row) => heroesOf(row).length > 0);
    for (const row of this.mannedRows) {
      for (const [index, heroId] of heroesOf(row).entries()) this.add(heroId, CAMP.MINE, row, HERO_SPACING * index, 1);
    }
  }

  override step(): void {
    if (this.now % toSteps(SPAWN_SECONDS) === 0) this.spawn();
    super.step();
  }

  private spawn(): void {
    for (const row of this.mannedRows) {
      const monsters = this.allPersonList.filter((unit) => unit.camp === CAMP.OTHER && unit.rowNum === row.rowNum);
      if (monsters.length >= MONSTERS_PER_ROW) continue;
      const direction = this.dice.pick<Direction>([1, -1]);
      this.add(this.dice.pick(MONSTER_IDS), CAMP.OTHER, row, -direction * SPAWN_X, direction);
    }
  }

  private add(heroId: number, camp: Camp, { rowNum, y }: Row, x: number, direction: Direction): void {
    const row = this.tables.heroCfg.find(({ uuid }) => uuid === heroId);
    const prop = calculateHeroProp(row ? bareAttributes(row) : [], 0);
    this.addUnit({
      heroId,
      camp,
      direction,
      prop,
      lvl: 1,
      heroPos: { x, y },
      rowNum,
      isOnHook: true,
      isVolumeDown: true,
    });
  }
}

/** No level, star or equipment counts here, and all damage is physical. */
function bareAttributes(row: HeroRow) {
  return [
    { type: 'physicsDamage', num: row.physicsDamage || row.magicDamage },
    ...OWN_STATS.map((type) => ({ type, num: row[type] })),
  ];
}
