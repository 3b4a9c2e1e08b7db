/** Typing on the app's own keyboard, which shows the text above its keys. */
import type { OpenInput, TextInput } from '../core/host';
import { oneLine, wholeLetters } from '../text/letters';
import { device } from './device';

/** A keyboard that the game closes takes a moment to go, and not every app may say when it has gone. */
const LONGEST_CLOSING_MS = 500;

/** The field that the player types into. */
interface Field {
  /** Not yet while the keyboard of the field before is still going. */
  hasKeyboard: boolean;
  /** Whether the keyboard shows more than the game has taken. */
  isTooLong(): boolean;
  take(text: string): void;
  end(): void;
}

let field: Field | undefined;
let closed = Promise.resolve();
let noteClosed = () => {};

/** Must run before the game adds listeners of its own, which expect the text to be in its field already. */
export function initKeyboard() {
  device.onKeyboardInput(({ value }) => field?.hasKeyboard && field.take(value));
  device.onKeyboardComplete(() => {
    noteClosed();
    if (field?.hasKeyboard) field.end();
  });
}

/** Says whether letters were cut off that the player still sees above the keys. */
export function endTyping() {
  const wasCut = field?.isTooLong() ?? false;
  if (field) {
    field.end();
    closed = new Promise((resolve) => {
      noteClosed = resolve;
      setTimeout(resolve, LONGEST_CLOSING_MS);
    });
    device.hideKeyboard();
  }
  return { wasCut };
}

export function openInput({ value, maxLength, lineSpacing, onChange, onEnd }: TextInput): OpenInput {
  let typed = value;
  let taken = value;
  let isReporting = false;
  const own: Field = {
    hasKeyboard: false,
    isTooLong: () => typed.length > taken.length,
    take(text) {
      typed = text;
      isReporting = true;
      // The app's own limit may cut an emoji in half.
      onChange(wholeLetters(oneLine(text.replace(/[\ud800-\udfff]/gu, '')), maxLength));
      isReporting = false;
    },
    end() {
      field = undefined;
      onEnd();
    },
  };
  field = own;
  void closed.then(() => {
    if (field !== own) return;
    own.hasKeyboard = true;
    const multiple = lineSpacing !== undefined;
    const keys = { confirmHold: false, confirmType: 'done', keyboardType: 'text' } as const;
    device.showKeyboard({ defaultValue: typed, maxLength, multiple, ...keys });
  });
  return {
    show(text) {
      taken = text;
      // Whoever is composing a word would lose it if the keyboard got another text.
      if (isReporting || text === typed) return;
      typed = text;
      device.updateKeyboard?.({ value: text });
    },
    close: endTyping,
  };
}
