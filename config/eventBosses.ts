/** Guild bosses and festival golems, whose rows fix their strength. A stage raises only the golems' followers. */
import { SPECIEL_BOSS } from '#game/data/Const';
import { HeroClass, type HeroRow } from '#game/data/tables';
import { heroPower } from '#game/rules/heroAttributes';
import { BOSS_TOUGHNESS, type Unit, unitRow } from './classes';
import { par } from './par';
import { EVENT_BOSS_SKILLS } from './skills/monsterSkills';

/** Factors on the class. A guild boss hits as hard as a hero of day 3, and survives longer than a troop of day 30. */
const GIANT = { attack: 28, life: 500_000 };

const giant = { heroType: HeroClass.Fighter, quality: 5, height: 255, hit: 'hit-critical', life: GIANT.life };
const snowman: Unit = {
  heroType: HeroClass.Mage,
  quality: 4,
  camp: 2,
  attack: 1.2,
  life: 5,
  height: 210,
  shot: 'snow',
  own: { toughness: BOSS_TOUGHNESS },
};
const slime: Unit = { heroType: HeroClass.Fighter, quality: 1, camp: 2, attack: 0.8, life: 0.9, height: 60 };

const row = (uuid: number, animation: string, unit: Unit): HeroRow => ({
  ...unitRow('gulp', { ...unit, talentType: EVENT_BOSS_SKILLS[uuid]?.talentType }),
  uuid,
  name: `HERO_${uuid}`,
  animation,
});

/** A golem's side is weaker than its power says: to match a troop it needs this many times the troop's power. */
const GOLEM_MATCH = 1.3;
/** Each stage is as strong as the troop of a free player who has come as far as `distance`. */
export const GOLEMS = [30, 45, 75, 120].map((distance, index) => ({
  golem: 6015 + index,
  follower: 6019 + index,
  distance,
  strength: GOLEM_MATCH * par(distance),
}));
/** The golem's share of a stage's strength; its followers have the rest. */
const GOLEM_SHARE = 0.45;

function golemRow(uuid: number, strength: number) {
  const growth = (GOLEM_SHARE * strength) / heroPower(row(uuid, '', snowman));
  return row(uuid, 'Christmas_boss', { ...snowman, attack: snowman.attack * growth, life: snowman.life * growth });
}

export const eventBossRows: HeroRow[] = [
  row(SPECIEL_BOSS.BOSS1, 'guild_boss_1', {
    ...giant,
    camp: 3,
    height: 210,
    attack: 1.5 * GIANT.attack,
    own: { repelResist: 0.9, repel: 110, movingSpeed: 60, toughness: BOSS_TOUGHNESS },
  }),
  row(SPECIEL_BOSS.BOSS2, 'guild_boss_2', {
    ...giant,
    camp: 4,
    attack: 1.8 * GIANT.attack,
    own: { repelResist: 0.8, repel: 80, toughness: BOSS_TOUGHNESS },
  }),
  ...GOLEMS.map(({ golem, strength }) => golemRow(golem, strength)),
  ...GOLEMS.map(({ follower }) => row(follower, 'Christmas_slime', slime)),
];
