/** Base of the components that draw: holds what is drawn, hides it while disabled and frees it at the end. */
import type { Container } from 'pixi.js';
import { Component } from '../core/Component';

export abstract class Visual<T extends Container> extends Component {
  #drawing?: T;

  override onEnable() {
    if (this.#drawing) this.#drawing.visible = true;
  }

  override onDisable() {
    if (this.#drawing) this.#drawing.visible = false;
  }

  override onDetach() {
    this.drawing = undefined;
  }

  protected get drawing() {
    return this.#drawing;
  }
  protected set drawing(next) {
    if (this.#drawing) this.node.removeDrawing(this.#drawing);
    this.#drawing = next;
    if (!next) return;
    next.visible = this.life.running;
    this.node.addDrawing(next);
  }
}
