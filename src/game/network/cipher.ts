/** The cipher of requests and answers (AES-128-CBC), for both ends of the line. Only TLS really protects them. */
import { cbc } from '@noble/ciphers/aes.js';
import { base64, base64urlnopad } from '@scure/base';

/** Sixteen ASCII characters each. */
export interface CipherKeys {
  key: string;
  iv: string;
}

const bytesOf = (text: string) => new TextEncoder().encode(text);
const textOf = (bytes: Uint8Array) => new TextDecoder('utf-8', { fatal: true }).decode(bytes);
const aes = ({ key, iv }: CipherKeys) => cbc(bytesOf(key), bytesOf(iv));

/** The keys from the two settings. Throws when either is missing or of another length. */
export function cipherKeys(key = '', iv = ''): CipherKeys {
  if ([key, iv].every((text) => /^[ -~]{16}$/.test(text))) return { key, iv };
  throw new Error('The cipher needs VITE_CIPHER_KEY and VITE_CIPHER_IV, 16 characters each.');
}

export function sealRequest(value: unknown, keys: CipherKeys): string {
  return base64urlnopad.encode(aes(keys).encrypt(bytesOf(JSON.stringify(value))));
}

/** The JSON text that `sealRequest` enciphered. Throws on anything else. */
export function openRequest(sealed: string, keys: CipherKeys): string {
  return textOf(aes(keys).decrypt(base64urlnopad.decode(sealed)));
}

export function sealAnswer(value: unknown, keys: CipherKeys): string {
  return base64.encode(aes(keys).encrypt(bytesOf(JSON.stringify(value))));
}

/** The JSON text that `sealAnswer` enciphered. Throws on anything else. */
export function openAnswer(sealed: string, keys: CipherKeys): string {
  const [data] = sealed.split('=');
  const padded = data.padEnd(Math.ceil(data.length / 4) * 4, '=');
  return textOf(aes(keys).decrypt(base64.decode(padded)));
}
