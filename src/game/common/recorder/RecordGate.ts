/** Records the screen and offers to share the clip. It hides itself where the host has no recorder. */
import { Component, type Node } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { platform } from '#game/platform/Platform';

const LONGEST_SECONDS = 300;

export class RecordGate extends Component {
  /** Shown while recording. */
  statusNode!: Node;

  override onLoad() {
    this.statusNode.active = false;
    this.node.active = platform.recorder !== undefined;
    platform.recorder?.watch({
      started: () => {
        this.statusNode.active = true;
      },
      stopped: (videoPath) => {
        this.statusNode.active = false;
        // The host still calls the gates of earlier logins.
        if (this.isValid) offerToShare(videoPath);
      },
      failed: (error) => {
        this.statusNode.active = false;
        console.warn('The screen recorder failed:', error);
      },
    });
  }

  onClickNode() {
    playClickSound();
    if (this.statusNode.active) platform.recorder?.stop();
    else platform.recorder?.start(LONGEST_SECONDS);
  }
}

function offerToShare(videoPath: string) {
  UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
    winType: 1,
    title: () => i18n.t('RECORD_SHARE_TITLE'),
    des: () => i18n.t('RECORD_SHARE_QUESTION'),
    btn: () => i18n.t('RECORD_SHARE'),
    endFunc: async () => {
      if ((await platform.recorder?.share(videoPath)) === 'tooShort') Toast.show(i18n.t('RECORD_TOO_SHORT'));
    },
  });
}
