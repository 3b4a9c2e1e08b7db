/** The bag: a sheet with three tabs, and a list for each. */
import { Button, Node, partsOf, prefab, ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { Pieces, PiecesBar } from '#game/common/previews/PiecesBar';
import {
  At,
  Box,
  Choice,
  CloseButton,
  color,
  Icon,
  List,
  Page,
  Paper,
  Ribbon,
  Slab,
  shade,
  Tab,
  Text,
  Veil,
  Well,
} from '#game/common/widgets';
import type { BagRecord } from '#game/data/records';
import { BaseList } from '#game/module/BaseList';
import { BagView } from './BagView';
import { BagArtifactItem, BagFragmentItem, BagRewardItem } from './bag/bagItems';

const TABS = ['HERO_BUFF_384', 'HERO_BUFF_457', 'HERO_BUFF_385'];
const SHELF = { x: 44, y: 246, w: 662, h: 914 };
const SIZE = 112;
const GAP = 14;
/** The height of a fragment's cell, with room for its bar. */
const FRAGMENT_HEIGHT = 160;

function Cell({ Item }: { Item: typeof BagRewardItem }) {
  const parts = { icon: ref(CommonRewardItem), NullNode: ref(Node), button: ref(Button) };
  const pieces = Item === BagFragmentItem ? ref(Pieces) : undefined;
  const h = pieces ? FRAGMENT_HEIGHT : SIZE;
  return (
    <Box name="cell" w={SIZE} h={h}>
      {pieces ? <BagFragmentItem {...parts} pieces={pieces} /> : <Item {...parts} />}
      <Button ref={parts.button} click={[BagRewardItem, 'onClickBtn']} />
      <Slab
        ref={parts.NullNode}
        w={SIZE}
        h={h}
        paint="#ead3a2"
        deep={shade(color.paperDeep, 0.13)}
        cutY={-5}
        width={0}
      />
      <Goods item={parts.icon} size={SIZE} preview={false} />
      {pieces && <PiecesBar pieces={pieces} x={-2} y={124} w={SIZE + 4} h={30} />}
    </Box>
  );
}

export default prefab(() => {
  const view = partsOf(BagView);
  const [BtnToggles, dots] = [refs(Choice, 3), refs(Node, 3)];
  const shelves = refs(BaseList<BagRecord | null>, 3);
  return (
    <Page name="BagView">
      <BagView parts={view} BtnToggles={BtnToggles} dots={dots} shelves={shelves} />
      <Veil />
      <Box name="effectNode" w={750} h={1334}>
        <At>
          {TABS.map((text, i) => (
            <Tab
              name={`tab${i + 1}`}
              text={text}
              x={48 + i * 218}
              y={136}
              w={210}
              choice={BtnToggles[i]}
              dot={dots[i]}
              click={[BagView, 'onClickBtnToggle', String(i + 1)]}
            />
          ))}
          <Paper x={20} y={214} w={710} h={994} />
        </At>
        <Well {...SHELF} />
        {[BagRewardItem, BagArtifactItem, BagFragmentItem].map((Item, i) => (
          <List
            name="shelf"
            list={shelves[i]}
            item={<Cell Item={Item} />}
            {...SHELF}
            y={SHELF.y + 5}
            h={SHELF.h - 7}
            spacingX={GAP}
            spacingY={GAP}
            left={23}
            top={18}
            bottom={GAP}
            grid
          />
        ))}
        <At name="empty" ref={view.emptyNode} x={375}>
          <Icon icon="backpack" y={610} size={170} />
          <Text text="christma_93" y={738} size={31} anchor="middle" paint={color.muted} strong />
        </At>
        <Ribbon x={115} y={40} text="HERO_BUFF_388" />
        <CloseButton x={660} y={56} click={[BagView, 'onClickClose']} />
      </Box>
    </Page>
  );
});
