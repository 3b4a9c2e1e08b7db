/** The colours of the interface, and their shadow and light tones. */
export const color = {
  ink: '#3b1d2e',
  paper: '#fff5de',
  paperDeep: '#f3dfb4',
  paperEdge: '#d9b67c',
  white: '#ffffff',
  yellow: '#ffc431',
  blue: '#48aef5',
  green: '#7ad544',
  red: '#f2524b',
  violet: '#9b62e8',
  orange: '#ff8a2b',
  grey: '#b9b3c4',
  steel: '#8296b5',
  plum: '#5a3a8c',
  night: '#2b1b4d',
  /** See-through plates over pictures. */
  dusk: '#3b1d4d',
  /** The dark ground under coloured letters. */
  slate: '#4a2c52',
  /** Less important text on paper. */
  muted: '#8a5a44',
  /** The colours of letters on slate, and of outlined letters. */
  gain: '#b8f27a',
  lack: '#ff7b6d',
  gold: '#ffe27a',
  /** The colours of letters on paper. */
  enough: '#3f9a34',
  tooLittle: '#d8352f',
} as const;

/** The colour of each quality, under its number from 1 to 5. */
export const qualityColor = [color.grey, '#c9d3dc', color.blue, color.violet, '#ff9a2b', color.red];
/** The colour of each camp, under its number from 1 to 4. */
export const campColor = [color.grey, color.orange, color.blue, color.green, color.violet];
/** Rows that matter now are yellow, those that are over sink into the paper. */
export const rowPaint = { now: '#ffeeb0', open: '#fffaf0', over: '#efe0c2' };

const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** Mixes two colours: 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number) {
  const target = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + (target[i] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Darker, a step towards warm violet. Green would turn muddy that way, so it steps towards sea blue. */
export function shade(hex: string, amount = 0.28) {
  const [red, green, blue] = channels(hex);
  const fresh = Math.min(1, Math.max(0, (green - Math.max(red, blue)) / 60));
  return mix(hex, mix('#5a1f52', '#0c4f66', fresh), amount);
}

export const light = (hex: string, amount = 0.4) => mix(hex, '#fffbe8', amount);
