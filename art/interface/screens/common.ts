/** What several screens share: the page's measures, bars at its edges, dialogs. */
import { color, mix } from '../../style';
import { at, box, each, fill, label, solid, stroke, title } from '../draw';
import { dot, iconAt, level, pill, roundButton, row } from '../index';
import { page, plum, roundHead } from '../page';

/** Two values and a green arrow between them. */
export const growth = (w, mark, name, before, after) =>
  row(w, 72) +
  iconAt(mark, 42, 33, 50) +
  label(78, 33, name, 26, { strong: true }) +
  label(w - 210, 33, before, 26, { anchor: 'end', paint: '#8a5a44' }) +
  at(w - 196, 15, `<g transform="rotate(90 18 18)">${at(0, 0, iconAt('rise', 18, 18, 36))}</g>`) +
  title(w - 24, 33, after, 30, { anchor: 'end', paint: '#b8f27a' });

export const money = (...kinds) =>
  each(kinds, ([mark, amount], i) => at(750 - page.side - (kinds.length - i) * 172 + 4, page.top + 6, pill(mark, amount, { w: 166 })));
export const purse = money(['gold', '1.28M'], ['gem', '2,480']);

/** Head of a full page: back, name, money. */
export const heading = (text, purseShown = purse) =>
  at(page.side - 4, page.top, roundButton('back', { size: 76 })) + title(120, page.top + 36, text, 42, { anchor: 'start', max: 244 }) + purseShown;

const tabs = [['city', 'City'], ['heroes', 'Heroes'], ['battle', 'Battle'], ['backpack', 'Bag'], ['shop', 'Shop']];
/** The five tabs; the chosen one stands up. `news` lists those with a red dot. */
export function bottomTabs(chosen, news = []) {
  const back = fill('M-5 1216H755V1340H-5Z', plum) + fill('M-5 1216H755V1225H-5Z', '#8a62cf') + stroke('M-5 1215H755', color.ink, 6);
  return (
    back +
    each(tabs, ([mark, text], i) => {
      const x = i * 150 + 75;
      const on = i === chosen;
      const plate = on
        ? solid(box(x - 78, 1186, 156, 170, 30), color.paper, { cut: 0, width: 6, rim: 5 })
        : i && i !== chosen + 1
          ? stroke(`M${x - 75} 1240V1310`, mix(plum, color.ink, 0.5), 4)
          : '';
      return (
        plate +
        iconAt(mark, x, on ? 1234 : 1257, on ? 92 : 66) +
        title(x, on ? 1300 : 1309, text, on ? 27 : 22, on ? { paint: color.ink, edge: 0, drop: 0 } : { paint: '#efe2ff' }) +
        (news.includes(i) ? dot(x + 42, on ? 1204 : 1234) : '')
      );
    })
  );
}

/** An entry at the side of the home screen. */
export const sideEntry = (mark, text, { news = '' } = {}) =>
  solid(box(6, 3, 82, 80, 30), color.paper, { cut: 0, cutY: 8, deep: '#e2b36c', width: 5 }) +
  iconAt(mark, 47, 38, 66) +
  title(47, 96, text, 21, { max: 104 }) +
  (news && dot(82, 10, news === true ? '' : news));

export const levelHead = (one, lv, size) => roundHead(one, size) + at(size / 2 - 24, size - 26, level(String(lv), { size: 24 }));
