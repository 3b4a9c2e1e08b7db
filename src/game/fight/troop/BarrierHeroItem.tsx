/** A hero in the list. A tap deploys or withdraws it, a long press shows its page, a drag carries it to the field. */
import { Button, Component, clock, easing, Node, type Ref, ref, type TouchEvent, tween } from '#engine';
import { FIGHTER_CARD, FighterCard, FighterItem } from '#game/common/cells';
import { At, Box, color, Flat, Icon } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Hero } from '#game/data/records';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const LONG_PRESS_SECONDS = 1;
/** Up to this section of the first chapter a long press opens nothing. */
const LAST_GUIDED_SECTION = 5;
/** The list of `Data.ShowHeroList` that holds one hero alone. */
const SINGLE_HERO_LIST = 3;
/** A finger that rests this long before it moves carries the hero instead of scrolling the list. */
const PICK_UP_MS = 200;
const DRAG_FROM = 12;

export interface HeroCellOwner {
  toggle(uuid: number): void;
  /** From now on the touch carries the hero. */
  pickUp(uuid: number, event: TouchEvent): void;
  readonly canScroll: boolean;
}

export class BarrierHeroItem extends Component {
  card!: FighterItem;
  mark!: Node;
  tick!: Node;
  owner!: HeroCellOwner;

  #hero!: Hero;
  #pressedAt = 0;
  #isLongTouch = false;

  get uuid() {
    return this.#hero.uuid;
  }

  override onLoad() {
    this.node.on('press', this.onPress, this);
    this.node.on('release', () => this.unschedule(this.showHeroPage));
    this.node.on('touchobserve', this.onTouch, this);
  }

  show(hero: Hero, state: { deployed: boolean }) {
    const isNewlyDeployed = state.deployed && !this.mark.active && hero.uuid === this.#hero?.uuid;
    if (isNewlyDeployed) tween(this.tick).set({ scale: 0.3 }).to(0.2, { scale: 1 }, easing.backOut).start();
    if (hero !== this.#hero) this.card.show(hero);
    this.#hero = hero;
    this.node.name = `hero${hero.uuid}`;
    this.mark.active = state.deployed;
  }

  onClickItem() {
    if (!this.#isLongTouch) this.owner.toggle(this.#hero.uuid);
  }

  private onPress() {
    this.#pressedAt = clock.now();
    this.#isLongTouch = false;
    const { map, largeLevel } = Data.barrierData;
    const isGuided = map === 1 && largeLevel <= LAST_GUIDED_SECTION;
    if (!isGuided && UIView.isBuilt(ViewType.HeroInfoView)) this.scheduleOnce(this.showHeroPage, LONG_PRESS_SECONDS);
  }

  private onTouch(event: TouchEvent) {
    if (event.phase !== 'move' || event.claimedBy || this.#isLongTouch) return;
    const across = Math.abs(event.location.x - event.startLocation.x);
    const along = Math.abs(event.location.y - event.startLocation.y);
    if (Math.max(across, along) < DRAG_FROM) return;
    const hasRested = clock.now() - this.#pressedAt >= PICK_UP_MS;
    if (hasRested || across > along || !this.owner.canScroll) this.owner.pickUp(this.#hero.uuid, event);
  }

  private showHeroPage() {
    this.#isLongTouch = true;
    playClickSound();
    const record = { ...this.#hero, showListType: SINGLE_HERO_LIST };
    Data.ShowHeroList[SINGLE_HERO_LIST] = [record];
    UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, record);
  }
}

export function HeroCell({ item, owner }: { item: Ref<BarrierHeroItem>; owner: HeroCellOwner }) {
  const { w, h } = FIGHTER_CARD;
  const [card, mark, tick] = [ref(FighterItem), ref(Node), ref(Node)];
  return (
    <Box w={w} h={h}>
      <Button click={[BarrierHeroItem, 'onClickItem']} />
      <FighterCard item={card} />
      <At name="deployed" ref={mark} active={false}>
        <Flat x={5} y={5} w={w - 10} h={h - 10} radius={20} paint={color.night} alpha={0.42} />
        <Icon ref={tick} icon="check" x={w / 2} y={h / 2 - 16} size={70} />
      </At>
      <BarrierHeroItem ref={item} {...{ card, mark, tick, owner }} />
    </Box>
  );
}
