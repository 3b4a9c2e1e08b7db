/** What ranged units shoot, and the effect that a hit shows. */
import type { BulletRow } from '#game/data/tables';

/** Speeds in pixels a second. */
const SHOTS = {
  arrow: { res: 'arrow', hit: 'hit', speed: 800 },
  bolt: { res: 'bolt', hit: 'hit', speed: 800 },
  bullet: { res: 'bullet', hit: 'hit', speed: 950 },
  fire: { res: 'fireball', hit: 'fire-burst', speed: 600 },
  ice: { res: 'ice-shard', hit: 'ice-burst', speed: 700 },
  spark: { res: 'magic-orb', hit: 'lightning', speed: 600 },
  bite: { res: 'magic-orb', hit: 'hit-critical', speed: 600 },
  poison: { res: 'magic-orb', hit: 'poison-puff', speed: 600 },
  note: { res: 'music-note', hit: 'hit', speed: 550 },
  bread: { res: 'thrown-bread', hit: 'hit', speed: 550 },
  thorn: { res: 'arrow', hit: 'poison-puff', speed: 750 },
  snow: { res: 'snowball', hit: 'snow-splat', speed: 650 },
};
const RANGE = 700;

export type Shot = keyof typeof SHOTS;

const NAMES = Object.keys(SHOTS) as Shot[];

/** The fields of a unit's row that say what it shoots. */
export const shotFields = (shot: Shot) => ({ bulletType: NAMES.indexOf(shot) + 1, hitEffect: SHOTS[shot].hit });

const plainShots: BulletRow[] = NAMES.map((shot) => ({
  bulletType: shotFields(shot).bulletType,
  bulletNum: 1,
  bulletTimeInterval: 0.1,
  bulletRes: SHOTS[shot].res,
  bulletSpeed: SHOTS[shot].speed,
  bulletRange: RANGE,
  bulletHurtRange: 0,
  penetrate: 1,
  bulletRepel: 0,
}));

/** What skills shoot. A pet's shots start outside the screen and have to cross all of it. */
const SKILL_SHOTS = {
  wave: { bulletRes: 'ice-shard', bulletSpeed: 450, bulletRange: 260, penetrate: 3 },
  volley: { bulletRes: 'arrow', bulletSpeed: 900, bulletNum: 3 },
  harpoon: { bulletRes: 'bolt', bulletSpeed: 950, penetrate: 3 },
  splash: { bulletRes: 'magic-orb', bulletSpeed: 500, bulletHurtRange: 120 },
  petSpit: { bulletRes: 'magic-orb', bulletSpeed: 800, bulletRange: 900, penetrate: 2 },
  petComet: { bulletRes: 'fireball', bulletSpeed: 700, bulletRange: 900, bulletRepel: 60 },
} satisfies Record<string, Partial<BulletRow>>;
const FIRST_SKILL_SHOT = 101;

export const bulletOf = (name: keyof typeof SKILL_SHOTS) => FIRST_SKILL_SHOT + Object.keys(SKILL_SHOTS).indexOf(name);

export const heroBullets: BulletRow[] = [
  ...plainShots,
  ...Object.values(SKILL_SHOTS).map((shot, index) => ({
    ...plainShots[0],
    ...shot,
    bulletType: FIRST_SKILL_SHOT + index,
  })),
];
