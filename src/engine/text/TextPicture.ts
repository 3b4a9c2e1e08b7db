/** Paints typeset text onto a canvas, and only when it has changed and is about to be shown. */
import { CanvasSource, DOMAdapter, Sprite, Texture } from 'pixi.js';
import { peekPicture } from '../assets/pictures';
import { screen } from '../core/screen';
import { BASELINE } from './fonts';
import { lettersOf } from './letters';
import { cssFont, type Line, type Piece, type Typeset } from './typeset';

/** The share of a line's spare room that lies to its left. */
export const ALIGNMENT = { left: 0, center: 0.5, right: 1 };

/** Thai and some other letters carry marks above one another, which reach far out of their line. */
const MARKS = /\p{M}/u;

/** Canvas sizes are multiples of this, so that a number that counts up keeps its texture. */
const SIZE_STEP = 16;

export class TextPicture extends Sprite {
  /** Room around the text for outlines and tall letters. */
  margin = 0;
  private painted?: Texture<CanvasSource>;

  paint(text: Typeset, align: keyof typeof ALIGNMENT, limit: { width: number; height: number }, bend = 0) {
    const pieces = text.lines.flatMap((line) => line.pieces);
    this.renderable = pieces.length > 0;
    if (!this.renderable) return;
    const roomFor = ({ text, style }: Piece) =>
      style.outlineWidth + style.outlineDrop + style.size * (MARKS.test(text) ? 0.6 : 0.2);
    this.margin = Math.ceil(Math.max(...pieces.map(roomFor)));
    const width = Math.min(text.width, limit.width);
    this.margin += Math.ceil((bend * width * width) / 4);
    const pen = this.freshCanvas(width, Math.min(text.height, limit.height));
    pen.scale(text.scale, text.scale);
    pen.lineJoin = 'round';
    // All outlines first, or one would cover the letter before it.
    for (const paintPiece of [paintOutline, paintFace]) {
      for (const line of text.lines) {
        if ((line.top + line.height / 2) * text.scale > limit.height) break;
        const indent = (width / text.scale - line.width) * ALIGNMENT[align];
        for (const piece of line.pieces) {
          pen.font = cssFont(piece.style);
          const [x, y] = [indent + piece.x, baselineOf(line, piece)];
          if (bend === 0) paintPiece(pen, piece, x, y);
          else paintBent(pen, piece, { x, y, middle: width / text.scale / 2, bend: bend * text.scale }, paintPiece);
        }
      }
    }
    this.painted?.source.update();
  }

  override destroy() {
    super.destroy();
    free(this.painted);
  }

  private freshCanvas(textWidth: number, textHeight: number) {
    const { resolution } = screen;
    const [width, height] = [textWidth, textHeight].map(
      (length) => Math.ceil(((length + 2 * this.margin) * resolution) / SIZE_STEP) * SIZE_STEP,
    );
    const old = this.painted?.source;
    if (!this.painted || old?.pixelWidth !== width || old.pixelHeight !== height || old.resolution !== resolution) {
      const source = new CanvasSource({ resource: DOMAdapter.get().createCanvas(width, height), resolution });
      const former = this.painted;
      this.texture = this.painted = new Texture({ source });
      free(former);
    }
    const pen = this.painted.source.context2D;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, width, height);
    pen.setTransform(resolution, 0, 0, resolution, this.margin * resolution, this.margin * resolution);
    return pen;
  }
}

/** A canvas that is only dropped keeps its pixels until the browser next collects garbage, which may be minutes. */
function free(painted?: Texture<CanvasSource>) {
  const canvas = painted?.source.resource;
  painted?.destroy(true);
  if (canvas) canvas.width = canvas.height = 0;
}

function baselineOf(line: Line, { style }: Piece) {
  const size = Math.max(...line.pieces.map((piece) => piece.style.size));
  return line.top + line.height / 2 + size * BASELINE[style.font];
}

/** Letter by letter, each turned to the slope of the arch. */
function paintBent(
  pen: CanvasRenderingContext2D,
  piece: Piece,
  { x, y, middle, bend }: { x: number; y: number; middle: number; bend: number },
  paintPiece: typeof paintFace,
) {
  let before = '';
  for (const text of lettersOf(piece.text)) {
    before += text;
    const half = pen.measureText(text).width / 2;
    const offset = x + pen.measureText(before).width - half - middle;
    pen.save();
    pen.translate(middle + offset, y + bend * offset * offset);
    pen.rotate(Math.atan(2 * bend * offset));
    paintPiece(pen, { ...piece, text }, -half, 0);
    pen.restore();
  }
}

function paintOutline(pen: CanvasRenderingContext2D, { text, style }: Piece, x: number, y: number) {
  if (style.outlineWidth <= 0) return;
  pen.strokeStyle = pen.fillStyle = style.outlineColor;
  pen.lineWidth = style.outlineWidth * 2;
  pen.strokeText(text, x, y);
  if (style.outlineDrop === 0) return;
  pen.strokeText(text, x, y + style.outlineDrop);
  pen.fillText(text, x, y + style.outlineDrop);
}

function paintFace(pen: CanvasRenderingContext2D, { text, style, image }: Piece, x: number, y: number) {
  const picture = image && peekPicture(image.path);
  if (image && picture?.source.resource) {
    const { frame, orig, trim = orig, source } = picture;
    const top = y - style.size * BASELINE[style.font] - image.height / 2;
    const [across, down] = [image.width / orig.width, image.height / orig.height];
    const place = [x + trim.x * across, top + trim.y * down, trim.width * across, trim.height * down] as const;
    pen.drawImage(source.resource, frame.x, frame.y, frame.width, frame.height, ...place);
  }
  pen.fillStyle = style.color;
  pen.fillText(text, x, y);
}
