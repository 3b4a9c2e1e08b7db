/** A text is a row of runs, each in one style. Markup is one way to get them. */
import type { Typeface } from './fonts';

export interface TextStyle {
  font: Typeface;
  size: number;
  color: string;
  outlineColor: string;
  outlineWidth: number;
  outlineDrop: number;
  /** The method that a tap on the run calls. */
  click?: string;
}

export interface Run {
  text: string;
  style: TextStyle;
  image?: { path: string; width: number; height: number };
}

const TAG = /<(\/[a-z]*|(?:color|outline|b|size|img|on|br)\b[^<>]*)>/gi;
const ENTITIES: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&' };

/** Makes a text that a player has typed safe to put into markup. */
export const escapeMarkup = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');

/** Any closing tag closes the innermost open one; what is no known tag stays text. */
export function parseMarkup(markup: string, base: TextStyle): Run[] {
  const open = [base];
  const runs: Run[] = [];
  markup.split(TAG).forEach((part, index) => {
    const style = open[open.length - 1];
    if (index % 2 === 0) {
      if (part) runs.push({ text: part.replace(/&(lt|gt|amp);/g, (entity) => ENTITIES[entity]), style });
      return;
    }
    const name = /^\w*/.exec(part)?.[0].toLowerCase();
    const values = attributesOf(part);
    if (!name) open.length = Math.max(1, open.length - 1);
    else if (name === 'br') runs.push({ text: '\n', style });
    else if (name === 'img') runs.push({ text: '', style, image: imageOf(values, style) });
    else open.push({ ...style, ...changeOf(name, values, style) });
  });
  return runs;
}

function attributesOf(tag: string): Record<string, string | undefined> {
  const pairs = [...tag.matchAll(/(\w+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s/]+))/g)];
  return Object.fromEntries(pairs.map(([, key, ...value]) => [key.toLowerCase(), value.find(Boolean)]));
}

const colorOf = (value: string | undefined) => value?.replace(/^([\da-f]{6})$/i, '#$1');

function imageOf(values: Record<string, string | undefined>, { size }: TextStyle) {
  return { path: values.src ?? '', width: Number(values.width) || size, height: Number(values.height) || size };
}

function changeOf(tag: string, values: Record<string, string | undefined>, style: TextStyle): Partial<TextStyle> {
  switch (tag) {
    case 'b':
      return style.font === 'text' ? { font: 'strong' } : {};
    case 'color':
      return { color: colorOf(values.color) ?? style.color };
    case 'size':
      return { size: Number(values.size) || style.size };
    case 'outline':
      return { outlineColor: colorOf(values.color) ?? style.outlineColor, outlineWidth: Number(values.width ?? 1) };
    default:
      return { click: values.click };
  }
}
