/** The podium in the tower's hall, over a sheet with the other climbers. */
import { Button, partsOf, prefab, refs } from '#engine';
import { RANK_ROW } from '#game/common/cells';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Choice,
  color,
  Deck,
  Figure,
  List,
  LowerPaper,
  Option,
  Page,
  PageHead,
  Paper,
  SlideIn,
  Text,
  Top,
} from '#game/common/widgets';
import { ClimberRow, PodiumPlace, PodiumStep } from './TowerRankItem';
import { TowerRankView } from './TowerRankView';
import { TOWERS } from './towers';

const SHEET = { top: 716, list: 738, foot: 1196 };

export const bundles = ['scenery-tower'];

export default prefab(() => {
  const [btnsArr, choices, oneToThreeArr] = [refs(Button, 4), refs(Choice, 4), refs(PodiumStep, 3)];
  const view = partsOf(TowerRankView);
  return (
    <Page name="TowerRankView">
      <TowerRankView parts={view} btnsArr={btnsArr} choices={choices} oneToThreeArr={oneToThreeArr} />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery place="tower" />
      </At>
      <At name="nobody" ref={view.nullNode} active={false}>
        <Figure who="nap" x={375} y={850} scale={1.4} />
        <Paper x={95} y={940} w={560} h={130} />
        <Text text="HERO_BUFF_150" x={375} y={998} size={30} max={500} anchor="middle" paint={color.muted} strong />
      </At>
      <Page ref={view.ranked}>
        <Top>
          <BelowNotch />
          {[2, 3, 1].map((rank) => (
            <PodiumPlace rank={rank} step={oneToThreeArr[rank - 1]} />
          ))}
          <LowerPaper y={SHEET.top} />
        </Top>
        <List
          name="climbers"
          list={view.listView}
          item={<ClimberRow />}
          y={SHEET.list}
          w={750}
          h={SHEET.foot - SHEET.list}
          top={6}
          bottom={12}
          spacing={RANK_ROW.gap}
          stretch={{ top: SHEET.list, bottom: 1334 - SHEET.foot }}
          fitsEdges
        />
        <Bottom>
          <AboveHomeBar />
          <Deck y={SHEET.foot} />
          <At name="own">
            <ClimberRow own={view.myRank} x={30} y={SHEET.foot + 22} />
          </At>
        </Bottom>
      </Page>
      <Top>
        <BelowNotch />
        <PageHead text="MATCH_RANK_LIST" art="images/lettered/MATCH_RANK_LIST" back={[TowerRankView, 'onClickClose']} />
        {TOWERS.map(({ name }, index) => (
          <Option
            name={`tower${index + 1}`}
            text={name}
            button={btnsArr[index]}
            choice={choices[index]}
            x={15 + index * 181}
            y={146}
            w={177}
            click={[TowerRankView, 'onClickBtns', String(index + 1)]}
          />
        ))}
      </Top>
    </Page>
  );
});
