/** The podium on the summit, over a sheet with the other players. */
import { partsOf, prefab, refs } from '#engine';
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
  List,
  LowerPaper,
  Option,
  Page,
  PageHead,
  SlideIn,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { LadderRow, PodiumBlock, PodiumWinner } from './ladder/PvpRankItem';
import { PvpRankView } from './PvpRankView';

const SHEET = { top: 664, list: 690, foot: 1140 };

export const bundles = ['scenery-pinnacle'];

export default prefab(() => {
  const [toggles, winners] = [refs(Choice, 2), refs(PodiumWinner, 3)];
  const view = partsOf(PvpRankView);
  return (
    <Page name="PvpRankView">
      <PvpRankView parts={view} toggles={toggles} winners={winners} />
      <SlideIn />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={492}>
          <Scenery place="pinnacle" />
        </At>
        <At ref={view.TopRankNode} x={375} y={SHEET.top}>
          {[2, 3, 1].map((rank) => (
            <PodiumBlock rank={rank} winner={winners[rank - 1]} />
          ))}
        </At>
        <LowerPaper y={SHEET.top} />
        <Text
          name="nobody"
          ref={view.NullNode}
          text="HERO_BUFF_150"
          x={375}
          y={900}
          size={30}
          anchor="middle"
          paint={color.muted}
          strong
        />
      </Top>
      <List
        name="ranks"
        list={view.BaseList}
        item={<LadderRow />}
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
        <At name="own" ref={view.SelfNode}>
          <Title text="HERO_BUFF_285" x={54} y={SHEET.foot + 36} size={28} anchor="start" paint="#ffe9a8" />
          <LadderRow item={view.SelfItem} x={30} y={SHEET.foot + 62} />
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <PageHead text="MATCH_RANK_LIST" back={[PvpRankView, 'onClickClose']} />
        {['KF_JDC_51', 'KF_JDC_50'].map((text, index) => (
          <Option
            name={`type${index + 1}`}
            text={text}
            x={79 + index * 302}
            y={152}
            w={290}
            choice={toggles[index]}
            click={[PvpRankView, 'onClickToggle', String(index + 1)]}
          />
        ))}
      </Top>
      <Blocker name="lock" ref={view.LockNode} />
    </Page>
  );
});
