/** A letter whose text scrolls, with a row of goods if it has any. */
import { Label, Node, prefab, ref, refs, ScrollView } from '#engine';
import { Prize, type PrizeRecord } from '#game/common/cells';
import { At, Candy, CandyButton, Dialog, List, Page, Paragraph, Scroll, Text, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { GOODS, MailContentView, PANEL_HEIGHT } from './MailContentView';

const INNER = { x: 36, w: 578 };
const confirm = { name: 'confirm', text: 'COMMON_CONFIRM', click: [MailContentView, 'onClickClose'] } as const;

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const [panel, plainFoot, goodsFoot] = refs(Node, 3);
  const [title, body, claimLabel] = refs(Label, 3);
  const [page, goodsList, claimButton] = [ref(ScrollView), ref(BaseList<PrizeRecord>), ref(Candy)];
  return (
    <Page name="MailContentView">
      <MailContentView {...{ panel, title, page, body, plainFoot, goodsFoot, goodsList, claimButton, claimLabel }} />
      <Dialog ref={panel} w={650} h={PANEL_HEIGHT.withGoods} titleLabel={title}>
        <Text text="MAIL_NAME" x={INNER.x + 4} y={92} size={29} max={INNER.w} strong />
        <Scroll scroll={page} {...INNER} y={124} h={256}>
          <Paragraph name="body" label={body} x={4} y={18} w={INNER.w - 8} size={27} />
        </Scroll>
        <CandyButton {...confirm} ref={plainFoot} x={175} y={392} size={[300, 100]} />
        <At ref={goodsFoot}>
          <Well {...INNER} y={394} h={152} />
          <List
            name="goods"
            list={goodsList}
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
            candy={claimButton}
            label={claimLabel}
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
