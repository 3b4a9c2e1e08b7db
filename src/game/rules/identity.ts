/** The checks of a legal name and of a national identity number (GB 11643-1999). */
import { setting } from '#game/data/settings';

export enum NumberStatus {
  NotNumber,
  Minor,
  Adult,
}

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const CHECK_CHARACTERS = '10X98765432';
const ADULT_AGE = 18;
/** A code that is accepted like an adult's number. */
const ADULT_CODE = setting('ADULT_CODE', '73859041');

export const isNameVerified = (name: string) => /^[\u4e00-\u9fa5]{2,25}$/.test(name);

/** Who was born on 29 February comes of age on 1 March. */
export function isNumberVerified(number: string, now: number): NumberStatus {
  if (number === ADULT_CODE) return NumberStatus.Adult;
  const fields = /^\d{6}(\d{4})(\d\d)(\d\d)\d{3}[\dX]$/.exec(number);
  if (!fields) return NumberStatus.NotNumber;
  const sum = WEIGHTS.reduce((total, weight, index) => total + weight * Number(number[index]), 0);
  if (CHECK_CHARACTERS[sum % 11] !== number[17]) return NumberStatus.NotNumber;

  const [year, month, day] = fields.slice(1).map(Number);
  const birth = new Date(year, month - 1, day);
  const isRealDay = birth.getFullYear() === year && birth.getMonth() === month - 1;
  if (!isRealDay || birth.getTime() > now) return NumberStatus.NotNumber;
  return new Date(year + ADULT_AGE, month - 1, day).getTime() <= now ? NumberStatus.Adult : NumberStatus.Minor;
}
