/** Prepares what travels to the game server: the cipher under this build's keys, and the escaping of form values. */
import { type FormFields, formatJson } from '#game/data/formatJson';
import { setting } from '#game/data/settings';

const ESCAPES: Record<string, string> = {
  '%': '%25',
  '+': '%2B',
  '/': '%2F',
  '?': '%3F',
  '#': '%23',
  '&': '%26',
  '=': '%3d',
  ';': '%3b',
};

let cipher: typeof import('./cipher') | undefined;

/** Must be called before the first enciphered request. Without encryption the cipher is never fetched. */
export async function loadCipher() {
  cipher ??= await import('./cipher');
}

export function Encrypt(value: unknown): string {
  const { sealRequest, keys } = keyedCipher();
  return sealRequest(value, keys);
}

/** Throws when the text is not an answer under this build's keys. */
export function Decrypt(text: string): string {
  const { openAnswer, keys } = keyedCipher();
  return openAnswer(text, keys);
}

/** Escapes what would break a form field or a header. Every text that a player typed goes through here. */
export function encodeContent<T>(value: T): T {
  return typeof value === 'string' ? (value.replace(/[%+/?#&=;]/g, (sign) => ESCAPES[sign]) as T) : value;
}

/** A request body with all its values escaped. */
export function escapedForm(fields: FormFields): string {
  return formatJson(Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, encodeContent(value)])));
}

function keyedCipher() {
  if (!cipher) throw new Error('The cipher has not been loaded.');
  return { ...cipher, keys: cipher.cipherKeys(setting('CIPHER_KEY'), setting('CIPHER_IV')) };
}
