/** What the pages of a win and of a loss share: the troop over a ribbon, and the ways on below. */
import { Component, DESIGN_WIDTH, type Node, type Ref, ref, Skeleton, tween } from '#engine';
import { CandyButton, type Click, Figure, RoundButton, TapToClose } from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { PageButtons } from '../FightMode';

/** Where a hero stands, seen from the crowd's node, and what it does there. */
export interface Spot {
  x: number;
  y: number;
  animation: string;
  /** The animation's last pose stays. */
  once?: boolean;
  timeScale?: number;
}

export interface EndHandlers extends PageButtons {
  goOn: Click;
}

export class EndPanel extends Component {
  crowd!: Node;
  goOnButton!: Node;

  hide() {
    this.node.active = false;
    this.crowd.destroyChildren();
  }

  /** The first hero gets the first spot and stands in front. */
  protected appear(heroIds: readonly number[], spots: readonly Spot[], scale: number) {
    this.node.active = true;
    tween(this.node).set({ opacity: 0 }).to(0.2, { opacity: 255 }).start();
    const taken = spots.slice(0, heroIds.length);
    // Fewer heroes than spots still stand around the middle.
    const xs = taken.map(({ x }) => x);
    this.crowd.x = taken.length < spots.length ? (DESIGN_WIDTH - Math.min(...xs) - Math.max(...xs)) / 2 || 0 : 0;
    taken.forEach(({ x, y, animation, once, timeScale = 1 }, rank) => {
      const who = getHeroInfoById(heroIds[rank])?.animation;
      if (!who) return;
      const skeleton = ref(Skeleton);
      this.crowd.addChild(<Figure {...{ who, x, y, scale, skeleton }} zIndex={-rank} />);
      skeleton.value.timeScale = timeScale;
      skeleton.value.play(animation, { loop: !once, from: once ? 0 : rank * 0.13 });
    });
  }
}

export function EndButtons(props: EndHandlers & { name: string; text: string; goOnButton: Ref<Node> }) {
  const { name, text, goOnButton, statistics, goOn } = props;
  return (
    <>
      <RoundButton name="statistics" mark="ranking" x={40} y={1150} size={100} click={statistics} />
      <CandyButton name={name} ref={goOnButton} x={185} y={1142} size="large" text={text} click={goOn} main />
      <TapToClose y={1294} />
    </>
  );
}
