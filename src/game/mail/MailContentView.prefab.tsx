/** A letter whose text scrolls, with a row of goods if it has any. */
import { partsOf, prefab } from '#engine';
import { Prize } from '#game/common/cells';
import { At, CandyButton, Dialog, List, Page, Paragraph, Scroll, Text, Well } from '#game/common/widgets';
import { GOODS, MailContentView, PANEL_HEIGHT } from './MailContentView';

const INNER = { x: 36, w: 578 };
const confirm = { name: 'confirm', text: 'COMMON_CONFIRM', click: [MailContentView, 'onClickClose'] } as const;

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(MailContentView);
  return (
    <Page name="MailContentView">
      <MailContentView parts={view} />
      <Dialog ref={view.panel} w={650} h={PANEL_HEIGHT.withGoods} titleLabel={view.title}>
        <Text text="MAIL_NAME" x={INNER.x + 4} y={92} size={29} max={INNER.w} strong />
        <Scroll scroll={view.page} {...INNER} y={124} h={256}>
          <Paragraph name="body" label={view.body} x={4} y={18} w={INNER.w - 8} size={27} />
        </Scroll>
        <CandyButton {...confirm} ref={view.plainFoot} x={175} y={392} size={[300, 100]} />
        <At ref={view.goodsFoot}>
          <Well {...INNER} y={394} h={152} />
          <List
            name="goods"
            list={view.goodsList}
            item={<Prize size={GOODS.size} />}
            x={INNER.x + 4}
            y={397}
            w={GOODS.w}
            h={146}
            radius={20}
            right={GOODS.margin}
            spacing={GOODS.gap}
            horizontal
          />
          <CandyButton {...confirm} x={INNER.x} y={570} size={[250, 100]} paint="blue" />
          <CandyButton
            name="claim"
            candy={view.claimButton}
            label={view.claimLabel}
            x={306}
            y={570}
            size={[308, 100]}
            click={[MailContentView, 'onClickSure']}
          />
        </At>
      </Dialog>
    </Page>
  );
});
