/** The bosses who stand in no stage, and their heads. */
import { Const } from '#game/data/Const';
import { dustbones, snowlets, snowmen, thunderhoof } from '../figures/eventBosses';
import { skeletons, skinnedSkeleton } from '../figures/skeletons';
import type { Recipe } from '../figures/types';
import type { Bundle } from '../pack/bundle';
import { headPicture } from '../screens/common/heads';

const SKINS = { ...Const.DEGG_BOSS_SKIN, ...Const.DEGG_MONSTER_SKIN };
const skinned = (name: string, figures: Record<number, Recipe>) =>
  skinnedSkeleton(
    'spine/hero',
    name,
    Object.entries(figures).map(([id, recipe]) => [SKINS[Number(id)] ?? id, recipe]),
  );
const heads = { 6010: thunderhoof, 6011: dustbones, 6015: snowmen[6015], ...snowlets };

export default {
  skeletons: {
    ...skeletons('spine/hero', [thunderhoof, dustbones]),
    ...skinned('Christmas_boss', snowmen),
    ...skinned('Christmas_slime', snowlets),
  },
  pictures: Object.fromEntries(
    Object.entries(heads).map(([id, recipe]) => [`images/commonItem/hero/${id}`, headPicture(recipe)]),
  ),
} satisfies Bundle;
