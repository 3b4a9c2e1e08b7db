/** Typing on the app's own keyboard, which shows the text above its keys. */
import type { OpenInput, TextInput } from '../core/host';
import { oneLine, wholeLetters } from '../text/letters';
import { device } from './device';

export function openInput({ value, maxLength, lineSpacing, onChange, onEnd }: TextInput): OpenInput {
  let shown = value;
  const take = (event: { value: string }) => {
    shown = event.value;
    onChange(wholeLetters(oneLine(shown), maxLength));
  };
  const end = () => {
    device.offKeyboardInput(take);
    device.offKeyboardComplete(end);
    onEnd();
  };
  device.onKeyboardInput(take);
  device.onKeyboardComplete(end);
  const multiple = lineSpacing !== undefined;
  device.showKeyboard({ defaultValue: value, maxLength, multiple, confirmHold: false, confirmType: 'done' });
  return {
    show(text) {
      if (text === shown) return;
      shown = text;
      device.updateKeyboard({ value: text });
    },
    close: () => device.hideKeyboard(),
  };
}
