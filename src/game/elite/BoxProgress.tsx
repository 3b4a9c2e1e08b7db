/** The next star box, with a bar that compares the stars left to spend with those that the box needs. */
import { type Button, Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { At, Bar, type Click, Icon, type Placed, Pulse, Rays, Slab, Tappable } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getCounterpartOpenBoxMin, getCounterpartStarBoxesById } from '#game/data/lookups/modes';
import { labelNumberAction, ProgressAction } from '#game/module/effects/motions';
import type { MaskProgress } from '#game/module/MaskProgress';
import { Star } from './stars';

const COUNT_SECONDS = 0.5;

export function nextBox() {
  const { totalStar, usedStar, boxOpen } = Data.CounterpartData;
  const { id = 0, starNum: need = 0 } = getCounterpartStarBoxesById(getCounterpartOpenBoxMin() ?? 0) ?? {};
  const have = totalStar - usedStar;
  return { id, have, need, isReady: id > 0 && have >= need && !Object.hasOwn(boxOpen, id) };
}

export class BoxProgress extends Component {
  bar!: MaskProgress;
  count!: Label;
  star!: Node;
  button!: Button;
  shut!: Node;
  ready!: Node;

  #shownStars = 0;

  show() {
    const { have, need, isReady } = nextBox();
    this.#shownStars = have;
    this.bar.Progress = need ? Math.min(1, have / need) : 1;
    this.count.string = need ? `${have}/${need}` : '';
    this.ready.active = isReady;
    this.shut.active = !isReady;
    this.button.interactable = true;
  }

  /** Locks the box while new stars fly to it, until they are counted. */
  wait() {
    this.button.interactable = false;
  }

  countUp() {
    const { have, need } = nextBox();
    if (!need || have === this.#shownStars) return this.show();
    const write = (shown: number) => {
      this.count.string = `${shown}/${need}`;
    };
    ProgressAction(this.bar, have / need, COUNT_SECONDS);
    labelNumberAction(this.count, this.#shownStars, have, COUNT_SECONDS, () => this.show(), 0, write);
  }
}

export function BoxProgressPart({ progress, click, ...at }: Placed & { progress: Ref<BoxProgress>; click: Click }) {
  const own = partsOf(BoxProgress);
  return (
    <At {...at}>
      <BoxProgress ref={progress} parts={own} />
      <Slab x={3} y={3} w={696} h={92} radius={34} paint="#5b3a8e" cutY={8} rim={4} width={6} />
      <Star name="boxStar" ref={own.star} x={58} y={46} size={80} />
      <Bar name="progress" bar={own.bar} label={own.count} x={108} y={28} w={428} h={40} paint="yellow" />
      <Tappable name="box" x={562} y={-18} w={120} h={120} button={own.button} click={click}>
        <Icon ref={own.shut} icon="chestGold" x={60} y={56} size={108} />
        <At name="ready" ref={own.ready} x={60} y={56}>
          <Rays r={68} pointed paint="#ffe27a" count={10} />
          <Icon icon="chestGoldOpen" size={108}>
            <Pulse swell={1.08} />
          </Icon>
        </At>
      </Tappable>
    </At>
  );
}
