/** What a new chapter adds to the idle income. */
import { Label, Node, prefab, type Ref, ref, refs, Skeleton, Sprite } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import {
  Box,
  Burst,
  Cells,
  Confetti,
  color,
  Figure,
  Footing,
  Icon,
  Page,
  Paper,
  Ribbon,
  RollingNumber,
  Row,
  Sparks,
  Tag,
  TapAnywhere,
  TapToClose,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { type Find, NextMapAddItem } from './home/chapter/NextMapAddItem';
import { WELCOME_PLACES } from './home/chapter/welcomers';
import { YieldRow } from './home/chapter/YieldRow';
import { NextMapAddView } from './NextMapAddView';

function Growth({ y, row }: { y: number; row: Ref<YieldRow> }) {
  const [icon, preLab, now, sparks] = [ref(Sprite), ref(Label), ref(RollingNumber), ref(Node)];
  return (
    <Row name="yield" x={40} y={y} w={560} h={80}>
      <YieldRow ref={row} {...{ icon, preLab, now, sparks }} />
      <Icon name="icon" sprite={icon} x={50} y={37} size={62} />
      <Text name="before" label={preLab} x={96} y={37} size={27} paint={color.muted} max={170} strong />
      <Icon icon="rise" x={320} y={37} size={50} turn={90} />
      <Sparks
        ref={sparks}
        x={320}
        y={37}
        places={[
          [-30, -20, 9],
          [34, 16, 11],
        ]}
        active={false}
      />
      <Title name="after" x={532} y={37} size={38} anchor="end" paint={color.gain} max={170}>
        <RollingNumber ref={now} format={String} />
      </Title>
    </Row>
  );
}

function FindCell() {
  const [rwd, newNode] = [ref(CommonRewardItem), ref(Node)];
  return (
    <Box name="find" w={104} h={104}>
      <NextMapAddItem {...{ rwd, newNode }} />
      <Goods item={rwd} size={104} />
      <Tag ref={newNode} text="PIC_15" x={84} y={7} size={20} />
    </Box>
  );
}

export default prefab(() => {
  const [rows, rwdNode, finds] = [refs(YieldRow, 2), ref(Node), ref(BaseContent<Find>)];
  const troop = refs(Skeleton, WELCOME_PLACES.length);
  return (
    <Page name="NextMapAddView">
      <NextMapAddView {...{ rows, rwdNode, finds, troop }} />
      <Burst paint="#3f8fd6" y={370} />
      <Confetti y={-190} h={930} count={42} />
      <TapAnywhere click={[NextMapAddView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1032}>
        <Footing x={375} y={454} r={220} />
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
      <Paper name="finds" ref={rwdNode} x={55} y={836} w={640} h={266} active={false}>
        <Text text="GJ_JL_1" x={320} y={50} size={28} anchor="middle" max={570} strong />
        <Well x={30} y={82} w={580} h={132} />
        <Cells cells={finds} item={<FindCell />} x={320} y={148} />
      </Paper>
      <TapToClose />
    </Page>
  );
});
