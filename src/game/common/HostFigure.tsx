/** A hero who looks over an edge. Tall ones are made smaller, so that their hats have room. */
import { Component, type Node, partsOf, type Ref, type Skeleton } from '#engine';
import { At, Figure, type Placed, showHero } from './widgets';

export class HostFigure extends Component {
  figure!: Skeleton;
  stand!: Node;
  room = 0;

  #heroId?: number;

  /** Without an id, the figure stays as it is. */
  show(heroId: number | undefined) {
    if (heroId === undefined || heroId === this.#heroId) return;
    this.#heroId = heroId;
    const { figure, stand } = this;
    showHero(figure, heroId);
    figure.whenReady(() => {
      stand.scale = Math.min(1, this.room / (figure.heightAboveFeet * figure.node.scaleY));
    });
  }
}

/** The figure's feet are at x, y. */
export function HostFigurePart({ host, room, scale = 0.92, ...at }: Placed & { host: Ref<HostFigure>; room: number }) {
  const own = partsOf(HostFigure);
  const stand = (
    <At>
      <Figure skeleton={own.figure} scale={scale} />
    </At>
  );
  return (
    <At name="host" {...at}>
      <HostFigure ref={host} parts={own} stand={stand} room={room} />
      {stand}
    </At>
  );
}
