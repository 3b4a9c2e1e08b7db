import { createCipheriv, createDecipheriv } from 'node:crypto';
import { expect, test } from 'vitest';
import { openAnswer, sealRequest } from './cipher';
import { Encrypt, encodeContent, loadCipher } from './encoding';

const keys = { key: '0123456789abcdef', iv: 'fedcba9876543210' };

function referenceAnswer(plain: string | Buffer) {
  const cipher = createCipheriv('aes-128-cbc', keys.key, keys.iv);
  return Buffer.concat([cipher.update(plain), cipher.final()]).toString('base64');
}

test.each(['', 'fourteen=chars', 'name="勇者"\n&time=1'])('a standard cipher reads the request %j', (form) => {
  const sealed = sealRequest(form, keys);
  const cipher = createDecipheriv('aes-128-cbc', keys.key, keys.iv);
  expect(sealed).toMatch(/^[\w-]+$/);
  expect(Buffer.concat([cipher.update(sealed, 'base64url'), cipher.final()]).toString()).toBe(JSON.stringify(form));
});

test('an answer is read whole or not at all', () => {
  const text = JSON.stringify({ errmsg: '金币不足'.repeat(20) });
  const sealed = referenceAnswer(text);
  expect(openAnswer(`${sealed}=\n`, keys)).toBe(text);
  const urlSafe = Buffer.from(sealed, 'base64').toString('base64url');
  for (const broken of [urlSafe, sealed.slice(0, 64), sealed.slice(0, 60), referenceAnswer(Buffer.of(0xff))]) {
    expect(() => openAnswer(broken, keys)).toThrow();
  }
});

test('without keys, encrypting fails instead of giving plain text', async () => {
  await loadCipher();
  expect(() => Encrypt('a=1')).toThrow('VITE_CIPHER_KEY');
});

test.each([
  ['a+b/c=d', 'a%2Bb%2Fc%3dd'],
  ['x?y#z&w;v', 'x%3Fy%23z%26w%3bv'],
  ['%2B "é"', '%252B "é"'],
  [7, 7],
])('a form field is escaped: %j', (value, escaped) => {
  expect(encodeContent(value)).toBe(escaped);
});
