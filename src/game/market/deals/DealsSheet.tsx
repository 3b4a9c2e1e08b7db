/** What the page of deals looks like. */
import { Label, partsOf, type Ref, refs } from '#engine';
import { lostHeight } from '#game/common/utils/nodes';
import { AboveHomeBar, At, Bottom, CandyButton, Note, Page, Ribbon, TimeLeft } from '#game/common/widgets';
import { MarketSheet, SHEET, SheetList } from '../MarketSheet';
import { DealsPage } from './DealsPage';
import { DEAL_TABS } from './dealTabs';
import { DealLine } from './MarketNormalItem';

export function DealsSheet({ page }: { page: Ref<DealsPage> }) {
  const own = partsOf(DealsPage);
  const times = refs(Label, 2);
  const button = { x: 26, size: [350, 74], paint: 'blue' } as const;
  return (
    <Page name="normalNode" active={false}>
      <DealsPage ref={page} parts={own} times={times} />
      <Bottom>
        <AboveHomeBar />
        <At y={lostHeight()}>
          <MarketSheet
            sideTabs={own.sideTabs}
            host={own.host}
            tabs={DEAL_TABS.map(({ name, mark, text }, i) => ({
              name,
              mark,
              text,
              click: [DealsPage, 'onClickNormalBtns', String(i + 1)],
            }))}
          />
          <At name="heading" ref={own.heading}>
            <Ribbon label={own.title} sprite={own.ribbon} x={22} y={300} w={430} h={78} size={38} />
            <TimeLeft name="clock" ref={own.clock} label={times[0]} x={86} y={398} />
          </At>
          <At name="showcase" ref={own.normalSpecialNode}>
            <TimeLeft label={times[1]} x={28} y={270} />
            <CandyButton
              {...button}
              name="switchHero"
              y={324}
              text="HERO_BUFF_533"
              click={[DealsPage, 'onClickNormalChange']}
            />
            <CandyButton
              {...button}
              name="collections"
              y={406}
              text="HERO_BUFF_534"
              click={[DealsPage, 'onClickNormalGift']}
            />
            <Note name="chosenHero" label={own.normalSelHeroName} x={572} y={466} size={22} max={300} />
          </At>
        </At>
        <SheetList list={own.normalList} item={<DealLine />} y={SHEET.top + lostHeight()} />
      </Bottom>
    </Page>
  );
}
