/** A line about the rules, a miner with his cart, and two tabs on a sheet. */
import { Node, partsOf, prefab, refs } from '#engine';
import { RANK_ROW } from '#game/common/cells';
import { PlayerRankRow, PRIZE_ROW, RankPrizeRow } from '#game/common/players';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Bottom,
  Choice,
  Deck,
  Figure,
  Icon,
  List,
  LowerPaper,
  Page,
  PageHead,
  Paragraph,
  SlideIn,
  Tab,
  Text,
  TimeLeft,
  Title,
  Top,
} from '#game/common/widgets';
import { DEggMineRankView } from './DEggMineRankView';
import { CaveGround } from './PlainGround';

const SHEET = 404;
const DECK = { ranking: 1150, rewards: 1230 };
const ROW_WIDTH = 690;

const windowDownTo = (deck: number) => ({
  x: 20,
  y: SHEET + 22,
  w: 710,
  h: deck - SHEET - 22,
  left: 10,
  top: 10,
  bottom: 16,
  stretch: { top: SHEET + 22, bottom: 1334 - deck },
  fitsEdges: true,
});

export const bundles = ['mining'];

export default prefab(() => {
  const view = partsOf(DEggMineRankView);
  const [Btns, decks] = [refs(Choice, 2), refs(Node, 2)];
  const line = { w: ROW_WIDTH, mark: 'pickaxe', scoreRoom: 150, underName: 'server' } as const;
  return (
    <Page name="DEggMineRankView">
      <DEggMineRankView parts={view} Btns={Btns} decks={decks} />
      <SlideIn />
      <CaveGround />
      <Top>
        <BelowNotch />
        <PageHead text="mining_15" room={420} back={[DEggMineRankView, 'onClickClose']} />
        <Figure who="stump" x={640} y={340} scale={0.72} flip />
        <Icon icon="minecart" x={534} y={292} size={96} />
        <TimeLeft name="remain" label={view.RemainLab} x={28} y={152} rich />
        <Paragraph text="mining_16" x={32} y={224} w={450} h={104} size={23} paint="#f3e9ff" />
        {['THRONE_TIPS3', 'christma_56'].map((text, tab) => (
          <Tab
            name={`tab${tab}`}
            text={text}
            choice={Btns[tab]}
            x={40 + tab * 340}
            y={SHEET - 78}
            w={330}
            click={[DEggMineRankView, 'onClickToggle', String(tab + 1)]}
          />
        ))}
        <LowerPaper y={SHEET} />
      </Top>
      <List
        name="ranks"
        list={view.RankList}
        item={<PlayerRankRow {...line} />}
        {...windowDownTo(DECK.ranking)}
        spacing={RANK_ROW.gap}
      />
      <List
        name="prizes"
        list={view.RwdList}
        item={<RankPrizeRow w={ROW_WIDTH} />}
        {...windowDownTo(DECK.rewards)}
        spacing={PRIZE_ROW.gap}
      />
      <Bottom>
        <AboveHomeBar />
        <At name="own" ref={decks[0]}>
          <Deck y={DECK.ranking} />
          <Title text="HERO_BUFF_285" x={54} y={DECK.ranking + 38} size={26} anchor="start" paint="#ffe9a8" />
          <PlayerRankRow item={view.SelfItem} {...line} x={30} y={DECK.ranking + 60} />
        </At>
        <At ref={decks[1]}>
          <Deck y={DECK.rewards} />
          <Text text="christma_59" x={375} y={1284} size={26} anchor="middle" paint="#f3e9ff" max={690} strong />
        </At>
      </Bottom>
    </Page>
  );
});
