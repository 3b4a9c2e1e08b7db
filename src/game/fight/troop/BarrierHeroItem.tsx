/** A hero in the list of any mode. A tap goes to the editor, a long press shows the hero's page. */
import { Button, Component, director, easing, type Node, partsOf, type Ref, tween } from '#engine';
import { FIGHTER_CARD, FighterCard, type FighterItem } from '#game/common/cells';
import { At, Bar, type BarLook, Box, color, Flat, Icon, Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { Hero } from '#game/data/records';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { HEALTH_BAR, healthPaint } from '../hud/HeadRow';
import type { HeroStanding } from './Teams';

const LONG_PRESS_SECONDS = 1;
/** Up to this section of the first chapter a long press opens nothing. */
const LAST_GUIDED_SECTION = 5;
/** The list of `Data.ShowHeroList` that holds one hero alone. */
const SINGLE_HERO_LIST = 3;

interface HeroCellState extends HeroStanding {
  isDeployed?: boolean;
  hasPreview?: boolean;
}

export class BarrierHeroItem extends Component {
  card!: FighterItem;
  grayNode!: Node;
  markNode!: Node;
  lockNode!: Node;
  tagNode!: Node;
  progress!: MaskProgress;
  barLook!: BarLook;
  barNode!: Node;
  onTap?: (cell: BarrierHeroItem) => void;

  #hero?: Hero;
  #state: HeroCellState = {};
  #isLongTouch = false;

  get uuid() {
    return this.#hero?.uuid ?? 0;
  }

  override onLoad() {
    this.node.on('touchstart', this.onPress, this);
    this.node.on('release', () => this.unschedule(this.showHeroPage));
  }

  show(hero: Hero, state: HeroCellState) {
    const { isDeployed = false, barred, life } = state;
    const isNewlyDeployed = isDeployed && !this.#state.isDeployed && hero.uuid === this.uuid;
    if (isNewlyDeployed) tween(this.markNode).set({ scale: 0.3 }).to(0.2, { scale: 1 }, easing.backOut).start();
    if (hero !== this.#hero) this.card.show(hero);
    this.#hero = hero;
    this.#state = state;
    this.node.name = `hero${hero.uuid}`;
    this.card.node.grey = life === 0;
    this.grayNode.active = isDeployed || (barred !== undefined && life !== 0);
    this.markNode.active = isDeployed;
    this.lockNode.active = barred !== undefined && !barred.tag;
    this.tagNode.destroyChildren();
    const paint = life === 0 ? color.green : color.blue;
    if (barred?.tag) this.tagNode.addChild(<Tag text={barred.tag} paint={paint} max={80} scale={1.2} />);
    this.barNode.active = life !== undefined;
    this.progress.Progress = life ?? 1;
    this.barLook.paint = healthPaint(life ?? 1);
  }

  onClickItem() {
    if (!this.#isLongTouch) this.onTap?.(this);
  }

  private onPress() {
    this.#isLongTouch = false;
    const { map, largeLevel } = Data.barrierData;
    const isGuided = map === 1 && largeLevel <= LAST_GUIDED_SECTION;
    // Between the rounds of some modes the game still runs at the fight's speed.
    const seconds = LONG_PRESS_SECONDS * director.timeScale;
    if (this.#state.hasPreview && !isGuided) this.scheduleOnce(this.showHeroPage, seconds);
  }

  private showHeroPage() {
    if (!this.#hero) return;
    this.#isLongTouch = true;
    playClickSound();
    const record = { ...this.#hero, showListType: SINGLE_HERO_LIST };
    Data.ShowHeroList[SINGLE_HERO_LIST] = [record];
    UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, record);
  }
}

export function HeroCell({ item, onTap }: { item: Ref<BarrierHeroItem>; onTap: BarrierHeroItem['onTap'] }) {
  const { w, h } = FIGHTER_CARD;
  const parts = partsOf(BarrierHeroItem);
  const middle = { x: w / 2, y: h / 2 - 16 };
  return (
    <Box w={w} h={h}>
      <Button click={[BarrierHeroItem, 'onClickItem']} />
      <FighterCard item={parts.card} />
      <Flat ref={parts.grayNode} x={5} y={5} w={w - 10} h={h - 10} radius={20} paint={color.night} alpha={0.42} />
      <Icon name="deployed" ref={parts.markNode} icon="check" {...middle} size={70} />
      <Icon name="lock" ref={parts.lockNode} icon="lock" {...middle} size={64} />
      <At name="tag" ref={parts.tagNode} x={w / 2} y={68} />
      <Bar name="life" ref={parts.barNode} bar={parts.progress} look={parts.barLook} {...HEALTH_BAR} />
      <BarrierHeroItem ref={item} parts={parts} onTap={onTap} />
    </Box>
  );
}
