/** What a hero's head cell looks like: 124 × 124 at its usual size. */
import { partsOf, type Ref, refs, Sprite } from '#engine';
import { Box, CELL, Frame, FrameLayer, Icon, LevelTag, type Placed, Stars } from '../widgets';
import { HeroBadges } from './HeroBadges';
import { HeroItem } from './HeroItem';

export interface HeroHeadProps extends Placed {
  size?: number;
  /** Set its `data`, or call `showNullHead`. */
  item?: Ref<HeroItem>;
}

export function HeroHead({ size = CELL, item, children, ...at }: HeroHeadProps) {
  const parts = partsOf(HeroItem);
  const equipNode = refs(Sprite, 4);
  // On a small head the level is a bare number, and no smaller than on a large one.
  const levelKey = size < CELL ? 'COMMON_NULL' : 'COMMON_LV';
  const larger = Math.max(1, CELL / size);
  return (
    <Box name="head" {...at} w={size} h={size}>
      <Frame size={size} sprite={parts.cardBgNode}>
        <Icon name="face" sprite={parts.cardNode} x={62} y={62} size={CELL} />
        <FrameLayer sprite={parts.frameTop} />
        <HeroBadges camp={parts.campBgNode} quality={parts.qualityBgNode} role={parts.occuNode} />
        {equipNode.map((mark, i) => (
          <Icon name="equipment" sprite={mark} x={6} y={51 + i * 19} size={25} />
        ))}
        <Stars name="star_bg" row={parts.starNode} x={62} y={119} size={22} />
        <LevelTag
          name="fight_hero_lv_bg"
          ref={parts.levelTag}
          label={parts.lvLab}
          x={-6}
          y={-8}
          size={21 * larger}
          letters={20 * larger}
        />
      </Frame>
      <HeroItem ref={item} parts={parts} equipNode={equipNode} levelKey={levelKey} />
      {children}
    </Box>
  );
}
