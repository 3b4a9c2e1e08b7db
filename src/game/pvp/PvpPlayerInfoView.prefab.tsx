/** A player's portrait and data, over his three teams. */
import { Label, partsOf, prefab, refs } from '#engine';
import { PlayerHead } from '#game/common/cells';
import { CandyButton, color, Dialog, Icon, Page, Price, Row, Text, Title } from '#game/common/widgets';
import { PvpPlayerInfoView } from './PvpPlayerInfoView';
import { TEAM_NAMES } from './stages';
import { TeamCards, TeamSlots } from './TeamCards';

export default prefab(() => {
  const view = partsOf(PvpPlayerInfoView);
  const [PowerLabs, HeroList] = [refs(Label, 3), refs(TeamSlots, 3)];
  return (
    <Page name="PvpPlayerInfoView">
      <PvpPlayerInfoView parts={view} PowerLabs={PowerLabs} HeroList={HeroList} />
      <Dialog w={706} h={930} title="SETTING_INFO" close={[PvpPlayerInfoView, 'onClickClose']}>
        <PlayerHead item={view.head} x={36} y={64} size={164} />
        <Title name="name" label={view.NameLab} x={246} y={94} size={42} anchor="start" max={264} />
        <Text name="guild" label={view.CorpLab} x={246} y={146} size={27} paint={color.muted} max={420} />
        <Text name="zone" label={view.ZoneLab} x={246} y={182} size={27} paint={color.muted} />
        <Icon icon="pinnacleCoin" x={266} y={223} size={44} />
        <Title label={view.SpeedLab} x={296} y={223} size={28} anchor="start" paint="#8dffc8" />
        <CandyButton
          name="report"
          ref={view.BtnGratitude}
          x={532}
          y={66}
          size={[146, 60]}
          paint="blue"
          text="REPORT_7"
          click={[PvpPlayerInfoView, 'onClickBtnGratitude']}
        />
        {TEAM_NAMES.map((text, team) => (
          <Row name={`team${team + 1}`} x={28} y={256 + team * 214} w={650} h={202}>
            <Title text={text} x={22} y={34} size={28} anchor="start" />
            <Price mark="fist" label={PowerLabs[team]} x={630} y={34} size={28} anchor="end" />
            <TeamCards slots={HeroList[team]} x={20} y={72} />
          </Row>
        ))}
      </Dialog>
    </Page>
  );
});
