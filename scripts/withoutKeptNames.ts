/** Takes names that stay unused on purpose out of the report on unused code. `knip.json` names this file. */
import { parse } from 'node:path';
import type { Preprocessor } from 'knip';
import { kept, namesOf } from './idleNames.ts';

/** Exports that are found by the place of their module, or by a tool. */
const FOUND = `default bundles fightMode habit handlers keeper openHandlers tables
  serve wantedPort jsx jsxs jsxDEV Fragment`.split(/\s+/);
const names = new Set([...FOUND, ...namesOf(kept)]);

const withoutKeptNames: Preprocessor = (report) => {
  for (const kind of ['files', 'exports', 'types'] as const) {
    for (const finds of Object.values(report.issues[kind])) {
      for (const [key, { symbol }] of Object.entries(finds)) {
        if (!names.has(parse(symbol).name)) continue;
        delete finds[key];
        report.counters[kind]--;
      }
    }
  }
  return report;
};

export default withoutKeptNames;
