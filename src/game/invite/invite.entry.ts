/** The invitations' button on the home screen of the two chat apps. */
import type { HomeEntry } from '#game/common/homeEntry';
import { isFuncUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { inviteInfo, storeInviteInfo } from './inviteInfo';

const INVITE_FUNCTION = 5;

export default {
  name: 'inviteNode',
  place: { area: 'clouds', turn: 1 },
  icon: 'gift',
  caption: { text: 'INVITE_RWD' },
  isGuarded: true,
  isShown: () => (Global.isWX || Global.isQQ) && isFuncUnlock(INVITE_FUNCTION),
  hasDot: () => Data.PlayerData.inviteInfo?.inviteDot,
  fetchDot() {
    const onFetched = expecting({ inviteInfo }, (answer) => storeInviteInfo(answer.inviteInfo));
    Http._ins.getReq(ServerMsg.invite_show, '', onFetched, undefined, { quiet: true });
  },
  open(request) {
    const onShown = expecting({ inviteInfo }, (answer) => {
      UIView._ins.showView(ViewType.InviteShareView, LayerType.uiLayer, answer);
    });
    request.getReq(ServerMsg.invite_show, '', onShown);
  },
} satisfies HomeEntry;
