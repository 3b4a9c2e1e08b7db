/** What the page of a `DrawView` is made of. */
import { Label, Node, random, ref, refs, Sprite } from '#engine';
import { CommonRewardItem, Goods } from '../cells';
import {
  At,
  Bob,
  type Click,
  color,
  Flat,
  Icon,
  Note,
  PaidButton,
  type Placed,
  Spin,
  Stamp,
  type Words,
} from '../widgets';
import { DrawView } from './DrawView';

export function drawParts(smallPrizes: number) {
  const [grand, small] = [refs(CommonRewardItem, 2), refs(CommonRewardItem, smallPrizes)];
  const [glows, gotMarks, captions, prices] = [refs(Node, 2), refs(Node, 2), refs(Label, 2), refs(Label, 2)];
  return {
    grand,
    small,
    glows,
    gotMarks,
    captions,
    prices,
    descLab: ref(Label),
    bigRwdTip: ref(Node),
    giver: ref(Sprite),
  };
}
type Parts = ReturnType<typeof drawParts>;

/** Neighbours float out of step. */
const Floating = ({ order, children, ...at }: Placed & { order: number }) => (
  <At {...at}>
    <Bob height={random.int(5, 10)} seconds={2} delay={0.5 * order} />
    {children}
  </At>
);

/** The grand prizes, each around its place. */
export const GrandPrizes = ({ parts, places }: { parts: Parts; places: number[][] }) => (
  <>
    {places.map(([x, y], index) => (
      <Floating name={`grand${index + 1}`} x={x} y={y} order={index}>
        <Icon ref={parts.glows[index]} path="images/dealing/rosette" size={216} active={false}>
          <Spin degreesPerSecond={14} />
        </Icon>
        <Goods item={parts.grand[index]} x={-66} y={-66} size={132} />
        <Flat name="got" ref={parts.gotMarks[index]} x={-76} y={-22} w={152} h={52} paint={color.paper} active={false}>
          <Stamp x={76} y={26} turn={0} size={24} />
        </Flat>
      </Floating>
    ))}
  </>
);

/** The small prizes in a row around the middle of the page; y is their middle. */
export const SmallPrizes = ({ parts, y }: { parts: Parts; y: number }) => (
  <>
    {parts.small.map((item, index, { length }) => (
      <Floating x={375 + (index - (length - 1) / 2) * 138} y={y} order={index}>
        <Goods item={item} x={-56} y={-56} size={112} />
      </Floating>
    ))}
  </>
);

interface DrawButtonsProps {
  parts: Parts;
  mark: string;
  /** The texts on the buttons, for one draw and for ten. */
  words: Words[];
}

/** The two buttons, with the hint above them. */
export function DrawButtons({ parts, mark, words }: DrawButtonsProps) {
  const clicks: Click[] = [
    [DrawView, 'onClickOne'],
    [DrawView, 'onClickTen'],
  ];
  return (
    <>
      <Note name="hint" ref={parts.bigRwdTip} label={parts.descLab} x={375} y={1062} size={27} rich />
      {clicks.map((click, index) => (
        <PaidButton
          y={1122}
          size={[330, 124]}
          {...words[index]}
          name={index ? 'ten' : 'one'}
          x={30 + 360 * index}
          paint={index ? 'yellow' : 'blue'}
          mark={mark}
          click={click}
          amount={{ label: parts.prices[index] }}
          main={index > 0}
        />
      ))}
    </>
  );
}
