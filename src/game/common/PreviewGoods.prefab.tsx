/** The dialog about one kind of goods. */
import { partsOf, prefab } from '#engine';
import { PANEL_HEIGHT, PreviewGoods } from './PreviewGoods';
import { INNER, ItemHead } from './previews/ItemHead';
import { PiecesBar } from './previews/PiecesBar';
import { Dialog, Page } from './widgets';

export default prefab(() => {
  const own = partsOf(PreviewGoods);
  return (
    <Page name="PreviewGoods">
      <PreviewGoods parts={own} />
      <Dialog ref={own.panel} h={PANEL_HEIGHT.plain} title="GOODS_XINXI_2" close={[PreviewGoods, 'onClickClose']}>
        <ItemHead summary={own.summary} wellHeight={156} />
        <PiecesBar pieces={own.pieces} {...INNER} y={414} h={40} />
      </Dialog>
    </Page>
  );
});
