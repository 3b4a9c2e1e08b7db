/** The sheet on which the troop is put together. It edits the troop that it was opened with in place. */
import {
  Component,
  clock,
  DESIGN_HEIGHT,
  type Label,
  type Node,
  ref,
  type ScrollView,
  type TouchEvent,
  type Widget,
} from '#engine';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import type { FilterBar } from '#game/common/heroFilter/FilterBar';
import { listedHeroes } from '#game/common/heroFilter/heroOrder';
import { type Candy, color } from '#game/common/widgets';
import type { Troop } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { BarrierHeroItem, HeroCell } from './BarrierHeroItem';
import type { TroopPlaces } from './TroopPlaces';

/** On the page; the list takes up the lower half of what a tall screen adds. */
export const LIST_TOP = 868;
/** A swipe through the list is over sooner than this. */
const SWIPE_MS = 300;
const TOO_FEW = '#ff857c';

export class TroopEditor extends Component {
  count!: Label;
  countSuffix!: Label;
  listWindow!: Widget;
  heroList!: ScrollView;
  filterBar!: FilterBar;
  places!: TroopPlaces;
  startButton!: Candy;
  /** Lies over all that changes the troop. */
  lock!: Node;

  troop: Troop = [];
  onChange?: () => void;

  #cells: BarrierHeroItem[] = [];
  #pressed?: { uuid: number; at: number };

  get canScroll() {
    return this.heroList.maxOffset.y > 0;
  }

  override onLoad() {
    this.places.owner = this;
    this.heroList.node.on('touchobserve', this.onListTouch, this);
    this.filterBar.onChange = () => {
      this.refresh();
      this.heroList.scrollToTop();
    };
    this.onResize();
  }

  override onResize() {
    this.listWindow.top = LIST_TOP + (this.node.height - DESIGN_HEIGHT) / 2;
    this.heroList.scrollToTop();
  }

  /** While it is locked, only the way back takes taps. */
  open(troop: Troop, state: { locked: boolean }) {
    this.troop = troop;
    this.lock.active = state.locked;
    this.places.node.active = !state.locked;
    this.node.active = true;
    this.refresh();
  }

  refresh() {
    const heroes = listedHeroes(this.filterBar.filter);
    while (this.#cells.length < heroes.length) this.addCell();
    this.#cells.forEach((cell, i) => {
      cell.node.active = i < heroes.length;
      if (heroes[i]) cell.show(heroes[i], { deployed: this.troop.includes(heroes[i].uuid) });
    });
    const deployed = this.troop.filter(Boolean).length;
    this.count.string = String(deployed);
    this.count.color = deployed < TROOP_SIZE ? TOO_FEW : color.gain;
    this.countSuffix.color = deployed < TROOP_SIZE ? color.white : color.gain;
    this.startButton.paint = this.lock.active ? 'grey' : 'yellow';
  }

  /** A hero who finds no free place stays in the list. */
  toggle(uuid: number) {
    if (this.troop.includes(uuid)) this.move(uuid);
    else if (this.troop.includes(0)) this.move(uuid, this.troop.indexOf(0));
    else playClickSound();
  }

  /** Whoever stands at the place goes where the hero came from. */
  move(uuid: number, place?: number) {
    const { troop } = this;
    const from = troop.indexOf(uuid);
    if (from >= 0) troop[from] = place === undefined ? 0 : troop[place];
    if (place !== undefined) troop[place] = uuid;
    this.changed();
  }

  pickUp(uuid: number, event: TouchEvent) {
    this.places.pickUp(uuid, event);
  }

  onClickReset() {
    Toast.show(i18n.t('Elite_15'));
    this.troop.fill(0);
    this.changed();
  }

  /** A drag straight up begins like scrolling. Only where it arrives shows that it was meant to bring a hero in. */
  private onListTouch(event: TouchEvent) {
    if (event.phase === 'start') {
      const uuid = this.#cells.find(({ node }) => node === event.target)?.uuid;
      this.#pressed = uuid && !this.troop.includes(uuid) ? { uuid, at: clock.now() } : undefined;
    } else if (this.#pressed && event.claimedBy === this.heroList.node && clock.now() - this.#pressed.at >= SWIPE_MS) {
      this.places.followFromList(this.#pressed.uuid, event);
    }
  }

  private changed() {
    playClickSound();
    this.refresh();
    this.onChange?.();
  }

  private addCell() {
    const item = ref(BarrierHeroItem);
    this.heroList.content.addChild(<HeroCell item={item} owner={this} />);
    this.#cells.push(item.value);
  }
}
