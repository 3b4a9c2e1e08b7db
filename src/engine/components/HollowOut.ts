/** Dims everything but one soft-edged hole, which glides from shape to shape. It takes no touches. */
import { BufferImageSource, MeshSimple, Texture } from 'pixi.js';
import { clamp, type Point } from '../core/geometry';
import { watch } from '../core/watch';
import { easing } from '../time/easing';
import { type Tween, tween } from '../time/tween';
import { Visual } from './Visual';

/** In the node's space. A circle is a square with full corners; the feather lies half inside the edge. */
interface Hole extends Point {
  width: number;
  height: number;
  radius: number;
  feather: number;
}

const CORNER_POINTS = 13;
const RING_POINTS = 4 * CORNER_POINTS;
/** The shade is three rings: clear, dark, and one beyond every screen. */
const RING_SHADES = [0.25, 0.75, 0.75];
const FAR = 5000;

let ramp: Texture | undefined;

export class HollowOut extends Visual<MeshSimple> {
  color = '#000000';
  /** 0 to 1. */
  alpha = 0.7;

  readonly #hole: Hole = { x: 0, y: 0, width: 0, height: 0, radius: 0, feather: 0 };
  #glide?: Tween<Hole>;

  get hole(): Readonly<Hole> {
    return this.#hole;
  }

  override onAttach() {
    this.drawing = createShade();
    watch<HollowOut>(this, ['color', 'alpha'], () => this.draw());
    this.draw();
  }

  /** The hole is as large as the node: nothing is dimmed. */
  nodeSize() {
    const { left, top, width, height } = this.node;
    this.rectTo(0, { x: left + width / 2, y: top - height / 2 }, width, height, 0, 0);
  }

  /** No hole: all is dimmed. */
  nodeSizeAll() {
    this.rectTo(0, this.#hole, 0, 0, 0, 0);
  }

  circleTo(seconds: number, centre: Point, radius: number, feather: number) {
    this.rectTo(seconds, centre, radius * 2, radius * 2, radius, feather);
  }

  rectTo(seconds: number, { x, y }: Point, width: number, height: number, radius: number, feather: number) {
    const aim = { x, y, width, height, radius, feather };
    this.#glide?.stop();
    if (seconds <= 0) {
      Object.assign(this.#hole, aim);
      this.draw();
      return;
    }
    this.#glide = tween(this.#hole, this.node)
      .to(seconds, aim, easing.cubicOut)
      .onUpdate(() => this.draw())
      .start();
  }

  private draw() {
    const shade = this.drawing;
    if (!shade) return;
    const soft = this.#hole.feather / 2;
    shade.vertices = new Float32Array([-soft, soft, FAR].flatMap((out) => ring(this.#hole, out)));
    shade.tint = this.color;
    shade.alpha = this.alpha;
  }
}

/** The hole's outline, grown by `out`. */
function ring({ x, y, width, height, radius }: Hole, out: number) {
  const [reachX, reachY] = [Math.max(0, width / 2 + out), Math.max(0, height / 2 + out)];
  const round = clamp(radius + out, 0, Math.min(reachX, reachY));
  return Array.from({ length: RING_POINTS }, (_, i) => {
    const corner = Math.floor(i / CORNER_POINTS);
    const angle = ((corner + (i % CORNER_POINTS) / (CORNER_POINTS - 1)) * Math.PI) / 2;
    const [sideX, sideY] = [corner === 0 || corner === 3 ? 1 : -1, corner < 2 ? 1 : -1];
    return [
      x + sideX * (reachX - round) + Math.cos(angle) * round,
      -y + sideY * (reachY - round) + Math.sin(angle) * round,
    ];
  }).flat();
}

/** The picture of the shade is two pixels, a clear and a white one: smoothing between them gives the feather. */
function createShade() {
  const pixels = new Uint8Array([0, 0, 0, 0, 255, 255, 255, 255]);
  ramp ??= new Texture({ source: new BufferImageSource({ resource: pixels, width: 2, height: 1 }) });
  const uvs = RING_SHADES.flatMap((u) => Array.from({ length: RING_POINTS }, () => [u, 0.5]).flat());
  const indices = Array.from({ length: 2 * RING_POINTS }, (_, at) => {
    const next = (at + 1) % RING_POINTS === 0 ? at + 1 - RING_POINTS : at + 1;
    return [at, next, at + RING_POINTS, next, next + RING_POINTS, at + RING_POINTS];
  }).flat();
  return new MeshSimple({
    texture: ramp,
    vertices: new Float32Array(uvs.length),
    uvs: new Float32Array(uvs),
    indices: new Uint32Array(indices),
  });
}
