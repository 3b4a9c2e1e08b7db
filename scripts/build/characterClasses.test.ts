import { parseAst } from 'vite';
import { expect, test } from 'vitest';
import { withoutCharacterClasses } from './characterClasses';

test('expressions that name no classes of characters find the same letters', () => {
  const code = String.raw`[/\p{RI}{2}|\P{M}[\p{M}\u200d]*/gu, /[^\p{L}\p{P}]/gu]`;
  const plain = withoutCharacterClasses(code, parseAst(code));
  expect(plain).not.toMatch(/\\p/i);
  const found = [code, plain].map((text) => {
    const expressions: RegExp[] = new Function(`return ${text}`)();
    return expressions.map((expression) => '🇨🇳e\u0301, 👨‍👩‍👧 星!'.match(expression));
  });
  expect(found[1]).toEqual(found[0]);
});
