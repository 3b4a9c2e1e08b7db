/** One message of the chat: the player's at the right, the others' at the left, notices in the middle. */
import { type Label, Node, partsOf, refs } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { isOwnId, shortName } from '#game/common/players';
import { At, color, Icon, SlabLayers, Tappable, Text } from '#game/common/widgets';
import { ChatMsgType } from '#game/data/Const';
import { writeAgo } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { RequestLock } from '#game/network/RequestLock';
import { showCardOf } from '../corpsActions';
import { chat, type ShownMessage } from './CorpsChatProxy';
import { type CorpsSystemItem, SYSTEM_ITEM_HEIGHT, SystemNotice } from './CorpsSystemItem';

/** The distance of the heads from the middle of the page. */
const HEAD_X = 322;
const BUBBLE_X = 283;
const WIDEST_TEXT = 500;
const PADDING = { x: 22, y: 8 };
const BUBBLE_TOP = 24;
const AROUND_TEXT = 50;
const TIME_LINE = 30;

export class CorpsChatItem extends BaseItem<ShownMessage> {
  talk!: Node;
  timeLab!: Label;
  headButton!: Node;
  head!: PlayerHeadItem;
  nameLab!: Label;
  msgLab!: Label;
  /** The speech bubbles: the first is for other players' messages, the second for the player's own. */
  bubbles: Node[] = [];
  tails: Node[] = [];
  notice!: CorpsSystemItem;

  readonly #cardRequest = new RequestLock({ opensPage: true, asker: this });

  override onData() {
    const { type, showTimeLine } = this.data;
    const [isTalk, isNotice] = [type === ChatMsgType.Talk, type === ChatMsgType.SystemTip];
    this.talk.active = isTalk;
    this.timeLab.node.active = isTalk && showTimeLine;
    this.notice.node.active = isNotice;
    if (isNotice) this.notice.data = this.data;
    if (isTalk) this.showTalk();
    else this.node.height = isNotice ? SYSTEM_ITEM_HEIGHT : 0;
  }

  onClickItem() {
    showCardOf(this.#cardRequest, this.data.uid);
  }

  private showTalk() {
    const { uid, at, headImg, name, msg, showTimeLine } = this.data;
    const isOwn = isOwnId(uid);
    const side = isOwn ? 1 : -1;
    const above = showTimeLine ? TIME_LINE : 0;
    writeAgo(this.timeLab, at);
    this.talk.y = -above;
    this.head.data = { head: headImg };
    this.headButton.x = side * HEAD_X;
    this.nameLab.string = shortName(name);
    this.nameLab.node.x = side * (BUBBLE_X - this.nameLab.node.width / 2);

    const { width, height } = this.write(chat.ChatProxy.getContent(msg));
    const middle = { x: side * (BUBBLE_X - PADDING.x - width / 2), y: -(BUBBLE_TOP + PADDING.y + height / 2) };
    this.msgLab.node.position = middle;
    this.bubbles.forEach((bubble, index) => {
      bubble.active = index === Number(isOwn);
      this.tails[index].active = bubble.active;
      bubble.setSize(width + 2 * PADDING.x, height + 2 * PADDING.y);
      bubble.position = middle;
    });
    this.node.height = height + AROUND_TEXT + above;
  }

  /** Writes the message, in one line if it fits. */
  private write(markup: string) {
    const { msgLab } = this;
    msgLab.overflow = 'none';
    msgLab.string = markup || ' ';
    if (msgLab.node.width > WIDEST_TEXT) {
      msgLab.overflow = 'grow';
      msgLab.node.width = WIDEST_TEXT;
    }
    return msgLab.node;
  }
}

/** A row of the chat. Its node lies at the upper edge, and its height follows the text. */
export function ChatRow() {
  const parts = partsOf(CorpsChatItem);
  const [bubbles, tails] = [refs(Node, 2), refs(Node, 2)];
  const row = (
    <At name="message" width={750} height={SYSTEM_ITEM_HEIGHT} anchorY={1}>
      <CorpsChatItem parts={parts} bubbles={bubbles} tails={tails} />
      <Text name="time" label={parts.timeLab} y={12} size={21} paint={color.muted} anchor="middle" strong />
      <At ref={parts.talk}>
        <Tappable name="sender" ref={parts.headButton} y={4} w={70} h={70} click={[CorpsChatItem, 'onClickItem']}>
          <PlayerHead item={parts.head} size={70} />
        </Tappable>
        <Text label={parts.nameLab} y={11} size={22} paint={color.muted} anchor="middle" strong />
        {[color.white, '#d9f3a8'].map((paint, index) => (
          <At ref={bubbles[index]} width={100} height={50}>
            <SlabLayers paint={paint} radius={20} width={3.5} ink="#9c7350" />
          </At>
        ))}
        <At ref={tails[0]} x={-BUBBLE_X - 2} y={49}>
          <Icon path="images/corps/tail-other" size={28} />
        </At>
        <At ref={tails[1]} x={BUBBLE_X + 2} y={49} scaleX={-1}>
          <Icon path="images/corps/tail-own" size={28} />
        </At>
        <Text name="said" label={parts.msgLab} size={26} anchor="middle" rich />
      </At>
      <SystemNotice item={parts.notice} />
    </At>
  );
  parts.msgLab.value.align = 'left';
  return row;
}
