/** An egg of one grade, and the shells that it costs. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { fragmentsFor } from '#game/common/menu/petDots';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { type Click, DarkBar, Icon, Picture, type Placed, Tappable, Title } from '#game/common/widgets';
import { gradeOfExchange, type PetExchangeRow } from '#game/data/tables';
import { Grade, type GradeSign } from './PetSigns';

const TILE = { w: 192, h: 226 };

export class ExchangeOffer extends Component {
  ground!: Sprite;
  shells!: Sprite;
  grade!: GradeSign;
  num!: Label;
  red!: Node;

  show(row: PetExchangeRow | undefined) {
    this.node.active = row !== undefined;
    if (!row) return;
    const held = fragmentsFor(row);
    this.red.active = held >= row.purchaseNum;
    this.num.string = `<color=${this.red.active ? '#ffffff' : '#f56f5b'}>${held}</color>/${row.purchaseNum}`;
    this.ground.path = `images/pet/offer-${gradeOfExchange(row)}`;
    this.shells.path = getRwdPath(row.purchaseType);
    this.grade.show(gradeOfExchange(row));
  }
}

export function OfferTile({ offer, children, ...box }: Placed & { offer: Ref<ExchangeOffer>; click: Click }) {
  const own = partsOf(ExchangeOffer);
  return (
    <Tappable {...box} {...TILE} dot={own.red}>
      <ExchangeOffer ref={offer} parts={own} />
      <Picture sprite={own.ground} {...TILE} />
      {children}
      <Grade sign={own.grade} x={48} y={40} size={36} />
      <DarkBar x={14} y={156} w={164} h={46} alpha={0.86} />
      <Icon sprite={own.shells} x={42} y={176} size={50} />
      <Title name="num" label={own.num} x={118} y={179} size={27} max={106} drop={0} rich />
    </Tappable>
  );
}
