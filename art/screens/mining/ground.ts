/** The mine's finds, and its earth, rock and darkness, which join cells of their kind. Drawn around a cell's middle. */
import { GirdType as Gird, GirdDir } from '#game/rules/mining';
import { clip, disc, each, fill, soft, solid, spark, stroke, title } from '../../interface/draw';
import { iconAt } from '../../interface/icons';
import { color, light, shade } from '../../style';

const EARTH = { face: '#c08a68', line: '#fff3e0', width: 8 };
const ROCK = { face: '#8fa2d2', line: '#e6f0ff', width: 8 };
const DARK = { face: '#33234f', line: '#5b4382', width: 5 };
export const MATTERS = { [Gird.Clod]: EARTH, [Gird.Stone]: ROCK, [Gird.Black]: DARK };

/**
 * How far a cell's sides lie from its middle. A side joined to its neighbour overlaps it a little; a free side stands
 * out further, with round corners between free sides.
 */
const [SEAM, FREE, ROUND] = [51.4, 53, 24];
const { Top, Right, Bottom, Left } = GirdDir;
const SIDES = [Top, Right, Bottom, Left];
// biome-ignore format: the way along each side, clockwise
const ALONG = [[1, 0], [0, 1], [-1, 0], [0, -1]];

/** `joins` has a bit for each `GirdDir` on which the neighbour is of the same matter. */
export function block(matter: typeof EARTH, joins: number) {
  const isFree = (side: number) => !(joins & (1 << side));
  const reach = (side: GirdDir) => (isFree(side) ? FREE : SEAM);

  /** The corner at which a side begins. */
  const corner = (side: number, inset: number) => {
    const before = (side + 3) % 4;
    const within = (edge: GirdDir) => reach(edge) - (isFree(edge) ? inset : 0);
    const x = side === Top || side === Left ? -within(Left) : within(Right);
    const y = side === Top || side === Right ? -within(Top) : within(Bottom);
    const r = isFree(before) && isFree(side) ? ROUND - inset : 0;
    const [[ax, ay], [bx, by]] = [ALONG[before], ALONG[side]];
    return { entry: `${x - ax * r} ${y - ay * r}`, bend: `Q${x} ${y} ${x + bx * r} ${y + by * r}` };
  };
  const around = (inset: number, isDrawn: (side: number) => boolean) =>
    `M${corner(Top, inset).entry}` +
    each(
      SIDES,
      (side) => `${corner(side, inset).bend}${isDrawn(side) ? 'L' : 'M'}${corner((side + 1) % 4, inset).entry}`,
    );
  const rim = (paint: string, width: number, inset: number) =>
    `<path d="${around(inset, isFree)}" fill="none" stroke="${paint}" stroke-width="${width}"/>`;

  const outline = `${around(0, () => true)}Z`;
  return fill(outline, matter.face) + clip(outline, rim(matter.line, matter.width, 7)) + rim(color.ink, 6, 0);
}

// biome-ignore format: x, y, radius
const PEBBLES = [[-26, -20, 9], [20, 24, 11], [28, -28, 6], [-22, 28, 6]];
const LUMP = [-1, 0.3, -0.5, -0.7, 0.4, -0.8, 1, -0.1, 0.6, 0.7, -0.5, 0.8];

const lump = (x: number, y: number, r: number) =>
  soft(
    LUMP.map((share, i) => (i % 2 ? y : x) + share * r),
    4,
  );
const nugget = (x: number, y: number, r: number) =>
  solid(lump(x, y, r), color.yellow, { cut: r * 0.28, width: 4.5 }) + spark(x - r * 0.3, y - r * 0.3, r * 0.4, -35, 4);
const glint = () => fill(soft([-40, -34, 6, -40, 30, -16, -8, -8], 6), light(ROCK.face, 0.3));

/** Puts a thing into a hollow, so that it stands out from any ground. */
const hollow = (content: string) =>
  fill(disc(0, 2, 41, 39), shade(EARTH.face, 0.32)) + fill(disc(0, 5, 38, 35), shade(EARTH.face, 0.18)) + content;
const held = (mark: string) => () => hollow(iconAt(mark, 0, 0, 70));
const unknown = (mark: string) => () => hollow(iconAt(mark, -6, 4, 58) + title(20, -16, '?', 46));

export const CONTENTS: Record<Exclude<Gird, Gird.Space>, () => string> = {
  [Gird.Clod]: () => each(PEBBLES, ([x, y, r]) => fill(disc(x, y, r * 1.3, r), shade(EARTH.face, 0.16))),
  [Gird.Stone]: () =>
    glint() + stroke('M-34 -8L-12 -2L-4 -24M-12 -2L-16 22M36 14L14 10L6 32', shade(ROCK.face, 0.35), 4.5),
  [Gird.Stone_Broken]: () =>
    glint() +
    stroke('M-46 -15L-14 -4L-5 -46M-14 -4L-23 46M-14 -4L18 10L46 -6M18 10L14 46', color.ink, 7) +
    stroke('M-40 30l10 -6M30 34l8 6M32 -34l10 4', shade(ROCK.face, 0.35), 5),
  [Gird.Prop_Hoe]: held('pickaxe'),
  [Gird.Prop_Drill]: held('drill'),
  [Gird.Prop_Explosives]: held('dynamite'),
  [Gird.Mine_Glod]: () => hollow(nugget(-10, 8, 17) + nugget(14, -6, 14)),
  [Gird.Mine_Glod_Mid]: () => hollow(nugget(-14, 12, 18) + nugget(16, 10, 17) + nugget(0, -14, 18)),
  [Gird.Mine_Glod_Big]: () =>
    hollow(nugget(-22, 12, 19) + nugget(22, 14, 19) + nugget(-12, -16, 19) + nugget(14, -12, 17) + nugget(0, 14, 22)),
  [Gird.Mine_Diamond]: held('gem'),
  [Gird.Gift_Star]: held('candyCane'),
  [Gird.Gift_Star2]: held('gingerbread'),
  [Gird.Gift_Star3]: held('bauble'),
  [Gird.Gift_Hat]: held('jingleBell'),
  [Gird.Gift_Box]: held('gift'),
  [Gird.Box_Coin_1]: held('goldBox'),
  [Gird.Box_Coin_2]: held('chestGold'),
  [Gird.Deer_Grass]: held('deerGrass'),
  [Gird.Random_Prop]: unknown('hammer'),
  [Gird.Random_Mine]: unknown('ore'),
  [Gird.Random_Gift]: unknown('present'),
  [Gird.Black]: () => fill(disc(-14, 10, 15, 8) + disc(24, -22, 9, 5), DARK.line, 'opacity=".35"'),
};

/** A white splinter, to be tinted. */
export const chip = () => solid(lump(0, 0, 17), color.white, { cut: 5, width: 4, deep: '#c9c2d6' });
