/** Cuts the local server's answers and tables down to what `docs/other-servers.md` lists for any other server. */
import { readFileSync } from 'node:fs';
import { configFile } from '#config/index';
import { isRecord } from '#game/data/shapes';

/** The fields that stay; `true` keeps a value as it is. */
type Tree = true | { [field: string]: Tree };

const groups: Record<string, object> = {};
const blocks = readFileSync('docs/other-servers.md', 'utf8')
  .split('```\n')
  .filter((_, index) => index % 2 === 1);
const [, ANSWERS, WITHOUT_FIELDS, RECORDS, TABLES] = blocks.map(listOf);

/** Reads one of the document's lists. A long line goes on in the next one, which begins with two blanks. */
function listOf(block: string): Record<string, Tree> {
  const list: Record<string, Tree> = {};
  for (const line of block.replaceAll('\n  ', ' ').trim().split('\n')) {
    const [names, fields] = line.split(': ');
    const tree = fields ? treeOf(fields.match(/[()]|[^\s()]+/g) ?? []) : true;
    for (const name of names.split(', ')) {
      list[name] = tree;
      if (name.startsWith('@')) groups[name] = Object(tree);
    }
  }
  return list;
}

/** Reads a tree of fields from the list of words, up to the bracket that closes it, and removes those words. */
function treeOf(words: string[]): Tree {
  const tree: Tree = {};
  for (let name = words.shift(); name && name !== ')'; name = words.shift()) {
    if (name.startsWith('@')) Object.assign(tree, groups[name]);
    else if (words[0] === '(') {
      words.shift();
      tree[name] = treeOf(words);
    } else tree[name] = true;
  }
  return tree;
}

const isEmpty = (value: unknown) => !value || (typeof value === 'object' && Object.keys(value).length === 0);

function cut(value: unknown, tree: Tree): unknown {
  if (Array.isArray(value)) return value.map((entry) => cut(entry, tree));
  if (tree === true || !isRecord(value)) return value;
  const kept = Object.entries(value).flatMap(([key, part]) => {
    const spare = tree[`${key}?`];
    const parts = tree[key] ?? spare ?? tree['*'];
    return parts && !(spare && isEmpty(part)) ? [[key, cut(part, parts)]] : [];
  });
  return Object.fromEntries(kept);
}

/** Whether a server may leave out the value at this place in an answer, such as "heroes.0.dot". */
export function isSpare(answer: string, place: string): boolean {
  let tree: Tree = { ...RECORDS, ...Object(ANSWERS[answer]) };
  return place.split('.').some((name) => {
    const fields = Object(tree);
    // The entries of a list have its fields.
    tree = fields[name] ?? fields['*'] ?? tree;
    return `${name}?` in fields;
  });
}

export const cutRecords = (records: object) => cut(records, RECORDS) as Record<string, unknown>;

export function cutAnswer(path: string, data: unknown): object {
  const own = ANSWERS[path] ?? WITHOUT_FIELDS[path];
  if (!own) throw new Error(`docs/other-servers.md does not list ${path}`);
  // Changes that other requests or time have made stand under `due`. Other servers send them in some way, too.
  const due = isRecord(data) && isRecord(data.due) ? { due: cutRecords(data.due) } : {};
  return { ...Object(cut(data, { ...RECORDS, ...Object(own) })), ...due };
}

export function cutTables(): typeof configFile {
  const tables = Object.entries(structuredClone(configFile)).map(([key, table]) => {
    // Another server has the rows of one festival only.
    const rows = Array.isArray(table) ? table.filter((row) => Object(row).theme !== 'snow') : table;
    return [key, cut(rows, TABLES[key] ?? {})];
  });
  return Object.fromEntries(tables) as typeof configFile;
}
