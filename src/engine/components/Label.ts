/** A text in one style. It is measured as soon as a field is set, and painted before it is next shown. */
import { director } from '../core/director';
import { guarded } from '../core/errors';
import { host } from '../core/host';
import { screen } from '../core/screen';
import { watch } from '../core/watch';
import { fonts, type Typeface } from '../text/fonts';
import type { Run, TextStyle } from '../text/runs';
import { ALIGNMENT, TextPicture } from '../text/TextPicture';
import { firstLetters, type Typeset, typeset } from '../text/typeset';
import { Visual } from './Visual';

const UNLIMITED = Number.POSITIVE_INFINITY;
const SMALLEST_SCALE = 0.3;
/** The scale down to which a text shrinks before it breaks a word in two. */
const SMALLEST_FOR_A_WORD = 0.6;
const BALANCE_STEP = 10;
/** How much wider a text may get for a line to end at a pause. Beyond this the lines would look uneven. */
const WIDER_FOR_PAUSES = 1.35;
/** Chinese punctuation after which a new line may begin, but not at the end of the text. */
const PAUSE = /[，。！？：；](?!$)/g;
const VERTICAL = { top: 0, center: 0.5, bottom: 1 };

const unpainted = new Set<Label>();

export class Label extends Visual<TextPicture> {
  string = '';
  font: Typeface = 'text';
  /** Takes the strong typeface in place of the plain one. */
  bold = false;
  fontSize = 26;
  /** The height of a line as a multiple of the font size. */
  lineSpacing = 1.28;
  color = '#ffffff';
  outlineColor = '#000000';
  /** How far the outline stands out from the letters. */
  outlineWidth = 0;
  /** Repeats the outline this much lower, which gives the letters a lip. */
  outlineDrop = 0;
  align: keyof typeof ALIGNMENT = 'center';
  verticalAlign: keyof typeof VERTICAL = 'center';
  /**
   * - none: no wrapping; the node takes the text's size
   * - grow: wraps at the node's width; the node takes the text's height
   * - shrink: wraps, and gets smaller until it fits the node
   * - clamp: wraps; lines that don't fit the node are left out
   */
  overflow: 'none' | 'grow' | 'shrink' | 'clamp' = 'none';
  /** With overflow "none": a wider text is made smaller. 0 for no limit. */
  maxWidth = 0;
  /** Wraps into lines of nearly equal length, so that no word is left alone on the last. */
  balanced = false;
  /** Bends each line into an arch: a letter at `x` from the middle lies `bend * x * x` lower. */
  bend = 0;
  /** How many letters of a wrapped text are shown, not counting spaces. The others keep their places. */
  shownLetters = UNLIMITED;

  #text?: Typeset;
  #measuredFor = '';
  #isSizingNode = false;

  /** Paints the labels that have changed; the renderer calls it before each frame. */
  static paintChanged() {
    if (unpainted.size === 0) return;
    // A label that cannot be painted must not keep every later frame from being drawn.
    for (const label of unpainted) guarded(() => label.paint(), 'Painting the text', label.node);
    unpainted.clear();
  }

  /** Measures and paints anew after a change of fonts or resolution. Hidden labels follow when they are shown. */
  static refreshAll() {
    for (const label of director.scene.getComponentsInChildren(Label)) if (label.life.running) label.refresh();
  }

  /** The width of the letters themselves, whatever the node's size. */
  get textWidth() {
    return this.#text?.width ?? 0;
  }

  /** The font size, smaller if the text has been fitted into its room. */
  get shownSize() {
    return this.fontSize * (this.#text?.scale ?? 1);
  }

  override onAttach() {
    const looks = ['font', 'bold', 'fontSize', 'color', 'outlineColor', 'outlineWidth', 'outlineDrop'] as const;
    const flow = [
      'string',
      'lineSpacing',
      'align',
      'verticalAlign',
      'overflow',
      'maxWidth',
      'balanced',
      'bend',
    ] as const;
    watch<Label>(this, [...looks, ...flow], () => this.refresh());
    watch<Label>(this, ['shownLetters'], () => this.repaint());
    this.refresh();
  }

  override onEnable() {
    super.onEnable();
    if (this.#measuredFor !== conditions()) this.refresh();
    else if (!this.drawing) this.repaint();
  }

  override onResize() {
    if (this.#isSizingNode) return;
    if (this.overflow === 'none') this.place();
    else this.refresh();
  }

  protected get text() {
    return this.#text;
  }

  protected runs(style: TextStyle): Run[] {
    return [{ text: String(this.string), style }];
  }

  protected repaint() {
    if (!host().draws) return;
    if (this.life.running) unpainted.add(this);
    else this.drawing = undefined;
  }

  /** The upper left corner of the letters in the node's space. */
  protected textCorner(text: Typeset) {
    const { left, top, width, height } = this.node;
    const spareHeight = this.overflow === 'clamp' ? Math.max(0, height - text.height) : height - text.height;
    return {
      x: left + (width - text.width) * ALIGNMENT[this.align],
      y: top - spareHeight * VERTICAL[this.verticalAlign],
    };
  }

  private refresh() {
    if (!this.isValid) return;
    const { color, outlineColor, outlineWidth, outlineDrop } = this;
    const font = this.bold && this.font === 'text' ? 'strong' : this.font;
    const text = this.fit(this.runs({ font, size: this.fontSize, color, outlineColor, outlineWidth, outlineDrop }));
    this.#text = text;
    this.#measuredFor = conditions();
    this.#isSizingNode = true;
    if (this.overflow === 'none') this.node.setSize(text.width, text.height);
    if (this.overflow === 'grow') this.node.height = text.height;
    this.#isSizingNode = false;
    this.repaint();
  }

  private fit(runs: Run[]): Typeset {
    const { width, height } = this.node;
    if (this.overflow === 'none') {
      const text = typeset(runs, UNLIMITED, this.lineSpacing);
      const isTooWide = this.maxWidth > 0 && text.width > this.maxWidth;
      return isTooWide ? typeset(runs, UNLIMITED, this.lineSpacing, this.maxWidth / text.width) : text;
    }
    let text = typeset(runs, width, this.lineSpacing);
    const isTooLarge = () =>
      (text.height > height + 1 && text.scale > SMALLEST_SCALE) ||
      (text.breaksWord && text.scale > SMALLEST_FOR_A_WORD);
    while (this.overflow === 'shrink' && isTooLarge()) {
      text = typeset(runs, width, this.lineSpacing, text.scale * 0.95);
    }
    return this.balanced && text.lines.length > 1 ? this.balance(runs, text) : text;
  }

  /** Makes the text as narrow as its number of lines allows. Chinese may be a little wider, to break at a pause. */
  private balance(runs: Run[], widest: Typeset): Typeset {
    let text = widest;
    for (let room = text.width - BALANCE_STEP; room >= this.node.width / 2; room -= BALANCE_STEP) {
      const narrower = typeset(runs, room, this.lineSpacing, text.scale);
      if (narrower.lines.length > text.lines.length || narrower.breaksWord) break;
      text = narrower;
    }
    const paused = text.lines.length === 2 && this.partAtPause(runs, text.scale);
    return paused && paused.width < text.width * WIDER_FOR_PAUSES ? paused : text;
  }

  /** The narrowest of the two-line texts that have a line break after a pause. */
  private partAtPause(runs: Run[], scale: number): Typeset | undefined {
    const parted = runs.flatMap((run) =>
      [...run.text.matchAll(PAUSE)].map(({ index }) => {
        const text = `${run.text.slice(0, index + 1)}\n${run.text.slice(index + 1)}`;
        return runs.map((one) => (one === run ? { ...run, text } : one));
      }),
    );
    return parted
      .map((one) => typeset(one, this.node.width, this.lineSpacing, scale))
      .filter(({ lines }) => lines.length === 2)
      .sort((one, other) => one.width - other.width)[0];
  }

  private paint() {
    if (!this.isValid || !this.#text) return;
    this.drawing ??= new TextPicture({ roundPixels: true });
    const limit = this.overflow === 'clamp' ? this.node : { width: UNLIMITED, height: UNLIMITED };
    const text = this.shownLetters < UNLIMITED ? firstLetters(this.#text, this.shownLetters) : this.#text;
    this.drawing.paint(text, this.align, limit, this.bend);
    this.place();
  }

  private place() {
    if (!this.drawing || !this.#text) return;
    const { x, y } = this.textCorner(this.#text);
    this.drawing.position.set(x - this.drawing.margin, -y - this.drawing.margin);
  }
}

const conditions = () => `${fonts.version} ${screen.resolution}`;

fonts.onChange = Label.refreshAll;
