/**
 * The place where the player's friends are listed. That is done by a program of its own (`src/openDataContext`), which
 * takes messages but never answers.
 */
import { Component, type Node, random, Widget } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import type { FriendListFields, OpenDataMessage } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';

const TIPS = ['INVITE_TIP_1', 'INVITE_TIP_2', 'INVITE_TIP_3', 'INVITE_TIP_4', 'INVITE_TIP_5'];

const FRIENDS_SCOPE = 'scope.WxFriendInteraction';

const post = (message: OpenDataMessage) => platform.apiWindow?.().getOpenDataContext().postMessage(message);

export class FriendList extends Component {
  /** Says that there are no friends. Shown where no host app can draw them. */
  nobody!: Node;
  /** Counts how often the list was closed: what the host answers after a closing must not bring the list back. */
  #visit = 0;

  override onEnable() {
    this.node.getComponent(Widget)?.updateAlignment();
    this.nobody.active = !platform.apiWindow;
    // To whoever refuses, the list says that he has no friends.
    const show = this.inThisVisit(() => this.send('invite'));
    platform.apiWindow?.().authorize({ scope: FRIENDS_SCOPE, success: show, fail: show });
  }

  override onDisable() {
    this.#visit++;
    post({ viewType: 'closeInvite', data: {} });
  }

  refresh() {
    this.send('updateInvite');
  }

  markShared() {
    post({ viewType: 'inviteMark', data: { myOpenId: Data.PlayerData.openId } });
  }

  private send(viewType: 'invite' | 'updateInvite') {
    const url = random.pick(Data.PlayerData.shareConfigs ?? [])?.img ?? '';
    const sendWith = this.inThisVisit((shareImg: string) => post({ viewType, data: this.fields(shareImg) }));
    if (!Global.isQQ || !url) return sendWith(url);
    // QQ shares only a picture that lies on the device.
    platform.apiWindow?.().downloadFile({
      url,
      fileType: 'png',
      success: ({ tempFilePath }) => sendWith(tempFilePath),
      fail: (error) => console.warn('The picture for a share did not come:', error),
    });
  }

  private inThisVisit<Values extends unknown[]>(act: (...values: Values) => void) {
    const visit = this.#visit;
    return (...values: Values) => {
      if (visit === this.#visit) act(...values);
    };
  }

  private fields(shareImg: string): FriendListFields {
    const { width, height, x, y } = this.node;
    return {
      width,
      height,
      x,
      y,
      emptyStr: i18n.t('INVITE_NO_FRIEND'),
      shareGet: Data.constConfig.shareOne,
      btnStr: i18n.t('COMMON_INVITE'),
      descArr: shuffled(TIPS).map((key) => i18n.t(key)),
      myOpenId: Data.PlayerData.openId,
      shareImg,
    };
  }
}

function shuffled<T>(items: readonly T[]) {
  const mixed = [...items];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = random.int(0, last);
    [mixed[last], mixed[other]] = [mixed[other], mixed[last]];
  }
  return mixed;
}
