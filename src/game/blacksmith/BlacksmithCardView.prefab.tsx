/** The smith's poster, five benefits, and the price or the claim. */

import { Mask, partsOf, prefab, type Ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import {
  At,
  Box,
  CandyButton,
  color,
  Dialog,
  Disc,
  Figure,
  Flat,
  Icon,
  light,
  Page,
  Plate,
  Rays,
  rowPaint,
  Text,
  TimeLeft,
  Title,
} from '#game/common/widgets';
import { BlacksmithCardView } from './BlacksmithCardView';

const POSTER = { x: 18, y: 40, w: 654, h: 232 };
const ORANGE = '#e2812c';
const LINE_WIDTH = 618;
const GIFT = 86;

function Benefit({
  place,
  text,
  gifts = [],
  raised,
}: {
  place: number;
  text: string;
  gifts?: Ref<CommonRewardItem>[];
  raised?: string;
}) {
  return (
    <Flat x={36} y={372 + place * 106} w={LINE_WIDTH} h={98} paint={rowPaint.open} line={3} ink={color.paperEdge}>
      <Text text={text} x={22} y={49} size={27} max={gifts.length > 1 ? 380 : 480} strong />
      {gifts.map((item, i) => (
        <Goods item={item} x={LINE_WIDTH - (gifts.length - i) * (GIFT + 12)} y={6} size={GIFT} />
      ))}
      {raised !== undefined && [
        <Icon icon={raised} x={LINE_WIDTH - 55} y={49} size={68} />,
        <Icon icon="rise" x={LINE_WIDTH - 30} y={68} size={42} />,
      ]}
    </Flat>
  );
}

export default prefab(() => {
  const view = partsOf(BlacksmithCardView);
  const cells = refs(CommonRewardItem, 4);
  const button = { x: 155, y: 918, size: 'large' } as const;
  return (
    <Page name="BlacksmithCardView">
      <BlacksmithCardView parts={view} cells={cells} />
      <Dialog w={690} h={1130} y={130} title="TJP_143" paint="yellow" close={[BlacksmithCardView, 'onClickClose']}>
        <At zIndex={-1}>
          <Box {...POSTER}>
            <Mask radius={32} />
            <Flat w={POSTER.w} h={POSTER.h} paint={ORANGE} radius={0} />
            <Rays x={522} y={140} r={600} paint={light(ORANGE, 0.16)} count={16} />
            <Disc x={522} y={150} r={130} paint={light(ORANGE, 0.3)} />
            <Figure who="crumb" x={534} y={262} scale={0.8} />
            <Title text="TJP_144" x={30} y={66} size={50} anchor="start" paint="#fff0a8" max={390} />
            <Title text="TJP_145" x={30} y={156} w={370} h={96} size={31} anchor="start" />
          </Box>
          <Flat {...POSTER} radius={32} line={5} />
        </At>
        <Title text="TJP_146" x={345} y={308} size={32} paint={color.ink} edge={0} drop={0} />
        <Text text="TJP_147" x={345} y={346} size={25} anchor="middle" paint={color.muted} max={620} strong />
        <Benefit place={0} text="TJP_148" gifts={cells.slice(0, 2)} />
        <Benefit place={1} text="TJP_149" raised="bread" />
        <Benefit place={2} text="TJP_150" raised="silver" />
        <Benefit place={3} text="TJP_151" gifts={[cells[2]]} />
        <Benefit place={4} text="TJP_152" gifts={[cells[3]]} />
        <CandyButton
          name="buy"
          ref={view.buy}
          label={view.price}
          {...button}
          y={944}
          click={[BlacksmithCardView, 'onClickBuy']}
          main
        />
        <At ref={view.running}>
          <Plate x={556} y={250} h={56} turn={-5} look={{ paint: '#3c9a3f', cutY: 6, rim: 3 }}>
            <Title text="HERO_BUFF_492" y={-2} size={28} edge={0.14} drop={0} />
          </Plate>
          <CandyButton
            name="claim"
            candy={view.claim}
            label={view.claimText}
            dot={view.claimDot}
            {...button}
            click={[BlacksmithCardView, 'onClickClaim']}
          />
          <TimeLeft name="days" label={view.days} x={345} y={1044} anchor="middle" />
        </At>
      </Dialog>
    </Page>
  );
});
