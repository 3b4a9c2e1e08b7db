/** The three teams, one below the other. The button beside a name edits, picks or swaps the team. */
import { Component, easing, Node, partsOf, prefab, refs, tween } from '#engine';
import { At, CandyButton, Dialog, Page, RoundButton, Row, Title } from '#game/common/widgets';
import { PvpTroopTipView as View } from './PvpTroopTipView';
import { TEAM_NAMES } from './stages';
import { TeamCards, TeamSlots } from './TeamCards';

class Nudge extends Component {
  override onLoad() {
    tween(this.node).by(0.4, { x: -12 }, easing.sineInOut).by(0.4, { x: 12 }, easing.sineInOut).repeatForever().start();
  }
}

export default prefab(() => {
  const [rows, editBtn, sortBtn, toBtn] = [refs(Node, 3), refs(Node, 3), refs(Node, 3), refs(Node, 3)];
  const view = partsOf(View);
  const mineHeroes = refs(TeamSlots, 3);
  const tool = { x: 484, y: 8, size: [154, 58] } as const;
  const foot = { y: 746, size: [280, 98] } as const;
  return (
    <Page name="PvpTroopTipView">
      <View parts={view} rows={rows} mineHeroes={mineHeroes} editBtn={editBtn} sortBtn={sortBtn} toBtn={toBtn} />
      <Dialog w={706} h={894} title="HERO_BUFF_267" close={[View, 'onClickClose']}>
        {TEAM_NAMES.map((text, team) => {
          const number = String(team + 1);
          return (
            <At name={`team${number}`} x={28} y={66 + team * 220}>
              <Row ref={rows[team]} w={650} h={210}>
                <Title text={text} x={22} y={36} size={30} anchor="start" />
                <TeamCards slots={mineHeroes[team]} x={20} y={80} />
              </Row>
              <CandyButton
                name="edit"
                ref={editBtn[team]}
                {...tool}
                paint="blue"
                text="KF_JDC_48"
                click={[View, 'onClickEdit', number]}
              />
              <RoundButton
                name="sort"
                ref={sortBtn[team]}
                mark="auto"
                x={574}
                y={6}
                size={58}
                click={[View, 'onClickSort', number]}
              />
              <CandyButton
                name="to"
                ref={toBtn[team]}
                {...tool}
                paint="green"
                mark="arrowLeft"
                click={[View, 'onClickTo', number]}
              >
                <Nudge />
              </CandyButton>
            </At>
          );
        })}
        <CandyButton
          name="adjust"
          ref={view.changeNode}
          {...foot}
          x={213}
          text="KF_JDC_49"
          click={[View, 'onClickChange']}
        />
        <At ref={view.saveNode}>
          <CandyButton name="cancel" {...foot} x={58} paint="blue" text="HERO_CANCEL" click={[View, 'onClickCancel']} />
          <CandyButton name="save" {...foot} x={368} text="HERO_BUFF_268" click={[View, 'onClickSave']} />
        </At>
      </Dialog>
    </Page>
  );
});
