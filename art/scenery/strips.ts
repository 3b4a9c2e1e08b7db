/** Film strips: every frame of an effect in a row, for looking at and for checking against the running game. */
import { color, font } from '../style';
import { effect } from './effects';

const [cell, label] = [132, 34];

export function strips(list, columns = 2) {
  const widest = Math.max(...list.map((row) => row.frames));
  const [wide, high] = [widest * cell + 24, cell + label + 10];
  const rows = Math.ceil(list.length / columns);
  const drawn = list.map((row, i) => {
    const [x, y] = [12 + Math.floor(i / rows) * wide, 12 + (i % rows) * high];
    const frames = Array.from({ length: row.frames },
      (_, f) =>
        `<g transform="translate(${x + f * cell} ${y + label})"><rect width="${cell - 4}" height="${cell - 4}" rx="12" fill="${f % 2 ? '#b9dcc0' : '#c6e6c8'}"/><g transform="translate(${cell / 2 - 2} ${cell / 2 - 2}) scale(${(cell / row.size).toFixed(3)})">${effect(row.name, f)}</g></g>`);
    return `<text x="${x + 4}" y="${y + 24}" font-family="${font.text}" font-weight="800" font-size="22" fill="${color.ink}">${row.name}  ·  ${row.fps} fps  ·  ${row.size} px</text>${frames.join('')}`;
  });
  const [width, height] = [columns * wide + 12, rows * high + 16];
  return { width, height, content: `<rect width="${width}" height="${height}" fill="${color.paper}"/>${drawn.join('')}` };
}
