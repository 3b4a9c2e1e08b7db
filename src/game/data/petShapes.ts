/** What the pets' record and answers must look like. */
import type { RecordsOf } from './declared';
import type { MergeOutcome, PetAtlasEntry, PetDetail, PetRecord } from './records';
import { amount, anything, each, listOf, mapOf, mark, optional, pairOf, recordWith } from './shapes';

export const petRecord = recordWith<PetRecord>({
  ...each(['sLevel', 'egg', 'countDown', 'fraction'], amount),
  ...each(['sFull', 'picDot'], mark),
  pieces: mapOf(mark),
  click: mapOf(anything),
  ...each(['pets', 'lock'], listOf(amount)),
  sProgress: pairOf(amount),
  petsAdd: mapOf(recordWith({ attack: amount, life: amount, ratio: optional(amount) })),
  nextMerge: optional(mapOf(recordWith<MergeOutcome>({ s: mark, pid: amount }))),
});

const collected = { level: amount, full: mark, progress: pairOf(amount) };

export const petAtlasEntry = recordWith<PetAtlasEntry>({ ...collected, got: mark });

export const petDetail = recordWith<PetDetail>({
  ...collected,
  ...each(['attack', 'life'], pairOf(amount)),
  sLevel: amount,
});

const records = {
  PetData: { whole: { petsSysInfo: petRecord } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
