/** What a hero's head cell looks like: 124 × 124 at its usual size. */
import { type Label, type Node, partsOf, type Ref, refs, Sprite } from '#engine';
import { Box, CELL, Frame, FrameLayer, Icon, LevelTag, type Placed, SMALLEST_LETTERS, Stars } from '../widgets';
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
  const level = { name: 'fight_hero_lv_bg', ref: parts.levelTag, label: parts.lvLab };
  // On a small head the level is a bare number, and no smaller than on a large one.
  const isSmall = size < CELL;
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
        {isSmall ? (
          <LevelNumber {...level} size={(SMALLEST_LETTERS * CELL) / size} />
        ) : (
          <LevelTag {...level} x={-6} y={-8} size={21} />
        )}
      </Frame>
      <HeroItem ref={item} parts={parts} equipNode={equipNode} levelKey={isSmall ? 'COMMON_NULL' : 'COMMON_LV'} />
      {children}
    </Box>
  );
}

/** A bare level at the corner of a head. It grows to the left, since the frame's crown stands to its right. */
export const LevelNumber = ({ size, ...level }: { name: string; ref: Ref<Node>; label: Ref<Label>; size: number }) => (
  <LevelTag {...level} x={42} y={-6} size={size * 0.85} letters={size} minWidth={46} anchor="end" />
);
