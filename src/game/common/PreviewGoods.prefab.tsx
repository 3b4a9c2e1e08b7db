/** The dialog about one kind of goods. */
import { Node, prefab, ref } from '#engine';
import { PANEL_HEIGHT, PreviewGoods } from './PreviewGoods';
import { INNER, ItemHead } from './previews/ItemHead';
import { ItemSummary } from './previews/ItemSummary';
import { Pieces, PiecesBar } from './previews/PiecesBar';
import { Dialog, Page } from './widgets';

export default prefab(() => {
  const [panel, summary, pieces] = [ref(Node), ref(ItemSummary), ref(Pieces)];
  return (
    <Page name="PreviewGoods">
      <PreviewGoods {...{ panel, summary, pieces }} />
      <Dialog ref={panel} h={PANEL_HEIGHT.plain} title="GOODS_XINXI_2" close={[PreviewGoods, 'onClickClose']}>
        <ItemHead summary={summary} wellHeight={156} />
        <PiecesBar pieces={pieces} {...INNER} y={414} h={40} />
      </Dialog>
    </Page>
  );
});
