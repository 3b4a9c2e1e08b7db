/** Which font files stand behind the typefaces in the language of the moment. */
import { catalogue } from '../assets/catalogue';
import { LoadCache } from '../assets/loading';
import { host } from '../core/host';

export type Typeface = 'title' | 'text' | 'strong';

/** How far the baseline lies under the middle of a line, as a share of the font size. */
export const BASELINE: Record<Typeface, number> = { title: 0.355, text: 0.32, strong: 0.32 };

const files = new LoadCache((key) => host().addFont(...(JSON.parse(key) as [family: string, file: string])));
let language = '';
let wanted = '';

export const fonts = {
  /** Rises with every change, so that a label can tell that its measures are old. */
  version: 0,
  onChange: () => {},

  async load(next: string) {
    wanted = next;
    const entries = Object.values(catalogue.fonts[next] ?? {}).flat();
    await Promise.all(entries.map(({ family, file }) => files.load(JSON.stringify([family, file]))));
    if (wanted !== next || language === next) return;
    language = next;
    fonts.version++;
    fonts.onChange();
  },

  /** As CSS writes a list of families. */
  family(typeface: Typeface) {
    const entries = catalogue.fonts[language]?.[typeface] ?? [];
    return [...entries.map(({ family }) => `"${family}"`), 'sans-serif'].join(', ');
  },
};
