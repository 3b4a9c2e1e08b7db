import { beforeEach, expect, it } from 'vitest';
import { clock } from '#engine';
import { i18n } from './i18n';
import { formatNum, formatShowStarCnt, intToRoman, showPropReal, toDecimal2 } from './numberFormat';
import { autoFormatTime, formatTime, formatTimeUnit, timeAgo, timeToHM } from './timeFormat';

const DAY_MS = 86_400_000;

beforeEach(() => i18n.init('en'));

it('shortens counts without ever showing more than there is', () => {
  expect([12.5, 99_999, 100_000, 9_999_999, 10_000_000].map(formatNum)).toEqual([
    '12.5',
    '99999',
    '100k',
    '9999k',
    '10M',
  ]);
});

it('cuts decimals down, but does not lose a hundredth to floating point', () => {
  expect([2.349, -1.234, 0.29, 1.15].map(toDecimal2)).toEqual([2.34, -1.24, 0.29, 1.15]);
});

it('writes attributes by their kind, stars by their tier and rounds as numerals', () => {
  expect([showPropReal(3.5, 1), showPropReal(0.125, 2), showPropReal(1.5, 3)]).toEqual(['4', '12.50%', '1.50']);
  expect([0, 5, 6, 15, 16, 21].map(formatShowStarCnt)).toEqual([-1, 4, 0, 4, 0, 5]);
  expect([1994, 0].map(intToRoman)).toEqual(['MCMXCIV', '']);
});

it.each([
  [() => formatTime(-5), '00:00'],
  [() => formatTime(3_725_000), '02:05'],
  [() => formatTime(90_061_000, true), '1D01:01:01'],
  [() => formatTime(90_061_000, true, false), '25:01:01'],
  [() => formatTimeUnit(3_541_000), '1h 0m'],
  [() => formatTimeUnit(2 * DAY_MS - 1000), '2 day(s) 0 hour(s)'],
  [() => formatTimeUnit(DAY_MS + 1000), '1 day(s) 1 hour(s)'],
  [() => formatTimeUnit(DAY_MS + 61_000, true), '1d 0h 2m'],
  [() => i18n.t('christma_68', timeToHM(DAY_MS + 20 * 60_000)), '1d 01h'],
  [() => autoFormatTime(59), '0m59s'],
  [() => autoFormatTime(93_700), '1d2h'],
  [() => timeAgo(Math.floor(clock.now() / 1000)), 'Just now'],
  [() => timeAgo(clock.now() - 90 * 60_000), '1h ago'],
])('writes a time as $1', (write, text) => {
  expect(write()).toBe(text);
});
