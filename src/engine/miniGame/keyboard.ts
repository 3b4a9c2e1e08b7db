/** Typing on the app's own keyboard, which shows the text above its keys. */
import type { OpenInput, TextInput } from '../core/host';
import { oneLine, wholeLetters } from '../text/letters';
import { device } from './device';

let endOpen: (() => void) | undefined;

/** Ends the typing, if there is any. The keyboard stays if another field is opened with the same touch. */
export function endTyping() {
  if (!endOpen) return;
  endOpen();
  queueMicrotask(() => endOpen ?? device.hideKeyboard());
}

export function openInput({ value, maxLength, lineSpacing, onChange, onEnd }: TextInput): OpenInput {
  let shown = value;
  const take = (event: { value: string }) => {
    shown = event.value;
    onChange(wholeLetters(oneLine(shown), maxLength));
  };
  const end = () => {
    endOpen = undefined;
    device.offKeyboardInput(take);
    device.offKeyboardComplete(end);
    onEnd();
  };
  endOpen = end;
  const multiple = lineSpacing !== undefined;
  device.showKeyboard({ defaultValue: value, maxLength, multiple, confirmHold: false, confirmType: 'done' });
  device.onKeyboardInput(take);
  device.onKeyboardComplete(end);
  return {
    show(text) {
      if (text === shown) return;
      shown = text;
      device.updateKeyboard({ value: text });
    },
    close: endTyping,
  };
}
