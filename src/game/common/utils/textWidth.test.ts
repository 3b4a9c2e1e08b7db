import { expect, it } from 'vitest';
import { ReplaceCharEx } from './textWidth';

it.each([
  ['abcdefghijklmn', 'abcdefghijklmn'],
  ['abcdefghijklmnop', 'abcdefghijklm...'],
  ['一二三四五六七八', '一二三四五六七...'],
  ['abcdefghijkl😀😀😀', 'abcdefghijkl😀...'],
  ['abcdefghijk👨‍👩‍👧‍👦', 'abcdefghijk...'],
])('the name %s is shortened to a width of 14', (name, shown) => {
  expect(ReplaceCharEx(name, 14, '...')).toBe(shown);
});
