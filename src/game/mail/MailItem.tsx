/** One letter in the list. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { At, color, Icon, iconPath, Row, rowPaint, Tappable, Text } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { MailEntry } from '#game/data/records';
import { writeAgo } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { holdsGoods, MAIL_DETAIL } from './answers';

const SIZE = { w: 702, h: 108 };

export class MailItem extends BaseItem<MailEntry> {
  title!: Label;
  time!: Label;
  envelope!: Sprite;
  readMark!: Node;
  dot!: Node;

  readonly #request = new RequestLock({ opensPage: true });

  override onData() {
    const { id, title, got, at } = this.data;
    this.node.name = `mail${id}`;
    this.title.string = title;
    this.title.color = got ? color.muted : color.ink;
    writeAgo(this.time, at);
    this.envelope.path = iconPath(got ? 'openMail' : 'mail');
    this.readMark.active = Boolean(got);
    this.dot.active = holdsGoods(this.data);
  }

  onClickCell() {
    playClickSound();
    const { id, title } = this.data;
    const onDetail = expecting(MAIL_DETAIL, (detail) => {
      // Reading the last unread letter removes the red dots. The goods are left out, as they are not paid yet.
      updateData({ ...detail, rewards: undefined });
      if (this.isValid) UIView._ins.showView(ViewType.MailContentView, LayerType.uiLayer, { ...detail, id, title });
    });
    this.#request.getReq(ServerMsg.mail_detail, `id=${id}`, onDetail);
  }
}

export function MailRow() {
  const item = partsOf(MailItem);
  return (
    <Tappable {...SIZE} click={[MailItem, 'onClickCell']} dot={item.dot}>
      <MailItem parts={item} />
      <Row {...SIZE} />
      <At name="read" ref={item.readMark}>
        <Row {...SIZE} paint={rowPaint.over} />
        <Icon icon="check" x={SIZE.w - 54} y={50} size={54} />
      </At>
      <Icon sprite={item.envelope} x={62} y={51} size={80} />
      <Text name="title" label={item.title} x={120} y={36} size={28} max={490} strong />
      <Text name="time" label={item.time} x={120} y={74} size={23} paint={color.muted} />
    </Tappable>
  );
}
