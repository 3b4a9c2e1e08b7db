/** How far a hero is from its next star, and the button that leads there. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import type { HeroFace } from '#game/common/previews/HeroFace';
import {
  At,
  Bar,
  type Candy,
  CandyButton,
  type Click,
  color,
  Halo,
  Icon,
  type Placed,
  Text,
  Title,
} from '#game/common/widgets';
import { getHeroInfoById, getHeroStarupInfoByLvQuality } from '#game/data/lookups/heroes';
import type { Hero } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import { Shards } from '../stars/Shards';

export class EvolutionRow extends Component {
  face!: HeroFace;
  bar!: MaskProgress;
  pieceLab!: Label;
  statueAddNode!: Node;
  statueAddLab!: Label;
  glow!: Node;
  candy!: Candy;
  caption!: Label;
  mark!: Sprite;

  show({ uuid, star, card, needCard, full }: Hero) {
    const next = getHeroStarupInfoByLvQuality(star + 1, getHeroInfoById(uuid)?.quality ?? 1);
    this.face.show(uuid);
    this.bar.Progress = full || card >= needCard ? 1 : card / needCard;
    this.pieceLab.string = full ? 'MAX' : `${card}/${needCard}`;
    this.statueAddNode.active = !full;
    this.statueAddLab.string = `+${next?.taskExp ?? 0}`;
    this.glow.active = this.candy.breathes = !full && card >= needCard;
    this.candy.paint = full ? 'grey' : card < needCard ? 'blue' : 'yellow';
    this.mark.node.active = !full;
    i18nUtil.t(this.caption, full ? 'COMMON_FULL' : 'HERO_XINXI_26');
  }
}

export function EvolutionControls({ row, click, ...at }: Placed & { row: Ref<EvolutionRow>; click: Click }) {
  const own = partsOf(EvolutionRow);
  const left = 24;
  return (
    <At name="evolution" {...at}>
      <EvolutionRow ref={row} parts={own} />
      <Shards face={own.face} x={left} size={80} />
      <Bar name="shards" bar={own.bar} label={own.pieceLab} x={left + 96} y={21} w={330} h={38} paint="yellow" />
      <At ref={own.statueAddNode} x={474}>
        <Text text="HERO_XINXI_59" y={18} size={22} max={250} paint={color.muted} />
        <Icon icon="trophy" x={16} y={50} size={36} />
        <Title label={own.statueAddLab} x={40} y={50} size={27} anchor="start" paint={color.gain} />
      </At>
      <Halo ref={own.glow} x={205} y={98} w={340} h={112} />
      <CandyButton
        name="evolve"
        x={205}
        y={98}
        size={[340, 112]}
        mark="violetStar"
        markSprite={own.mark}
        label={own.caption}
        candy={own.candy}
        click={click}
      />
    </At>
  );
}
