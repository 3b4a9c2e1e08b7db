import { BlockInput, Node, prefab, type Ref, ref } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { Box, Icon, List, Page, Paper, TapToClose, Text, Veil, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { EmptyPlace } from './idle/EmptyPlace';
import { type Find, OnhookPreviewItem } from './idle/OnhookPreviewItem';
import { OnhookPreviewView } from './OnhookPreviewView';

const CELL = 104;

export default prefab(() => {
  const [now, next] = [ref(BaseList<Find>), ref(BaseList<Find>)];
  return (
    <Page name="OnhookPreviewView">
      <Veil alpha={0.84} click={[OnhookPreviewView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1334}>
        <Finds name="now" y={236} text="GJ_JL_1" list={now} />
        <Finds name="next" y={656} text="GJ_JL_2" list={next} />
      </Box>
      <TapToClose />
      <OnhookPreviewView now={now} next={next} />
    </Page>
  );
});

function Finds({ name, y, text, list }: { name: string; y: number; text: string; list: Ref<BaseList> }) {
  return (
    <Paper name={name} x={55} y={y} w={640} h={386}>
      <Text text={text} x={320} y={48} size={28} anchor="middle" max={560} strong />
      <Well x={30} y={78} w={580} h={256} />
      <List
        list={list}
        item={<FindCell />}
        x={34}
        y={82}
        w={572}
        h={248}
        spacingX={8}
        spacingY={8}
        left={10}
        top={12}
        grid
      />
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
        <Icon name="better" ref={upNode} icon="rise" x={88} y={20} size={46} />
      </Box>
      <OnhookPreviewItem {...{ find, rwd, upNode }} />
    </EmptyPlace>
  );
}
