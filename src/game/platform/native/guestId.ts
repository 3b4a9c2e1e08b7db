/** The id of a guest account. It is the account's only key, so nobody must be able to guess it. */
import { clock, storage } from '#engine';

const STORAGE_KEY = 'randomUser';
const RANDOM_LENGTH = 12;
const LETTERS_AND_DIGITS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789';

/** The stored id; without one `proposal`, or a new id, is stored first. */
export function guestId(proposal?: string) {
  const id = storage.get(STORAGE_KEY) || proposal || `${Math.floor(clock.now())}${generateRamStr(RANDOM_LENGTH)}`;
  storage.set(STORAGE_KEY, id);
  return id;
}

/** Characters drawn evenly from the cryptographic random source. */
export function generateRamStr(length: number, alphabet = LETTERS_AND_DIGITS) {
  // Draws beyond the last whole round of the alphabet would favour its first characters.
  const limit = 2 ** 32 - (2 ** 32 % alphabet.length);
  let text = '';
  while (text.length < length) {
    const [draw] = crypto.getRandomValues(new Uint32Array(1));
    if (draw < limit) text += alphabet[draw % alphabet.length];
  }
  return text;
}
