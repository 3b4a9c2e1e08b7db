/** Typing on the app's own keyboard, which shows the text above its keys. */
import type { OpenInput, TextInput } from '../core/host';
import { oneLine, wholeLetters } from '../text/letters';
import { device } from './device';

/** Not every app may say when a keyboard that the game closes has gone. */
const LONGEST_CLOSING_MS = 1000;

interface Field {
  take(text: string): void;
  /** `text` is what the app hands over when the keyboard has gone. One app replaces forbidden words only then. */
  end(text?: string): void;
}

/** The field that the player types into. */
let field: Field | undefined;
/** What remains to be done for a tap that closes the keyboard. It waits until the keyboard has gone. */
let tap: ((isAsSeen: boolean) => void) | undefined;

/** Must run before the game adds listeners of its own, which expect the text to be in its field already. */
export function initKeyboard() {
  device.onKeyboardInput(({ value }) => field?.take(value));
  device.onKeyboardComplete(({ value }) => field?.end(value));
}

export const isTapWaiting = () => tap !== undefined;

/** `act` waits for the field's last text, and hears whether the player has seen just that above the keys. */
export function endTyping(act?: typeof tap) {
  if (!field) return act?.(true);
  // A screen that opens while a tap waits closes the field, too.
  tap = act ?? tap;
  const { end } = field;
  setTimeout(() => end(), LONGEST_CLOSING_MS);
  device.hideKeyboard();
}

export function openInput({ value, maxLength, lineSpacing, onChange, onEnd }: TextInput): OpenInput {
  let typed = value;
  let taken = value;
  let isReporting = false;
  const own: Field = {
    take(text) {
      typed = text;
      isReporting = true;
      // The app's own limit may cut an emoji in half.
      onChange(wholeLetters(oneLine(text.replace(/[\ud800-\udfff]/gu, '')), maxLength));
      isReporting = false;
    },
    end(text = typed) {
      if (field !== own) return;
      field = undefined;
      const isSame = text === typed;
      if (!isSame) own.take(text);
      const isAsSeen = isSame && typed.length <= taken.length;
      const act = tap;
      tap = undefined;
      // After the game's own listeners, but before anything else that waits for the end.
      queueMicrotask(() => act?.(isAsSeen));
      onEnd();
    },
  };
  field = own;
  const multiple = lineSpacing !== undefined;
  const keys = { confirmHold: false, confirmType: 'done', keyboardType: 'text' } as const;
  device.showKeyboard({ defaultValue: value, maxLength, multiple, ...keys });
  return {
    show(text) {
      taken = text;
      // Whoever is composing a word would lose it if the keyboard got another text.
      if (isReporting || text === typed) return;
      typed = text;
      device.updateKeyboard?.({ value: text });
    },
    close: () => endTyping(),
  };
}
