/** The new ware over the full shelf of its kind. */

import { partsOf, prefab } from '#engine';
import { Box, CandyButton, Flat, List, Page, Paper, RoundButton, Title, Veil, Well } from '#game/common/widgets';
import { BlacksmithInShelfView } from './BlacksmithInShelfView';
import { WareSummaryPart } from './parts/WareCell';
import { StockingRow } from './shelves/ShelfItem';

export default prefab(() => {
  const view = partsOf(BlacksmithInShelfView);
  return (
    <Page name="BlacksmithInShelfView">
      <BlacksmithInShelfView parts={view} />
      <Veil />
      <Box ref={view.panel} w={750} h={1334}>
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[BlacksmithInShelfView, 'onClickClose']} />
        <Paper x={24} y={150} w={702} h={1150}>
          <Flat x={24} y={24} w={654} h={206} radius={30} paint="#fff0b8" />
          <WareSummaryPart summary={view.summary} x={54} y={54} isBright />
          <Title name="count" label={view.count} x={351} y={270} size={32} />
          <Well x={24} y={306} w={654} h={670} />
          <List list={view.list} item={<StockingRow />} x={27} y={311} w={648} h={662} radius={22} top={10} left={9} />
          <CandyButton
            name="stock"
            candy={view.stockButton}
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
