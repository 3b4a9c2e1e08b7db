/** What the page of funds and month cards looks like. */
import { partsOf, type Ref, refs } from '#engine';
import { lostHeight } from '#game/common/utils/nodes';
import {
  AboveHomeBar,
  At,
  BalancedText,
  Bottom,
  Bubble,
  CandyButton,
  Page,
  Ribbon,
  RoundButton,
} from '#game/common/widgets';
import { MarketSheet, SHEET, SheetList } from '../MarketSheet';
import { FundsPage } from './FundsPage';
import { MilestoneLine } from './MarketGiftItem';
import { MonthCard, MonthCardPart } from './MonthCard';

const TABS = [
  { name: 'growthFund', mark: 'flag', text: 'SHOP_FUFEI15' },
  { name: 'towerFund', mark: 'tower', text: 'SHOP_FUFEI16' },
  { name: 'monthCards', mark: 'monthCard', text: 'SHOP_FUFEI17' },
];

export function FundsSheet({ page }: { page: Ref<FundsPage> }) {
  const own = partsOf(FundsPage);
  const cards = refs(MonthCard, 2);
  return (
    <Page name="timeNode" active={false}>
      <FundsPage ref={page} parts={own} cards={cards} />
      <Bottom>
        <AboveHomeBar />
        <MarketSheet
          sideTabs={own.sideTabs}
          host={own.host}
          tabs={TABS.map((tab, i) => ({ ...tab, click: [FundsPage, 'onClickTimeBtns', String(i + 1)] }))}
        />
        <At name="fund" ref={own.fundNode}>
          <At y={lostHeight(36)}>
            {/* The bubble is mirrored, so that its tail points to the host. */}
            <At x={520} y={266} scaleX={-1}>
              <Bubble w={500} h={148} />
            </At>
            <BalancedText label={own.promise} x={270} y={328} w={450} h={100} size={24} />
          </At>
          <CandyButton
            name="buyFund"
            ref={own.buyButton}
            x={70}
            y={402}
            size={[330, 84]}
            label={own.price}
            click={[FundsPage, 'onClickGiftBuy']}
            main
          />
        </At>
        <At name="cards" ref={own.cardsNode}>
          <Ribbon text="SHOP_FUFEI17" x={22} y={300 + lostHeight(28)} w={430} h={78} size={38} />
          <RoundButton
            name="cardRules"
            mark="help"
            x={206}
            y={394 + lostHeight(28)}
            size={64}
            click={[FundsPage, 'onClickBtnMonthInfo']}
          />
          <MonthCardPart type="smc" card={cards[0]} x={SHEET.left} y={SHEET.top} />
          <MonthCardPart type="bmc" card={cards[1]} x={SHEET.left + 298} y={SHEET.top} />
        </At>
        <SheetList list={own.list} item={<MilestoneLine />} />
      </Bottom>
    </Page>
  );
}
