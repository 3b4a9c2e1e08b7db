/** A look into the room, its number of places now and at the next level, and either the steps to buy or the wait. */

import { Label, Node, partsOf, type Ref, ref, refs, Sprite } from '#engine';
import {
  At,
  BalancePill,
  Box,
  CandyButton,
  Cells,
  color,
  Flat,
  HStack,
  Icon,
  PaidButton,
  type Placed,
  Row,
  rowPaint,
  Slab,
  SlabLayers,
  Text,
  Title,
} from '#game/common/widgets';
import { BaseItem } from '#game/module/BaseItem';
import { UpgradeLight } from '../parts/UpgradeLight';
import { BlacksmithShelfUpgrade, type Step } from './BlacksmithShelfUpgrade';

const INNER = { x: 44, w: 662 };
const STEP_GAP = 10;
const BUTTON = [318, 112] as const;

class StepItem extends BaseItem<Step> {
  lit!: Node;

  onData() {
    this.node.width = (INNER.w + STEP_GAP) / this.data.of - STEP_GAP;
    this.lit.width = this.node.width;
    this.lit.active = this.data.isBought;
  }
}

function StepCell() {
  const lit = ref(Node);
  return (
    <At width={100} height={30}>
      <StepItem lit={lit} />
      <SlabLayers paint="#a98d78" radius={14} cutY={6} />
      <At ref={lit} width={100} height={30}>
        <SlabLayers paint={color.yellow} radius={14} cutY={6} rim={4} />
      </At>
    </At>
  );
}

const Cupboard = ({ showcase }: { showcase: Ref<Sprite>[] }) => (
  <Flat x={INNER.x} y={254} w={INNER.w} h={298} radius={26} paint="#a86f48">
    {[1, 2, 3, 4, 5, 6, 7].map((i) => (
      <Flat x={i * 82} w={5} h={298} paint="#96603d" radius={0} />
    ))}
    {[122, 256].flatMap((y) => [
      <Flat y={y} w={INNER.w} h={27} paint="#7d4d33" radius={0} />,
      <Flat y={y} w={INNER.w} h={19} paint="#d9a566" radius={0} />,
    ])}
    {showcase.map((sprite, i) => (
      <Icon sprite={sprite} x={81 + (i % 5) * 125} y={75 + Math.floor(i / 5) * 134} size={100} />
    ))}
    <Flat w={INNER.w} h={298} radius={26} line={5} />
  </Flat>
);

export function UpgradePage(at: Placed) {
  const own = partsOf(BlacksmithShelfUpgrade);
  const [capacities, nextCapacities, showcase] = [refs(Label, 4), refs(Label, 4), refs(Sprite, 10)];
  return (
    <At name="upgrade" {...at}>
      <Cupboard showcase={showcase} />
      <HStack x={375} y={708} gap={3}>
        <Row y={-134} w={356} h={268} radius={26}>
          <Text name="level" label={own.currentTitle} x={178} y={34} size={27} anchor="middle" max={320} strong />
          {capacities.map((label, i) => (
            <Text label={label} x={40} y={86 + i * 46} size={27} paint={color.muted} strong />
          ))}
        </Row>
        <Box ref={own.nextNode} y={-134} w={303} h={268}>
          <Icon icon="rise" x={22} y={130} size={44} turn={90} />
          <Row x={47} w={256} h={268} radius={26} paint={rowPaint.now} />
          <Text label={own.nextTitle} x={175} y={34} size={27} anchor="middle" max={226} strong />
          {nextCapacities.map((label, i) => (
            <Text label={label} x={175} y={86 + i * 46} size={29} anchor="middle" strong />
          ))}
        </Box>
      </HStack>

      <At ref={own.buying}>
        <Text text="TJP_53" x={50} y={890} size={28} strong />
        <Text label={own.duration} x={700} y={890} size={27} anchor="end" paint={color.muted} strong />
        <Cells cells={own.steps} item={<StepCell />} x={375} y={946} gap={STEP_GAP} />
        <HStack x={375} y={1014 + BUTTON[1] / 2} gap={26}>
          <CandyButton
            name="levelUp"
            candy={own.levelUp}
            label={own.levelUpText}
            dot={own.levelUpDot}
            y={-BUTTON[1] / 2}
            size={BUTTON}
            click={[BlacksmithShelfUpgrade, 'onClickLevelUp']}
          />
          <PaidButton
            name="purchase"
            ref={own.purchase}
            text="GOODS_XINXI_3"
            mark="silver"
            amount={{ label: own.price }}
            dot={own.purchaseDot}
            y={-BUTTON[1] / 2}
            size={BUTTON}
            click={[BlacksmithShelfUpgrade, 'onClickBuy']}
          />
        </HStack>
        <BalancePill goods="silver" x={500} y={1134} w={198} />
      </At>

      <At name="waiting" ref={own.waiting}>
        <Text text="TJP_60" x={375} y={880} size={28} anchor="middle" max={620} strong />
        <Slab x={245} y={910} w={260} h={62} radius={30} paint={color.slate} cutY={6}>
          <Icon icon="clock" x={39} y={30} size={52} />
          <Title name="timeLeft" label={own.timeLeft} x={151} y={30} size={34} edge={0.12} drop={0} max={176} />
        </Slab>
        <CandyButton
          name="reduce"
          candy={own.reduce}
          text="TJP_61"
          x={INNER.x}
          y={1014}
          size={BUTTON}
          click={[BlacksmithShelfUpgrade, 'onClickReduce']}
        />
        <Text label={own.coolDown} x={INNER.x + BUTTON[0] / 2} y={1154} anchor="middle" paint="#b1244f" strong />
        <CandyButton
          name="speedUp"
          text="TJP_62"
          mark="speed2"
          x={388}
          y={1014}
          size={BUTTON}
          click={[BlacksmithShelfUpgrade, 'onClickSpeed']}
        />
      </At>
      <UpgradeLight ref={own.light} x={375} y={560} r={380} />
      <BlacksmithShelfUpgrade parts={own} showcase={showcase} capacities={capacities} nextCapacities={nextCapacities} />
    </At>
  );
}
