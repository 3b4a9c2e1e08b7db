/** Puts a hero's figure on a skeleton: for the units of a fight and for figures that only stroll. */
import type { Node, Skeleton } from '#engine';
import { showShieldFire } from '#game/common/shieldFire';
import { getHeroSpine } from '#game/common/utils/assetPaths';
import { Data } from '#game/data/Data';
import type { HeroRow } from '#game/data/tables';
import { golemSkin } from '#game/rules/golemSkin';

/** The scale of the skeletons in a fight: the largest at which five against five all find room. */
export const FIGHT_SCALE = 1;
/** The share of that scale for bosses: they are large anyway, and must leave room for the troop. */
export const GIANT_SHARE = 0.76;
/** The scale of the skeletons for which the shadows are drawn. */
export const PICTURE_SCALE = 1.2;

/** The speed that "walk" is drawn for, at scale 1. */
export const WALK_SPEED = 100;

/** What reaches further from the feet than `least` is a wing or a weapon, and needs no room; giants may be wider. */
const WIDEST = { least: 56, from: 100, share: 0.75 };
/** Shares of the height: at the neck, until the skeleton has loaded, and from the neck to the middle of the face. */
const [NECK, FACE] = [0.4, 0.12];
const MIX_SECONDS = 0.1;

export function dressFigure(skeleton: Skeleton, { uuid, animation }: HeroRow, fireHolder?: Node) {
  skeleton.mix = MIX_SECONDS;
  skeleton.skin = golemSkin(uuid, Data.DEggData.theme);
  skeleton.path = getHeroSpine(uuid, animation);
  showShieldFire(skeleton, animation, fireHolder);
}

/** How far a standing figure reaches from its feet. */
export interface FigureSize {
  height: number;
  /** The height of its face. */
  face: number;
  back: number;
  front: number;
  /** `back` and `front` with wings and weapons included. */
  whole: { back: number; front: number };
}

/**
 * The size of a skeleton that is drawn at `scale`. Hats and tails make figures far larger than their rows say, so the
 * row only serves until the skeleton is there.
 */
export function measureFigure(skeleton: Skeleton, { heroHeight }: HeroRow, scale: number): FigureSize {
  const { left, right } = skeleton.sideways ?? { left: heroHeight * 0.45, right: heroHeight * 0.4 };
  const widest = Math.max(WIDEST.least, (heroHeight - WIDEST.from) * WIDEST.share);
  const height = skeleton.heightAboveFeet || heroHeight;
  const neck = skeleton.bonePosition('head')?.y ?? heroHeight * NECK;
  return {
    height: height * scale,
    face: (neck + height * FACE) * scale,
    back: Math.min(left, widest) * scale,
    front: Math.min(right, widest) * scale,
    whole: { back: left * scale, front: right * scale },
  };
}
