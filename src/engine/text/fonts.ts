/** The font files that each typeface uses in the current language. */
import { catalogue, lookUp } from '../assets/catalogue';
import { ASK_AGAIN_SECONDS, LoadCache } from '../assets/loading';
import type { FontEntry } from '../assets/manifest';
import { warnOnce } from '../core/errors';
import { host } from '../core/host';

export type Typeface = 'title' | 'text' | 'strong';

/** How far the baseline lies under the middle of a line, as a share of the font size. */
export const BASELINE: Record<Typeface, number> = { title: 0.355, text: 0.32, strong: 0.32 };

const files = new LoadCache((key) => host().addFont(...(JSON.parse(key) as [family: string, file: string])));
const keyOf = ({ family, file }: FontEntry) => JSON.stringify([family, file]);
let wanted = '';
let inUse: Record<string, FontEntry[]> = {};
/** The CSS list of loaded families for each typeface. Each word that is measured asks for it, so it is kept. */
let families: Record<string, string> = {};
/** The font files in use that have not been loaded yet, and a pattern for the characters in them. */
let late: { entries: FontEntry[]; signs: RegExp } | undefined;
let nextAttempt = 0;

const loadAll = (entries: FontEntry[]) => Promise.all(entries.map((entry) => files.load(keyOf(entry))));

export const fonts = {
  /** Rises with every change, so that a label can tell that its measures are old. */
  version: 0,
  onChange: () => {},

  async load(name: string) {
    wanted = name;
    const set = (await lookUp(() => catalogue.fonts[name])) ?? {};
    const entries = Object.values(set).flat();
    // In tests nothing is drawn, but texts are measured, which must not depend on the fonts that have come so far.
    const held = host().draws ? entries.filter(({ lateSigns }) => lateSigns !== undefined) : [];
    await loadAll(entries.filter((entry) => !held.includes(entry)));
    if (wanted !== name || inUse === set) return;
    inUse = set;
    const signs = new RegExp(`[${held.map(({ lateSigns }) => lateSigns).join('')}]`, 'u');
    late = held.length > 0 ? { entries: held, signs } : undefined;
    changed();
  },

  async loadLate() {
    const asked = late;
    if (!asked) return;
    await loadAll(asked.entries);
    if (late !== asked) return;
    late = undefined;
    changed();
  },

  /** Fetches the files that this text needs. Until they come, its characters are drawn with the device's fonts. */
  want(text: string) {
    if (!late?.signs.test(text) || performance.now() < nextAttempt) return;
    nextAttempt = performance.now() + ASK_AGAIN_SECONDS * 1000;
    fonts.loadLate().catch((error) => warnOnce(`Some signs did not load: ${error}`));
  },

  /** The typeface as a CSS list of font families. */
  family: (typeface: Typeface) => families[typeface] ?? 'sans-serif',
};

function changed() {
  nextAttempt = 0;
  families = Object.fromEntries(Object.entries(inUse).map(([typeface, entries]) => [typeface, cssList(entries)]));
  fonts.version++;
  fonts.onChange();
}

function cssList(entries: FontEntry[]) {
  const loaded = entries.flatMap((entry) => files.peek(keyOf(entry)) ?? []);
  return [...loaded.map((family) => `"${family}"`), 'sans-serif'].join(', ');
}
