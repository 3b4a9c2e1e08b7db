/** The player's id and the client's version, above all screens, so that every screenshot tells them to the support. */
import type { Label } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { BaseView } from '#game/module/BaseView';

export class UserIdView extends BaseView {
  idLab!: Label;

  onOpen() {
    this.idLab.string = `${Data.PlayerData.uid} | ${Global.version}`;
  }
}
