/** Small pictures that are born at the node, fly and fade. Those in the air stay behind when the node moves. */
import { Component } from '../core/Component';
import { lerp, type Point } from '../core/geometry';
import { Node } from '../core/Node';
import { random } from '../core/random';
import { Sprite } from './Sprite';

/** Each particle draws its own value between the two. */
type Range = readonly [min: number, max: number];

interface Particle {
  node: Node;
  /** In world space. */
  at: Point;
  speed: Point;
  size: number;
  spin: number;
  age: number;
  life: number;
}

export class Particles extends Component {
  path = '';
  colors: readonly string[] = ['#ffffff'];
  additive = false;
  /** How many are born at once on each start, and how many a second after that, anywhere in the node's box. */
  burst = 0;
  rate = 30;
  /** Seconds of emitting. */
  duration = Number.POSITIVE_INFINITY;
  lifetime: Range = [0.4, 0.7];
  size: Range = [16, 28];
  /** The share of its size that a particle ends with. */
  endScale = 0.3;
  speed: Range = [20, 80];
  /** Degrees: 0 is right, 90 up. */
  direction: Range = [0, 360];
  /** Degrees a second. */
  spin: Range = [0, 0];
  /** Speeds the particles up downwards, in design units per second each second. */
  gravity = 0;

  #flying: Particle[] = [];
  readonly #spare: Node[] = [];
  #timeLeft = 0;
  #due = 0;
  #lastBirthplace?: Point;

  get count() {
    return this.#flying.length;
  }

  override onEnable() {
    this.restart();
  }

  /** Removes all particles and starts anew. */
  restart() {
    for (const { node } of this.#flying.splice(0)) this.putAway(node);
    this.#timeLeft = this.duration;
    this.#due = this.burst;
    this.#lastBirthplace = undefined;
  }

  /** No more are born; those in the air fly on. */
  stop() {
    this.#timeLeft = 0;
  }

  override lateUpdate(dt: number) {
    this.#due += this.rate * Math.min(dt, this.#timeLeft);
    this.#timeLeft = Math.max(0, this.#timeLeft - dt);
    const to = this.node.toWorld();
    const from = this.#lastBirthplace ?? to;
    // Spread along the frame's way, so that a fast trail has no gaps.
    for (; this.#due >= 1; this.#due--) {
      const share = random.next();
      this.emitParticle({ x: lerp(from.x, to.x, share), y: lerp(from.y, to.y, share) });
    }
    this.#lastBirthplace = to;
    this.#flying = this.#flying.filter((particle) => this.fly(particle, dt));
  }

  private emitParticle({ x, y }: Point) {
    const node = this.#spare.pop() ?? this.createNode();
    const [angle, speed] = [(random.between(...this.direction) * Math.PI) / 180, random.between(...this.speed)];
    const { left, top, width, height } = this.node;
    node.active = true;
    node.color = random.pick(this.colors);
    this.#flying.push({
      node,
      at: { x: x + left + width * random.next(), y: y + top - height * random.next() },
      speed: { x: Math.cos(angle) * speed, y: Math.sin(angle) * speed },
      size: random.between(...this.size),
      spin: random.between(...this.spin),
      age: 0,
      life: random.between(...this.lifetime),
    });
  }

  /** False once it has ended. */
  private fly(particle: Particle, dt: number) {
    const { node, at, speed } = particle;
    particle.age += dt;
    const share = particle.age / particle.life;
    if (share >= 1) {
      this.putAway(node);
      return false;
    }
    speed.y -= this.gravity * dt;
    at.x += speed.x * dt;
    at.y += speed.y * dt;
    const { x, y } = this.node.toLocal(at);
    node.setPosition(x, y);
    node.scale = particle.size * lerp(1, this.endScale, share);
    node.angle = particle.spin * particle.age;
    node.opacity = 255 * (1 - share ** 2);
    return true;
  }

  private createNode() {
    const node = new Node('particle');
    node.setSize(1, 1);
    node.addComponent(Sprite, { path: this.path, additive: this.additive });
    node.parent = this.node;
    return node;
  }

  private putAway(node: Node) {
    node.active = false;
    this.#spare.push(node);
  }
}
