/** The chest that collects the coins which the player's place on the ladder earns. */
import { Component, easing, type Label, type Node, partsOf, type Ref, type Sprite, tween } from '#engine';
import { At, type Click, color, Disc, HStack, Icon, Plate, Pulse, Rays, Tappable, Text } from '#game/common/widgets';
import type { PinnacleRecord } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { showIncome } from '../stages';

const SIZE = { w: 140, h: 150, picture: 186 };

export class CoinChest extends Component {
  body!: Node;
  belly!: Sprite;
  glow!: Node;
  BoxStore!: Label;
  BoxSpeed!: Label;

  show({ store = 0, ceil = 0, speed = 0 }: Partial<PinnacleRecord>) {
    const isFull = store >= ceil;
    this.belly.path = `images/home/chest-${isFull ? 3 : 1}`;
    this.glow.active = isFull;
    this.BoxStore.string = `${formatNum(store)}/${formatNum(ceil)}`;
    showIncome(this.BoxSpeed, formatNum(speed));
  }

  spit() {
    tween(this.body)
      .to(0.1, { scaleX: 0.86, scaleY: 1.24 }, easing.quadOut)
      .to(0.6, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .start();
  }
}

/** The chest in the bar whose upper edge is at `y`. It is low enough not to cover the players above. */
export function Chest({ y, chest, dot, click }: { y: number; chest: Ref<CoinChest>; dot: Ref<Node>; click: Click }) {
  const own = partsOf(CoinChest);
  const { w, h, picture } = SIZE;
  return (
    <At x={375} y={y}>
      <CoinChest ref={chest} parts={own} />
      <At x={-208} y={84} scale={0.72}>
        <Disc y={8} r={90} ry={15} paint={color.ink} opacity={66} />
        <Rays name="full" ref={own.glow} y={-66} r={128} pointed paint="#ffe27a" count={12} />
        <Tappable name="chest" x={-w / 2} y={20 - h} w={w} h={h} click={click} dot={dot}>
          <At ref={own.body} x={w / 2} y={h - 14}>
            <At y={-64}>
              <Pulse swell={1.03} />
              <Icon sprite={own.belly} size={picture} />
              <Icon path="images/home/chest-lid" size={picture} />
              <Icon path="images/home/chest-front" size={picture} />
            </At>
          </At>
        </Tappable>
      </At>
      <Plate x={44} y={53} h={50} padding={12} alpha={0.9}>
        <HStack gap={12}>
          <Icon icon="pinnacleCoin" size={48} />
          <Text name="store" label={own.BoxStore} size={25} paint={color.paper} strong />
          <Text name="income" label={own.BoxSpeed} size={25} paint="#8dffc8" strong />
          <At width={4} />
        </HStack>
      </Plate>
    </At>
  );
}
