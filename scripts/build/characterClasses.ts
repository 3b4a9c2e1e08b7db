/** Writes out which characters a regular expression means by `\p{…}`. */
import type { ESTree } from 'vite';

const LAST_CHARACTER = 0x10ffff;

/** The characters of a class such as `\p{L}`, as ranges that can stand between brackets. */
function rangesOf(name: string) {
  const isMember = new RegExp(name, 'u');
  let ranges = '';
  let start: number | undefined;
  for (let code = 0; code <= LAST_CHARACTER + 1; code++) {
    const isIn = code <= LAST_CHARACTER && isMember.test(String.fromCodePoint(code));
    if (isIn) start ??= code;
    else if (start !== undefined) {
      ranges += `\\u{${start.toString(16)}}-\\u{${(code - 1).toString(16)}}`;
      start = undefined;
    }
  }
  return ranges;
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
