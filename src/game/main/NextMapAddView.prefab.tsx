/** What a new chapter adds to the idle income. */
import { partsOf, prefab, type Ref, refs, Skeleton } from '#engine';
import { Goods } from '#game/common/cells';
import {
  Box,
  Burst,
  Cells,
  Confetti,
  color,
  Figure,
  GroundShadow,
  Icon,
  Page,
  Paper,
  Ribbon,
  Row,
  Sparks,
  Tag,
  TapAnywhere,
  TapToClose,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { NextMapAddItem } from './home/chapter/NextMapAddItem';
import { WELCOME_PLACES } from './home/chapter/welcomers';
import { YieldRow } from './home/chapter/YieldRow';
import { NextMapAddView } from './NextMapAddView';

function Growth({ y, row }: { y: number; row: Ref<YieldRow> }) {
  const own = partsOf(YieldRow);
  return (
    <Row name="yield" x={40} y={y} w={560} h={80}>
      <YieldRow ref={row} parts={own} />
      <Icon name="icon" sprite={own.icon} x={50} y={37} size={62} />
      <Text name="before" label={own.preLab} x={96} y={37} size={27} paint={color.muted} max={170} strong />
      <Icon icon="rise" x={320} y={37} size={50} turn={90} />
      <Sparks
        ref={own.sparks}
        x={320}
        y={37}
        places={[
          [-30, -20, 9],
          [34, 16, 11],
        ]}
        active={false}
      />
      <Title name="after" label={own.nowLab} x={532} y={37} size={38} anchor="end" paint={color.gain} max={170} />
    </Row>
  );
}

function FindCell() {
  const parts = partsOf(NextMapAddItem);
  return (
    <Box name="find" w={104} h={104}>
      <NextMapAddItem parts={parts} />
      <Goods item={parts.rwd} size={104} />
      <Tag ref={parts.newNode} text="PIC_15" x={84} y={7} size={20} />
    </Box>
  );
}

export default prefab(() => {
  const view = partsOf(NextMapAddView);
  const rows = refs(YieldRow, 2);
  const troop = refs(Skeleton, WELCOME_PLACES.length);
  return (
    <Page name="NextMapAddView">
      <NextMapAddView parts={view} rows={rows} troop={troop} />
      <Burst paint="#3f8fd6" y={370} />
      <Confetti y={-190} h={930} count={42} />
      <TapAnywhere click={[NextMapAddView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1032}>
        <GroundShadow x={375} y={454} r={220} />
        {WELCOME_PLACES.map((place, i) => (
          <Figure {...place} skeleton={troop[i]} />
        ))}
        <Paper x={55} y={516} w={640} h={290}>
          {rows.map((row, i) => (
            <Growth row={row} y={74 + i * 92} />
          ))}
        </Paper>
        <Ribbon x={115} y={472} h={88} paint="yellow" text="ONHOOK_PROP_ADD" />
      </Box>
      <Paper name="finds" ref={view.rwdNode} x={55} y={836} w={640} h={266} active={false}>
        <Text text="GJ_JL_1" x={320} y={50} size={28} anchor="middle" max={570} strong />
        <Well x={30} y={82} w={580} h={132} />
        <Cells cells={view.finds} item={<FindCell />} x={320} y={148} max={556} />
      </Paper>
      <TapToClose />
    </Page>
  );
});
