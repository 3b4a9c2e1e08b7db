/** Animated figures on a page. */
import { assets, type Ref, Skeleton } from '#engine';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { showShieldFire } from '../shieldFire';
import { getHeroSpine } from '../utils/assetPaths';
import { FadeInWhenLoaded } from './behaviour/FadeInWhenLoaded';
import { color } from './palette';
import { At, type Placed } from './place';
import { Disc } from './shapes';

/** A skeleton is half as tall as a drawing of the same figure. */
const SKELETON_SCALE = 2;
/** From this scale on the skeleton with the finer lines is taken. */
const LARGE_FROM = 1.6;

export interface FigureProps extends Placed {
  /** The skeleton's name; left out, code calls `showHero`. */
  who?: string;
  /** The name of a monster's skeleton, instead of `who`. */
  monster?: string;
  animation?: string;
  /** Looks to the left. */
  flip?: boolean;
  /** Half the width of a shadow under its feet. */
  shadow?: number;
  skeleton?: Ref<Skeleton>;
}

/** A figure with its feet at x, y. At scale 1 it is about 300 tall. */
export function Figure(props: FigureProps) {
  const { who, monster, animation = 'idle', flip, shadow, skeleton, scale = 1, children, ...at } = props;
  const size = scale * SKELETON_SCALE;
  return (
    <At {...at}>
      {shadow !== undefined && <GroundShadow r={shadow} />}
      <node scaleX={flip ? -size : size} scaleY={size}>
        <Skeleton
          ref={skeleton}
          path={who ? sharpest(who, size, `spine/hero/${who}`) : monster && `spine/monster/${monster}`}
          animation={animation}
          mix={0.1}
        />
        <FadeInWhenLoaded />
      </node>
      {children}
    </At>
  );
}

export const GroundShadow = ({ r = 60, ...at }: Placed & { r?: number }) => (
  <Disc {...at} r={r} ry={r * 0.22} paint={color.ink} opacity={51} />
);

/** Lets a `Figure` show the hero or monster with that id; nobody for an unknown one. */
export function showHero(skeleton: Skeleton, heroId: number) {
  const name = getHeroInfoById(heroId)?.animation;
  skeleton.path = name ? sharpest(name, skeleton.node.scale, getHeroSpine(heroId, name)) : '';
  showShieldFire(skeleton, name ?? '');
}

/**
 * Loads a figure ahead, so that a `Figure` of that scale is not late. A failure is reported by the one that comes to
 * show it.
 */
export function preloadFigure({ who, scale = 1 }: { who: string; scale?: number }) {
  assets.loadSkeletonAhead(sharpest(who, scale * SKELETON_SCALE, `spine/hero/${who}`));
}

function sharpest(name: string, scale: number, usualPath: string) {
  const large = `spine/hero/large/${name}`;
  return scale >= LARGE_FROM && assets.has(large) ? large : usualPath;
}
