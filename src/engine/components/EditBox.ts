/** Text that the player types. While it is edited, a real input field lies over the node. */
import { Component } from '../core/Component';
import { host, type OpenInput } from '../core/host';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';
import { callHandler, checkHandler, type Handler } from '../prefab/handlers';
import { fonts } from '../text/fonts';
import type { Label } from './Label';

export class EditBox extends Component {
  /** Shows the text while nobody types, and gives the input field its look. */
  label!: Label;
  /** Shown while there is no text. */
  placeholder?: Node;
  string = '';
  maxLength = 20;
  /** The input field takes the place of the label, which has to wrap too. The return key still ends the editing. */
  multiline = false;
  /** Free room between the node's sides, left and right, and an input field of one line. */
  padding = [0, 0];
  /** May set `string` to correct what was typed. */
  changed?: Handler<EditBox>;
  ended?: Handler<EditBox>;

  /** The field that is open, in whichever box. */
  private static openInput?: OpenInput;
  private static waiting: (() => void)[] = [];
  #input?: OpenInput;

  /** Closes the input field, if one is open, and keeps its text. The field would lie over a screen that opens. */
  static endTyping() {
    EditBox.openInput?.close();
  }

  static get isTyping() {
    return EditBox.openInput !== undefined;
  }

  /** Calls back once the input field has closed, and the tap that closed it has done what it was for. */
  static afterTyping(act: () => void) {
    EditBox.waiting.push(act);
  }

  override onAttach() {
    for (const handler of [this.changed, this.ended]) checkHandler(handler);
    watch<EditBox>(this, ['string', 'label', 'placeholder'], () => this.refresh());
    this.refresh();
  }

  override onEnable() {
    this.node.on('touchend', this.focus, this);
  }

  override onDisable() {
    this.node.off('touchend', this.focus, this);
    this.#input?.close();
  }

  /** Keeps the input field on the node, whose dialog may still be popping in, and its letters as large as the label's. */
  override lateUpdate() {
    this.#input?.place?.(this.inputBox, this.label.shownSize);
  }

  private get inputBox() {
    if (this.multiline) return this.label.node.worldBox;
    const box = this.node.worldBox;
    const [left, right] = this.padding;
    return { ...box, x: box.x + left, width: box.width - left - right };
  }

  private focus() {
    if (this.#input) return;
    const { font, bold, shownSize, color, align, lineSpacing } = this.label;
    this.#input = host().openInput({
      box: this.inputBox,
      value: this.string,
      maxLength: this.maxLength,
      lineSpacing: this.multiline ? lineSpacing : undefined,
      font: fonts.family(bold ? 'strong' : font),
      fontSize: shownSize,
      color,
      align,
      onChange: (value) => {
        this.string = value;
        callHandler(this.changed, this.node, this);
        this.#input?.show(this.string);
      },
      onEnd: () => {
        this.#input = EditBox.openInput = undefined;
        for (const act of EditBox.waiting.splice(0)) queueMicrotask(act);
        if (!this.isValid) return;
        this.refresh();
        callHandler(this.ended, this.node, this);
      },
    });
    EditBox.openInput = this.#input;
    this.refresh();
  }

  private refresh() {
    if (!this.label) return;
    this.label.string = this.string;
    this.label.node.opacity = this.#input?.place ? 0 : 255;
    this.#input?.show(this.string);
    if (this.placeholder) this.placeholder.active = this.string === '';
  }
}
