/** The player's three teams on blue panels, beside the opponent's on red ones. */
import { Node, partsOf, prefab, type Ref, refs } from '#engine';
import { PlayerHead } from '#game/common/cells';
import { SideGround, Versus } from '#game/common/players';
import { At, CandyButton, color, Dialog, Flat, Page, Text, Title } from '#game/common/widgets';
import { PvpFightPreView } from './PvpFightPreView';
import { TEAM_NAMES } from './stages';
import { TeamCards, TeamSlots } from './TeamCards';
import { TEAMS } from './teams';

const WIDTH = 714;
const PANEL = { w: 316, h: 250 };
const topOf = (team: number) => 190 + team * 264;

const Cards = ({ slots }: { slots: Ref<TeamSlots> }) => (
  <TeamCards slots={slots} x={23} y={54} size={80} step={98} down={97} />
);

export default prefab(() => {
  const view = partsOf(PvpFightPreView);
  const [mineHeroes, otherHeroes] = [refs(TeamSlots, 3), refs(TeamSlots, 3)];
  const [listBg, listBgParent] = [refs(Node, 3), refs(Node, 3)];
  return (
    <Page name="PvpFightPreView">
      <PvpFightPreView
        parts={view}
        mineHeroes={mineHeroes}
        otherHeroes={otherHeroes}
        listBg={listBg}
        listBgParent={listBgParent}
      />
      <Dialog w={WIDTH} h={1120} y={128} title="KF_JDC_5" close={[PvpFightPreView, 'onClickClose']}>
        <PlayerHead item={view.mineHead} x={28} y={66} size={92} />
        <Title label={view.mineName} x={140} y={108} size={31} anchor="start" max={200} paint="#bfe4ff" />
        <PlayerHead item={view.otherHead} x={WIDTH - 132} y={66} size={92} />
        <Title label={view.otherName} x={WIDTH - 146} y={108} size={31} anchor="end" max={200} paint="#ffc3b5" />
        {TEAMS.map((team) => (
          <SideGround x={WIDTH - 28 - PANEL.w} y={topOf(team)} {...PANEL} isFoe>
            <Title text={TEAM_NAMES[team]} x={PANEL.w - 18} y={28} size={26} anchor="end" />
            <Cards slots={otherHeroes[team]} />
          </SideGround>
        ))}
        <Text text="KF_JDC_9" x={WIDTH / 2} y={988} size={26} anchor="middle" paint={color.muted} max={640} strong />
        <CandyButton
          name="save"
          x={207}
          y={1008}
          size={[300, 90]}
          text="HERO_BUFF_268"
          click={[PvpFightPreView, 'onClickSave']}
        />
        <At x={28}>
          {TEAMS.map((team) => (
            <Flat ref={listBgParent[team]} y={topOf(team)} {...PANEL} radius={28} paint="#e9cf9a" />
          ))}
          {TEAMS.map((team) => (
            <SideGround name={`listbg${team + 1}`} ref={listBg[team]} y={topOf(team)} {...PANEL}>
              <Title text={TEAM_NAMES[team]} x={18} y={28} size={26} anchor="start" />
              {[18, 27, 36].map((y) => (
                <Flat x={PANEL.w - 56} y={y} w={34} h={5} paint="#3d7fb5" />
              ))}
              <Cards slots={mineHeroes[team]} />
            </SideGround>
          ))}
        </At>
        {TEAMS.map((team) => (
          <Versus x={WIDTH / 2} y={topOf(team) + PANEL.h * 0.74} size={80} />
        ))}
      </Dialog>
    </Page>
  );
});
