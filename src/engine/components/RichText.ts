/**
 * A label whose text is markup: `<color=#rrggbb>`, `<outline color=#rrggbb width=2>`, `<b>`, `<size=40>`, `<br/>`,
 * `<img src="images/…" width=30 height=30/>`, and `<on click="method">` for a method of a component on the same node.
 */
import { loadPicture, peekPicture } from '../assets/pictures';
import { host } from '../core/host';
import { parseMarkup, type Run, type TextStyle } from '../text/runs';
import { ALIGNMENT } from '../text/TextPicture';
import type { TouchEvent } from '../touch/TouchEvent';
import { Label } from './Label';

export class RichText extends Label {
  /** Without the markup. */
  get plainText() {
    return this.#plainText;
  }

  #plainText = '';

  protected override runs(style: TextStyle): Run[] {
    const runs = parseMarkup(String(this.string), style);
    this.#plainText = runs.map((run) => run.text).join('');
    for (const { image } of runs) {
      if (!image || peekPicture(image.path)?.source.resource) continue;
      loadPicture(image.path)
        .then((picture) => picture && host().keepImage?.(picture.source))
        .then(() => this.repaint());
    }
    if (runs.some((run) => run.style.click)) this.node.on('touchend', this.onTap, this);
    else this.node.off('touchend', this.onTap, this);
    return runs;
  }

  private onTap(event: TouchEvent) {
    const { text } = this;
    if (!text) return;
    const corner = this.textCorner(text);
    const point = this.node.toLocal(event.location);
    const y = (corner.y - point.y) / text.scale;
    const line = text.lines.find((one) => y >= one.top && y < one.top + one.height);
    if (!line) return;
    const x = (point.x - corner.x) / text.scale - (text.width / text.scale - line.width) * ALIGNMENT[this.align];
    const method = line.pieces.find((piece) => x >= piece.x && x <= piece.x + piece.width)?.style.click;
    if (!method) return;
    for (const component of this.node.components) Reflect.get(component, method)?.call(component, event);
  }
}
