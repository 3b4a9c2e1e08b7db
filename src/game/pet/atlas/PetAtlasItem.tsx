/** One grade in the manual, with a card for each of its pets. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { At, Bar, color, Flat, Icon, LevelTag, Picture, Tag, Tappable, Text, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { PetAtlasEntry } from '#game/data/records';
import type { PetCollectRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { showCollected } from '../collectionBar';
import { Grade, type GradeSign, rankOf } from '../PetSigns';

export type AtlasCard = PetCollectRow & { data?: PetAtlasEntry };

const CARD = { w: 160, h: 204 };
const GRID = { across: 4, x: 170, y: 216, head: 70 };
const WIDTH = 676;

export class PetAtlasItem extends BaseItem<AtlasCard[]> {
  /** Lies at the item's upper edge, whatever the item's height. */
  head!: Node;
  grade!: GradeSign;
  nameLab!: Label;
  numLab!: Label;
  cards!: BaseContent<AtlasCard>;

  onData() {
    const { data } = this;
    i18nUtil.t(this.nameLab, data[0].pictureName);
    this.numLab.string = `${data.filter((card) => card.data?.got).length}/${data.length}`;
    this.grade.show(rankOf(data[0].petId));
    this.cards.setData(data);
    this.node.height = GRID.head + Math.ceil(data.length / GRID.across) * GRID.y + 16;
    this.head.y = this.node.height / 2;
  }
}

class PetCard extends BaseItem<AtlasCard> {
  qb!: Sprite;
  pet!: Sprite;
  grade!: GradeSign;
  lock!: Node;
  unlock!: Node;
  fresh!: Node;
  bar!: MaskProgress;
  pro!: Label;
  lv!: Label;

  onData() {
    const { itemID, node } = this;
    const { petId, data } = this.data;
    node.name = `pet${petId}`;
    node.setPosition(((itemID % GRID.across) - 1.5) * GRID.x, -Math.floor(itemID / GRID.across) * GRID.y);
    this.qb.path = `images/pet/card-${rankOf(petId)}`;
    this.pet.path = `images/pet/atlas/pet_${petId}`;
    this.grade.show(rankOf(petId));
    this.lock.active = !data?.got;
    this.unlock.active = !this.lock.active;
    if (!data?.got) return;
    showCollected(this.bar, this.pro, data);
    this.lv.string = String(data.level);
    this.fresh.active = !(petId in Data.PetData.click);
  }

  onClickCard() {
    playClickSound();
    const { petId, data } = this.data;
    if (!data?.got) return refuseTap(this.node);
    UIView._ins.showView(ViewType.PetInfoView, LayerType.uiLayer, { petId, isPreview: true, atlasData: data });
  }
}

function Card() {
  const own = partsOf(PetCard);
  return (
    <Tappable {...CARD} click={[PetCard, 'onClickCard']}>
      <PetCard parts={own} />
      <Picture sprite={own.qb} {...CARD} />
      <Icon sprite={own.pet} x={80} y={84} size={122} />
      <At ref={own.lock}>
        <Flat x={2} y={2} w={156} h={200} radius={28} paint={color.night} alpha={0.72} />
        <Icon icon="lock" x={80} y={84} size={58} />
        <Text text="HERO_NOT_GET" x={80} y={174} size={22} max={144} anchor="middle" paint={color.paper} strong />
      </At>
      <At ref={own.unlock}>
        <Bar x={12} y={164} w={136} h={30} paint="yellow" bar={own.bar} label={own.pro} />
        <LevelTag label={own.lv} x={130} y={116} size={24} anchor="middle" />
        <Tag name="new" ref={own.fresh} text="PIC_15" x={126} y={8} />
      </At>
      <Grade sign={own.grade} x={34} y={26} size={32} />
    </Tappable>
  );
}

export function GradeGroup() {
  const parts = partsOf(PetAtlasItem);
  const card = <Card />;
  return (
    <At name="group" x={350} width={WIDTH} height={GRID.head}>
      <PetAtlasItem parts={parts} />
      <At ref={parts.head}>
        <Grade sign={parts.grade} x={-292} y={34} size={44} />
        <Title
          label={parts.nameLab}
          x={-234}
          y={32}
          size={30}
          max={440}
          anchor="start"
          paint={color.ink}
          edge={0}
          drop={0}
        />
        <Text label={parts.numLab} x={330} y={32} size={30} anchor="end" paint={color.muted} strong />
        <At active={false}>{card}</At>
        <At y={GRID.head + CARD.h / 2}>
          <BaseContent ref={parts.cards} item={card} />
        </At>
      </At>
    </At>
  );
}
