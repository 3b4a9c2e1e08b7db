/** The badge before the stands, the ranking on a sheet, and the buttons at the bottom. */
import { Fill, partsOf, prefab } from '#engine';
import { RANK_ROW } from '#game/common/cells';
import { PlayerRankRow } from '#game/common/players';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  Balances,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  color,
  Deck,
  Disc,
  Door,
  Halo,
  Icon,
  List,
  LowerPaper,
  light,
  Page,
  PageHead,
  Pulse,
  RedDot,
  Ribbon,
  SlideIn,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { ArenaMainView } from './ArenaMainView';
import { SeasonClock } from './season';

const SHEET = { top: 496, list: 520, foot: 988 };
const MATCH = { x: 181, y: 1160, w: 388, h: 116 };

export const bundles = ['scenery-arena', 'arena-badges'];

export default prefab(() => {
  const view = partsOf(ArenaMainView);
  return (
    <Page name="ArenaMainView">
      <ArenaMainView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#9fdcf8" />
      </Blocker>
      <Top>
        <BelowNotch />
        <At x={375} y={667}>
          <Scenery place="arena" />
        </At>
        <At x={375} y={304}>
          <Pulse swell={1.06} seconds={2.4} />
          <Disc r={142} paint={light(color.yellow, 0.6)} opacity={140} />
          <Disc r={111} paint={light(color.yellow, 0.75)} opacity={153} />
        </At>
        <Icon name="badge" sprite={view.BadgeIcon} x={375} y={304} size={220} />
        <RedDot ref={view.RedBadge} x={436} y={232} />
        <Ribbon name="badgeName" x={215} y={408} w={320} h={62} size={36} label={view.BadgeLab} />
        <SeasonClock label={view.TimeLab} x={375} y={173} />
        <Door
          name="record"
          x={36}
          y={268}
          mark="records"
          text="HERO_BUFF_264"
          dot={view.RedRecord}
          click={[ArenaMainView, 'onClickBtnRecord']}
        />
        <Door
          name="rewards"
          x={610}
          y={268}
          mark="gift"
          text="COMMON_RWD"
          dot={view.RedReward}
          click={[ArenaMainView, 'onClickBtnReward']}
        />
        <PageHead
          text="HERO_BUFF_255"
          room={330}
          back={[ArenaMainView, 'onClickClose']}
          help={[ArenaMainView, 'onClickBtnHelp']}
        />
        <Balances of={[{ goods: 'arenaTicket', more: [ArenaMainView, 'onClickBtnAdd'] }]} />
        <LowerPaper y={SHEET.top} />
      </Top>
      <List
        name="ladder"
        list={view.RankList}
        item={<PlayerRankRow />}
        y={SHEET.list}
        w={750}
        h={SHEET.foot - SHEET.list}
        top={8}
        bottom={12}
        spacing={RANK_ROW.gap}
        stretch={{ top: SHEET.list, bottom: 1334 - SHEET.foot }}
        fitsEdges
      />
      <At name="nobody" ref={view.NoRank} x={375} y={708}>
        <Icon icon="ranking" size={130} />
        <Text text="HERO_BUFF_150" y={100} size={29} anchor="middle" paint={color.muted} max={660} strong />
      </At>
      <Bottom>
        <AboveHomeBar />
        <Deck y={SHEET.foot} />
        <Title text="HERO_BUFF_285" x={54} y={SHEET.foot + 31} size={26} anchor="start" paint="#ffe9a8" />
        <At name="own">
          <PlayerRankRow item={view.MyRankItem} x={30} y={SHEET.foot + 52} />
        </At>
        <Halo ref={view.BtnMatchLight} {...MATCH} />
        <CandyButton
          name="challenge"
          candy={view.BtnMatch}
          x={MATCH.x}
          y={MATCH.y}
          size={[MATCH.w, MATCH.h]}
          mark="battle"
          text="COMMON_CHALLENGE"
          click={[ArenaMainView, 'onClickBtnMatch']}
        />
        <Door
          name="lineup"
          x={36}
          y={1158}
          mark="lineUp"
          text="HERO_BUFF_265"
          click={[ArenaMainView, 'onClickBtnTeam']}
        />
        <Door name="shop" x={610} y={1158} mark="shop" text="COMMON_SHOP" click={[ArenaMainView, 'onClickBtnShop']} />
      </Bottom>
    </Page>
  );
});
