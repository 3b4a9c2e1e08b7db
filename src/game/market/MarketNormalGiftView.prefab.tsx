/** The dialog of the two bundles: the chosen hero stands between two others. */
import { Mask, Node, partsOf, prefab, refs } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { HostFigurePart } from '#game/common/HostFigure';
import {
  At,
  Box,
  CandyButton,
  Cells,
  Choice,
  CloseButton,
  Disc,
  Figure,
  Flat,
  light,
  Page,
  Paper,
  Rays,
  Tab,
  Text,
  Veil,
  Well,
} from '#game/common/widgets';
import { MarketNormalGiftView } from './MarketNormalGiftView';

const PANEL = { w: 660, h: 680 };
const PICTURE = { x: 30, y: 34, w: 600, h: 260 };
const BUNDLES = [
  { text: 'HERO_BUFF_540', paint: '#5fb4f0', company: ['pepper', 'crumb'] },
  { text: 'HERO_BUFF_541', paint: '#b68cff', company: ['hex', 'boo'] },
];

export default prefab(() => {
  const [btns, scenes] = [refs(Choice, 2), refs(Node, 2)];
  const view = partsOf(MarketNormalGiftView);
  const ground = PICTURE.h + 18;
  return (
    <Page name="MarketNormalGiftView">
      <MarketNormalGiftView parts={view} btns={btns} scenes={scenes} />
      <Veil />
      <Box name="effectNode" x={45} y={340} {...PANEL}>
        <At>
          {BUNDLES.map(({ text }, i) => (
            <Tab
              name={`bundle${i + 1}`}
              text={text}
              x={34 + i * 280}
              y={-78}
              w={274}
              choice={btns[i]}
              click={[MarketNormalGiftView, 'onClickBtns', String(i + 1)]}
            />
          ))}
          <Paper {...PANEL} />
        </At>
        <Box {...PICTURE}>
          <Mask radius={26} />
          {BUNDLES.map(({ paint, company }, i) => (
            <At ref={scenes[i]}>
              <Flat w={PICTURE.w} h={PICTURE.h} paint={paint} radius={0} />
              <Rays x={300} y={170} r={420} paint={light(paint, 0.25)} />
              <Disc x={300} y={270} r={330} ry={70} paint={light(paint, 0.55)} />
              <Figure who={company[0]} x={120} y={ground} scale={0.62} />
              <Figure who={company[1]} x={490} y={ground} scale={0.62} />
            </At>
          ))}
          <HostFigurePart host={view.host} x={300} y={ground} scale={0.86} room={256} />
        </Box>
        <Flat {...PICTURE} radius={26} line={5} />
        <Text label={view.tip} x={330} y={336} size={30} anchor="middle" max={590} rich strong />
        <Well x={30} y={376} w={600} h={132} />
        <Cells cells={view.goods} item={<GoodsCell size={102} />} x={330} y={442} gap={10} max={576} />
        <CandyButton
          name="buy"
          x={160}
          y={528}
          size={[340, 104]}
          label={view.price}
          candy={view.candy}
          click={[MarketNormalGiftView, 'onClickBuy']}
        />
        <CloseButton x={PANEL.w - 56} y={-26} click={[MarketNormalGiftView, 'onClickClose']} />
      </Box>
    </Page>
  );
});
