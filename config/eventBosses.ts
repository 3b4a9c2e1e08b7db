/** The guild bosses, who fight as their rows stand, and the snow festival's bosses and slimes, which their mode scales. */
import { Const, SPECIEL_BOSS } from '#game/data/Const';
import { HeroClass, type HeroRow } from '#game/data/tables';
import { type Unit, unitRow } from './classes';
import { EVENT_BOSS_SKILLS } from './skills/monsterSkills';

/** Factors on the class: a guild boss hits as hard as a hero of the third day, and outlasts a troop of the thirtieth. */
const GIANT = { attack: 28, life: 500_000 };

const giant = { heroType: HeroClass.Fighter, quality: 5, size: 1.7, hit: 'hit-critical', life: GIANT.life };
const snowman: Unit = { heroType: HeroClass.Mage, quality: 4, camp: 2, attack: 1.2, life: 5, size: 1.6, shot: 'ice' };
const slime: Unit = { heroType: HeroClass.Fighter, quality: 1, camp: 2, attack: 0.8, life: 0.9, size: 0.7 };

const row = (uuid: number, animation: string, unit: Unit): HeroRow => ({
  ...unitRow('gulp', { ...unit, talentType: EVENT_BOSS_SKILLS[uuid]?.talentType }),
  uuid,
  name: `HERO_${uuid}`,
  animation,
});

export const eventBossRows: HeroRow[] = [
  row(SPECIEL_BOSS.BOSS1, 'guild_boss_1', {
    ...giant,
    camp: 3,
    attack: 1.5 * GIANT.attack,
    own: { repelResist: 0.9, repel: 110, movingSpeed: 60 },
  }),
  row(SPECIEL_BOSS.BOSS2, 'guild_boss_2', {
    ...giant,
    camp: 4,
    attack: 1.8 * GIANT.attack,
    own: { repelResist: 0.8, repel: 80 },
  }),
  ...Object.keys(Const.DEGG_BOSS_SKIN).map((uuid) => row(Number(uuid), 'Christmas_boss', snowman)),
  ...Object.keys(Const.DEGG_MONSTER_SKIN).map((uuid) => row(Number(uuid), 'Christmas_slime', slime)),
];
