import { expect, test } from 'vitest';
import { encodeContent } from '#game/network/encoding';
import { Form } from './Form';
import { Refusal } from './Refusal';

test.each([
  ['type=special3+17&time=1', 'special3+17'],
  ['type=50%&time=1', '50%'],
  ['type=%ff%zz', '%ff%zz'],
  ['type=a=b', 'a=b'],
  ['type=%E9%87%91金', '金金'],
  [`type=${encodeContent('a&cnt=9 %2B+#?;/')}&time=1`, 'a&cnt=9 %2B+#?;/'],
])('reads %s', (text, value) => {
  expect(new Form(text).text('type')).toBe(value);
});

test('a raw field runs up to the last time stamp', () => {
  const form = new Form('event=shop&params={"url":"a?b=%20&time=3&event=x"}&time=5', 'params');
  expect([form.text('event'), form.json('params'), form.int('time')]).toEqual([
    'shop',
    { url: 'a?b=%20&time=3&event=x' },
    5,
  ]);
});

test.each(['', 'n=', 'n=-1', 'n=1.5', 'n=1e3', 'n=NaN', 'n=99999999999999999999', 'n=[1,-2]', 'n=[1,"2"]', 'n=[1,'])(
  'refuses "%s" as a count and as a list of counts',
  (text) => {
    expect(() => new Form(text).int('n')).toThrow(Refusal);
    expect(() => new Form(text).ints('n')).toThrow(Refusal);
  },
);

test.each<[string, (form: Form) => unknown, unknown, string[]]>([
  ['3', (form) => form.count('n'), 3, ['0', '10000']],
  ['2', (form) => form.oneOf('n', [1, 2]), 2, ['3', '02']],
  ['4', (form) => form.row('n', [{ id: 4 }], 'id'), { id: 4 }, ['5', '']],
  ['1', (form) => form.flag('n'), true, ['-1', 'yes']],
  ['😀😀', (form) => form.text('n', 2), '😀😀', ['abc']],
  ['[1,2]', (form) => form.distinctInts('n'), [1, 2], ['[1,1]']],
  ['{"1":5}', (form) => form.intMap('n'), { 1: 5 }, ['[5]', '{"1":-5}', '{"__proto__":5}', 'null']],
])('reads "%s" and refuses similar values that are wrong', (good, read, value, bad) => {
  expect(read(new Form(`n=${good}`))).toEqual(value);
  for (const text of bad) expect(() => read(new Form(`n=${text}`)), text).toThrow(Refusal);
});

test('millions of escapes are read', () => {
  expect(new Form(`n=${'%41'.repeat(5_000_000)}`).text('n').length).toBe(5_000_000);
});
