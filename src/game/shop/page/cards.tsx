/** The cards of the summoning page, each placed from its upper left corner. */
import { Label, Node, type Ref, ref } from '#engine';
import {
  At,
  Bob,
  color,
  DarkBar,
  Figure,
  Flat,
  HStack,
  Icon,
  Picture,
  type Placed,
  Plate,
  RedDot,
  RoundButton,
  Row,
  Sparks,
  Text,
  Title,
} from '#game/common/widgets';
import { type Draw, EPIC_RECRUIT, GIFTS, LEGEND_RECRUIT, type PaidDraw, WISH } from '../boxes';
import { ShopView } from '../ShopView';
import { DrawButton, type DrawCost } from './DrawCost';
import { type DrawProgress, ProgressRow } from './DrawProgress';
import { ClaimButton, type FreeClaim } from './FreeClaim';

const WIDTH = 702;
const TALL = 408;
const GIFT_ICONS = ['goldBox', 'gemBox', 'experienceBox'];

const Ground = ({ name, h = TALL }: { name: string; h?: number }) => (
  <Picture path={`images/shop/${name}`} x={-4} y={-4} w={WIDTH + 8} h={h + 8} />
);

const Rates = ({ number }: { number: string }) => (
  <RoundButton name="rates" mark="info" x={WIDTH - 78} y={16} size={58} click={[ShopView, 'onClickHelp', number]} />
);

interface ProgressProps {
  draw: Draw;
  /** The draw's number among `DRAWS` in `ShopView`, from 1. */
  number: string;
  progress: Ref<DrawProgress>;
  y: number;
  w: number;
}

/** The bar with the next bonus, over a plate with the number of draws until a legendary card is certain. */
function Progress({ number, ...row }: ProgressProps) {
  const guarantee = ref(Label);
  return (
    <>
      <Plate x={22} y={row.y + 74} h={40} padding={8} anchor="start" look={{ paint: '#a5521c', radius: 14, width: 4 }}>
        <HStack gap={4}>
          <Icon icon="star" size={32} />
          <Text
            name="guarantee"
            label={guarantee}
            size={23}
            paint="#fff0cc"
            max={Math.min(row.w + 36, 500)}
            rich
            strong
          />
        </HStack>
      </Plate>
      <ProgressRow
        {...row}
        x={26}
        guaranteeLab={guarantee}
        tip={[ShopView, 'onClickTip', number]}
        preview={[ShopView, 'onClickProRwd', number]}
      />
    </>
  );
}

export function GiftCard({
  index,
  amount,
  claim,
  ...at
}: Placed & { index: number; amount: Ref<Label>; claim: Ref<FreeClaim> }) {
  const [timeLab, red] = [ref(Label), ref(Node)];
  return (
    <Row {...at} name={GIFT_ICONS[index]} w={226} h={236} radius={30}>
      <Icon icon={GIFT_ICONS[index]} x={113} y={66} size={112}>
        <Bob />
      </Icon>
      <Text name="amount" label={amount} x={113} y={131} size={25} max={204} anchor="middle" strong />
      <Text name="left" label={timeLab} x={113} y={158} size={22} max={204} anchor="middle" paint={color.muted} />
      <ClaimButton
        claim={claim}
        timeLab={timeLab}
        red={red}
        box={GIFTS[index]}
        x={16}
        y={172}
        size={[194, 56]}
        click={[ShopView, 'onClickGift', String(index)]}
      />
      <RedDot ref={red} x={218} y={10} />
    </Row>
  );
}

export function BasicCard({ claim, progress, ...at }: Placed & { claim: Ref<FreeClaim>; progress: Ref<DrawProgress> }) {
  const [timeLab, red] = [ref(Label), ref(Node)];
  return (
    <At {...at} name="basic">
      <Ground name="basic" h={204} />
      <Figure who="pail" x={486} y={112} scale={0.32} />
      <Figure who="hex" x={574} y={112} scale={0.3} />
      <Title text="PIC_13" art="images/lettered/PIC_13" x={28} y={42} size={36} anchor="start" max={330} />
      <Progress draw={EPIC_RECRUIT} number="1" progress={progress} y={84} w={330} />
      <Flat x={448} y={92} w={236} h={60} radius={18} paint="#3b2360" />
      <Text name="left" label={timeLab} x={566} y={111} size={23} max={212} paint="#f4e6ff" anchor="middle" strong />
      <ClaimButton
        claim={claim}
        timeLab={timeLab}
        red={red}
        box={EPIC_RECRUIT}
        x={448}
        y={128}
        size={[236, 62]}
        click={[ShopView, 'onClickHeroCommon']}
      />
      <Rates number="1" />
      <RedDot ref={red} x={680} y={96} />
    </At>
  );
}

interface PaidCardProps extends Placed {
  progress: Ref<DrawProgress>;
  /** The prices of one draw and of ten. */
  costs: Ref<DrawCost>[];
  one: Ref<Node>;
}

interface DrawPanelProps extends Omit<PaidCardProps, keyof Placed> {
  draw: PaidDraw;
  number: string;
  title: string;
  handler: 'onClickLegendBox' | 'onClickArtifact';
  oneName: string;
}

/** What the hero card and the wish card share: title, rates, progress and the two buttons. */
function DrawPanel({ draw, number, title, handler, oneName, progress, costs, one }: DrawPanelProps) {
  return (
    <>
      <Ground name="deck" />
      <Title text={title} art={`images/lettered/${title}`} x={28} y={72} w={210} h={112} size={46} anchor="start" />
      <Rates number={number} />
      <Progress draw={draw} number={number} progress={progress} y={206} w={590} />
      <DrawButton
        name={oneName}
        ref={one}
        cost={costs[0]}
        draw={draw}
        count={1}
        x={18}
        y={308}
        w={250}
        click={[ShopView, `${handler}One`]}
      />
      <DrawButton
        name="ten"
        cost={costs[1]}
        draw={draw}
        count={10}
        x={282}
        y={308}
        w={402}
        click={[ShopView, `${handler}Ten`]}
      />
    </>
  );
}

export function HeroicCard({ progress, costs, one, ...at }: PaidCardProps) {
  return (
    <At {...at} name="heroic">
      <Ground name="heroic" />
      <Figure who="ribbit" x={316} y={196} scale={0.5} />
      <Figure who="nibble" x={568} y={198} scale={0.45} flip />
      <Figure who="boom" x={436} y={204} scale={0.6} />
      <Sparks
        places={[
          [258, 150, 12],
          [376, 34, 14],
          [520, 40, 11],
          [660, 130, 13],
        ]}
      />
      <DrawPanel
        progress={progress}
        costs={costs}
        one={one}
        draw={LEGEND_RECRUIT}
        number="2"
        title="PIC_14"
        handler="onClickLegendBox"
        oneName="btnHeroBoxOne"
      />
    </At>
  );
}

export function WishCard({ progress, costs, one, children, ...at }: PaidCardProps) {
  const treasure = (icon: string, x: number, y: number, size: number, turn: number) => (
    <Icon icon={icon} x={x} y={y} size={size} turn={turn}>
      <Bob seconds={size / 50} />
    </Icon>
  );
  return (
    <At {...at} name="wish">
      <Ground name="wish" />
      {[
        treasure('amulet', 356, 146, 72, -8),
        treasure('bell', 244, 154, 62, -16),
        treasure('feather', 456, 66, 54, 16),
      ]}
      <DrawPanel
        progress={progress}
        costs={costs}
        one={one}
        draw={WISH}
        number="3"
        title="PIC_31"
        handler="onClickArtifact"
        oneName="btnArtBoxOne"
      />
      {children}
    </At>
  );
}

export function ShutWishCard({ lock, guarantee, ...at }: Placed & { lock: Ref<Label>; guarantee: Ref<Label> }) {
  return (
    <At {...at} name="wishShut">
      <Ground name="wishShut" />
      <Title text="PIC_31" art="images/lettered/PIC_31" x={28} y={46} size={46} anchor="start" max={560} />
      <Rates number="3" />
      <Icon icon="lock" x={351} y={196} size={104} />
      <DarkBar x={81} y={276} w={540} h={92} radius={34} alpha={0.9} />
      <Title name="lock" label={lock} x={351} y={304} size={27} max={500} />
      <Text label={guarantee} x={351} y={342} size={23} max={500} anchor="middle" paint="#e3d4ff" rich />
    </At>
  );
}
