/** Cells for the `item` of a `List` or of `Cells`. Each is `size` wide and high. */
import { Button, partsOf, type Ref, ref } from '#engine';
import { CommonRewardItem } from '../CommonRewardItem';
import { At, Box, CELL, type Click, color, Disc, Frame, Icon, type Placed } from '../widgets';
import { BarrierRwdItem } from './BarrierRwdItem';
import { CommonHero } from './CommonHero';
import { CommonHeroItemTemp } from './CommonHeroItemTemp';
import { CommonRewardItemTemp } from './CommonRewardItemTemp';
import { Goods } from './Goods';
import { HeroHead } from './HeroHead';
import { HeroItem } from './HeroItem';

type CellProps = Placed & { size?: number };

/** Takes goods records; a tap opens their details. */
export function GoodsCell({ size = CELL, children, ...at }: CellProps) {
  const icon = ref(CommonRewardItem);
  return (
    <Box name="goodsCell" {...at} w={size} h={size}>
      <CommonRewardItemTemp icon={icon} />
      <Goods item={icon} size={size} active={false} />
      {children}
    </Box>
  );
}

/** Takes reward entries. `click` may be `[BarrierRwdItem, 'onClickPreview']`. */
export function RewardCell({ size = CELL, click, children, ...at }: CellProps & { click?: Click }) {
  const parts = partsOf(BarrierRwdItem);
  return (
    <Box name="rewardCell" {...at} w={size} h={size}>
      <BarrierRwdItem parts={parts} />
      {click && <Button click={click} />}
      <Goods item={parts.icon} size={size} preview={false} />
      <At name="bonus" ref={parts.vipNode} x={size * 0.13} y={size * 0.13} scale={size / CELL}>
        <Disc r={20.2} paint={color.ink} />
        <Disc r={15.8} paint={color.violet} />
        <Icon icon="crown" size={25} />
      </At>
      {children}
    </Box>
  );
}

/** Takes ids of the player's own heroes. */
export function OwnHeroCell({ size = CELL, item, children, ...at }: CellProps & { item?: Ref<CommonHeroItemTemp> }) {
  const head = ref(HeroItem);
  return (
    <Box name="heroCell" {...at} w={size} h={size}>
      <CommonHeroItemTemp ref={item} head={head} />
      <HeroHead item={head} size={size} active={false} />
      {children}
    </Box>
  );
}

/** Takes the slots of another player's team. */
export function HeroCard({ size = CELL, item, children, ...at }: CellProps & { item?: Ref<CommonHero> }) {
  const own = partsOf(CommonHero);
  return (
    <Box name="heroCard" {...at} w={size} h={size}>
      <CommonHero ref={item} parts={own} />
      <Frame name="empty" ref={own.notHasNode} size={size} q={0} />
      <HeroHead ref={own.hasNode} item={own.head} size={size} active={false} />
      {children}
    </Box>
  );
}
