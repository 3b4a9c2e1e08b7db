/** What the goods icon shows for a goods key. The kinds are tested from top to bottom. */

import { getFragmentInfo, numberAfter } from '#game/data/goodsKey';
import {
  getArtifactDataByUid,
  getArtifactInfoById,
  getArtifactSkillById,
  getArtifactSpecified,
} from '#game/data/lookups/artifacts';
import { getGoodsPropInfoByType } from '#game/data/lookups/goods';
import { getHeroInfoById, getHeroInitCfgByQuality } from '#game/data/lookups/heroes';
import { warnMissing } from '#game/data/missing';
import { getArtifactBg, getArtifactIcon, getHeadBg, getHeadImg } from '../utils/assetPaths';
import { getRwdBgPath, getRwdPath } from '../utils/goodsPictures';

/** The key of one of the player's own artifacts; the record's `num` is then its uuid. */
export const ARTIFACT_HEAD = '_artifact_';
/** Only artifacts of this quality hold a hero's skill. */
const SKILL_QUALITY = 4;

export interface HeroSigns {
  quality: number;
  heroType: number;
  campsite: number;
}

export interface GoodsLook {
  picture: string;
  frame: string;
  /** Set where the picture is a head, which fills the frame's window. */
  headQuality?: number;
  signs?: HeroSigns;
  stars?: number;
  artifactLevel?: number;
  /** The hero whose skill the artifact holds. */
  skillOf?: number | 'unknown';
}

const NEUTRAL: GoodsLook = { picture: 'images/icon/help', frame: getHeadBg(1) };

export function goodsLook(key: string, num: number): GoodsLook {
  const heroId = heroOfGoods(key);
  if (heroId !== undefined) return heroLook(heroId);
  const fragment = getFragmentInfo(key);
  if (fragment) {
    const signs =
      fragment.occu === undefined ? undefined : { quality: fragment.id, heroType: fragment.occu, campsite: 0 };
    return { ...plainLook(key), signs, stars: fragment.star };
  }
  if (key === ARTIFACT_HEAD) return ownArtifactLook(num);
  if (key.includes('heroArtifact')) return specifiedArtifactLook(numberAfter('heroArtifact', key));
  if (key.includes('artifact')) return { picture: getRwdPath(key), frame: getArtifactBg(key) };
  if (key.includes('special')) {
    const hasSkill = getArtifactInfoById(numberAfter('special', key))?.quality === SKILL_QUALITY;
    return { ...plainLook(key), skillOf: hasSkill ? 'unknown' : undefined };
  }
  const boxHero = key.includes('prop') && getGoodsPropInfoByType(key)?.heroId;
  return boxHero ? { ...plainLook('treasure4'), skillOf: boxHero } : plainLook(key);
}

/** The hero's id, if the base key is that of a hero or of a hero's fragment. */
export function heroOfGoods(key: string) {
  return /hero_|fragment_/.test(key) ? Number(key.split('_')[1]) : undefined;
}

/** Reads `hang_<kind>_<hours>`. */
export function voucherOf(key: string) {
  const [, kind, hours] = key.split('_');
  return key.includes('hang') ? { kind, hours } : undefined;
}

const plainLook = (key: string): GoodsLook => ({ picture: getRwdPath(key), frame: getRwdBgPath(key) });

function heroLook(heroId: number): GoodsLook {
  const hero = getHeroInfoById(heroId);
  if (!hero) return NEUTRAL;
  return {
    picture: getHeadImg(heroId),
    frame: getHeadBg(hero.quality),
    headQuality: hero.quality,
    signs: hero,
    stars: getHeroInitCfgByQuality(hero.quality)?.star,
  };
}

function artifactLook(row?: { artifactType: number; quality: number }): GoodsLook {
  return row ? { picture: getArtifactIcon(row.artifactType), frame: getArtifactBg(row.quality) } : NEUTRAL;
}

function ownArtifactLook(uuid: number): GoodsLook {
  const artifact = getArtifactDataByUid(uuid);
  if (!artifact) {
    warnMissing('own artifact', uuid);
    return NEUTRAL;
  }
  return {
    ...artifactLook(getArtifactInfoById(artifact.artifactId)),
    artifactLevel: artifact.level,
    skillOf: artifact.randSkill ? getArtifactSkillById(artifact.randSkill)?.heroId : undefined,
  };
}

function specifiedArtifactLook(artifactId: number): GoodsLook {
  const row = getArtifactSpecified(artifactId);
  if (!row) warnMissing('specified artifact', artifactId);
  return { ...artifactLook(row), skillOf: row?.quality === SKILL_QUALITY ? row.display : undefined };
}
