/** The map of the running chapter between the edges of its neighbours, with its sections and the walking pin. */
import { Component, instantiate, type Node, reportError, type ScrollView } from '#engine';
import { Resource } from '#game/base/Resource';
import { loadScenery, loadStagePlaces, mapPageOf, type StagePlace } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { Global } from '#game/data/Global';
import { currentPosition, sectionCount } from '../campaign';
import { BarrierItem, type SectionState } from './BarrierItem';
import type { MapPin } from './MapPin';

/** The time in which the player sees the map before the pin moves. */
const WALK_DELAY = 0.35;
const FOLLOW_SECONDS = 1.4;
/** The clouds over the way into the next chapter. */
const CLOUDS = 'spine/ui/next_map';

export class ChapterMap extends Component {
  mapScroll!: ScrollView;
  /** The pages of the chapter before, of this one and of the next. */
  pages: Scenery[] = [];
  /** Holds the sections. Its origin is the middle of the chapter's page. */
  sections!: Node;
  template!: Node;
  pin!: MapPin;

  /** The chapter that is shown or loading; 0 for none. */
  #map = 0;
  #loading = Promise.resolve();
  #items: BarrierItem[] = [];
  /** The section on which the pin stands. It lags behind the record until the pin has walked. */
  #pinned = 0;
  #isWalking = false;

  /**
   * Shows the campaign's state. It never rejects: a chapter that fails to load is reported, and tried again next time.
   */
  show(): Promise<void> {
    const { map } = currentPosition();
    this.pin.showHead();
    if (map !== this.#map) this.#loading = this.load(map);
    else if (this.#items.length > 0) this.catchUp();
    return this.#loading;
  }

  /** The pin lies over its section's marker, so a tap on it counts for the marker. */
  onClickPin() {
    this.itemOf(this.#pinned)?.onClickBarrier();
  }

  private async load(map: number) {
    this.#map = map;
    Global.IsBattleEnd = false;
    this.clear();
    this.pages.forEach((page, index) => {
      page.place = mapPageOf(map + index - 1, map);
    });
    try {
      const [places] = await Promise.all([loadStagePlaces(map, sectionCount(map)), loadScenery(mapPageOf(map))]);
      if (!this.isValid || map !== this.#map) return;
      this.#items = places.map((place) => this.addItem(map, place));
      this.jumpToCurrent();
    } catch (error) {
      if (map === this.#map) this.#map = 0;
      reportError(error, `Map of chapter ${map}`);
    }
  }

  private clear() {
    for (const item of this.#items.splice(0)) item.node.destroy();
    this.stopWalking();
    this.pin.node.active = false;
  }

  private addItem(map: number, { stage, kind, x, y }: StagePlace) {
    const node = Object.assign(instantiate(this.template), { name: `section${stage}`, x, y, zIndex: -stage });
    const item = Object.assign(node.getComponent(BarrierItem) as BarrierItem, { map, bigLv: stage, kind });
    this.sections.addChild(node);
    return item;
  }

  private catchUp() {
    if (currentPosition().section <= this.#pinned) this.jumpToCurrent();
    else if (!this.#isWalking) {
      this.#isWalking = true;
      this.centre(this.#pinned);
      this.scheduleOnce(this.walk, WALK_DELAY);
    }
  }

  private jumpToCurrent() {
    this.stopWalking();
    this.#pinned = currentPosition().section;
    const item = this.itemOf(this.#pinned);
    if (item) this.pin.standAt(item.pinPlace);
    this.drawAtRest();
    this.centre(this.#pinned);
  }

  /** Moves the pin one section at a time, so that the player sees it pass each section that he has won. */
  private walk() {
    const { section } = currentPosition();
    const next = this.#pinned < section ? this.itemOf(this.#pinned + 1) : undefined;
    if (!next) {
      this.#isWalking = false;
      this.drawAtRest();
      return;
    }
    this.centre(section, FOLLOW_SECONDS);
    this.pin.hopTo(next.pinPlace, {
      onLeft: () => this.drawSections('passed'),
      onLanded: () => {
        this.#pinned = next.bigLv;
        this.drawSections('current');
        this.scheduleOnce(this.walk);
      },
    });
  }

  private stopWalking() {
    this.#isWalking = false;
    this.unschedule(this.walk);
    this.pin.standAt(this.pin.node.position);
  }

  private drawAtRest() {
    const { isClosed } = currentPosition();
    if (isClosed) Resource.preloadSkelonData(CLOUDS);
    this.pin.node.active = !isClosed && this.itemOf(this.#pinned) !== undefined;
    this.drawSections(isClosed ? 'passed' : 'current');
  }

  private drawSections(underPin: SectionState) {
    for (const item of this.#items) {
      if (item.bigLv === this.#pinned) item.show(underPin);
      else item.show(item.bigLv < this.#pinned ? 'passed' : 'ahead');
    }
  }

  private centre(section: number, seconds = 0) {
    const item = this.itemOf(section);
    if (!item) return;
    const depth = -(this.sections.y + item.node.y);
    this.mapScroll.scrollToOffset({ y: depth - this.mapScroll.viewport.height / 2 }, seconds);
  }

  private itemOf(section: number) {
    return this.#items.find(({ bigLv }) => bigLv === section);
  }
}
