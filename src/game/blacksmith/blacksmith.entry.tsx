/** The workshop's large button on the home screen. */

import { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { HomeEntry } from '#game/common/homeEntry';
import { getUnlockDesc, isFuncUnlock } from '#game/common/utils/unlocks';
import { color, Icon, Spin } from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';

const WORKSHOP_FUNCTION = 12;
const FULL_PAINT = '#28d2ae';

const isLocked = () => !isFuncUnlock(WORKSHOP_FUNCTION) && !Data.PlayerData.clientData[Const.UNLOCK_SMITHY];
const hasDot = () => (Data.SmithyData.spDot ?? 0) > 0 || Data.SmithyAutoForgeEnd;
const isFull = () => !isLocked() && !Data.HasSeenSmithy && Data.SmithyBreadNum >= Data.constConfig.workshopBreadNum;

export default {
  name: 'smithyNode',
  place: { area: 'door', side: 'right' },
  icon: 'anvil',
  caption: { text: 'TJP_0' },
  isGuarded: true,
  isLocked,
  hasDot,

  extras: () => (
    <Icon name="smithyAuto" icon="settings" x={94} y={10} size={46} active={false}>
      <Spin degreesPerSecond={72} />
    </Icon>
  ),

  onRedraw(node) {
    const [gear, caption] = [node.find('smithyAuto'), node.find('caption')?.getComponent(Label)];
    if (gear) gear.active = Data.SmithyAutoForging && !hasDot();
    if (!caption) return;
    i18nUtil.t(caption, isFull() ? 'COMMON_FULL' : 'TJP_0');
    caption.color = isFull() ? FULL_PAINT : color.white;
  },

  open(request) {
    Data.SmithyAutoForgeEnd = false;
    Data.HasSeenSmithy = !isLocked();
    EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
    if (isLocked()) {
      const notice = {
        title: () => i18n.t('TJP_0'),
        des: () => i18n.t('HERO_BUFF_609'),
        unlockDes: () => getUnlockDesc(WORKSHOP_FUNCTION),
      };
      UIView._ins.showView(ViewType.CommonUnlockTipView, LayerType.uiLayer, notice);
      return;
    }
    request.getReq(ServerMsg.smithy_show, '', (answer) => {
      updateData(answer);
      UIView._ins.showView(ViewType.BlacksmithView, LayerType.uiLayer);
    });
  },
} satisfies HomeEntry;
