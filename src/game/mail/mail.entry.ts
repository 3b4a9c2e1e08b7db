/** The mail's button on the home screen, and the notices that open by themselves. */
import type { HomeEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { MAILS } from './answers';

const NOTICES_FROM_LEVEL = 10;

export default {
  name: 'btnMail',
  place: { area: 'folding', turn: 1 },
  icon: 'mail',
  caption: { text: 'COMMON_MAIL' },
  hasDot: () => Data.PlayerData.mailDot > 0 || Data.PlayerData.noticeDot > 0,
  fetchDot() {
    const onListed = expecting(MAILS, ({ list }) => list.some(({ got }) => !got) && updateData({ mailDot: 1 }));
    Http._ins.getReq(ServerMsg.mail_show, '', onListed, undefined, { quiet: true });
  },
  open: () => UIView._ins.showView(ViewType.MailView, LayerType.uiLayer, undefined),

  openNews() {
    const isDue = Data.PlayerData.noticeDot > 0 && Data.TeamData.level >= NOTICES_FROM_LEVEL;
    return isDue ? UIView._ins.showView(ViewType.MailView, LayerType.uiLayer, { sel: 2 }) : undefined;
  },
} satisfies HomeEntry;
