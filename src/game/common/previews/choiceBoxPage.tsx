/** The look of the dialog about a choice box, which two screens share. */
import { partsOf, prefab, Widget } from '#engine';
import { GoodsCell } from '../cells';
import type { PreviewGoodsExchange } from '../PreviewGoodsExchange';
import { Dialog, List, Page, Well } from '../widgets';
import { INNER, ItemHead } from './ItemHead';

export const choiceBoxPage = (Screen: typeof PreviewGoodsExchange) =>
  prefab(() => {
    const view = partsOf(Screen);
    const choices = (
      <Well w={INNER.w} h={162}>
        <Widget left={INNER.x} top={368} bottom={46} />
        <List
          list={view.exchangeBaseList}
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
        <Screen parts={view} />
        <Dialog ref={view.panel} h={576} title="HERO_BUFF_436" close={[Screen, 'onClickClose']} stretched={choices}>
          <ItemHead summary={view.summary} wellHeight={116} />
        </Dialog>
      </Page>
    );
  });
