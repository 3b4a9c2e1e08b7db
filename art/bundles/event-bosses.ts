/** The bosses of the guild and the festivals, and their heads. */
import type { FestivalTheme } from '#game/data/records';
import { golemSkin } from '#game/rules/golemSkin';
import { dustbones, scoops, snowlets, snowmen, sundaes, thunderhoof } from '../figures/eventBosses';
import { skeletons, skinnedSkeleton } from '../figures/skeletons';
import type { Recipe } from '../figures/types';
import type { Bundle } from '../pack/bundle';
import { headPicture } from '../screens/common/heads';

const skinsOf = (figures: Record<number, Recipe>, theme: FestivalTheme) =>
  Object.entries(figures).map(([id, recipe]): [string, Recipe] => [golemSkin(Number(id), theme), recipe]);
const skinned = (name: string, inSnow: Record<number, Recipe>, onIsland: Record<number, Recipe>) =>
  skinnedSkeleton('spine/hero', name, [...skinsOf(inSnow, 'snow'), ...skinsOf(onIsland, 'island')]);
const heads = { 6010: thunderhoof, 6011: dustbones, 6015: snowmen[6015], ...snowlets };

export default {
  skeletons: {
    ...skeletons('spine/hero', [thunderhoof, dustbones]),
    ...skinned('Christmas_boss', snowmen, sundaes),
    ...skinned('Christmas_slime', snowlets, scoops),
  },
  pictures: Object.fromEntries(
    Object.entries(heads).map(([id, recipe]) => [`images/commonItem/hero/${id}`, headPicture(recipe)]),
  ),
} satisfies Bundle;
