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
