/** How each trial looks. */
import type { Place } from '#game/common/scenery/places';
import { Trial } from '#game/data/tables/trials';

interface TrialLook {
  title: string;
  paint: string;
  place: Place;
  /** How far down in the place's picture the figures stand. */
  ground: number;
}

export const TRIAL_LOOKS: Record<Trial, TrialLook> = {
  [Trial.Gold]: { title: 'HD_MJ1', paint: '#b5701c', place: 'castle', ground: 800 },
  [Trial.Exp]: { title: 'HD_MJ2', paint: '#1f8177', place: 'library', ground: 960 },
  [Trial.Iron]: { title: 'HD_MJ3', paint: '#4a5f92', place: 'workshop', ground: 1090 },
  [Trial.Dust]: { title: 'HD_MJ4', paint: '#70409f', place: 'swamp', ground: 800 },
};
