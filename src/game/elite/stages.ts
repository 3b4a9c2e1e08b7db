/** The stages as the list shows them, and the claim of a star box. */
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import type { EliteStageRow } from '#game/data/tables';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { isEliteOpen } from '#game/rules/eliteStars';

export const MOST_STARS = 3;

/** A stage of the list. `_showChapter`: it is among the next to open, and says what opens it. */
export type StageEntry = EliteStageRow & { _showChapter: boolean };

export const starsOf = (stageId: number) => Data.CounterpartData.starRecord[stageId] ?? 0;
export const conditionsMet = (stageId: number) => Data.CounterpartData.conditionRecord[stageId] ?? [];
export const isOpen = (stage: EliteStageRow) => isEliteOpen(stage, Data.barrierData);

export function getLevelList(): StageEntry[] {
  const listed = Data.counterpartBarriersConfig.filter(({ display }) => display);
  const next = listed.find((stage) => !isOpen(stage))?.unlockCondition;
  return listed
    .map((stage) => ({ ...stage, _showChapter: stage.unlockCondition === next }))
    .sort((a, b) => a.id - b.id);
}

export function openBox(boxId: number, done: () => void) {
  const onOpened = expecting({ rewards }, (answer) => {
    updateData(answer);
    showRewardCommon(answer.rewards, true);
    done();
  });
  Http._ins.postReq(ServerMsg.counterpart_open_box, `bid=${boxId}`, onOpened, undefined, { once: true });
}
