/** The new ware over the full shelf of its kind. */

import { Label, Node, prefab, ref } from '#engine';
import { Box, Candy, CandyButton, Flat, List, Page, Paper, RoundButton, Title, Veil, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { BlacksmithInShelfView } from './BlacksmithInShelfView';
import { WareSummary, WareSummaryPart } from './parts/WareCell';
import { type ShelfEntry, StockingRow } from './shelves/ShelfItem';

export default prefab(() => {
  const [panel, summary, count, list, stockButton] = [
    ref(Node),
    ref(WareSummary),
    ref(Label),
    ref(BaseList<ShelfEntry>),
    ref(Candy),
  ];
  return (
    <Page name="BlacksmithInShelfView">
      <BlacksmithInShelfView {...{ panel, summary, count, list, stockButton }} />
      <Veil />
      <Box ref={panel} w={750} h={1334}>
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[BlacksmithInShelfView, 'onClickClose']} />
        <Paper x={24} y={150} w={702} h={1150}>
          <Flat x={24} y={24} w={654} h={206} radius={30} paint="#fff0b8" />
          <WareSummaryPart summary={summary} x={54} y={54} isBright />
          <Title name="count" label={count} x={351} y={270} size={32} />
          <Well x={24} y={306} w={654} h={670} />
          <List list={list} item={<StockingRow />} x={27} y={311} w={648} h={662} radius={22} top={10} left={9} />
          <CandyButton
            name="stock"
            candy={stockButton}
            text="TJP_79"
            x={161}
            y={998}
            size="large"
            click={[BlacksmithInShelfView, 'onClickStock']}
          />
        </Paper>
      </Box>
    </Page>
  );
});
