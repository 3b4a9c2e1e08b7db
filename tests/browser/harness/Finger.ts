/** One finger on a page: real touch events, in page pixels, and a phone's keyboard. */
import { setTimeout as pause } from 'node:timers/promises';
import type { CDPSession } from 'playwright-core';

export interface Point {
  x: number;
  y: number;
}

const DRAG_STEPS = 8;
/** How far a finger rolls during a tap. */
const ROLL = { x: 5, y: -6 };
/** A finger that rests this long before it lifts does not make a list scroll on. */
const REST_MS = 200;

export class Finger {
  constructor(private readonly session: CDPSession) {}

  async down(at: Point) {
    await this.touch('touchStart', at);
  }

  async up() {
    await this.touch('touchEnd');
  }

  /** All events are sent together: on a slow page a tap would otherwise last long enough to count as holding. */
  async tap(at: Point) {
    const rolled = { x: at.x + ROLL.x, y: at.y + ROLL.y };
    await Promise.all([this.down(at), this.touch('touchMove', rolled), this.up()]);
  }

  /** Two thumbs tap: the second comes down before the first is lifted. */
  async tapBoth(one: Point, other: Point) {
    await Promise.all([this.down(one), this.touch('touchStart', one, other), this.up()]);
  }

  async drag(from: Point, to: Point) {
    await this.down(from);
    for (let step = 1; step <= DRAG_STEPS; step++) {
      const part = step / DRAG_STEPS;
      await this.touch('touchMove', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
    }
    await pause(REST_MS);
    await this.up();
  }

  /** The keyboard keeps the last word open for corrections, as on most phones, until something ends it. */
  async write(text: string) {
    const [lastWord] = /\S*$/.exec(text) ?? [''];
    const before = text.slice(0, text.length - lastWord.length);
    if (before) await this.session.send('Input.insertText', { text: before });
    await this.compose(lastWord);
  }

  /** Replaces the word that is being composed. */
  async compose(word: string) {
    const caret = word.length;
    await this.session.send('Input.imeSetComposition', { text: word, selectionStart: caret, selectionEnd: caret });
  }

  /** Ends the composed word as this. */
  async choose(word: string) {
    await this.session.send('Input.insertText', { text: word });
  }

  private touch(type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: Point[]) {
    const touchPoints = at.map(({ x, y }, id) => ({ x, y, id }));
    return this.session.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
}
