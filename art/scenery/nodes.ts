/** Stage markers of the map: thick coins lying on the road, 0,0 in their middle. They belong to the front, so the ink line. */
import { color } from '../style';
import { ellipse } from './draw';
import { inked, plain } from './effects/shapes';
import { star } from './things';
import { shade } from './tint';

/** Coin lying at an angle: side, top, ring. */
function coin(fill, { r = 38, thick = 12 } = {}) {
  const ry = r * 0.68;
  const side = `M${-r} 0V${thick}A${r} ${ry} 0 0 0 ${r} ${thick}V0Z`;
  return (
    plain(ellipse(0, thick + 6, r + 8, ry + 5), color.ink, 'fill-opacity=".18"') +
    inked(side, shade(fill, 0.42)) +
    inked(ellipse(0, 0, r, ry), fill) +
    plain(ellipse(0, 1.5, r * 0.76, ry * 0.74), shade(fill, 0.16)) +
    plain(`M${-r * 0.78} ${-ry * 0.34}A${r * 0.86} ${ry * 0.86} 0 0 1 ${-r * 0.14} ${-ry * 0.84}`, 'none',
      `stroke="#fff" stroke-opacity=".85" stroke-width="4.5" stroke-linecap="round"`)
  );
}

const markers = {
  done: () => coin(color.green) + inked('M-17 -1L-9 -9L-3 -3L12 -16L20 -8L-3 13Z', color.white, 4),
  now: () =>
    plain(ellipse(0, 8, 62, 42), color.white, 'fill-opacity=".55"') +
    coin(color.yellow, { r: 46, thick: 14 }) +
    inked(star(0, -1, 21), color.white, 4) +
    inked('M-19 -92Q-19 -97 -14 -97H14Q19 -97 19 -92V-72H30Q37 -71 32 -65L5 -38Q0 -34 -5 -38L-32 -65Q-37 -71 -30 -72H-19Z', color.red) +
    plain('M-13 -91H4V-68H-13Z', '#ff9188'),
  locked: () =>
    coin('#b9b3cf', { r: 36 }) + inked('M-8 -6V-13A8 8 0 0 1 8 -13V-6', 'none', 9) +
    plain('M-8 -6V-13A8 8 0 0 1 8 -13V-6', 'none', 'stroke="#e9e6f5" stroke-width="3.5"') + inked('M-14 -7H14V11Q0 16 -14 11Z', '#e9e6f5', 4) +
    plain(ellipse(0, 2, 3.4), color.ink),
  boss: () =>
    coin(color.red, { r: 54, thick: 16 }) +
    inked('M-24 -26C-44 -30 -50 -50 -44 -66C-36 -52 -24 -48 -12 -48ZM24 -26C44 -30 50 -50 44 -66C36 -52 24 -48 12 -48Z', '#ffe9bd') +
    inked('M-33 -20C-36 -64 36 -64 33 -20Q32 -4 19 -3V12H-19V-3Q-32 -4 -33 -20Z', color.white) +
    plain('M15 -46C27 -41 31 -31 30.5 -20Q29 -6 16.5 -5.5V9.5H10C20 -6 25 -28 15 -46Z', '#dccfe4') +
    plain('M-25 -30L-5 -21Q-6 -8 -15 -8Q-25 -10 -25 -30ZM25 -30L5 -21Q6 -8 15 -8Q25 -10 25 -30ZM-4 -3L0 -11L4 -3Z', color.ink) +
    plain('M-7 2V12M7 2V12', 'none', `stroke="${color.ink}" stroke-width="4"`),
  chest: () =>
    coin(color.blue) +
    inked('M-30 -16H30V10Q0 18 -30 10Z', '#d98a3d') +
    inked('M-32 -14C-34 -40 -20 -46 0 -46C20 -46 34 -40 32 -14Q0 -8 -32 -14Z', '#f0a94f') +
    plain('M-26 -20C-26 -36 -16 -40 -8 -40V-17Z', '#ffd28a') +
    inked('M-8 -18H8V0Q0 5 -8 0Z', color.yellow, 4) +
    plain(ellipse(0, -8, 2.8), color.ink),
};

export const node = (kind) => markers[kind]();
