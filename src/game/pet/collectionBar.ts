/** How far a pet is towards its next level in the collection. */
import type { Label } from '#engine';
import type { PetAtlasEntry } from '#game/data/records';
import type { MaskProgress } from '#game/module/MaskProgress';

export function showCollected(bar: MaskProgress, label: Label, { full, progress }: Omit<PetAtlasEntry, 'got'>) {
  bar.Progress = full > 0 ? 1 : progress[0] / (progress[1] || 1);
  label.string = full > 0 ? 'MAX' : progress.join('/');
}
