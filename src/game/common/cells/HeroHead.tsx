/** What a hero's head cell looks like: 124 × 124 at its usual size. */
import { Label, Node, type Ref, ref, refs, Sprite } from '#engine';
import { Box, CELL, Frame, FrameLayer, Icon, LevelTag, type Placed, StarRow, Stars } from '../widgets';
import { HeroBadges } from './HeroBadges';
import { HeroItem } from './HeroItem';

export interface HeroHeadProps extends Placed {
  size?: number;
  /** Set its `data`, or call `showNullHead`. */
  item?: Ref<HeroItem>;
}

export function HeroHead({ size = CELL, item, children, ...at }: HeroHeadProps) {
  const [cardNode, cardBgNode, frameTop] = refs(Sprite, 3);
  const [campBgNode, qualityBgNode, occuNode] = refs(Sprite, 3);
  const equipNode = refs(Sprite, 4);
  const [levelTag, lvLab, starNode] = [ref(Node), ref(Label), ref(StarRow)];
  return (
    <Box name="head" {...at} w={size} h={size}>
      <Frame size={size} sprite={cardBgNode}>
        <Icon name="face" sprite={cardNode} x={62} y={62} size={CELL} />
        <FrameLayer sprite={frameTop} />
        <HeroBadges camp={campBgNode} quality={qualityBgNode} role={occuNode} />
        {equipNode.map((mark, i) => (
          <Icon name="equipment" sprite={mark} x={6} y={51 + i * 19} size={25} />
        ))}
        <Stars name="star_bg" row={starNode} x={62} y={119} size={22} />
        <LevelTag name="fight_hero_lv_bg" ref={levelTag} label={lvLab} x={-6} y={-8} size={21} />
      </Frame>
      <HeroItem
        ref={item}
        {...{
          cardNode,
          cardBgNode,
          frameTop,
          campBgNode,
          qualityBgNode,
          occuNode,
          equipNode,
          levelTag,
          lvLab,
          starNode,
        }}
      />
      {children}
    </Box>
  );
}
