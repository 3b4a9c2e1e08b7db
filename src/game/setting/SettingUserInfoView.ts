/** What the game knows of the player, as the Android stores want it shown. */
import type { Label } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { ClosableView } from '#game/module/ClosableView';

export class SettingUserInfoView extends ClosableView {
  nameLabel!: Label;
  idLabel!: Label;
  versionLabel!: Label;
  ipLabel!: Label;

  onOpen() {
    const { name, uid, ip } = Data.PlayerData;
    this.nameLabel.string = name;
    this.idLabel.string = String(uid);
    this.versionLabel.string = Global.version;
    this.ipLabel.string = ip;
  }
}
