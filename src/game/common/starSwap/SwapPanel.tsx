/** What the star swap looks like, whatever it stands on. */
import { partsOf, type Ref, refs } from '#engine';
import {
  At,
  Box,
  CandyButton,
  type Click,
  color,
  Icon,
  type Placed,
  PriceTag,
  ruleColumn,
  Slab,
  Tappable,
  Title,
} from '../widgets';
import { HeroChangeNode } from './HeroChangeNode';
import { SwapCircle, SwapSlot } from './SwapCircle';

const RULES = ['YIXZH_13', 'YIXZH_14', 'YIXZH_15', 'YIXZH_16'];

export const SwapArrows = (at: Placed) => (
  <At {...at}>
    <Icon icon="arrowRight" y={-26} size={62} />
    <Icon icon="arrowLeft" y={26} size={62} />
  </At>
);

/** A dark note that pops up, and goes at a tap on it. */
export function SwapNote({ close, children, ...box }: Placed & { w: number; h: number; close: Click }) {
  return (
    <Tappable {...box} active={false} click={close}>
      <Slab w={box.w} h={box.h} radius={28} paint={color.slate} cutY={8} width={6} />
      {children}
      <Icon icon="cross" x={box.w - 30} y={30} size={32} />
    </Tappable>
  );
}

interface SwapPanelProps extends Placed {
  panel?: Ref<HeroChangeNode>;
  /** The heights of the circles, of the price and of the rules. */
  ground: number;
  foot: number;
  rules: number;
  /** The distance between the two circles. */
  apart: number;
  /** The scale of the circles and their heroes. */
  size?: number;
}

/** x is its middle. */
export function SwapPanel({ panel, ground, foot, rules, apart, size, children, ...at }: SwapPanelProps) {
  const own = partsOf(HeroChangeNode);
  const slots = refs(SwapSlot, 2);
  return (
    <At {...at}>
      <HeroChangeNode ref={panel} parts={own} slots={slots} />
      {children}
      <SwapCircle
        name="left"
        scale={size}
        slot={slots[0]}
        x={-apart / 2}
        y={ground}
        click={[HeroChangeNode, 'onClickLeft']}
      />
      <SwapCircle
        name="right"
        scale={size}
        slot={slots[1]}
        x={apart / 2}
        y={ground}
        click={[HeroChangeNode, 'onClickRight']}
        flip
      />
      <SwapArrows ref={own.arrows} y={ground - 96} />
      <Title
        name="hint"
        ref={own.hint}
        text="YIXZH_2"
        y={foot + 50}
        size={28}
        max={640}
        paint={color.muted}
        edge={0}
        drop={0}
      />
      <At ref={own.changeNode} y={foot}>
        <PriceTag name="cost" mark="swapStone" label={own.costLab} h={44} />
        <CandyButton
          name="swap"
          x={-175}
          y={28}
          size={[350, 100]}
          text="YIXZH_7"
          click={[HeroChangeNode, 'onClickChange']}
          main
        />
      </At>
      <SwapNote
        name="rules"
        ref={own.helpNode}
        x={-300}
        y={rules}
        w={600}
        h={420}
        close={[HeroChangeNode, 'onClickHelpClose']}
      >
        <Title text="YIXZH_11" x={300} y={48} size={34} />
        <Box y={72} w={600} h={340}>
          {ruleColumn(RULES, 340, { x: 70, w: 500, size: 25, paint: color.paper })}
        </Box>
      </SwapNote>
    </At>
  );
}
