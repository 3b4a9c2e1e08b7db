/** The market: its pages in a hall, between the player's balances and the three page buttons. */
import { Node, partsOf, prefab, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BalancePill,
  BelowNotch,
  Blocker,
  Bottom,
  Choice,
  Flat,
  FootTabs,
  Page,
  RoundButton,
  Top,
} from '#game/common/widgets';
import { DealsSheet } from './deals/DealsSheet';
import { FundsSheet } from './funds/FundsSheet';
import { MarketView } from './MarketView';
import { PassSheet } from './pass/PassPage';
import { PrivilegeStrip } from './privilege/PrivilegeStrip';

const PAGES = [
  { name: 'fundsPage', mark: 'moneyBox', text: 'SHOP_FUFEI2' },
  { name: 'dealsPage', mark: 'present', text: 'SHOP_FUFEI1' },
  { name: 'passPage', mark: 'passPoint', text: 'SHOP_FUFEI3' },
];
const PURSES = ['gold', 'diamond', 'epicScroll', 'legendScroll'];
/** How much higher the hall is placed, so that its stalls stand behind the upper edge of the paper. */
const HALL_LIFT = 316;

export const bundles = ['pass', 'icons-cells', 'icons-goods', 'icons-stock', 'scenery-market'];

export default prefab(() => {
  const view = partsOf(MarketView);
  const [btns, dots] = [refs(Choice, 3), refs(Node, 3)];
  return (
    <Page name="MarketView">
      <MarketView parts={view} btns={btns} dots={dots} />
      <Blocker />
      <Top>
        <Flat y={900} w={750} h={900} paint="#e8b98c" radius={0} />
        <At x={375} y={667 - HALL_LIFT}>
          <Scenery place="market" />
        </At>
      </Top>
      <FundsSheet page={view.funds} />
      <DealsSheet page={view.deals} />
      <PassSheet page={view.pass} />
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[MarketView, 'onClickClose']} />
        {PURSES.map((goods, i) => (
          <BalancePill goods={goods} x={112 + i * 154} y={70} w={150} click={[MarketView, 'onClickBalance', goods]} />
        ))}
        <PrivilegeStrip ref={view.commonNode} active={false} />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <FootTabs
          tabs={PAGES.map((page, i) => ({
            ...page,
            choice: btns[i],
            dot: dots[i],
            lock: page.name === 'passPage' ? view.passLock : undefined,
            click: [MarketView, 'onClickBottomBtns', String(i + 1)],
          }))}
        />
      </Bottom>
    </Page>
  );
});
