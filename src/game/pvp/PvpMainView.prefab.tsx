/** A column of islands in the sky, above a bar with the chest. */
import { Node, partsOf, prefab, refs } from '#engine';
import {
  AboveHomeBar,
  Balances,
  BelowNotch,
  Bottom,
  CandyButton,
  Deck,
  Door,
  Entry,
  List,
  Page,
  PageHead,
  Top,
} from '#game/common/widgets';
import { Chest } from './ladder/CoinChest';
import { IslandCell } from './ladder/PvpMainIslandItem';
import { CloudCeiling, Curtain, Sky } from './ladder/Sky';
import { PvpMainView } from './PvpMainView';

const DECK = 1056;
/** The room above the highest island, so that its marker does not touch the entries, even on a phone with a notch. */
const HEADROOM = 340;

export default prefab(() => {
  const view = partsOf(PvpMainView);
  const Redpoint = refs(Node, 3);
  const entries = [
    { name: 'ranking', mark: 'ranking', text: 'LEGION_62', click: [PvpMainView, 'onClickBtnRank'] },
    {
      name: 'record',
      mark: 'records',
      text: 'HERO_BUFF_264',
      click: [PvpMainView, 'onClickBtnRecord'],
      dot: Redpoint[0],
    },
    { name: 'rewards', mark: 'gift', text: 'COMMON_RWD', click: [PvpMainView, 'onClickBtnReward'], dot: Redpoint[1] },
    { name: 'help', mark: 'help', text: 'LEGION_61', click: [PvpMainView, 'onClickBtnHelp'] },
  ] as const;
  return (
    <Page name="PvpMainView">
      <PvpMainView parts={view} Redpoint={Redpoint} />
      <Sky />
      <List
        name="islands"
        list={view.IslandList}
        item={<IslandCell />}
        w={750}
        h={DECK}
        top={HEADROOM}
        bottom={170}
        spacing={0}
        stretch={{ top: 0, bottom: 1334 - DECK }}
      />
      <Top>
        <BelowNotch />
        <CloudCeiling ceiling={view.ceiling} />
        <PageHead text="KF_JDC_22" room={420} back={[PvpMainView, 'onClickClose']} />
        <Balances of={['valdorCurrency']} />
        {entries.map((entry, index) => (
          <Entry {...entry} x={342 + index * 102} y={152} max={98} />
        ))}
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Deck y={DECK} />
        <Chest y={DECK} chest={view.chest} dot={Redpoint[2]} click={[PvpMainView, 'onClickBtnBox']} />
        <Door
          name="lineup"
          x={36}
          y={1158}
          mark="lineUp"
          text="HERO_BUFF_265"
          click={[PvpMainView, 'onClickBtnTeam']}
        />
        <CandyButton
          name="challenge"
          x={181}
          y={1160}
          size={[388, 116]}
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[PvpMainView, 'onClickBtnStart']}
          main
        />
        <Door name="shop" x={610} y={1158} mark="shop" text="COMMON_SHOP" click={[PvpMainView, 'onClickBtnShop']} />
      </Bottom>
      <Curtain curtain={view.curtain} />
    </Page>
  );
});
