/** Names the player for free, by typing or by drawing the server's suggestions. */
import type { EditBox } from '#engine';
import { GuidePersonAnim, type Narrator } from '#game/common/Narrator';
import { rename } from '#game/common/rename';
import { Data } from '#game/data/Data';
import { listOf, text } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

/** When fewer suggestions than this are left, more are fetched before the next tap needs them. */
const RESERVE = 3;

export class RandomNameView extends ClosableView {
  editBox!: EditBox;
  narrator!: Narrator;

  private readonly _nameList: string[] = [];
  private readonly renaming = new RequestLock();

  onOpen() {
    this.editBox.string = Data.PlayerData.name;
    void this.narrator.setAnimation(GuidePersonAnim.Default_1);
  }

  onClickRandom() {
    playClickSound();
    if (this._nameList.length === 0) return this.fetchNames(() => this.suggest());
    this.suggest();
    if (this._nameList.length < RESERVE) this.fetchNames();
  }

  onClickChange() {
    const name = this.editBox.string;
    if (name.trim()) return rename(this.renaming, name, { isPaid: false }, () => this.isOpen && this.close());
    Toast.show(i18n.t('COMMON_INPUT'));
    playClickSound();
    void this.narrator.setAnimation(GuidePersonAnim.Sad);
  }

  private suggest() {
    this.editBox.string = this._nameList.shift() ?? this.editBox.string;
    void this.narrator.setAnimation(GuidePersonAnim.Default_1);
  }

  private fetchNames(then?: () => void) {
    const onNames = expecting({ names: listOf(text) }, ({ names }) => {
      this._nameList.push(...names);
      if (this.isOpen) then?.();
    });
    Http._ins.getReq(ServerMsg.setting_get_names, '', onNames);
  }
}
