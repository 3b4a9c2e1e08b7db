/** The pieces a game engine needs as single pictures, each with its size and nine-slice margins. */
import { at } from './draw';
import { png, svg } from '../style';
import { hungryChest } from './chest';
import { logo } from './logo';
import { bar, campBadge, chapterBar, classBadge, classes, dot, frame, level, pill, stars } from './badges';
import { candy, checkbox, chip, close, input, slider, tab, toggle } from './controls';
import { bubble, dark, paper, ribbon, row, separator, toast, tooltip, well } from './panels';

/** name: [width, height, [left, top, right, bottom] or null where it must not be stretched, drawing] */
export const slices = {
  paper: [160, 170, [60, 60, 60, 74], () => paper(160, 170)],
  well: [80, 80, [30, 34, 30, 30], () => well(80, 80)],
  row: [80, 80, [28, 28, 28, 34], () => row(80, 80)],
  dark: [60, 44, [24, 21, 24, 21], () => dark(60, 44)],
  tooltip: [130, 96, [84, 30, 28, 50], () => tooltip(130, 96, 56)],
  bubble: [200, 120, [90, 40, 50, 60], () => bubble(200, 120)],
  ribbonBlue: [520, 108, null, () => at(0, 6, ribbon(520, 84, 'blue'))],
  ribbonRed: [520, 108, null, () => at(0, 6, ribbon(520, 84, 'red'))],
  ribbonWin: [640, 164, null, () => at(0, 6, ribbon(640, 130, 'yellow'))],
  ribbonLose: [640, 164, null, () => at(0, 6, ribbon(640, 130, 'steel'))],
  toast: [140, 72, [40, 34, 40, 34], () => toast('', { w: 140 })],
  ...Object.fromEntries(
    ['yellow', 'blue', 'green', 'red', 'grey'].flatMap((paint) => [
      [`button-${paint}`, [130, 116, [56, 54, 56, 58], () => candy(130, 116, paint)]],
      [`button-${paint}-down`, [130, 116, [56, 64, 56, 50], () => candy(130, 116, paint, { pressed: true })]],
      [`button-small-${paint}`, [90, 72, [38, 34, 38, 36], () => candy(90, 72, paint)]],
    ]),
  ),
  round: [84, 88, null, () => candy(84, 88, 'blue', { radius: 42, lip: 9 })],
  close: [76, 80, null, () => close()],
  tabOn: [120, 100, [36, 40, 36, 30], () => tab('', 120, true)],
  tabOff: [120, 106, [36, 40, 36, 40], () => tab('', 120)],
  chipOn: [80, 58, [30, 28, 30, 28], () => chip('', 80, true)],
  chipOff: [80, 58, [30, 28, 30, 28], () => chip('', 80)],
  toggleOn: [118, 60, null, () => toggle(true)],
  toggleOff: [118, 60, null, () => toggle(false)],
  slider: [240, 64, null, () => slider(240)],
  input: [100, 74, [34, 34, 34, 34], () => input(100, '', { mark: '' })],
  checkOn: [52, 52, null, () => checkbox(true)],
  checkOff: [52, 52, null, () => checkbox(false)],
  barTrack: [80, 36, [22, 17, 22, 17], () => bar(80, 36, 0)],
  barGreen: [80, 36, [22, 17, 22, 17], () => bar(80, 36, 1, 'green')],
  barBlue: [80, 36, [22, 17, 22, 17], () => bar(80, 36, 1, 'blue')],
  barYellow: [80, 36, [22, 17, 22, 17], () => bar(80, 36, 1, 'yellow')],
  barRed: [80, 36, [22, 17, 22, 17], () => bar(80, 36, 1, 'red')],
  pill: [176, 56, [62, 27, 62, 29], () => pill('', '')],
  level: [43, 38, [18, 18, 18, 18], () => level('')],
  ...Object.fromEntries([1, 2, 3, 4, 5].map((q) => [`frame-${q}`, [140, 152, null, () => at(8, 20, frame(124, 124, q))]])),
  ...Object.fromEntries([1, 2, 3, 4, 5].map((q) => [`card-${q}`, [176, 228, null, () => at(10, 24, frame(156, 196, q))]])),
  ...Object.fromEntries([1, 2, 3, 4].map((c) => [`camp-${c}`, [48, 48, null, () => campBadge(24, 24, c)]])),
  ...Object.fromEntries(Object.keys(classes).map((name) => [`class-${name}`, [52, 52, null, () => classBadge(26, 26, name)]])),
  ...Object.fromEntries(
    [
      ['star', 1], ['star-violet', 6], ['star-crown', 11], ['star-empty', 0],
    ].map(([name, count]) => [name, [40, 40, null, () => stars(20, 20, count, 32, { of: 1 })]]),
  ),
  dot: [34, 34, null, () => dot(17, 17)],
  dotNumber: [40, 40, null, () => dot(20, 20, ' ')],
  separator: [240, 24, null, () => at(0, 12, separator(240))],
  chapterBar: [360, 80, null, () => at(0, 22, chapterBar(350, 0, 8))],
  logo: [1000, 410, null, () => logo()],
  hungryChest: [220, 260, null, () => hungryChest(110, 140, 200)],
};

/** One piece of the kit as PNG bytes. */
export function piece(name, scale = 2) {
  const [w, h, , draw] = slices[name];
  return png(svg(w, h, draw()), scale);
}
