/** How rare the goods of a draw are, and the colours that tell it. */
import { numberAfter } from '#game/data/goodsKey';
import { getArtifactInfoById } from '#game/data/lookups/artifacts';
import { getHeroInfoById } from '#game/data/lookups/heroes';

/** From this quality on, a hero or an artifact is revealed before it is dealt. */
export const RARE = 3;
export const LEGENDARY_HERO = 4;

/** The first colour of each list is that of quality 1. */
const HERO_NAMES = ['#d8d8d8', '#71b0e9', '#c57ffa', '#ffc215', '#ff8f78'];
const HERO_GLOWS = ['#8fb4e8', '#48aef5', '#b68cff', '#ffc431', '#ff6a55'];
const ARTIFACT_GLOWS = ['#48c2ff', '#b36bff', '#ffd23e', '#ff5d4f'];

const byQuality = (colors: string[]) => (quality: number) => colors[quality - 1] ?? colors[0];
export const getQualityFontColor = byQuality(HERO_NAMES);
export const heroGlow = byQuality(HERO_GLOWS);
export const artifactGlow = byQuality(ARTIFACT_GLOWS);

export const isHero = (key: string) => /hero(New)?_/.test(key);
export const isNewHero = (key: string) => key.includes('heroNew_');

export const heroOf = (key: string) =>
  isHero(key) ? getHeroInfoById(Number.parseInt(key.split('_')[1], 10)) : undefined;

export const artifactOf = (key: string) =>
  key.includes('special') ? getArtifactInfoById(numberAfter('special', key)) : undefined;
