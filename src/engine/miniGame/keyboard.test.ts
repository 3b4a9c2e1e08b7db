import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { TextInput } from '../core/host';
import type { Device } from './device';

/** What stands above the keys, if there is a keyboard. */
let shown: string | undefined;
let onInput = (_: { value: string }) => {};
let onComplete = (_: { value: string }) => {};

const phone = {
  showKeyboard({ defaultValue }) {
    shown = defaultValue;
  },
  updateKeyboard({ value }) {
    if (shown !== undefined) shown = value;
  },
  hideKeyboard: () => void setTimeout(leave, 200),
  onKeyboardInput(listener) {
    onInput = listener;
  },
  onKeyboardComplete(listener) {
    onComplete = listener;
  },
} satisfies Partial<Device>;

function leave() {
  const value = shown ?? '';
  shown = undefined;
  onComplete({ value });
}

function type(text: string) {
  shown = text;
  onInput({ value: text });
}

async function start() {
  vi.resetModules();
  const { endTyping, initKeyboard, openInput } = await import('./keyboard');
  initKeyboard();
  const open = (value: string, maxLength = 5) => {
    const field = { text: value, isOpen: true };
    const input = openInput({
      value,
      maxLength,
      onChange(text) {
        field.text = text;
        input.show(text);
      },
      onEnd() {
        field.isOpen = false;
      },
    } as TextInput);
    return Object.assign(field, { input });
  };
  /** Says whether the tap then does what it is for. */
  const tapElsewhere = async () => {
    const act = vi.fn();
    endTyping(act);
    expect(act).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(200);
    return act.mock.calls[0][0];
  };
  return { open, tapElsewhere };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('wx', phone);
  shown = undefined;
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('takes whole letters only, and leaves the keyboard the word that is being composed', async () => {
  const { open, tapElsewhere } = await start();
  const name = open('星');
  type('星yuan hao');
  expect([name.text, shown]).toEqual(['星yuan', '星yuan hao']);
  type('星垣\na\ud83d');
  expect(name.text).toBe('星垣 a');
  type('星垣好🐸🐸');
  expect(name.text).toBe('星垣好🐸');
  expect([await tapElsewhere(), name.isOpen]).toEqual([false, false]);
});

it('shows what the game puts into the field', async () => {
  const { open, tapElsewhere } = await start();
  const chat = open('');
  type('hello');
  chat.input.show('');
  expect(shown).toBe('');
  expect(await tapElsewhere()).toBe(true);
});

it('lets a tap that waits for the keyboard count, even if a screen that opens meanwhile closes the field', async () => {
  const { open, tapElsewhere } = await start();
  const { input } = open('hello');
  setTimeout(() => input.close(), 100);
  expect(await tapElsewhere()).toBe(true);
});

it('gives a second field that is tapped a keyboard of its own', async () => {
  const { open, tapElsewhere } = await start();
  const name = open('Ann');
  await tapElsewhere();
  const notice = open('Hi');
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown).toBe('Hi');
  type('Hi!');
  leave();
  expect([name.text, notice.text, notice.isOpen]).toEqual(['Ann', 'Hi!', false]);
});
