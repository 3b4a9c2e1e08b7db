/** Makes its node tappable. The node raises "press", "release" and "click", for components that add to its look. */
import { Color } from 'pixi.js';
import { Component } from '../core/Component';
import { lerp } from '../core/geometry';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';
import { callHandler, checkHandler, type Handler } from '../prefab/handlers';
import { easing } from '../time/easing';
import { scheduler } from '../time/scheduler';
import { type Tween, tween } from '../time/tween';
import type { TouchEvent } from '../touch/TouchEvent';
import { Label } from './Label';
import { Sprite } from './Sprite';

const PRESS_SECONDS = 0.06;
const RELEASE_SECONDS = 0.14;
const BLEND_SECONDS = 0.1;
/** Includes the letter that shortens a large number, as in 1.2M. */
const NUMBER = /\d[\d.,]*[a-z]?/gi;

type State = 'normal' | 'hover' | 'pressed' | 'disabled';

export class Button extends Component {
  /** Called with the touch and then the custom text. */
  click?: Handler<TouchEvent>;
  /** Takes the place of the custom text in `click`. */
  customData = '';
  /** False swallows taps without acting. A button that only looks grey still acts. */
  interactable = true;
  /** Costs little and is tapped again and again: it soon takes the next tap after a popup over it has closed. */
  isForSeries = false;
  transition: 'none' | 'scale' | 'color' | 'sprite' = 'scale';
  /** The node that shows the transition; its own if left out. */
  target?: Node;
  pressedScale = 0.94;
  pressedColor = '#d8d8d8';
  pressedPath = '';
  /** If it is left empty, the button looks as it does at rest. */
  hoverColor = '';
  hoverPath = '';
  disabledColor = '#7c7c7c';
  disabledPath = '';
  /** Seconds of a colour or scale transition. Left out, the scale goes down quickly and springs back. */
  duration?: number;

  /** A finger has pressed it, and has not been lifted yet. */
  #held = false;
  /** The held finger is on it. */
  #pressed = false;
  #pressedWords = '';
  #hovered = false;
  #shown: State = 'normal';
  #rest = { scaleX: 1, scaleY: 1, color: '', path: '' };
  #motion?: Pick<Tween<Node>, 'done' | 'stop'>;

  get isPressed() {
    return this.#pressed;
  }

  /** The button's text without its numbers: a price or a level may change while the player taps again and again. */
  get words(): string {
    const label = this.node.getComponentsInChildren(Label).find(({ string, node }) => string && node.activeInHierarchy);
    return label?.string.replace(NUMBER, '') ?? '';
  }

  override onAttach() {
    checkHandler(this.click);
    watch<Button>(this, ['interactable'], () => {
      this.letGo();
      this.showState();
    });
  }

  override onEnable() {
    this.listen('on');
    this.showState();
  }

  override onDisable() {
    this.listen('off');
    this.onHover(false);
    this.letGo();
  }

  protected onTouchStart(event: TouchEvent) {
    event.stopPropagation();
    this.#pressedWords = this.words;
    this.#held = this.interactable;
    this.setPressed(this.#held);
  }

  protected onTouchMove(event: TouchEvent) {
    event.stopPropagation();
    this.follow(event);
  }

  protected onTouchEnd(event: TouchEvent) {
    event.stopPropagation();
    this.finish(event);
  }

  protected onTouchCancel(_event: TouchEvent) {
    this.letGo();
  }

  /** Shows the player whether the button would act if he lifted the finger now. */
  protected follow(event: TouchEvent) {
    if (this.#held) this.setPressed(!event.isOutside);
  }

  /** Ends the press, which is a click if the button still has the same words. */
  protected finish(event: TouchEvent) {
    if (!this.#held) return;
    this.letGo();
    if (this.words !== this.#pressedWords) return;
    callHandler(this.click, this.node, event, this.customData);
    this.node.emit('click', this);
  }

  private letGo() {
    this.#held = false;
    this.setPressed(false);
  }

  private setPressed(pressed: boolean) {
    if (pressed === this.#pressed) return;
    this.#pressed = pressed;
    this.showState();
    this.node.emit(pressed ? 'press' : 'release', this);
  }

  private listen(how: 'on' | 'off') {
    this.node[how]('touchstart', this.onTouchStart, this);
    this.node[how]('touchmove', this.onTouchMove, this);
    this.node[how]('touchend', this.onTouchEnd, this);
    this.node[how]('touchcancel', this.onTouchCancel, this);
    this.node[how]('hover', this.onHover, this);
  }

  private onHover(isOver: boolean) {
    this.#hovered = isOver;
    this.showState();
  }

  private get state(): State {
    if (this.#pressed) return 'pressed';
    // Only colours and pictures have more than two looks.
    if (this.transition !== 'color' && this.transition !== 'sprite') return 'normal';
    if (!this.interactable) return 'disabled';
    return this.#hovered ? 'hover' : 'normal';
  }

  private showState() {
    const { state } = this;
    if (state === this.#shown) return;
    const node = this.target ?? this.node;
    const sprite = node.getComponent(Sprite);
    if (this.#shown === 'normal' && (!this.#motion || this.#motion.done)) {
      // After a press while the node pops in, it would come to rest at its scale of this moment.
      if (this.transition === 'scale' && scheduler.isScaling(node)) return;
      this.#rest = { scaleX: node.scaleX, scaleY: node.scaleY, color: node.color, path: sprite?.path ?? '' };
    }
    this.#shown = state;
    const rest = this.#rest;
    const [color, path] = state === 'normal' ? [] : [this[`${state}Color`], this[`${state}Path`]];
    this.#motion?.stop();
    if (this.transition === 'color') this.blend(node, color || rest.color);
    if (this.transition === 'sprite' && sprite) sprite.path = path || rest.path;
    if (this.transition !== 'scale') return;
    const pressed = state === 'pressed';
    const factor = pressed ? this.pressedScale : 1;
    const scale = { scaleX: rest.scaleX * factor, scaleY: rest.scaleY * factor };
    this.#motion = tween(node)
      .to(
        this.duration ?? (pressed ? PRESS_SECONDS : RELEASE_SECONDS),
        scale,
        pressed ? easing.quadOut : easing.backOut,
      )
      .start();
  }

  private blend(node: Node, color: string) {
    if (this.#shown === 'disabled' || !this.life.running) {
      node.color = color;
      return;
    }
    const [from, to] = [node.color, color].map((one) => new Color(one).toRgbArray());
    this.#motion = tween({ share: 0 }, node)
      .onUpdate(({ share }) => {
        node.color = new Color(from.map((channel, i) => lerp(channel, to[i], share))).toHex();
      })
      .to(this.duration ?? BLEND_SECONDS, { share: 1 })
      .start();
  }
}
