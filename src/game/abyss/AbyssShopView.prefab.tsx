/** A stall with its keeper, and five tabs over the shelves. */
import { Fill, Node, partsOf, prefab, ref, refs, ScrollView } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  Balances,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  Choice,
  color,
  Figure,
  Icon,
  LowerPaper,
  Page,
  PageHead,
  Scroll,
  SlideIn,
  Tab,
  TimeLeft,
  Top,
} from '#game/common/widgets';
import { AbyssShopView } from './AbyssShopView';
import { ShelfCell } from './shop/ShelfCell';
import { AbyssShopItem, AbyssShopSaleItem } from './shop/ShelfItem';
import { Shelves } from './shop/Shelves';
import { SHOP_TABS } from './shop/shopTabs';

export const bundles = ['scenery-shop', 'icons-cells', 'icons-goods', 'icons-stock'];

const SHEET = 458;
const LIST = 560;
const TAB_WIDTHS = [150, 124, 120, 126, 182];

export default prefab(() => {
  const [goodsNode, saleGoodsNode] = [<ShelfCell Item={AbyssShopItem} />, <ShelfCell Item={AbyssShopSaleItem} />];
  const [tabs, locks] = [refs(Choice, SHOP_TABS.length), refs(Node, SHOP_TABS.length)];
  const view = partsOf(AbyssShopView);
  const scroll = ref(ScrollView);
  const tabRow = SHOP_TABS.map(({ caption }, i) => {
    const x = TAB_WIDTHS.slice(0, i).reduce((sum, w) => sum + w, 24);
    return (
      <Tab
        name={`tab${i + 1}`}
        choice={tabs[i]}
        text={caption}
        x={x}
        y={SHEET - 78}
        w={TAB_WIDTHS[i]}
        click={[AbyssShopView, 'onClickBtns', String(i + 1)]}
      >
        <Icon name="lock" ref={locks[i]} icon="lock" x={TAB_WIDTHS[i] - 18} y={12} size={40} />
      </Tab>
    );
  });
  return (
    <Page name="AbyssShopView">
      <AbyssShopView parts={view} tabs={tabs} locks={locks} goodsNode={goodsNode} saleGoodsNode={saleGoodsNode} />
      <Shelves ref={view.shelves} scroll={scroll} />
      <SlideIn />
      <Blocker>
        <Fill color={color.paper} />
      </Blocker>
      <At active={false}>{[goodsNode, saleGoodsNode]}</At>
      <Bottom>
        <AboveHomeBar />
        <At x={375} y={667 - 290}>
          <Scenery place="shop" />
        </At>
        <Figure who="nibble" x={560} y={484} scale={0.84} flip />
        <At>
          {tabRow}
          <LowerPaper y={SHEET} />
        </At>
        <TimeLeft
          ref={view.timeNode}
          text="TASK_REFRESH_TIME"
          values={{ 1: '' }}
          time={view.timeLab}
          x={36}
          y={498}
          active={false}
        />
        <CandyButton
          name="refresh"
          x={514}
          y={490}
          size={[200, 62]}
          paint="blue"
          mark="refresh"
          text="QUICK_REFRESH"
          click={[AbyssShopView, 'onClickRefresh']}
        />
        <Scroll name="shelves" scroll={scroll} y={LIST} w={750} h={1334 - LIST} />
      </Bottom>
      <Top>
        <BelowNotch />
        <PageHead text="COMMON_SHOP" back={[AbyssShopView, 'onClickClose']} room={240} />
        <Balances
          ref={view.money1Node}
          of={[{ name: 'coins', goods: 'arenaCoin', balance: view.coins }]}
          active={false}
        />
        <Balances ref={view.money2Node} of={['gold', 'diamond']} />
      </Top>
    </Page>
  );
});
