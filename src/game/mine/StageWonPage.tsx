/** The page of a win over a team of guards: nothing is paid, but the way to the cave is shorter. */
import { Component, ref } from '#engine';
import { Page, Paper, Text } from '#game/common/widgets';
import { WinPanel, WinPanelPart } from '#game/fight/ending/WinPanel';
import type { PageButtons } from '#game/fight/FightMode';
import { type StepState, Steps } from '#game/fight/hud/Steps';

class Cheers extends Component {
  panel!: WinPanel;
  heroIds: number[] = [];

  override onLoad() {
    this.panel.show(this.heroIds, { rewards: {} });
    // The paper takes the place of the prizes.
    this.panel.cheers.y = 0;
  }
}

interface StageWon {
  buttons: PageButtons;
  heroIds: number[];
  /** The key of the cave's name. */
  name: string;
  states: StepState[];
}

export function StageWonPage({ buttons, heroIds, name, states }: StageWon) {
  const panel = ref(WinPanel);
  return (
    <Page name="stageWon">
      <WinPanelPart {...buttons} panel={panel} />
      <Paper x={100} y={736} w={550} h={236} />
      <Text text={name} x={375} y={794} size={32} anchor="middle" max={480} strong />
      <Steps x={375} y={876} scale={1.4} states={states} />
      <Cheers panel={panel} heroIds={heroIds} />
    </Page>
  );
}
