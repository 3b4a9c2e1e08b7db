/** What the page of deals looks like. */
import { Label, Node, type Ref, ref, refs, Sprite } from '#engine';
import { Host } from '#game/common/Host';
import { At, BelowNotch, CandyButton, Note, Page, Ribbon, TimeLeft, Top } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { Counter, Rail, SheetList } from '../Counter';
import { DealsPage } from './DealsPage';
import { DEAL_TABS } from './dealTabs';
import { DealLine, type ListedDeal } from './MarketNormalItem';

export function DealsSheet({ page }: { page: Ref<DealsPage> }) {
  const [rail, host, normalList, ribbon] = [ref(Rail), ref(Host), ref(BaseList<ListedDeal>), ref(Sprite)];
  const [heading, clock, normalSpecialNode] = refs(Node, 3);
  const [title, normalSelHeroName, ...times] = refs(Label, 4);
  const button = { x: 26, size: [350, 74], paint: 'blue' } as const;
  return (
    <Page name="normalNode" active={false}>
      <DealsPage
        ref={page}
        {...{ rail, host, normalList, heading, ribbon, title, clock, times, normalSpecialNode, normalSelHeroName }}
      />
      <Top>
        <BelowNotch />
        <Counter
          rail={rail}
          host={host}
          tabs={DEAL_TABS.map(({ name, mark, text }, i) => ({
            ...{ name, mark, text },
            click: [DealsPage, 'onClickNormalBtns', String(i + 1)],
          }))}
        />
        <At name="heading" ref={heading}>
          <Ribbon label={title} sprite={ribbon} x={22} y={300} w={430} h={78} size={38} />
          <TimeLeft name="clock" ref={clock} label={times[0]} x={86} y={398} />
        </At>
        <At name="showcase" ref={normalSpecialNode}>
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
          <Note name="chosenHero" label={normalSelHeroName} x={572} y={466} size={22} max={300} />
        </At>
      </Top>
      <SheetList list={normalList} item={<DealLine />} />
    </Page>
  );
}
