/** What a hero's card looks like. */
import { partsOf, type Ref, refs, Sprite } from '#engine';
import { At, color, Flat, Icon, Picture, type Placed, RedDot, Stars, Tappable, Title } from '#game/common/widgets';
import { CardNode2 } from './CardNode2';

/** `foot` is where the band with the stars begins. */
export const CARD = { w: 160, h: 214, foot: 168, gapX: 12, gapY: 18 };

export function Card({ card, ...at }: Placed & { card?: Ref<CardNode2> }) {
  const { w, h, foot } = CARD;
  const own = partsOf(CardNode2);
  const equipNode = refs(Sprite, 4);
  const layer = { x: -8, y: -28, w: w + 16, h: h + 56 };
  return (
    <Tappable {...at} w={w} h={h} click={[CardNode2, 'onClickCard']}>
      <CardNode2 ref={card} parts={own} equipNode={equipNode} />
      <Flat ref={own.vacancy} x={3} y={3} w={w - 6} h={h - 6} radius={27} paint={color.paperDeep} alpha={0.55}>
        <Icon icon="heroes" x={w / 2 - 3} y={h / 2 - 3} size={84} opacity={36} grey />
      </Flat>
      <At>
        <At ref={own.body}>
          <Picture {...layer} sprite={own.cardBgNode} />
          <Picture w={w} h={foot} sprite={own.cardNode} />
          <Picture {...layer} sprite={own.cardTopNode} />
          <Title name="level" label={own.lvLab} x={20} y={foot - 16} size={21} anchor="start" edge={0.26} drop={0} />
          <At name="missing" ref={own.noGetNode}>
            <Flat x={12} y={12} w={w - 24} h={foot - 13} radius={12} paint={color.night} alpha={0.62} />
            <Icon icon="lock" x={w / 2} y={112} size={66} />
          </At>
          <Stars row={own.starNode} x={w / 2} y={185} size={27} />
          {equipNode.map((pip, i) => (
            <Icon name="equipment" sprite={pip} x={6} y={48 + i * 25} size={28} />
          ))}
          <Icon sprite={own.campBgNode} x={w - 20} y={22} size={42} />
          <Icon sprite={own.occuNode} x={w - 20} y={64} size={40} />
          <Flat ref={own.shine} w={w} h={h} radius={27} paint="#fff6c4" opacity={0} />
          <At x={w - 34} y={foot - 16}>
            <Icon ref={own.arrow} icon="rise" size={56} opacity={0} />
          </At>
          <RedDot ref={own.redNode} x={w - 2} />
        </At>
      </At>
    </Tappable>
  );
}
