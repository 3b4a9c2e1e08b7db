/** The stands of the arena, the star box, a sheet of stages, and the tickets at the bottom. */
import { partsOf, prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  color,
  Deck,
  Entry,
  HStack,
  Icon,
  List,
  LowerPaper,
  Page,
  PageHead,
  Plate,
  RoundButton,
  SlideIn,
  Sparks,
  Title,
  Top,
} from '#game/common/widgets';
import { BoxProgressPart } from './BoxProgress';
import { StageTile, TILE } from './EliteLevelItem';
import { EliteView } from './EliteView';
import { Star } from './stars';

const SHEET = { top: 286, list: 302, foot: 1200 };
const SIDE = (750 - 2 * TILE.w - TILE.gap) / 2;

export const bundles = ['scenery-arena', 'icons-goods', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(EliteView);
  return (
    <Page name="EliteView">
      <EliteView parts={view} />
      <SlideIn />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={417}>
          <Scenery place="arena" />
        </At>
        <PageHead
          text="Elite_01"
          art="images/lettered/Elite_01"
          room={390}
          back={[EliteView, 'onClickClose']}
          help={[EliteView, 'onClickBtnHelp']}
        />
        <Entry
          name="ranking"
          x={648}
          y={54}
          mark="ranking"
          text="MATCH_RANK_LIST"
          click={[EliteView, 'onClickBtnRank']}
        />
        <LowerPaper y={SHEET.top} />
        <BoxProgressPart progress={view.progress} x={24} y={172} click={[EliteView, 'onClickBtnBox']} />
      </Top>
      <List
        name="stages"
        list={view.list}
        item={<StageTile />}
        y={SHEET.list}
        w={750}
        h={SHEET.foot - SHEET.list}
        left={SIDE}
        right={SIDE - 1}
        top={8}
        bottom={20}
        spacingX={TILE.gap}
        spacingY={TILE.gap}
        stretch={{ top: SHEET.list, bottom: 1334 - SHEET.foot }}
        fitsEdges
        grid
      />
      <Bottom>
        <AboveHomeBar />
        <Deck y={SHEET.foot} />
        <Plate x={375} y={1270} h={76} padding={10} look={{ paint: color.dusk }}>
          <HStack gap={10}>
            <Icon icon="ticketElite" size={76} />
            <Title name="tickets" label={view.CoinLab} size={32} max={440} />
            <RoundButton
              name="addTickets"
              mark="plus"
              paint="green"
              y={-31}
              size={60}
              click={[EliteView, 'onClickBtnAdd']}
            />
          </HStack>
        </Plate>
      </Bottom>
      <At name="flyingStar" ref={view.flyer} active={false}>
        <Sparks
          name="particle"
          places={[
            [-30, 26, 13],
            [8, 44, 10],
            [34, 18, 8],
          ]}
        />
        <Star size={56} />
      </At>
    </Page>
  );
});
