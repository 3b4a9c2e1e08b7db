/** A living place: a land, a page of the map or a backdrop. The middle of its page lies at the node's origin. */
import {
  ASK_AGAIN_SECONDS,
  Component,
  DESIGN_WIDTH,
  DownloadFailed,
  Fill,
  MAX_HEIGHT,
  Node,
  reportError,
  watch,
} from '#engine';
import { lightOf } from './light';
import { type Edge, loadScenery, type Place } from './places';
import { BEHIND, SceneryLayer } from './SceneryLayer';

/** Fills the page until the first place has loaded. Without it, the page below would show through. */
const HAZE = '#d3e4f8';

export class Scenery extends Component {
  /** The place shown before stays until the new one has loaded. */
  place: Place | '' = '';
  /** Loads and shows only this edge of a page of the map. */
  edge?: Edge;
  /** How far the troop has come: the layers of a land pass by, each at its own pace. */
  walked = 0;
  /** How much higher the place is drawn. Layers that stand on the screen's lower edge stay there. */
  lift = 0;
  /** The width that a land fills. More than the screen's where the node is scaled down. */
  span: number = DESIGN_WIDTH;

  readonly #haze = new Node('haze');
  #layers: SceneryLayer[] = [];
  #seconds = 0;
  /** Counts the loads, so that only the latest is shown. */
  #request = 0;

  override onLoad() {
    watch<Scenery>(this, ['place', 'span'], () => this.load());
    // On some pages the place stands far above or below the middle.
    this.#haze.setSize(this.span, 2 * MAX_HEIGHT);
    this.#haze.addComponent(Fill, { color: HAZE });
    this.node.addChild(this.#haze).zIndex = BEHIND;
    this.load();
  }

  /** Runs late, so that the land never lags a frame behind the troop that walks on it. */
  override lateUpdate(dt: number) {
    this.#seconds += dt;
    for (let i = 0; i < this.#layers.length; i++) this.#layers[i].show(this.#seconds, this);
  }

  private async load() {
    const request = ++this.#request;
    try {
      const data = this.place ? await loadScenery(this.place, this.edge) : undefined;
      if (!this.isValid || request !== this.#request) return;
      this.replaceLayers(data?.layers.map((layer) => new SceneryLayer(layer, this.span, data.repeat)) ?? []);
      this.shine();
    } catch (error) {
      if (!(error instanceof DownloadFailed)) reportError(error, `Scenery ${this.place}`);
      else if (this.isValid && request === this.#request) this.scheduleOnce(this.load, ASK_AGAIN_SECONDS);
    }
  }

  private shine() {
    const light = lightOf(this.place);
    if (!light) return;
    for (const layer of this.#layers) layer.tint(light.tint);
    // A page of the map is seen from above, and has no sky.
    if (!this.place.startsWith('map-')) this.#layers[0].wash(light, this.span);
  }

  private replaceLayers(layers: SceneryLayer[]) {
    for (const { node } of this.#layers) node.destroy();
    this.#haze.active = layers.length === 0;
    this.#layers = layers;
    for (const layer of layers) {
      layer.show(this.#seconds, this);
      this.node.addChild(layer.node);
    }
  }
}
