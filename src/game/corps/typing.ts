/** The guild's edit boxes: the cut of what is typed, and hosts whose keyboard hands the text over afterwards. */
import type { EditBox } from '#engine';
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
    box.string = text.slice(0, box.maxLength);
    onText?.();
  });
}
