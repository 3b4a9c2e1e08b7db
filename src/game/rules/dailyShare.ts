/** The day's shares add up from stage to stage. */
import type { ShareStageRow } from '#game/data/tables';

export const sharesNeeded = (stages: readonly ShareStageRow[], stage: number) =>
  stages.filter(({ id }) => id <= stage).reduce((sum, { invitationNum }) => sum + invitationNum, 0);
