import { expect, it, vi } from 'vitest';
import * as own from './web';

const line = { onOpen: vi.fn(), onMessage() {}, onError() {}, onClose() {}, close: vi.fn() };
vi.mock('./device', () => ({ apps: {}, device: { connectSocket: () => line } }));

it.each(['', 'id=5&win=false&name=a+b%26c&empty=', 'con=[1,2]&text=%E6%98%9F'])(
  'reads the form "%s" as a web page does',
  (form) => {
    const [read, expected] = [new own.URLSearchParams(form), new URLSearchParams(form)];
    for (const name of ['id', 'win', 'name', 'empty', 'con', 'text', 'none']) {
      expect([read.get(name), read.has(name)]).toEqual([expected.get(name), expected.has(name)]);
    }
  },
);

it('turns texts into the same bytes as a web page does, and back', () => {
  const text = 'a%b 星垣 🐸\n';
  const bytes = new own.TextEncoder().encode(text);
  expect(bytes).toEqual(new TextEncoder().encode(text));
  expect(new own.TextDecoder().decode(bytes)).toBe(text);
  expect(() => new own.TextDecoder().decode(bytes.slice(0, 6))).toThrow();
});

it('copies records down to their last list', () => {
  const record = { id: 1, none: null, list: [{ a: [1, 2] }] };
  const copy = own.structuredClone(record);
  record.list[0].a.push(3);
  expect(copy).toEqual({ id: 1, none: null, list: [{ a: [1, 2] }] });
});

it('a socket that was closed while it was opening never opens', () => {
  const socket = new own.WebSocket('wss://game.test');
  socket.onopen = vi.fn();
  socket.close();
  line.close.mockClear();
  line.onOpen.mock.calls[0][0]();
  expect(line.close).toHaveBeenCalledOnce();
  expect(socket.onopen).not.toHaveBeenCalled();
});
