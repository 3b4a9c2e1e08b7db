/** The look of the dialog about a choice box, which two screens share. */
import { Node, prefab, ref, Widget } from '#engine';
import { BaseList } from '#game/module/BaseList';
import { GoodsCell, type GoodsRecord } from '../cells';
import type { PreviewGoodsExchange } from '../PreviewGoodsExchange';
import { Dialog, List, Page, Well } from '../widgets';
import { INNER, ItemHead } from './ItemHead';
import { ItemSummary } from './ItemSummary';

export const choiceBoxPage = (Screen: typeof PreviewGoodsExchange) =>
  prefab(() => {
    const [panel, summary, list] = [ref(Node), ref(ItemSummary), ref(BaseList<GoodsRecord>)];
    const choices = (
      <Well w={INNER.w} h={162}>
        <Widget left={INNER.x} top={368} bottom={46} />
        <List
          list={list}
          item={<GoodsCell />}
          x={2}
          w={INNER.w - 4}
          h={156}
          stretch={{ top: 4, bottom: 2 }}
          spacingX={8}
          spacingY={16}
          left={12}
          top={13}
          bottom={16}
          grid
        />
      </Well>
    );
    return (
      <Page name={Screen.name}>
        <Screen panel={panel} summary={summary} exchangeBaseList={list} />
        <Dialog ref={panel} h={576} title="HERO_BUFF_436" close={[Screen, 'onClickClose']} stretched={choices}>
          <ItemHead summary={summary} wellHeight={116} />
        </Dialog>
      </Page>
    );
  });
