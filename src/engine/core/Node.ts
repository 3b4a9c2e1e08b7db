/** A thing in the scene tree: it has children, components that give it behaviour, and listeners. */
import type { Container } from 'pixi.js';
import { scheduler } from '../time/scheduler';
import type { Component, ComponentClass, ComponentKey } from './Component';
import { setGrey } from './filters';
import { Listeners, type NodeEvents } from './Listeners';
import { lifecycle } from './lifecycle';
import { Transform } from './Transform';

const WHITE = '#ffffff';

let arrivals = 0;

export class Node extends Transform {
  /** False lets a touch go on to what lies under this node, after this node has seen it. */
  swallowsTouch = true;
  /** While true the node's tweens wait, also those started later. */
  tweensPaused = false;

  /** Kept up to date by `lifecycle`: whether the node is in the scene, and it and all its parents are active. */
  activeInHierarchy = false;
  /** False from the moment of `destroy`, on the whole subtree. */
  isValid = true;

  readonly #children: Node[] = [];
  readonly #drawings: Container[] = [];
  #components: readonly Component[] = [];
  #listeners?: Listeners;
  #parent: Node | null = null;
  #active = true;
  #zIndex = 0;
  #arrival = 0;
  #color = WHITE;
  #grey = false;

  constructor(public name = '') {
    super();
  }

  get active() {
    return this.#active;
  }
  set active(value) {
    if (value === this.#active) return;
    this.#active = value;
    this.view.visible = value;
    lifecycle.refresh(this);
  }

  /** Tints what the node's own components draw; white leaves it as it is. */
  get color() {
    return this.#color;
  }
  set color(value) {
    this.#color = value;
    for (const drawing of this.#drawings) drawing.tint = value;
  }

  /** Draws the whole subtree without colours. Touches are not affected. */
  get grey() {
    return this.#grey;
  }
  set grey(value) {
    if (value === this.#grey) return;
    this.#grey = value;
    setGrey(this.view, value);
  }

  /** For a subtree that changes in most frames: only its own drawing list is then rebuilt, not that of the page. */
  get isDrawnApart() {
    return this.view.isRenderGroup;
  }
  set isDrawnApart(value) {
    this.view.isRenderGroup = value;
  }

  /** Siblings are sorted by it, then by arrival. A negative one puts the node behind the parent's own picture. */
  get zIndex() {
    return this.#zIndex;
  }
  set zIndex(value) {
    if (value === this.#zIndex) return;
    this.#zIndex = value;
    this.#resort();
  }

  get parent() {
    return this.#parent;
  }
  set parent(next: Node | null) {
    if (next === this.#parent) return;
    // A destroyed node stays where it is: outside its subtree, its components would never get their last hooks.
    if (!this.isValid && (next || !this.#parent?.isValid)) return;
    if (this.#parent) this.#parent.#takeOut(this);
    this.#parent = next;
    if (next) {
      this.#arrival = ++arrivals;
      next.#putIn(this);
      if (!next.isValid) this.destroy();
      for (const component of this.#components) component.onParentResize?.();
    }
    lifecycle.refresh(this);
  }

  /** From back to front. Copy it before moving children in a loop; destroyed ones stay until the frame ends. */
  get children(): readonly Node[] {
    return this.#children;
  }

  get components() {
    return this.#components;
  }

  get path(): string {
    return this.#parent ? `${this.#parent.path}/${this.name}` : this.name;
  }

  addChild(child: Node) {
    child.parent = this;
    return child;
  }

  /** Puts the node on top of the siblings that have its `zIndex`. */
  moveToTop() {
    this.#arrival = ++arrivals;
    this.#resort();
  }

  getChildByName(name: string) {
    return this.#children.find((child) => child.isValid && child.name === name) ?? null;
  }

  /** The first node of that name at any depth. */
  find(name: string): Node | null {
    let found = this.getChildByName(name);
    for (const child of this.#children) found ??= child.find(name);
    return found;
  }

  isUnder(ancestor: Node): boolean {
    return this === ancestor || (this.#parent?.isUnder(ancestor) ?? false);
  }

  /** The fields are set before the component loads. */
  addComponent<T extends Component>(Type: ComponentClass<T>, fields?: Partial<T>): T {
    const component = new Type();
    component.node = this;
    return this.attach(Object.assign(component, fields));
  }

  /** Takes in a component whose fields are set. For prefabs and clones; all else uses `addComponent`. */
  attach<T extends Component>(component: T): T {
    this.#components = [...this.#components, component];
    component.onAttach?.();
    lifecycle.refreshComponent(component);
    return component;
  }

  detach(component: Component) {
    this.#components = this.#components.filter((one) => one !== component);
  }

  /** By class or class name; both find subclasses too. */
  getComponent<T extends Component = Component>(key: ComponentKey<T>): T | null {
    const found = this.#components.find((one) => isOfKind(one, key) && (one.isValid || !this.isValid));
    return (found as T | undefined) ?? null;
  }

  /** On this node or the nearest ancestor that has one. */
  getComponentInParents<T extends Component = Component>(key: ComponentKey<T>): T | null {
    return this.getComponent(key) ?? this.#parent?.getComponentInParents(key) ?? null;
  }

  /** On this node and everywhere below it. */
  getComponentsInChildren<T extends Component = Component>(key: ComponentKey<T>): T[] {
    const found: T[] = [];
    this.#collect(key, found);
    return found;
  }

  on<K extends keyof NodeEvents>(type: K, callback: (argument: NodeEvents[K]) => void, owner?: unknown) {
    this.#listeners ??= new Listeners(this);
    this.#listeners.add(type, callback, owner);
  }

  /** Without a callback, removes every listener of the type. */
  off<K extends keyof NodeEvents>(type: K, callback?: (argument: NodeEvents[K]) => void, owner?: unknown) {
    this.#listeners?.remove(type, callback, owner);
  }

  emit<K extends keyof NodeEvents>(type: K, argument: NodeEvents[K]) {
    this.#listeners?.emit(type, argument);
  }

  listensTo(kind: 'touch' | 'touchmove' | 'wheel') {
    return this.#listeners?.has(kind) ?? false;
  }

  /** Stops the tweens of the node and of its components, with the delays and calls in them. */
  stopTweens() {
    scheduler.stopTweensOf(this);
  }

  /** Marks the subtree as gone; `onDestroy` and the removal follow at the end of the frame. */
  destroy() {
    lifecycle.destroyNode(this);
  }

  destroyChildren() {
    for (const child of this.#children) child.destroy();
  }

  /** Shows something that a component draws: above the children with a negative `zIndex`, under all others. */
  addDrawing(drawing: Container) {
    const behind = this.#children.filter((child) => child.#zIndex < 0).length;
    this.view.addChildAt(drawing, behind + this.#drawings.length);
    this.#drawings.push(drawing);
    if (this.#color !== WHITE) drawing.tint = this.#color;
  }

  removeDrawing(drawing: Container) {
    const index = this.#drawings.indexOf(drawing);
    if (index < 0) return;
    this.#drawings.splice(index, 1);
    drawing.destroy({ children: true, context: true });
  }

  protected resized() {
    for (const component of this.#components) component.onResize?.();
    for (const child of this.#children) {
      for (const component of child.#components) component.onParentResize?.();
    }
    this.emit('resize', this);
  }

  #collect<T extends Component>(key: ComponentKey<T>, found: T[]) {
    for (const one of this.#components) if (one.isValid && isOfKind(one, key)) found.push(one as T);
    for (const child of this.#children) child.#collect(key, found);
  }

  #resort() {
    if (!this.#parent) return;
    this.#parent.#takeOut(this);
    this.#parent.#putIn(this);
  }

  #takeOut(child: Node) {
    this.#children.splice(this.#children.lastIndexOf(child), 1);
    this.view.removeChild(child.view);
  }

  #putIn(child: Node) {
    let index = this.#children.length;
    while (index > 0 && this.#children[index - 1].#liesAbove(child)) index--;
    this.#children.splice(index, 0, child);
    this.view.addChildAt(child.view, child.#zIndex < 0 ? index : index + this.#drawings.length);
  }

  #liesAbove(other: Node) {
    return this.#zIndex === other.#zIndex ? this.#arrival > other.#arrival : this.#zIndex > other.#zIndex;
  }
}

function isOfKind(component: Component, key: ComponentKey<Component>) {
  if (typeof key !== 'string') return component instanceof key;
  for (let kind = Object.getPrototypeOf(component); kind; kind = Object.getPrototypeOf(kind)) {
    if (kind.constructor.name === key) return true;
  }
  return false;
}
