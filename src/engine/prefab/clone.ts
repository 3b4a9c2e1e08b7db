/**
 * Copies a live node. References inside the subtree point to their copies, those to the outside stay.
 * Not copied: listeners, tweens, timers, `#private` fields and the helper objects that a component makes for itself.
 */
import { Component, type ComponentClass } from '../core/Component';
import { Node } from '../core/Node';

type Copies = Map<unknown, Node | Component>;

const NODE_FIELDS =
  'active x y scaleX scaleY angle width height anchorX anchorY opacity color grey zIndex swallowsTouch'
    .split(' ')
    .map((field) => field as keyof Node);

export function clone(source: Node): Node {
  const copies: Copies = new Map();
  const components: [original: Component, copy: Component][] = [];

  const copyTree = (original: Node): Node => {
    const node = new Node(original.name);
    copies.set(original, node);
    // The rows of a list are copies: their code can be traced too.
    if (import.meta.env.DEV) node.view.label = original.view.label;
    const fields = node as unknown as Record<string, unknown>;
    for (const field of NODE_FIELDS) if (fields[field] !== original[field]) fields[field] = original[field];
    for (const child of original.children) if (child.isValid) node.addChild(copyTree(child));
    for (const component of original.components.filter((one) => one.isValid)) {
      const copy = new (component.constructor as ComponentClass)();
      copy.node = node;
      copies.set(component, copy);
      components.push([component, copy]);
    }
    return node;
  };

  const root = copyTree(source);
  for (const [original, copy] of components) copyFields(original, copy, copies);
  for (const [, copy] of components) copy.node.attach(copy);
  return root;
}

function copyFields(original: Component, copy: Component, copies: Copies) {
  const fields = copy as unknown as Record<string, unknown>;
  for (const [field, value] of Object.entries(original)) {
    if (field !== 'life' && !isOwnHelper(fields[field], value)) fields[field] = remapped(value, copies);
  }
  copy.enabled = original.enabled;
}

/** Whether the constructor made the value for this instance alone, such as a bound callback, a map or a pool. */
function isOwnHelper(fresh: unknown, value: unknown) {
  // Closures that one constructor has made for two instances differ, but read the same.
  if (typeof fresh === 'function') return String(fresh) === String(value);
  return typeof fresh === 'object' && fresh !== null && !isData(fresh) && !isInTree(value);
}

const isInTree = (value: unknown) => value instanceof Node || value instanceof Component;
const isData = (value: object) => Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;

function remapped(value: unknown, copies: Copies): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (!isData(value)) return copies.get(value) ?? value;
  if (Array.isArray(value)) return value.map((entry) => remapped(entry, copies));
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, remapped(entry, copies)]));
}
