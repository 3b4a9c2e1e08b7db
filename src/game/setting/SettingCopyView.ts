/** The address of the customer service, or that of the official group of players. */
import type { Label, Node } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { platform } from '#game/platform/Platform';
import { copy } from './contact/copy';

/** The customer service, or the official group. */
type Contact = 'custom' | 'qq';

declare module '#game/module/ViewType' {
  interface ViewData {
    SettingCopyView: Contact;
  }
}

const WORDS = {
  custom: { title: 'HERO_BUFF_140', message: 'HERO_BUFF_131', address: 'HERO_BUFF_132' },
  qq: { title: 'HERO_BUFF_141', message: 'HERO_BUFF_133', address: 'HERO_BUFF_134' },
};
/** How much lower the message stands when there is no address below it. */
const MESSAGE_DROP = 40;

export class SettingCopyView extends ClosableView<Contact> {
  title!: Label;
  message!: Label;
  address!: Label;
  addressRow!: Node;
  copyBtn!: Node;
  gotoBtn!: Node;
  helper!: Node;
  jester!: Node;

  private get contact() {
    return String((this.data === 'custom' ? Data.envConf.kfqq : Data.envConf.qq) ?? '');
  }

  onOpen() {
    const words = WORDS[this.data];
    const isGroup = this.data === 'qq';
    i18nUtil.t(this.title, words.title);
    i18nUtil.t(this.message, words.message);
    i18nUtil.t(this.address, words.address, { 1: this.contact });
    this.addressRow.active = this.address.string !== '';
    if (!this.addressRow.active) this.message.node.y -= MESSAGE_DROP;
    this.gotoBtn.active = isGroup && Global.isTW;
    this.copyBtn.active = !this.gotoBtn.active;
    this.jester.active = isGroup;
    this.helper.active = !isGroup;
  }

  onClickBtnCopy() {
    playClickSound();
    copy(this.contact);
  }

  onClickGoto() {
    playClickSound();
    const address = String((['zh', 'tw'].includes(Global.language) ? Data.envConf.qq : Data.envConf.qq1) ?? '');
    // Only web addresses are opened: this one comes from the server, and other kinds could run code.
    if (/^https?:\/\//i.test(address)) platform.openPage?.(address);
  }
}
