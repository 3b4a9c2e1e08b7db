/** The chat of the home page: the messages from the bottom up, and above the oldest the requests for help. */
import { Component, type EditBox, type Node, type ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { announceGuild } from '#game/common/menu/guild';
import { isOwnId } from '#game/common/players';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { ChatMessage } from '#game/data/records';
import { fits, rewards } from '#game/data/shapes';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { ExBaseList } from '#game/module/ExBaseList';
import { encodeContent } from '#game/network/encoding';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { awaitKeyboard } from '../typing';
import { chat } from './CorpsChatProxy';
import { HELP_ROW } from './CorpsHelpItem';

/** The time until the tab has slid in. */
const INIT_SECONDS = 0.2;
/** The room above the strip's rows, and that below them for the separator. */
export const STRIP_MARGINS = { top: 6, bottom: 20 };
const BAND = STRIP_MARGINS.top + HELP_ROW.step + STRIP_MARGINS.bottom;

export class CorpsChatNode extends Component {
  scrollView!: ScrollView;
  messages!: ExBaseList;
  /** The strip with the requests for help, above the messages. Its node lies at its upper edge. */
  strip!: Node;
  requests!: BaseContent;
  editBox!: EditBox;
  goodsTip!: GoodsTipBox;

  #isInit = false;
  /** The list of messages that is shown. When a whole new record brings another list, the chat is built anew. */
  #builtFrom?: ChatMessage[];
  readonly #sending = new RequestLock();
  readonly #asking = new RequestLock();

  override onLoad() {
    this.node.on('resize', this.updateMessages, this);
  }

  override onEnable() {
    this.#isInit = false;
    this.scrollView.vertical = false;
    this.scrollView.viewport.opacity = 0;
    this.goodsTip.hide();
    EventCenter.onEvent(EventConst.UPDATE_CORPS_CHAT_ADD_MSG, this.updateMessages, this);
    EventCenter.onEvent(EventConst.UPDATE_CORPS_HELP_LIST, this.updateList, this);
    EventCenter.onEvent(EventConst.UPDATE_CORPS_MAIN_VIEW, this.followRecord, this);
    EventCenter.onEvent(EventConst.CORPS_CLICK_HELP_BOX_TIP, this.showChestGoods, this);
    this.unschedule(this.init);
    this.scheduleOnce(this.init, INIT_SECONDS);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  /** Puts the strip above the oldest message, and hides it until that message has its place. */
  override lateUpdate() {
    const { strip, messages, scrollView } = this;
    if (!strip.active) return;
    const oldestLaid = messages.items.at(-1)?.getComponent(BaseItem)?.itemID ?? -1;
    const { content } = scrollView;
    strip.y = content.y + content.top + (oldestLaid < messages.listData.length - 1 ? strip.height : 0);
  }

  onClickBtnSend() {
    playClickSound();
    const msg = this.editBox.string;
    if (!msg) return;
    this.#sending.postReq(ServerMsg.corps_send, `msg=${encodeContent(msg)}`, () => {
      chat.ChatProxy.addCorpsMsg(chat.ChatProxy.getChatMsgData(msg));
      if (!this.isValid) return;
      // The player may have typed on meanwhile: only the message that was sent is removed.
      const { string } = this.editBox;
      if (string.startsWith(msg)) this.editBox.string = string.slice(msg.length).trimStart();
      this.updateMessages();
    });
  }

  onEditEndChatText() {
    awaitKeyboard(this.editBox);
  }

  onClickBtnHelp() {
    playClickSound();
    this.#asking.postReq(ServerMsg.corps_ask, '', (answer) => {
      updateData(answer);
      announceGuild();
      if (this.isValid) this.updateList();
    });
  }

  private init() {
    this.#isInit = true;
    this.scrollView.vertical = true;
    this.scrollView.viewport.opacity = 255;
    this.rebuild();
    this.messages.scrollToIndex(0);
  }

  private followRecord() {
    if (this.#isInit && Data.CorpsData.corpsMsgList !== this.#builtFrom) this.rebuild();
  }

  /** How often the player has said what stands in the box. Servers may cut off the blank that a phone adds at its end. */
  private timesSaidIn(messages: ChatMessage[] = []) {
    const text = this.editBox.string.trim();
    return messages.filter(({ uid, msg }) => isOwnId(uid) && msg.trim() === text).length;
  }

  private rebuild() {
    const { corpsMsgList } = Data.CorpsData;
    // A message whose answer was lost may have been said all the same. It would be sent again from the box.
    if (this.timesSaidIn(corpsMsgList) > this.timesSaidIn(this.#builtFrom ?? corpsMsgList)) this.editBox.string = '';
    this.#builtFrom = corpsMsgList;
    chat.ChatProxy.updateCorpsMsgList();
    this.updateList();
  }

  private updateList() {
    const requests = Data.CorpsData.corpsAskList ?? [];
    this.strip.active = requests.length > 0;
    this.strip.height = BAND + Math.max(0, requests.length - 1) * HELP_ROW.step;
    this.requests.setData(requests);
    this.updateMessages();
  }

  /** While there are few messages, one request for help shows above them, and the others lie above the view. */
  private updateMessages() {
    if (!this.#isInit) return;
    const { strip, messages, scrollView } = this;
    messages.top = strip.active ? strip.height : 0;
    const least = scrollView.viewport.height + Math.max(0, messages.top - BAND);
    messages.replaceAll([...chat.ChatMsgData.corpsChatList], least);
  }

  private showChestGoods(chest: EventPayloads['CORPS_CLICK_HELP_BOX_TIP']) {
    if ('rewards' in chest && fits(rewards, chest.rewards))
      this.goodsTip.show(chest.worldPos, rewardObjectToList(chest.rewards));
  }
}
