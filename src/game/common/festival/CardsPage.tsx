/** The page of a `CardsView`, and its card. */
import { type Children, type Label, type Node, partsOf } from '#engine';
import { replacePrefix } from '#game/data/goodsKey';
import { PrizeDisplay } from '#game/data/tables';
import { type CommonRewardItem, Goods } from '../cells';
import { CardTable } from '../dealing/CardTable';
import { CARD_WIDTH, CardBody, DealtCard, type DealtEntry } from '../dealing/DealtCard';
import { artifactGlow, artifactOf, heroOf, isHero, isNewHero, LEGENDARY_HERO } from '../dealing/qualities';
import {
  At,
  Blocker,
  Box,
  Burst,
  CandyButton,
  Confetti,
  color,
  Flat,
  Icon,
  Page,
  PaidButton,
  Pulse,
  Ribbon,
  Scroll,
  Slab,
  Spin,
  Title,
} from '../widgets';
import { CardsView } from './CardsView';
import { type DrawKind, prizesOf } from './draw';

export const CARDS_BUNDLES = [
  'dealing',
  'icons-cells',
  'icons-goods',
  'icons-stock',
  'icons-rare-goods',
  'kit-banners',
];

class FestivalCard extends DealtCard {
  goods!: CommonRewardItem;
  countLab!: Label;
  glow!: Node;
  countsFrom = 1;

  override fill({ icon, num }: DealtEntry) {
    this.goods.data = { icon, num: 0 };
    this.countLab.string = isHero(icon) || num >= this.countsFrom ? `x${num}` : '';
    this.fresh.active = isNewHero(icon);
    const artifact = artifactOf(icon);
    const shown = [...prizesOf(PrizeDisplay.Grand), ...prizesOf(PrizeDisplay.Small)];
    const isHighlighted = shown.some(({ rewardType }) => rewardType === replacePrefix(icon));
    const paint = artifact ? artifactGlow(artifact.quality) : color.yellow;
    for (const part of this.glow.children) part.color = paint;
    this.light(paint, {
      hasHalo: Boolean(artifact) || isHighlighted || (heroOf(icon)?.quality ?? 0) >= LEGENDARY_HERO,
    });
  }
}

function Card({ countsFrom }: { countsFrom: number }) {
  const own = partsOf(FestivalCard);
  const halo = [
    <Icon path="images/dealing/shine" size={270} tint="#ffe08c" opacity={200}>
      <Spin degreesPerSecond={24} />
    </Icon>,
    <Flat ref={own.glow} x={-84} y={-84} w={168} h={168} radius={38} paint={color.white} alpha={0.85}>
      <Pulse swell={1.05} seconds={1.1} />
    </Flat>,
  ];
  return (
    <Box name="card" w={CARD_WIDTH} h={CARD_WIDTH}>
      <FestivalCard parts={own} countsFrom={countsFrom} />
      <CardBody parts={own} h={CARD_WIDTH} halo={halo}>
        <Goods item={own.goods} size={CARD_WIDTH} preview={false} />
        <Title name="count" label={own.countLab} x={128} y={113} size={28} anchor="end" edge={0.28} />
      </CardBody>
    </Box>
  );
}

interface CardsPageProps {
  View: new () => CardsView;
  kind: DrawKind;
  paint: string;
  /** The icon of what a draw costs. */
  mark: string;
  /** The figure that gives the prizes, with its feet at 0, 0. */
  children: Children;
}

export function CardsPage({ View, kind, paint, mark, children }: CardsPageProps) {
  const table = partsOf(CardTable);
  const view = partsOf(View);
  const card = <Card countsFrom={kind.countsFrom} />;
  const button = { y: 1132, size: [330, 124] } as const;
  return (
    <Page name={View.name}>
      <View parts={view} />
      <Blocker />
      <Burst name="veil" paint={paint} y={520} />
      <Confetti y={-190} h={1190} count={34} />
      <Ribbon name="title" ref={view.spineNode} x={45} y={62} w={660} h={130} paint="yellow" text="COMMON_CONGRA" />
      <At active={false}>{card}</At>
      <Scroll name="cards" scroll={table.scroll} y={170} w={750} h={660} />
      <At name="giver" ref={view.giver} x={170} y={1100}>
        {children}
        <Slab x={136} y={-190} w={410} h={120} radius={36} paint={color.slate} cutY={6}>
          <Title name="hint" label={view.deerLab} x={205} y={58} w={370} h={96} size={28} drop={0} rich />
        </Slab>
      </At>
      <At ref={table.source} x={375} y={1190} />
      <At name="flying">
        <CardTable ref={view.table} parts={table} template={card} rowStep={190} />
      </At>
      <At name="layout" ref={view.layout}>
        <CandyButton name="btnClose" x={30} {...button} text="COMMON_CONFIRM" click={[CardsView, 'onClickClose']} />
        <PaidButton
          name="again"
          x={390}
          {...button}
          paint="blue"
          label={view.tip}
          mark={mark}
          amount={{ label: view.price }}
          click={[CardsView, 'onClickAgain']}
        />
      </At>
    </Page>
  );
}
