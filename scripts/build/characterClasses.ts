/** Writes out which characters a regular expression means by `\p{…}`. */
import type { ESTree } from 'vite';

/** All characters in their order, once they are needed. */
let all = '';

const escaped = (character = '') => `\\u{${character.codePointAt(0)?.toString(16)}}`;

/** The characters of a class such as `\p{L}`, as ranges that can stand between brackets. */
function rangesOf(name: string) {
  all ||= Array.from({ length: 0x110000 }, (_, code) => String.fromCodePoint(code)).join('');
  const runs = all.match(new RegExp(`${name}+`, 'gu')) ?? [];
  return runs.map((run) => `${escaped(run)}-${escaped([...run].at(-1))}`).join('');
}

const CLASS = /\\p\{\w+\}/gi;

const writeOut = (pattern: string) =>
  pattern.replace(/\[(?:\\.|[^\]\\])*\]|\\p\{\w+\}/gi, (part) =>
    part.startsWith('[') ? part.replace(CLASS, rangesOf) : `[${rangesOf(part)}]`,
  );

type Expression = ESTree.RegExpLiteral;

function expressionsIn(node: unknown): Expression[] {
  if (typeof node !== 'object' || node === null) return [];
  return 'regex' in node ? [node as Expression] : Object.values(node).flatMap(expressionsIn);
}

export function withoutCharacterClasses(code: string, program: ESTree.Program) {
  let result = code;
  for (const { start, end, regex } of expressionsIn(program).reverse()) {
    result = `${result.slice(0, start)}/${writeOut(regex.pattern)}/${regex.flags}${result.slice(end)}`;
  }
  return result;
}
