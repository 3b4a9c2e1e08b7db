/** Turns TSX into nodes: `<node>` is a node, a class is a component on the node around it, a function is called. */
import { Component, type ComponentClass } from './core/Component';
import { Node } from './core/Node';
import { type Bindable, bind, OWNER, type Parts, type Ref } from './prefab/Ref';

export type Children = Node | false | null | undefined | readonly Children[];

type NodeField =
  | 'name'
  | 'active'
  | 'x'
  | 'y'
  | 'scale'
  | 'scaleX'
  | 'scaleY'
  | 'angle'
  | 'width'
  | 'height'
  | 'anchorX'
  | 'anchorY'
  | 'opacity'
  | 'color'
  | 'grey'
  | 'zIndex'
  | 'swallowsTouch';

export type NodeProps = Partial<Pick<Node, NodeField>> & { ref?: Ref<Node>; children?: Children };

export type ComponentProps<T> = { [K in Exclude<keyof T, keyof Component>]?: Bindable<T[K]> } & {
  ref?: { set(component: T): void };
  /** See `partsOf`. */
  parts?: Pick<Parts<T>, typeof OWNER>;
  enabled?: boolean;
};

export declare namespace JSX {
  type Element = Node;
  type ElementType = 'node' | ComponentClass | ((props: never) => Children);
  interface IntrinsicElements {
    node: NodeProps;
  }
  interface ElementChildrenAttribute {
    children: unknown;
  }
  type LibraryManagedAttributes<Tag, Props> = Tag extends new () => infer T ? ComponentProps<T> : Props;
}

type Props = { ref?: Ref<unknown>; parts?: unknown; children?: unknown } & Record<string, unknown>;

/** A component tag on its way to the node around it. */
class ComponentTag {
  constructor(
    readonly Type: ComponentClass,
    readonly props: Props,
  ) {}
}

export function jsx(tag: JSX.ElementType, props: Props): unknown {
  if (tag === 'node') return buildNode(props);
  if (tag.prototype instanceof Component) return new ComponentTag(tag as ComponentClass, props);
  return (tag as (props: Props) => unknown)(props);
}

export { jsx as jsxs };

type Source = { fileName: string; lineNumber: number };

/** For development and tests: labels a node's container with the line of code that has placed it. */
export function jsxDEV(tag: JSX.ElementType, props: Props, _key: unknown, _hasList: unknown, source: Source) {
  const made = jsx(tag, props);
  const file = source.fileName.replace(/^.*\/(?=src\/)/, '');
  if (made instanceof Node) made.view.label = `${file}:${source.lineNumber}`;
  return made;
}

export const Fragment = ({ children }: { children?: Children }) => children;

function buildNode({ ref, children, ...fields }: Props): Node {
  const node = new Node();
  setFields(node, fields);
  const content = ([children] as unknown[]).flat(10);
  for (const child of content) if (child instanceof Node) node.addChild(child);
  ref?.set(node);
  for (const child of content) if (child instanceof ComponentTag) buildComponent(node, child);
  return node;
}

function buildComponent(node: Node, { Type, props: { ref, parts, ...fields } }: ComponentTag) {
  const component = new Type();
  component.node = node;
  setFields(component, fields);
  (parts as Parts<Component> | undefined)?.[OWNER].set(component);
  node.attach(component);
  ref?.set(component);
}

/** An attribute that is undefined leaves the default, so that widgets can pass their options on. */
function setFields(target: object, fields: Record<string, unknown>) {
  for (const [field, value] of Object.entries(fields)) if (value !== undefined) bind(target, field, value);
}
