import { expect, it } from 'vitest';
import * as own from './web';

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
