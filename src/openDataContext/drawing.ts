/** The look of the game's lists on a plain canvas, which lacks the game's fonts. */
import { color, light, mix, rowPaint, shade } from '#game/common/widgets/palette';

export type Pen = CanvasRenderingContext2D;

interface Lettering {
  size: number;
  /** The width that it shrinks to. */
  max: number;
  paint?: string;
  align?: CanvasTextAlign;
  isOutlined?: boolean;
}

const LIP = 12;
const GEM = '#ff5c9e';

/** y is the middle of the letters. */
export function write(pen: Pen, text: string, x: number, y: number, { size, max, ...look }: Lettering) {
  const { paint = color.ink, align = 'left', isOutlined } = look;
  const fontOf = (pixels: number) => `bold ${pixels}px sans-serif`;
  pen.font = fontOf(size);
  const { width } = pen.measureText(text);
  if (width > max) pen.font = fontOf((size * max) / width);
  Object.assign(pen, { textAlign: align, textBaseline: 'middle', fillStyle: paint });
  if (isOutlined) {
    Object.assign(pen, { strokeStyle: color.ink, lineWidth: size * 0.24, lineJoin: 'round' });
    pen.strokeText(text, x, y + size * 0.05);
  }
  pen.fillText(text, x, y);
}

export function drawRow(pen: Pen, w: number, h: number, isOver: boolean) {
  const paint = isOver ? rowPaint.over : rowPaint.open;
  fillBox(pen, mix(color.paperEdge, color.ink, 0.25), -1.5, -1.5, w + 3, h + 3, 23.5);
  fillBox(pen, mix(paint, '#b9793f', 0.45), 1.5, 1.5, w - 3, h - 3, 20.5);
  fillBox(pen, paint, 1.5, 1.5, w - 3, h - 7.5, 20.5);
}

/** A head in a golden ring around x, y: a plain face until its picture has come. */
export function drawHead(pen: Pen, x: number, y: number, picture: HTMLImageElement) {
  fillDisc(pen, color.ink, x, y, 42.5);
  fillDisc(pen, shade(color.yellow), x, y, 37.5);
  fillDisc(pen, color.yellow, x - 1, y - 1, 36);
  fillDisc(pen, color.ink, x, y, 31);
  fillDisc(pen, light(color.blue, 0.45), x, y, 27);
  if (picture.width > 0) {
    pen.save();
    traceBox(pen, x - 27, y - 27, 54, 54, 27);
    pen.clip();
    pen.drawImage(picture, x - 27, y - 27, 54, 54);
    pen.restore();
  } else {
    for (const side of [-9, 9]) fillDisc(pen, color.ink, x + side, y - 4, 3.5);
    drawLine(pen, color.ink, 4, [x - 9, y + 8, x - 4, y + 12, x + 4, y + 12, x + 9, y + 8]);
  }
}

/** A green button: its words over the diamonds that it brings. */
export function drawButton(pen: Pen, w: number, h: number, text: string, diamonds: number, isPressed: boolean) {
  const top = isPressed ? LIP * 0.7 : 0;
  fillBox(pen, color.ink, 0, top, w, h - top, 36);
  fillBox(pen, '#3c9a3f', 6, top + 6, w - 12, h - 12 - top, 30);
  fillBox(pen, light(color.green, 0.7), 6, top + 6, w - 12, h - 12 - LIP, 30);
  fillBox(pen, color.green, 6, top + 11, w - 12, h - 17 - LIP, 28);
  drawLine(pen, color.white, 5, [20, top + 27, 26, top + 21]);
  const letters = { paint: color.white, isOutlined: true, max: w - 60 };
  write(pen, text, w / 2, top + 27, { ...letters, size: 25, align: 'center' });
  write(pen, '+', w / 2 - 16, top + 56, { ...letters, size: 27, align: 'right' });
  drawGem(pen, w / 2 - 14, top + 40, 0.3);
  write(pen, String(diamonds), w / 2 + 20, top + 56, { ...letters, size: 27 });
}

export function drawTick(pen: Pen, x: number, y: number) {
  const way = [x - 20, y + 3, x - 6, y + 17, x + 21, y - 16];
  drawLine(pen, color.ink, 21, way);
  drawLine(pen, color.green, 11, way);
}

/** The game's icon, which is 100 wide. */
function drawGem(pen: Pen, x: number, y: number, scale: number) {
  const at = (points: number[]) => points.map((value, index) => (index % 2 ? y : x) + value * scale);
  const outline = at([6, 40, 27, 14, 73, 14, 94, 40, 50, 92, 6, 40]);
  drawLine(pen, color.ink, 6, outline);
  for (const [paint, points] of [
    [GEM, outline],
    [light(GEM, 0.5), at([6, 40, 27, 14, 50, 14, 32, 40])],
    [shade(GEM), at([68, 40, 94, 40, 50, 92])],
  ] as const) {
    traceLine(pen, points);
    pen.fillStyle = paint;
    pen.fill();
  }
}

function fillBox(pen: Pen, paint: string, x: number, y: number, w: number, h: number, radius: number) {
  traceBox(pen, x, y, w, h, radius);
  pen.fillStyle = paint;
  pen.fill();
}

const fillDisc = (pen: Pen, paint: string, x: number, y: number, radius: number) =>
  fillBox(pen, paint, x - radius, y - radius, 2 * radius, 2 * radius, radius);

/** Older phones have no `roundRect`. */
function traceBox(pen: Pen, x: number, y: number, w: number, h: number, radius: number) {
  const [right, foot] = [x + w, y + h];
  pen.beginPath();
  pen.moveTo(x + radius, y);
  pen.arcTo(right, y, right, foot, radius);
  pen.arcTo(right, foot, x, foot, radius);
  pen.arcTo(x, foot, x, y, radius);
  pen.arcTo(x, y, right, y, radius);
}

/** The points are x and y in turn. */
function traceLine(pen: Pen, points: readonly number[]) {
  pen.beginPath();
  pen.moveTo(points[0], points[1]);
  for (let at = 2; at < points.length; at += 2) pen.lineTo(points[at], points[at + 1]);
}

function drawLine(pen: Pen, paint: string, width: number, points: readonly number[]) {
  traceLine(pen, points);
  Object.assign(pen, { strokeStyle: paint, lineWidth: width, lineCap: 'round', lineJoin: 'round' });
  pen.stroke();
}
