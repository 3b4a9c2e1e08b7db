/**
 * The place where the player's friends are listed. That is done by a program of its own (`src/openDataContext`), which
 * takes messages but never answers.
 */
import { Component, type Node, random, Widget } from '#engine';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import type { FriendListFields, OpenDataMessage } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';

const TIPS = ['INVITE_TIP_1', 'INVITE_TIP_2', 'INVITE_TIP_3', 'INVITE_TIP_4', 'INVITE_TIP_5'];

const post = (message: OpenDataMessage) => platform.apiWindow?.().getOpenDataContext?.().postMessage(message);

export class FriendList extends Component {
  /** Says that there are no friends. Shown where no host app can draw them. */
  nobody!: Node;
  /** Counts how often the list was closed: a picture that loads after a closing must not bring the list back. */
  #visit = 0;

  override onEnable() {
    this.node.getComponent(Widget)?.updateAlignment();
    this.nobody.active = !platform.apiWindow;
    this.send('invite');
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
    const visit = this.#visit;
    const sendWith = (shareImg: string) => visit === this.#visit && post({ viewType, data: this.fields(shareImg) });
    const url = random.pick(Data.PlayerData.shareConfigs ?? [])?.img ?? '';
    if (!url) return void sendWith('');
    // A host shares only a picture that lies on the device. Without one it takes the screen.
    platform.apiWindow?.().downloadFile?.({
      url,
      fileType: 'png',
      success: ({ tempFilePath }) => sendWith(tempFilePath),
      fail(error) {
        console.warn('The picture for a share did not come:', error);
        sendWith('');
      },
    });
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
