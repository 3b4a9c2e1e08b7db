/** The holiday event's button on the home screen. */
import type { HomeEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { isAuditHide } from '#game/platform/Platform';

const HOLIDAY_UNLOCK = 10;
const DOTS = ['costDot', 'scoreDot', 'taskDot', 'timeDot', 'packageDot'] as const;

export default {
  name: 'btnNational',
  place: { area: 'corner', turn: 1 },
  icon: 'cake',
  caption: { text: 'activity_national12' },
  isGuarded: true,
  isShown: () => !isAuditHide() && isFuncUnlock(HOLIDAY_UNLOCK) && Data.PracticeData.valid,
  hasDot: () => DOTS.some((dot) => Data.PracticeData[dot]),
  open(request) {
    request.getReq(ServerMsg.practice_show, '', (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.NationalDayView, LayerType.uiLayer);
    });
  },
} satisfies HomeEntry;
