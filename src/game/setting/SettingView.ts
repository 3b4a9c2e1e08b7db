/** The player's card, the line-up, and everything that can be set. */
import type { Label, Node, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { showPortrait } from '#game/common/utils/portrait';
import { getTempScore } from '#game/common/utils/wordedLookups';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { type OpenArguments, UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { HostButton } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';
import { requestProfile, userInfoButtonOnTap } from './account/hostProfile';
import { copy } from './contact/copy';
import { showDocument } from './notices/documents';
import { screenBoxOf } from './parts/screenBox';
import { ZONES } from './zones/zoneRows';

const TAPS_FOR_DEVICE_ID = 3;

export class SettingView extends ClosableView {
  headSpr!: Sprite;
  nameLab!: Label;
  IdLab!: Label;
  powerLab!: Label;
  curVerLab!: Label;
  teamList!: BaseContent;
  /** The button for the host's profile, which only mini-games have. */
  updateBtn?: Node;

  private readonly askingZones = new RequestLock({ opensPage: true });
  private titleClickCnt = 0;
  private hasPoppedIn = false;
  private WXButton?: HostButton;

  onOpen() {
    i18nUtil.t(this.IdLab, 'SETTING_ID', { 1: Data.PlayerData.uid });
    this.curVerLab.string = Global.version;
    this.showPlayer();
  }

  registerEvent() {
    this.listen(EventConst.CHANGE_HEAD, this.showPlayer);
    this.listen(EventConst.UPDATE_USER_NAME, this.showPlayer);
    this.follow(['heroes'], this.showPlayer);
    this.listen(EventConst.UPDATE_WX_INFO_BUTTON, this.keepHostButton);
    this.listen(EventConst.VIEW_CHANGED, this.keepHostButton);
  }

  onEffectComplete() {
    this.hasPoppedIn = true;
    this.keepHostButton();
  }

  onClose() {
    this.keepHostButton();
  }

  onClickChangeHead() {
    open(ViewType.SettingHeadView);
  }

  onClickChangeName() {
    open(ViewType.SettingNameView);
  }

  onClickExchangeCode() {
    open(ViewType.SettingCodeView);
  }

  onClickBtnServer() {
    playClickSound();
    const onZones = expecting(ZONES, (zones) => {
      if (this.isOpen) UIView._ins.showView(ViewType.SettingServerView, LayerType.uiLayer, zones);
    });
    this.askingZones.getReq(ServerMsg.zone_show, '', onZones);
  }

  onClickBtnCustom() {
    if (Global.isTT) open(ViewType.SettingCustomerView);
    else open(ViewType.SettingCopyView, 'custom');
  }

  onClickBtnQQ() {
    open(ViewType.SettingCopyView, 'qq');
  }

  onClickBtnMore() {
    open(ViewType.SettingMoreView);
  }

  onClickBtnLaguage() {
    open(ViewType.SettingLaguageView);
  }

  onClickBinding() {
    open(ViewType.SettingBindingView);
  }

  onClickUserInfoBtn() {
    UIView._ins.showView(ViewType.SettingUserInfoView, LayerType.uiLayer);
  }

  onClickPrivacy() {
    showDocument('privacy');
  }

  onClickUserAgree() {
    showDocument('agreement');
  }

  onClickBtnUpdate() {
    playClickSound();
    void requestProfile();
  }

  onClickMovaroBind() {
    platform.bindHostAccount?.();
  }

  onClickMovaroChange() {
    playClickSound();
    platform.changeHostAccount?.();
  }

  onTitleClick() {
    if (!Global.isTTAPP || ++this.titleClickCnt < TAPS_FOR_DEVICE_ID) return;
    this.titleClickCnt = 0;
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 1,
      title: () => i18n.t('MINING_TIPS38'),
      des: () => i18n.t('SETTING_DEVICE_ID', { 1: Global.movaroDeviceID }),
      btn: () => i18n.t('HERO_BUFF_144'),
      endFunc: () => copy(String(Global.movaroDeviceID)),
    });
  }

  private showPlayer() {
    showPortrait(this.headSpr, Data.PlayerData.headImg);
    this.nameLab.string = Data.PlayerData.name;
    this.powerLab.string = getTempScore();
    this.teamList.setData(Data.HeroData.troop);
  }

  /**
   * Shows the host's own button only while no other screen covers this one, as it lies over the whole game and would
   * take their taps.
   */
  private keepHostButton() {
    const isOnTop = this.node.parent && UIView._ins.getTopView(this.node.parent) === this.node;
    if (this.updateBtn && this.isOpen && this.hasPoppedIn && isOnTop) {
      this.WXButton ??= platform.createProfileButton?.(screenBoxOf(this.updateBtn), userInfoButtonOnTap);
    } else {
      this.WXButton?.destroy();
      this.WXButton = undefined;
    }
  }
}

function open<Path extends ViewType>(path: Path, ...data: OpenArguments<Path>) {
  playClickSound();
  UIView._ins.showView(path, LayerType.uiLayer, ...data);
}
