/** How far a pet is towards its next level in the collection. */
import type { Label, ProgressBar } from '#engine';
import type { PetAtlasEntry } from '#game/data/records';

export function showCollected(bar: ProgressBar, label: Label, { full, progress }: Omit<PetAtlasEntry, 'got'>) {
  bar.progress = full > 0 ? 1 : progress[0] / (progress[1] || 1);
  label.string = full > 0 ? 'MAX' : progress.join('/');
}
