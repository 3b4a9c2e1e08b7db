/** The star swap as a page of the weekly events, 678 wide. It redraws itself whenever it is shown. */
import { Mask } from '#engine';
import { HeroChangeNode } from '#game/common/starSwap/HeroChangeNode';
import { SWAP_VIOLET } from '#game/common/starSwap/SwapCircle';
import { SwapPanel } from '#game/common/starSwap/SwapPanel';
import {
  BalancePill,
  Box,
  Disc,
  Flat,
  light,
  type Placed,
  Rays,
  RoundButton,
  shade,
  Title,
} from '#game/common/widgets';
import { SWAP_STONE } from '#game/rules/starSwap';

const WIDTH = 678;

export function SwapPage({ x = 0, h, ...at }: Placed & { h: number }) {
  const stage = { x: -WIDTH / 2, w: WIDTH, h: h - 152 };
  return (
    <SwapPanel
      name="Item_8"
      {...at}
      x={x + WIDTH / 2}
      ground={stage.h - 124}
      foot={stage.h + 24}
      rules={84}
      apart={338}
      size={0.86}
    >
      <Box {...stage}>
        <Mask radius={30} />
        <Flat w={WIDTH} h={stage.h} paint={SWAP_VIOLET} radius={0} />
        <Rays x={WIDTH / 2} y={210} r={760} paint={light(SWAP_VIOLET, 0.13)} />
        <Disc x={WIDTH / 2} y={stage.h + 92} r={560} ry={230} paint={shade(SWAP_VIOLET, 0.22)} />
      </Box>
      <Flat {...stage} radius={30} line={5} />
      <BalancePill goods={SWAP_STONE} x={stage.x + 14} y={12} w={150} />
      <Title text="YIXZH_1" x={36} y={40} size={25} max={400} drop={0} />
      <RoundButton
        name="help"
        mark="help"
        x={WIDTH / 2 - 82}
        y={10}
        size={66}
        click={[HeroChangeNode, 'onClickHelp']}
      />
    </SwapPanel>
  );
}
