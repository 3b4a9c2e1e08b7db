/** Prepares what travels to the game server: the cipher under this build's keys, and the escaping of form values. */
import { setting } from '#game/data/settings';
import { cipherKeys, openAnswer, sealRequest } from './cipher';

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

export function Encrypt(value: unknown): string {
  return sealRequest(value, buildKeys());
}

/** Throws when the text is not an answer under this build's keys. */
export function Decrypt(text: string): string {
  return openAnswer(text, buildKeys());
}

/** Escapes what would break a form field or a header. Every text that a player typed goes through here. */
export function encodeContent<T>(value: T): T {
  return typeof value === 'string' ? (value.replace(/[%+/?#&=;]/g, (sign) => ESCAPES[sign]) as T) : value;
}

function buildKeys() {
  return cipherKeys(setting('CIPHER_KEY'), setting('CIPHER_IV'));
}
