/** The dialog about one kind of goods. */
import { Label, Node, ProgressBar, prefab, ref } from '#engine';
import { PANEL_HEIGHT, PreviewGoods } from './PreviewGoods';
import { INNER, ItemHead } from './previews/ItemHead';
import { ItemSummary } from './previews/ItemSummary';
import { Bar, BarLook, Dialog, Page } from './widgets';

export default prefab(() => {
  const [panel, summary] = [ref(Node), ref(ItemSummary)];
  const [fragCnt, fragProgress, fragProgressBar] = [ref(Label), ref(ProgressBar), ref(BarLook)];
  return (
    <Page name="PreviewGoods">
      <PreviewGoods {...{ panel, summary, fragCnt, fragProgress, fragProgressBar }} />
      <Dialog ref={panel} h={PANEL_HEIGHT.plain} title="GOODS_XINXI_2" close={[PreviewGoods, 'onClickClose']}>
        <ItemHead summary={summary} wellHeight={156} />
        <Bar name="pieces" {...INNER} y={414} h={40} bar={fragProgress} look={fragProgressBar} label={fragCnt} />
      </Dialog>
    </Page>
  );
});
