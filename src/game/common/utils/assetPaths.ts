/** Where the skeletons and pictures of heroes, equipment, maps and guilds are found. */
import { starTier } from '#game/i18n/numberFormat';

type Id = number | string;

const HERO = 'images/commonItem/hero';
const ARTIFACT = 'images/commonItem/artifact';
const DEFAULT_HEAD = '101';
/** These bosses differ only by their skin and share the first one's head. */
const SNOWMEN = ['6015', '6016', '6017', '6018'];
const ARTIFACT_NAME_COLORS: Record<Id, string> = { 1: '#71caed', 2: '#c57ffa', 3: '#febd58', 4: '#df736d' };

export const getHeroSpine = (heroId: Id, name: string) =>
  Number(heroId) > 500 && Number(heroId) < 600 ? `spine/monster/${name}` : `spine/hero/${name}`;
export const getMonsterSpine = (kind: Id) => `spine/monster/monsters_spine_warrior_${kind}`;
export const getBulletSpine = (name: string) => `spine/bullet/${name}`;
export const getHitSpine = (name: string) => (name.includes('bullet') ? getBulletSpine(name) : `spine/hit/${name}`);
export const getBuffSpine = (name: string) => `spine/buff/${name}`;
export const getpetSpine = (name: string) => `spine/pet/${name}`;

/** Takes a hero's id or the address of a player's own picture. Other players choose it: it is loaded over TLS only. */
export function getHeadImg(head: Id) {
  const id = String(head);
  if (id.startsWith(`${globalThis.location?.origin}/`)) return id;
  if (/^https?:\/\//.test(id)) return id.replace('http:', 'https:');
  return `${HERO}/${SNOWMEN.includes(id) ? SNOWMEN[0] : /^\d+$/.test(id) ? id : DEFAULT_HEAD}`;
}

export const getHeadBg = (quality: Id) => `${HERO}/hero_headbg_${quality}`;
export const getAbyssBuffQua = (quality: Id) => `${HERO}/hero_occubg_${quality}`;
export const getOccuBg = (quality: Id) => `${HERO}/hero_quality_${quality}`;
export const getOccu = (occupation: Id) => `${HERO}/hero_occu_${occupation}`;
export const getOccuSpr = (occupation: Id) => `images/occupation/occupation_${occupation}`;
export const getCampBg = (camp: Id) => `${HERO}/hero_camp_${camp}`;
export const getCampDesc = (camp: Id) => `images/hero/hero_camp_${camp}`;
export const getHeroStar = (stars: number) => `${HERO}/star_quality_${starTier(stars)}`;
/** The mark of a worn piece of equipment, which changes every ten levels. */
export const getHeroEquipQuality = (level: number) =>
  `${HERO}/equip_quality_${Math.min(Math.floor(level / 10) + 1, 5)}`;

export const getEquipSpr = (name: Id) => `images/equipIcon/${name}`;
export const getSkillIconSpr = (talentType: Id) => `images/skillIcon/skill_${talentType}`;
export const getPetSkillIcon = (name: Id) => `images/pet/skill/${name}`;

/** Takes a quality, or a goods key that ends in one. */
export const getArtifactBg = (quality: Id) => `${ARTIFACT}/artifactBg_${String(quality).at(-1)}`;
export const getArtifactIcon = (artifactType: Id) => `${ARTIFACT}/artifact_${artifactType}`;
export const getArtifactNameColor = (quality: Id) => ARTIFACT_NAME_COLORS[quality] ?? '#ffffff';

export const getSmallMapBgSpr = (map: Id) => `images/bigImg/barrier_bg_2_${map}`;
export const getFightMapSpr = (map: Id, variant?: Id) => `images/bigImg/scene_${map}${variant ? `_${variant}` : ''}`;

export const getSmithEquipSpr = (name: Id) => `images/blacksmith/equip/${name}`;
export const getSmithEquipTypeSpr = (type: Id) => `images/blacksmith/result_type_${type}`;
export const getSmithyQualityKey = (quality: Id) => `HERO_KAZU_${quality}`;
