/** One zone, with the role that the account has there. A tap asks whether to move. */
import { type Label, type Node, partsOf } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells/PlayerHead';
import { ReplaceCharEx } from '#game/common/utils/textWidth';
import { At, color, HStack, Row, rowPaint, Tag, Tappable, Text, Title } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { ZoneRow } from './zoneRows';

const SIZE = { w: 408, h: 110 };
const NAME_WIDTH = 10;
/** The zone's number stands higher when a tag is under it. */
const NUMBER_Y = { alone: 4, tagged: 19 };

export class SettingServerItem extends BaseItem<ZoneRow> {
  ServerId!: Label;
  NewTip!: Node;
  NowTip!: Node;
  nowRow!: Node;
  UserInfo!: Node;
  UserName!: Label;
  UserHead!: PlayerHeadItem;

  private readonly moving = new RequestLock({ blocksInput: true });

  onData() {
    const { id, isNew, userInfo } = this.data;
    const isCurrent = Boolean(userInfo?.current);
    this.node.name = `zone${id}`;
    write(this.ServerId, () => i18n.t('HERO_BUFF_189', { 1: id }));
    this.ServerId.node.y = isNew || isCurrent ? NUMBER_Y.tagged : NUMBER_Y.alone;
    this.NewTip.active = isNew;
    this.NowTip.active = isCurrent;
    this.nowRow.active = isCurrent;
    this.UserInfo.active = userInfo !== undefined;
    if (!userInfo) return;
    this.UserName.string = ReplaceCharEx(userInfo.name, NAME_WIDTH);
    this.UserHead.data = { head: userInfo.headImg, level: userInfo.teamLevel };
  }

  onClickBtnChoose() {
    playClickSound();
    const { id, userInfo } = this.data;
    if (userInfo?.current) return Toast.show(i18n.t('HERO_BUFF_212'));
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 2,
      title: () => i18n.t('HERO_BUFF_191'),
      des: () => i18n.t('HERO_BUFF_192', { 1: id }),
      endFunc: () => this.moving.postReq(ServerMsg.zone_choose, `id=${id}`, () => Http._ins.reLogin()),
    });
  }
}

export function ZoneCell() {
  const parts = partsOf(SettingServerItem);
  return (
    <Tappable {...SIZE} click={[SettingServerItem, 'onClickBtnChoose']}>
      <Row {...SIZE} />
      <Row {...SIZE} ref={parts.nowRow} paint={rowPaint.now} />
      <Title name="ServerId" label={parts.ServerId} x={22} size={38} anchor="start" max={116} />
      <HStack x={16} y={77} gap={6} anchor="start">
        <Tag name="NewTip" ref={parts.NewTip} text="COMMON_NEW" size={20} max={44} />
        <Tag name="NowTip" ref={parts.NowTip} text="HERO_BUFF_211" size={20} max={44} paint={color.enough} />
      </HStack>
      <At name="UserInfo" ref={parts.UserInfo}>
        <PlayerHead item={parts.UserHead} x={152} y={7} size={86} />
        <Text name="UserName" label={parts.UserName} x={250} y={50} size={28} max={146} strong />
      </At>
      <SettingServerItem parts={parts} />
    </Tappable>
  );
}
