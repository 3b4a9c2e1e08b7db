/** A shape that follows its node. The node raises "collisionenter" when the shape comes to overlap one that it `hits`. */
import { Component } from '../core/Component';
import { cornersOf, type Point } from '../core/geometry';
import { polygonsOverlap } from './shapes';

const colliders = new Set<Collider>();

export class Collider extends Component {
  /** A convex polygon in the node's space; the node's box if left out. */
  points?: Point[];
  group = '';
  /** The group that this one looks out for; empty for none. */
  hits = '';

  #touching = new Set<Collider>();

  get worldPoints(): Point[] {
    return (this.points ?? cornersOf(this.node.box)).map((point) => this.node.toWorld(point));
  }

  override onEnable() {
    colliders.add(this);
  }

  override onDisable() {
    colliders.delete(this);
    this.#touching.clear();
  }

  override lateUpdate() {
    if (!this.hits) return;
    const own = this.worldPoints;
    const before = this.#touching;
    const others = [...colliders].filter((other) => other !== this && other.isValid && other.group === this.hits);
    this.#touching = new Set(others.filter((other) => polygonsOverlap(own, other.worldPoints)));
    for (const other of this.#touching) {
      if (this.isValid && !before.has(other)) this.node.emit('collisionenter', other);
    }
  }
}
