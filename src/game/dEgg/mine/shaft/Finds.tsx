/** Shows what a cell has yielded: tools fly to their button, gifts are unwrapped, other goods rise and scatter. */
import {
  Component,
  easing,
  instantiate,
  type Label,
  type Node,
  NodePool,
  type Point,
  partsOf,
  type Ref,
  random,
  type Sprite,
  screen,
  type Tween,
  tween,
} from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { At, Icon, type Placed, Rays, Title } from '#game/common/widgets';
import type { MiningFind } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { showFlyEffectMany } from '#game/module/effects/flights';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { GirdType, holdsFind, holdsTool, isVisible, MineTool } from '#game/rules/mining';
import { CELL, getGirdPosition } from './measures';
import type { ToolBelt } from './ToolBelt';

const SHOWER = { upTo: 5, many: 20, delay: 0.2 };
const TOOL_OF_GOODS: Record<string, MineTool | undefined> = { bit: MineTool.Bit, bomb: MineTool.Bomb };

class FindLook extends Component {
  icon!: Sprite;
  count!: Label;
  light!: Node;
  box!: Node;
}

export class Finds extends Component {
  template!: Node;
  drop!: Node;
  belt!: ToolBelt;

  readonly #pool = new NodePool();

  /** `scrolled` is how many rows the board has moved since the dig, when the answer is late. */
  show({ landId, rewards, position }: MiningFind, delay: number, scrolled: number) {
    const [first] = Object.entries(rewards);
    if (!first || !holdsFind(landId) || !isVisible(position)) return;
    const [goods, count] = first;
    const node = this.#pool.get() ?? instantiate(this.template);
    const look = node.getComponent(FindLook);
    if (!look) return;
    const { x, y } = getGirdPosition(position);
    Object.assign(node, {
      x,
      y: Math.min(0, y + scrolled * CELL.pitch),
      scale: 1,
      opacity: 0,
      active: true,
      parent: this.node,
    });
    const isGift = landId === GirdType.Gift_Box;
    look.icon.path = getRwdPath(goods);
    look.count.string = `+${formatNum(count)}`;
    look.icon.node.opacity = isGift ? 0 : 255;
    look.light.active = holdsTool(landId);
    look.box.active = isGift;
    SoundManager._ins.playEffect(isGift ? SoundType.dEgg_mine_got_box : SoundType.dEgg_mine_got_item);

    const motion = tween(node).delay(Math.max(0, delay));
    if (isGift) this.unwrap(motion, look);
    else if (holdsTool(landId)) this.collect(motion, look, TOOL_OF_GOODS[goods] ?? MineTool.Hoe);
    else this.raise(motion, () => this.shower(look.icon.path, count, node.toWorld()));
    motion.call(() => this.#pool.put(node)).start();
  }

  override onDestroy() {
    this.#pool.clear();
  }

  private collect(motion: Tween<Node>, { light }: FindLook, tool: MineTool) {
    motion
      .set({ opacity: 255, scale: 0.5 })
      .to(0.2, { scale: 1 }, easing.backOut)
      .delay(0.4)
      .call(() => (light.active = false))
      .to(0.5, this.node.toLocal(this.belt.placeOf(tool)), easing.sineIn)
      .call(() => this.belt.receive(tool));
  }

  private unwrap(motion: Tween<Node>, { icon, light, box }: FindLook) {
    const opening = tween(Object.assign(box, { opacity: 0, scale: 1 }))
      .to(0.1, { opacity: 255 })
      .to(0.05, { angle: -5 })
      .to(0.1, { angle: 5 })
      .to(0.1, { angle: 0 }, easing.elasticOut)
      .call(() => tween(icon.node).to(0.15, { opacity: 255 }).start())
      .to(0.15, { scale: 0, opacity: 0 }, easing.backIn)
      .call(() => (light.active = true));
    motion
      .set({ opacity: 255 })
      .call(() => opening.start())
      .delay(0.5 + 0.6)
      .to(0.2, { opacity: 0 });
  }

  private raise(motion: Tween<Node>, onShown: () => void) {
    motion
      .call(onShown)
      .to(0.2, { opacity: 255 }, easing.quadOut)
      .by(0.8, { y: 50 }, easing.backIn)
      .to(0.2, { opacity: 0 });
  }

  private shower(picture: string, count: number, from: Point) {
    const to = { x: screen.width * random.between(0.1, 0.9), y: screen.height * random.between(0.1, 0.9) };
    showFlyEffectMany(this.drop, picture, 'Mine', count > SHOWER.upTo ? SHOWER.many : count, from, to, SHOWER.delay);
  }
}

/** The layer with what was found. x, y is the board's origin. */
export function FindsLayer({ finds, belt, ...at }: Placed & { finds: Ref<Finds>; belt: Ref<ToolBelt> }) {
  const look = partsOf(FindLook);
  const own = partsOf(Finds);
  return (
    <At {...at}>
      <Finds ref={finds} parts={own} belt={belt} />
      <Icon ref={own.drop} size={48} active={false} />
      <At name="find" ref={own.template} active={false}>
        <FindLook parts={look} />
        <Rays ref={look.light} r={96} pointed paint="#ffe590" count={10} />
        <Icon sprite={look.icon} size={92}>
          <Title name="count" label={look.count} y={46} size={32} />
        </Icon>
        <Icon ref={look.box} icon="gift" size={120} />
      </At>
    </At>
  );
}
