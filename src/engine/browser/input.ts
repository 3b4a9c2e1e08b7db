/** Pointer, wheel and keyboard of the browser. */
import type { Point, Rect } from '../core/geometry';
import type { OpenInput, TextInput } from '../core/host';
import { wholeLetters } from '../text/letters';
import { clock } from '../time/clock';
import { isNear } from '../touch/TouchEvent';
import { touches } from '../touch/touches';
import { fromPage, openField, placement, toPage } from './page';

/** When the finger moved, by the game's clock. An event that came during a long frame is handled late. */
const timeOf = ({ timeStamp }: Event) => clock.now() - Math.max(0, performance.now() - timeStamp);

export function listenToPointer(canvas: HTMLCanvasElement) {
  const on = (type: 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel', act: (e: PointerEvent) => void) =>
    canvas.addEventListener(type, act);
  /** The pointer whose touch counts. */
  let finger: number | undefined;
  /** A finger that lay beside it, and where that was seen first after the one that counted had been lifted. */
  let other: { id: number; point: Point } | undefined;

  on('pointerdown', (event) => {
    if (event.button !== 0) return;
    // Keeps the mouse events that follow a touch from taking the focus off a field that the touch has opened.
    event.preventDefault();
    if (!event.isPrimary && !touches.giveWay(fromPage(event), timeOf(event))) return;
    finger = event.pointerId;
    canvas.setPointerCapture(finger);
    touches.start(fromPage(event), timeOf(event));
  });
  const hover = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.buttons) return;
    canvas.style.cursor = touches.hover(fromPage(event)) ? 'pointer' : '';
  };
  on('pointermove', (event) => {
    const [id, point, time] = [event.pointerId, fromPage(event), timeOf(event)];
    if (finger === undefined && event.pointerType === 'touch') {
      if (other?.id !== id) other = { id, point };
      // One that only rests there must not stop what the lifted finger has flung.
      if (!isNear(other.point, point)) {
        finger = id;
        touches.goOn(other.point, time);
      }
    }
    if (id === finger) touches.move(point, time);
    hover(event);
  });
  on('pointerup', (event) => {
    if (event.pointerId !== finger) return;
    // A word that is still being composed may be too long. The player sees what is left of it before a button uses it.
    const isCut = isTooLong();
    // Closes the field only now, not at the press: the phone's keyboard closes with it, and the game would move away
    // from under the finger.
    openField()?.blur();
    finger = undefined;
    if (isCut) touches.cancel();
    else touches.end(fromPage(event), timeOf(event));
    hover(event);
  });
  canvas.addEventListener('pointerleave', () => touches.hover());
  on('pointercancel', (event) => {
    if (event.pointerId !== finger) return;
    finger = undefined;
    touches.cancel();
  });
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // Two fingers that pinch on a touchpad are reported like this. The browser would zoom the page, and leave only a part
  // of the game in sight.
  window.addEventListener('wheel', (event) => event.ctrlKey && event.preventDefault(), { passive: false });
  const onWheel = (event: WheelEvent) => {
    if (event.ctrlKey) return;
    touches.wheel(fromPage(event), { x: event.deltaX / placement.scale, y: event.deltaY / placement.scale });
  };
  canvas.addEventListener('wheel', onWheel, { passive: true });
  window.addEventListener('blur', () => touches.cancel());
}

/** How much lower the game draws letters than the browser, as a share of the font size. */
const LOWER = 0.07;

/** Whether the open field holds more than the game has taken. */
let isTooLong = () => false;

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
    const { x: left, y: top } = toPage({ x, y: y + height - LOWER * fontSize });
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
    // The browser's own limit would cut emojis and accented letters in half.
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
    if (event.key === 'Enter' && event.keyCode !== 229) close();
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

/** Pasted line breaks and tabs become spaces: a field has one text, and control characters cannot be seen. */
const oneLine = (text: string) => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]/gu, ' ');
