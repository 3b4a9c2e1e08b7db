/** The player's card, the line-up, and everything that can be set. */
import type { Label, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { getHeadImg } from '#game/common/utils/assetPaths';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

export class SettingView extends ClosableView {
  headSpr!: Sprite;
  nameLab!: Label;
  IdLab!: Label;
  powerLab!: Label;
  curVerLab!: Label;
  teamList!: BaseContent;

  onOpen() {
    i18nUtil.t(this.IdLab, 'SETTING_ID', { 1: Data.PlayerData.uid });
    this.curVerLab.string = Global.version;
    this.showPlayer();
  }

  registerEvent() {
    this.listen(EventConst.CHANGE_HEAD, this.showPlayer);
    this.listen(EventConst.UPDATE_USER_NAME, this.showPlayer);
    this.listen(EventConst.STATE_RESYNCED, this.showPlayer);
  }

  onClickBtnLaguage() {
    playClickSound();
    UIView._ins.showView(ViewType.SettingLaguageView, LayerType.uiLayer);
  }

  private showPlayer() {
    this.headSpr.path = getHeadImg(Data.PlayerData.headImg);
    this.nameLab.string = Data.PlayerData.name;
    this.powerLab.string = getTempScore();
    this.teamList.setData(Data.HeroData.troop);
  }
}
