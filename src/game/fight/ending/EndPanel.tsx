/** What the pages of a win and of a loss share: the troop over a ribbon, and the buttons below. */
import { Component, type Node, type Ref, tween } from '#engine';
import { CandyButton, type Click, RoundButton, TapToClose } from '#game/common/widgets';
import type { Crowd } from './Crowd';

export interface EndHandlers {
  close: Click;
  /** Left out, the page has no such button. */
  statistics?: Click;
  goOn?: Click;
}

export class EndPanel extends Component {
  crowd!: Crowd;
  goOnButton!: Node;

  hide() {
    this.node.active = false;
    this.crowd.clear();
  }

  protected appear() {
    this.node.active = true;
    tween(this.node).set({ opacity: 0 }).to(0.2, { opacity: 255 }).start();
  }
}

export const StatisticsButton = ({ click }: { click: Click }) => (
  <RoundButton name="statistics" mark="ranking" x={40} y={1150} size={100} click={click} />
);

export function EndButtons(props: EndHandlers & { name: string; text: string; goOnButton: Ref<Node> }) {
  const { name, text, goOnButton, statistics, goOn } = props;
  return (
    <>
      {statistics && <StatisticsButton click={statistics} />}
      <CandyButton name={name} ref={goOnButton} x={185} y={1142} size="large" text={text} click={goOn} main />
      <TapToClose y={1294} />
    </>
  );
}
