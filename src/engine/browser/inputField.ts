/** The browser's input field, which lies over an edit box while the player types. */
import type { Rect } from '../core/geometry';
import type { OpenInput, TextInput } from '../core/host';
import { placement, toWindow } from '../core/placement';
import { oneLine, wholeLetters } from '../text/letters';
import { openField } from './page';

/** How much lower the game draws letters than the browser, as a share of the font size. */
const LOWER = 0.07;

/** Whether the open field shows more than the game has taken. */
let isTooLong = () => false;

/**
 * Says whether letters were cut off that the field has shown until now: it allows too many while a word is being composed.
 * The player then has to see what is left before a button uses it.
 */
export function closeField() {
  const wasCut = isTooLong();
  openField()?.blur();
  return { wasCut };
}

export function openInput(input: TextInput): OpenInput {
  const { value, maxLength, lineSpacing, font, color, align, onChange, onEnd } = input;
  const field = document.createElement(lineSpacing ? 'textarea' : 'input');
  Object.assign(field, { value, spellcheck: false, autocomplete: 'off', enterKeyHint: 'done' });
  Object.assign(field.style, {
    position: 'fixed',
    fontFamily: font,
    lineHeight: lineSpacing,
    color,
    textAlign: align,
    background: 'none',
    border: '0',
    outline: '0',
    padding: '0',
    resize: 'none',
  });
  const place = ({ x, y, width, height }: Rect, fontSize: number) => {
    const { x: left, y: top } = toWindow({ x, y: y + height - LOWER * fontSize });
    const sizes = { width, height, 'font-size': fontSize };
    for (const [name, length] of Object.entries({ left, top })) field.style.setProperty(name, `${length}px`);
    for (const [name, size] of Object.entries(sizes)) field.style.setProperty(name, `${size * placement.scale}px`);
  };
  place(input.box, input.fontSize);

  let isOpen = true;
  const close = () => {
    if (!isOpen) return;
    isOpen = false;
    field.remove();
    onEnd();
  };
  const write = (text: string, caret = field.selectionEnd) => {
    if (text === field.value) return;
    field.value = text;
    field.setSelectionRange(caret, caret);
  };

  /** A word is being composed: until its end the field must keep what it holds, even if that is too long. */
  let isComposing = false;
  /** How many letters the game has removed at the start since then. */
  let dropped = 0;
  let isReporting = false;
  let taken = value;
  isTooLong = () => isOpen && field.value.length - dropped > taken.length;
  const take = (event: Event) => {
    if (!isOpen) return;
    isComposing = event instanceof InputEvent && event.isComposing;
    const caret = Math.max(dropped, field.selectionEnd ?? field.value.length);
    const rest = oneLine(field.value.slice(caret));
    // What has just been typed gives way, as with the browser's own limit, which cuts emojis and accented letters in half.
    const typed = wholeLetters(oneLine(field.value.slice(dropped, caret)), maxLength - rest.length);
    if (!isComposing) {
      dropped = 0;
      write(typed + rest, typed.length);
    }
    isReporting = true;
    onChange(typed + rest);
    isReporting = false;
  };
  field.addEventListener('input', take);
  // The end of a composition sends no input event, and Android's keyboards compose every word.
  field.addEventListener('compositionend', take);
  field.onkeydown = (event) => {
    // The return key that confirms a composition has this code, also in Safari, which reports it only after the end. That
    // of Android's keyboards ends the typing, though they are still composing the last word.
    if (event.keyCode === 229 || !['Enter', 'Escape'].includes(event.key)) return;
    // The Escape key would also close the screen.
    event.preventDefault();
    field.blur();
  };
  field.addEventListener('blur', close);
  document.body.append(field);
  field.focus();
  const show = (text: string) => {
    taken = text;
    if (!isComposing) write(text);
    else if (!isReporting && field.value.endsWith(text)) dropped = field.value.length - text.length;
  };
  return { show, place, close };
}
