/** Calls the hooks of components in their order: load, enable, start, update, late update, disable, destroy. */
import type { Component } from './Component';
import { reportError } from './errors';
import type { Node } from './Node';

type Hook = 'onLoad' | 'onEnable' | 'start' | 'update' | 'lateUpdate' | 'onDisable' | 'onDestroy' | 'onDetach';

/** Components with a frame hook; one that has stopped running is dropped at the end of the frame. */
const ticking: Component[] = [];
const doomedNodes: Node[] = [];
const doomedComponents: Component[] = [];

function call(component: Component, hook: Hook, dt = 0) {
  try {
    component[hook]?.(dt);
  } catch (error) {
    reportError(error, `${component.constructor.name}.${hook}`, component.node);
  }
}

function load(component: Component) {
  if (component.life.loaded || !component.isValid || !component.node.activeInHierarchy) return;
  component.life.loaded = true;
  call(component, 'onLoad');
}

function switchOnOrOff(component: Component) {
  const { life } = component;
  const shouldRun = life.loaded && component.isValid && component.enabled && component.node.activeInHierarchy;
  if (shouldRun === life.running) return;
  life.running = shouldRun;
  if (shouldRun && !life.listed && (component.start || component.update || component.lateUpdate)) {
    life.listed = true;
    ticking.push(component);
  }
  call(component, shouldRun ? 'onEnable' : 'onDisable');
}

/** Sets the effective activity of a subtree and collects its components, parents first. */
function spread(node: Node, active: boolean, affected: Component[]) {
  node.activeInHierarchy = active;
  affected.push(...node.components);
  for (const child of node.children) if (child.active) spread(child, active, affected);
}

function invalidate(node: Node) {
  node.isValid = false;
  for (const child of node.children) invalidate(child);
}

function finishComponent(component: Component) {
  if (component.life.finished) return;
  component.life.finished = true;
  switchOnOrOff(component);
  if (component.life.loaded) call(component, 'onDestroy');
  call(component, 'onDetach');
}

/** The components free what they drew. The node's container stays, as late callbacks may still set a position. */
function finishSubtree(node: Node) {
  for (const component of node.components) finishComponent(component);
  for (const child of [...node.children]) finishSubtree(child);
  // The renderer never forgets a drawing list by itself. Given back, it serves the next subtree.
  node.isDrawnApart = false;
}

export const lifecycle = {
  /** Brings a subtree in line with its `active` flags and its place in the tree. */
  refresh(node: Node) {
    const active = node.active && (node.parent?.activeInHierarchy ?? false);
    if (active === node.activeInHierarchy) return;
    const affected: Component[] = [];
    spread(node, active, affected);
    for (const component of affected) load(component);
    for (const component of affected) switchOnOrOff(component);
  },

  refreshComponent(component: Component) {
    load(component);
    switchOnOrOff(component);
  },

  destroyNode(node: Node) {
    if (!node.isValid) return;
    invalidate(node);
    doomedNodes.push(node);
  },

  destroyComponent(component: Component) {
    if (!component.isValid) return;
    component.life.destroyed = true;
    doomedComponents.push(component);
  },

  update(dt: number) {
    for (let i = 0; i < ticking.length; i++) {
      const component = ticking[i];
      if (component.life.started || !component.life.running || !component.isValid) continue;
      component.life.started = true;
      call(component, 'start');
    }
    tick('update', dt);
  },

  lateUpdate(dt: number) {
    tick('lateUpdate', dt);
  },

  /** Carries out the destructions that were asked for, also those that their hooks ask for. */
  endFrame() {
    while (doomedNodes.length + doomedComponents.length > 0) {
      for (const component of doomedComponents.splice(0)) {
        finishComponent(component);
        component.node.detach(component);
      }
      for (const node of doomedNodes.splice(0)) {
        finishSubtree(node);
        node.parent = null;
      }
    }
    let kept = 0;
    for (let i = 0; i < ticking.length; i++) {
      const component = ticking[i];
      component.life.listed = component.life.running;
      if (component.life.listed) ticking[kept++] = component;
    }
    if (kept < ticking.length) ticking.length = kept;
  },

  get tickingCount() {
    return ticking.length;
  },
};

function tick(hook: 'update' | 'lateUpdate', dt: number) {
  for (let i = 0; i < ticking.length; i++) {
    const component = ticking[i];
    if (!component[hook] || !component.life.running || !component.isValid) continue;
    // A component without a `start` gets its first `lateUpdate` in the very frame in which it came.
    if (component.life.started || (hook === 'lateUpdate' && !component.start)) call(component, hook, dt);
  }
}
