/** For the guild's edit boxes: cuts long texts, and takes the text from hosts that have a keyboard of their own. */
import { type EditBox, wholeLetters } from '#engine';
import { ReplaceCharEx } from '#game/common/utils/textWidth';
import { platform } from '#game/platform/Platform';

/** Cuts the text of a box to a width, in which a Chinese character counts as two. */
export function limitText(width: number, box: EditBox) {
  box.string = ReplaceCharEx(box.string, width, '');
}

/** Called when editing ends. `onText` runs when the host's keyboard has handed over its text. */
export function awaitKeyboard(box: EditBox, onText?: () => void) {
  platform.setInputCallback?.((text) => {
    if (!box.isValid) return;
    box.string = wholeLetters(text, box.maxLength);
    onText?.();
  });
}
