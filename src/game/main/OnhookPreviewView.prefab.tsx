/** The list of what the patrol finds in this chapter and the next. */
import { BlockInput, partsOf, prefab, type Ref } from '#engine';
import { Goods } from '#game/common/cells';
import { LandWindow } from '#game/common/scenery/LandWindow';
import type { Scenery } from '#game/common/scenery/Scenery';
import { Box, Icon, List, Page, Paper, TapToClose, Text, Veil, Well } from '#game/common/widgets';
import type { BaseList } from '#game/module/BaseList';
import { EmptyPlace } from './idle/EmptyPlace';
import { OnhookPreviewItem } from './idle/OnhookPreviewItem';
import { OnhookPreviewView } from './OnhookPreviewView';

const CELL = 94;

export default prefab(() => {
  const view = partsOf(OnhookPreviewView);
  return (
    <Page name="OnhookPreviewView">
      <Veil alpha={0.9} click={[OnhookPreviewView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1334}>
        <Finds name="now" y={176} text="GJ_JL_1" list={view.now} land={view.nowLand} />
        <Finds name="next" y={676} text="GJ_JL_2" list={view.next} land={view.nextLand} />
      </Box>
      <TapToClose />
      <OnhookPreviewView parts={view} />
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
  const parts = partsOf(OnhookPreviewItem);
  return (
    <EmptyPlace size={CELL}>
      <Box name="find" ref={parts.find} w={CELL} h={CELL}>
        <BlockInput />
        <Goods item={parts.rwd} size={CELL} />
        <Icon name="better" ref={parts.upNode} icon="rise" x={78} y={20} size={44} />
      </Box>
      <OnhookPreviewItem parts={parts} />
    </EmptyPlace>
  );
}
