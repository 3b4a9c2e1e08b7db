/** Places at four moments, to see what moves without playing it. */
import { color, font, png, svg } from '../style';
import { screen } from './draw';
import { lands } from './lands';
import { backdrop, scene } from './place';

const seconds = [0, 1.3, 3.1, 5.8];
const [scale, gap, label] = [0.4, 10, 40];
const [wide, high] = [screen.width * scale + gap, screen.height * scale + label + gap];

/** `columns` places side by side, each in a row of its moments. */
export function moments(names, columns = 2) {
  const drawn = names.map((name, i) => {
    const [x, y] = [gap * 2 + (i % columns) * (wide * seconds.length + gap * 2), gap + Math.floor(i / columns) * high];
    const pages = seconds.map((second, k) => {
      const page = lands[name] ? scene(name, { seconds: second }) : backdrop(name, { seconds: second });
      const picture = png(svg(screen.width, screen.height, page), scale).toString('base64');
      return `<image x="${x + k * wide}" y="${y + label}" width="${screen.width * scale}" height="${Math.round(screen.height * scale)}" xlink:href="data:image/png;base64,${picture}"/>`;
    });
    return `<text x="${x}" y="${y + 29}" font-family="${font.text}" font-weight="800" font-size="25" fill="${color.ink}">${name}  ·  ${seconds.join(' s,  ')} s</text>${pages.join('')}`;
  });
  const [width, height] = [gap * 3 + columns * (wide * seconds.length + gap * 2) - gap * 2, gap + Math.ceil(names.length / columns) * high];
  return { width, height, content: `<rect width="${width}" height="${height}" fill="${color.paper}"/>${drawn.join('')}` };
}
