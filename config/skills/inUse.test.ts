/** The sample game shows what the rules can do: its fights use every buff and every field of a skill. */
import { beforeAll, expect, test } from 'vitest';
import { buffKey } from '#game/battle/rules/buff/catalogue';
import { Dice } from '#game/battle/rules/Dice';
import { Fight } from '#game/battle/rules/Fight';
import { BLANK_ROW } from '#game/data/blankRows';
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import { AbyssMode, BUFF_ASSORT, BUFF_TYPE, DEBUFF_TYPE, type SkillRow } from '#game/data/tables';
import { sideOf } from '#game/rules/enemySide';
import { fightHero, heroRow } from '#game/rules/heroRecord';
import { ABYSS_MODES, FOLLOWERS } from '../abyss';
import { CAVE_GUARDS } from '../cave';
import { ELITE_STAGES } from '../elite';
import { DELIVERY } from '../encounters';
import { GOLEMS } from '../eventBosses';
import { heroRows } from '../heroes';
import { configFile as file, tables } from '../index';
import { TOWER_FLOORS } from '../tower';
import { TRIAL_ROWS } from '../trials';

/** The enemies that the player meets, by mode. */
const LINE_UPS: Record<string, number[][]> = {
  campaign: [...file.barrierConfig, ...file.hardBarriers, ...file.nightBarriers].map(({ heroId }) => heroId),
  elite: ELITE_STAGES.map(({ heroId }) => heroId),
  tower: TOWER_FLOORS.flat().map(({ heroId }) => heroId),
  trials: Object.values(TRIAL_ROWS).map(([{ heroId }]) => heroId),
  abyss: ABYSS_MODES[AbyssMode.Normal].floors.map(({ guard }) => [guard, FOLLOWERS.front[0], FOLLOWERS.back[0]]),
  cave: [CAVE_GUARDS.slice(0, 4), CAVE_GUARDS.slice(4)],
  delivery: DELIVERY.gangs,
  golems: GOLEMS.map(({ golem, follower }) => [golem, follower, follower, follower]),
  guild: [[SPECIEL_BOSS.BOSS1], [SPECIEL_BOSS.BOSS2]],
};
/** The number of fights after which an enemy has shown all its skills and buffs. */
const FIGHTS_EACH = 8;
const LEVEL = 60;
/** The guild's bosses outlast any troop; here they can be hurt. */
const MOST_LIFE = 50_000;

const shown = {
  buffs: new Set<number>(),
  skills: new Set<number>(),
  enraged: new Set<number>(),
  /** The most that one pet has cast in a fight. */
  petCasts: 0,
};

const side = (ids: number[]) =>
  sideOf(
    ids.map((uuid) => fightHero(file, { uuid, star: 1 }, LEVEL, Math.min(1, MOST_LIFE / heroRow(file, uuid).life))),
    LEVEL,
  );

function meet(mode: string, enemies: number[], seed: number) {
  const dice = new Dice(seed);
  const first = dice.between(0, heroRows.length - 1);
  const troop = Array.from({ length: 5 }, (_, place) => heroRows[(first + 5 * place) % heroRows.length].uuid);
  const pet = file.pets[seed % file.pets.length].uuid;
  const mine = { ...side(troop), pet, petAdd: { [pet]: { attack: 40, life: 100, ratio: 0 } } };
  const battleType = mode === 'guild' ? BATTLE_TYPE.BOSS : BATTLE_TYPE.BARRIER;
  const fight = new Fight({ mine, other: side(enemies) }, { tables, seed, battleType });
  let petCasts = 0;
  fight.listen((event) => {
    if (event.type === 'petCast') petCasts++;
    if (event.type === 'buffAdded') shown.buffs.add(event.buff.key);
    if (event.type === 'skillCast') shown.skills.add(event.unit.heroInfo.talentType);
  });
  fight.start();
  while (fight.phase === 'running') fight.step();
  shown.petCasts = Math.max(shown.petCasts, petCasts);
  if (fight.bossKBLayer > 0) shown.enraged.add(enemies[0]);
}

beforeAll(() => {
  const met = new Set<number>();
  let seed = 0;
  for (const [mode, lineUps] of Object.entries(LINE_UPS)) {
    for (const lineUp of lineUps) {
      const enemies = lineUp.filter(Boolean);
      if (enemies.every((id) => met.has(id))) continue;
      for (let nth = 0; nth < FIGHTS_EACH; nth++) meet(mode, enemies, seed++);
      for (const id of enemies) met.add(id);
    }
  }
});

test('every buff and debuff comes in a fight, elite copies too', () => {
  const unseen = (kind: BUFF_ASSORT, ids: typeof BUFF_TYPE | typeof DEBUFF_TYPE) =>
    Object.entries(ids).flatMap(([name, id]) =>
      Number(id) > 0 && !shown.buffs.has(buffKey(kind, Number(id))) ? name : [],
    );
  expect([unseen(BUFF_ASSORT.BUFF, BUFF_TYPE), unseen(BUFF_ASSORT.DEBUFF, DEBUFF_TYPE)]).toEqual([[], []]);
});

test('both bosses of the guild, and nobody else, count the layers of their rage', () => {
  expect([...shown.enraged]).toEqual([SPECIEL_BOSS.BOSS1, SPECIEL_BOSS.BOSS2]);
});

test('a pet casts more than once in a long fight', () => {
  expect(shown.petCasts).toBeGreaterThan(1);
});

test('every mode has enemies that no other has', () => {
  const modes = Object.entries(LINE_UPS).map(([mode, lineUps]) => ({ mode, ids: new Set(lineUps.flat()) }));
  const isOwn = (id: number) => modes.filter(({ ids }) => ids.has(id)).length === 1;
  expect(modes.filter(({ ids }) => ![...ids].some(isOwn)).map(({ mode }) => mode)).toEqual([]);
});

test('each field of a skill row is used by at least one skill that is cast', () => {
  /** No rule reads `bonusRepel`, and `talentLevel1` is the same in all rows. */
  const unused: (keyof SkillRow)[] = ['bonusRepel', 'talentLevel1'];
  const cast = file.heroSkills.filter(({ talentType }) => shown.skills.has(talentType));
  const idle = (Object.keys(BLANK_ROW) as (keyof SkillRow)[]).filter(
    (field) => !unused.includes(field) && cast.every((row) => String(row[field]) === String(BLANK_ROW[field])),
  );
  expect(idle).toEqual([]);
  // The blank row's value of these two fields has an effect too, which the check above does not notice.
  expect(cast.some(({ talentLevel, isImmunity }) => talentLevel === 1 && isImmunity === 0)).toBe(true);
});
