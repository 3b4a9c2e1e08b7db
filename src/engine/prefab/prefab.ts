/** A prefab builds a tree of nodes each time it is asked to. */
import type { Node } from '../core/Node';
import { clone } from './clone';
import { Ref } from './Ref';

export class Prefab {
  constructor(private readonly template: () => Node) {}

  build(): Node {
    const awaitedOutside = new Set(Ref.awaited);
    const root = this.template();
    const unset = [...Ref.awaited].filter((one) => !awaitedOutside.has(one));
    for (const one of unset) Ref.awaited.delete(one);
    if (unset.length > 0) {
      throw new Error(`In the prefab ${root.name} nothing has the ref to: ${unset.map((one) => one.kind).join(', ')}`);
    }
    return root;
  }
}

export const prefab = (template: () => Node) => new Prefab(template);

/** A new instance of a prefab, or a copy of a live node. It has no parent yet. */
export const instantiate = (source: Prefab | Node): Node => (source instanceof Prefab ? source.build() : clone(source));
