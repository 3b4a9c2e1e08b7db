/** How far a hero is from its next star, and the button that leads there. */
import { Component, Label, Node, type Ref, ref, refs, Sprite } from '#engine';
import { HeroFace } from '#game/common/previews/HeroFace';
import {
  At,
  Bar,
  Candy,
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
import { MaskProgress } from '#game/module/MaskProgress';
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
  const [pieceLab, statueAddLab, caption] = refs(Label, 3);
  const [statueAddNode, glow] = refs(Node, 2);
  const [face, bar, candy, mark] = [ref(HeroFace), ref(MaskProgress), ref(Candy), ref(Sprite)];
  const left = 24;
  return (
    <At name="evolution" {...at}>
      <EvolutionRow ref={row} {...{ face, bar, pieceLab, statueAddNode, statueAddLab, glow, candy, caption, mark }} />
      <Shards face={face} x={left} size={80} />
      <Bar name="shards" bar={bar} label={pieceLab} x={left + 96} y={21} w={330} h={38} paint="yellow" />
      <At ref={statueAddNode} x={474}>
        <Text text="HERO_XINXI_59" y={18} size={22} max={250} paint={color.muted} />
        <Icon icon="trophy" x={16} y={50} size={36} />
        <Title label={statueAddLab} x={40} y={50} size={27} anchor="start" paint={color.gain} />
      </At>
      <Halo ref={glow} x={205} y={98} w={340} h={112} />
      <CandyButton
        name="evolve"
        x={205}
        y={98}
        size={[340, 112]}
        mark="violetStar"
        markSprite={mark}
        label={caption}
        candy={candy}
        click={click}
      />
    </At>
  );
}
