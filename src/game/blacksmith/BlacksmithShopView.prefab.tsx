/** The stall and its keeper, over a sheet with a grid for each shop. */

import { partsOf, prefab, refs } from '#engine';
import { DialogBalances } from '#game/common/DialogBalances';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Choice,
  Figure,
  Icon,
  List,
  LowerPaper,
  Page,
  PageHead,
  PaidButton,
  Tab,
  Top,
} from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { BlacksmithShopView } from './BlacksmithShopView';
import { ClockPlate } from './parts/ClockPlate';
import { type Article, ArticleCell } from './shop/BlacksmithShopItem';

const SHEET = 470;
/** Where each tab's grid begins: the silver shop has its row for restocking above it. */
const GRID_TOPS = [SHEET + 18, SHEET + 112];

export const bundles = ['scenery-shop', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(BlacksmithShopView);
  const [tabs, lists] = [refs(Choice, 2), refs(BaseList<Article>, 2)];
  return (
    <Page name="BlacksmithShopView">
      <BlacksmithShopView parts={view} tabs={tabs} lists={lists} />
      <Blocker />
      <Bottom>
        <AboveHomeBar />
        <At x={375} y={667 - 336}>
          <Scenery place="shop" />
        </At>
        <Figure who="meg" x={640} y={SHEET + 8} scale={0.9} flip />
        <At>
          <Tab
            name="tab1"
            text="TJP_46"
            choice={tabs[0]}
            x={24}
            y={SHEET - 78}
            w={262}
            click={[BlacksmithShopView, 'onClickTab', '0']}
          />
          <Tab
            name="tab2"
            text="TJP_47"
            choice={tabs[1]}
            x={294}
            y={SHEET - 78}
            w={262}
            click={[BlacksmithShopView, 'onClickTab', '1']}
          >
            <Icon name="lock" ref={view.lock} icon="lock" x={248} y={16} size={46} />
          </Tab>
          <LowerPaper y={SHEET} />
        </At>
        <At ref={view.restock}>
          <ClockPlate label={view.time} x={32} y={SHEET + 64} />
          <PaidButton
            name="refresh"
            text="QUICK_REFRESH"
            paint="blue"
            mark="gem"
            amount={{ label: view.restockPrice }}
            x={542}
            y={SHEET + 24}
            size={[176, 82]}
            click={[BlacksmithShopView, 'onClickRefresh']}
          />
        </At>
        {GRID_TOPS.map((top, i) => (
          <List
            list={lists[i]}
            item={<ArticleCell />}
            y={top}
            w={750}
            h={1334 - top}
            top={14}
            left={32}
            bottom={24}
            spacingX={16}
            spacingY={16}
            grid
          />
        ))}
      </Bottom>
      <Top>
        <BelowNotch />
        <PageHead text="COMMON_SHOP" back={[BlacksmithShopView, 'onClickClose']} room={240} />
      </Top>
      <DialogBalances of={['diamond', 'silver']} />
    </Page>
  );
});
