/** The pool of the numbers that float up from hits and heals. */
import { type Component, instantiate, type Node, NodePool, type Point, type Prefab } from '#engine';
import { Resource } from '#game/base/Resource';

const PREFAB = 'common/FontUp';
const POOL_SIZE = 20;
const ABOVE_UNITS = 3;

export interface FloatingNumber {
  /** Negative for damage. */
  num: number;
  /** In the parent's space. */
  pos: Point;
  /** How far above its place the number is drawn. */
  lift?: number;
  isSkill?: boolean;
  /** What the number floats over. Numbers over the same object do not hide one another. */
  over?: object;
  /** The player's own side has lost or gained it. */
  isOurs?: boolean;
}

const pool = new NodePool();
let template: Prefab | undefined;
let isFilled = false;

export function initFontUpPool() {
  if (isFilled) return;
  isFilled = true;
  withTemplate((prefab) => {
    for (let i = 0; i < POOL_SIZE; i++) pool.put(instantiate(prefab));
  });
}

export function showFontUpItem<T extends FloatingNumber>(record: T, parent: Node) {
  if (Math.round(record.num) === 0) return;
  withTemplate((prefab) => {
    if (!parent.isValid) return;
    const node = pool.get() ?? instantiate(prefab);
    node.name = 'fontUp';
    node.zIndex = ABOVE_UNITS;
    node.parent = parent;
    node.getComponent<Component & { initItem(record: T): void }>('FontUp')?.initItem(record);
  });
}

/** A number calls this when it has faded. */
export function hideFontUpItem(node: Node) {
  pool.put(node);
}

function withTemplate(use: (prefab: Prefab) => void) {
  if (template) return use(template);
  Resource.loadPrefabAsync(PREFAB, (prefab) => {
    template = prefab;
    use(prefab);
  });
}
