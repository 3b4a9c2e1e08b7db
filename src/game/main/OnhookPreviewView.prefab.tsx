/** The list of what the patrol finds in this chapter and the next. */
import { BlockInput, Node, prefab, type Ref, ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import { Scenery } from '#game/common/scenery/Scenery';
import { Box, Icon, List, Page, Paper, TapToClose, Text, Veil, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { EmptyPlace } from './idle/EmptyPlace';
import { type Find, OnhookPreviewItem } from './idle/OnhookPreviewItem';
import { OnhookPreviewView } from './OnhookPreviewView';

const CELL = 94;

export default prefab(() => {
  const [now, next] = refs(BaseList<Find>, 2);
  const [nowLand, nextLand] = refs(Scenery, 2);
  return (
    <Page name="OnhookPreviewView">
      <Veil alpha={0.9} click={[OnhookPreviewView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1334}>
        <Finds name="now" y={176} text="GJ_JL_1" list={now} land={nowLand} />
        <Finds name="next" y={676} text="GJ_JL_2" list={next} land={nextLand} />
      </Box>
      <TapToClose />
      <OnhookPreviewView {...{ now, next, nowLand, nextLand }} />
    </Page>
  );
});

interface FindsProps {
  name: string;
  y: number;
  text: string;
  list: Ref<BaseList>;
  land: Ref<Scenery>;
}

function Finds({ name, y, text, list, land }: FindsProps) {
  return (
    <Paper name={name} x={30} y={y} w={690} h={470}>
      <Text text={text} x={345} y={50} size={30} anchor="middle" max={600} strong />
      <LandWindow land={land} x={32} y={84} w={626} h={196} />
      <Well x={30} y={296} w={630} h={126} />
      <List list={list} item={<FindCell />} x={34} y={305} w={622} h={116} spacing={7} left={11} horizontal />
    </Paper>
  );
}

function FindCell() {
  const [find, rwd, upNode] = [ref(Node), ref(CommonRewardItem), ref(Node)];
  return (
    <EmptyPlace size={CELL}>
      <Box name="find" ref={find} w={CELL} h={CELL}>
        <BlockInput />
        <Goods item={rwd} size={CELL} />
        <Icon name="better" ref={upNode} icon="rise" x={78} y={20} size={44} />
      </Box>
      <OnhookPreviewItem {...{ find, rwd, upNode }} />
    </EmptyPlace>
  );
}
