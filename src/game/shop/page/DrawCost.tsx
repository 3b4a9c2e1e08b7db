/** The price on a button for one draw or ten. It is red while the player has too little. */
import { Component, type Label, partsOf, type Ref, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { CandyButton, type Click, color, HStack, inkOn, type Placed, PriceTag, Title } from '#game/common/widgets';
import { costOf, type DrawCount, type PaidDraw } from '../boxes';

export const TOO_DEAR_COLOR = '#fa6355';
const PAINTS = { 1: 'blue', 10: 'yellow' } as const;

export class DrawCost extends Component {
  draw!: PaidDraw;
  count: DrawCount = 1;
  icon!: Sprite;
  priceLab!: Label;

  redraw() {
    const { goods, price, enough } = costOf(this.draw, this.count);
    this.icon.path = getRwdPath(goods);
    this.priceLab.string = String(price);
    this.priceLab.color = enough ? color.white : TOO_DEAR_COLOR;
  }
}

interface DrawButtonProps extends Placed {
  cost: Ref<DrawCost>;
  draw: PaidDraw;
  count: DrawCount;
  w: number;
  click: Click;
}

export function DrawButton({ cost, draw, count, w, ...button }: DrawButtonProps) {
  const own = partsOf(DrawCost);
  const paint = PAINTS[count];
  const face = (
    <HStack x={w / 2} y={36} gap={6}>
      <Title string={`×${count} `} size={40} ink={inkOn(paint)} />
      <PriceTag mark="" markSprite={own.icon} label={own.priceLab} h={46} />
    </HStack>
  );
  return (
    <CandyButton {...button} size={[w, 82]} paint={paint} face={face}>
      <DrawCost ref={cost} parts={own} draw={draw} count={count} />
    </CandyButton>
  );
}
