/** The player types a gift code and gets its rewards. Only the server knows whether a code is valid. */
import { type EditBox, wholeLetters } from '#engine';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { encodeContent } from '#game/network/encoding';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';

export class SettingCodeView extends ClosableView {
  editBox!: EditBox;

  private readonly redeeming = new RequestLock();

  onEditEndCodeText() {
    platform.setInputCallback?.((text) => {
      if (this.isOpen) this.editBox.string = wholeLetters(text, this.editBox.maxLength);
    });
  }

  onClickExchange() {
    playClickSound();
    const redeem = this.editBox.string;
    if (!redeem.trim()) return Toast.show(i18n.t('COMMON_INPUT'));
    this.redeeming.getReq(
      ServerMsg.redeem_get_reward,
      `redeem=${encodeContent(redeem)}`,
      expecting({ rewards }, (answer) => {
        showRewardCommon(answer.rewards, true);
        updateData(answer);
      }),
    );
  }
}
