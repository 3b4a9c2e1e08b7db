/** The ring of prizes, the light that runs around it, and the mark of raised odds. It decides nothing. */
import { Component, type Node, partsOf, type Ref, refs, Sprite, tween } from '#engine';
import { At, Picture, Tag } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { PracticeRecord } from '#game/data/records';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Bowl, type LuckBowl } from './LuckBowl';
import { CELL_SIZE, cellLayers, RingCell, STOP_SECONDS } from './RingCell';
import { runSteps } from './run';

const SIDE = 5;
const CELLS = 4 * (SIDE - 1);
const PITCH = 113;
const ARRIVAL_SECONDS = 0.3;
const BOLT = { w: 300, h: 90, flashes: 4, seconds: 0.08 };

type Legends = PracticeRecord['LegendGoods'];

const play = (sound: string) => SoundManager._ins.playEffect(sound);

export class Ring extends Component {
  cells: RingCell[] = [];
  ProbabilityUp!: Node;
  lightning!: Node;

  #litCell = 1;

  override onDisable() {
    this.node.stopTweens();
    this.lightning.stopTweens();
    this.lightning.active = false;
  }

  showPrizes(legends: Legends) {
    for (const number of this.cells.keys()) this.showPrize(number + 1, legends);
  }

  restOn(number: number) {
    for (const cell of this.cells) cell.reset('plain');
    this.cellOf(number)?.rest();
    this.#litCell = number;
  }

  /**
   * Moves the light to each target in turn. A single hunt is done when its cell has blinked, ten when the last is
   * reached.
   */
  run(targets: number[], onDone: () => void) {
    const pace = targets.length > 1 ? 'ofTen' : 'single';
    const timeline = tween(this.node);
    for (const cell of this.cells) cell.reset('shaded');
    targets.forEach((target, i) => {
      const steps = runSteps(targets[i - 1] ?? this.#litCell, target, this.cells.length, pace);
      for (const [k, { wait, cell }] of steps.entries()) {
        timeline.delay(wait).call(() => this.stepOn(cell, steps.at(k + 1)?.wait ?? ARRIVAL_SECONDS));
      }
      timeline.delay(ARRIVAL_SECONDS).call(() => this.cellOf(target)?.stop());
    });
    timeline.call(() => play(SoundType.national_reward));
    if (pace === 'ofTen') timeline.call(onDone);
    timeline.delay(STOP_SECONDS).call(() => this.restOn(this.#litCell));
    if (pace === 'single') timeline.call(onDone);
    timeline.start();
  }

  changeLegends(before: Legends, after: Legends) {
    for (const number of Object.keys(after).map(Number)) {
      if (after[number] !== before[number]) this.cellOf(number)?.change(() => this.showPrize(number, after));
    }
  }

  isLegendary(number: number) {
    return this.cellOf(number)?.board.active ?? false;
  }

  markRaised(number: number) {
    const marked = this.isLegendary(number) ? this.cellOf(number) : undefined;
    for (const cell of this.cells) cell.raised.active = cell === marked;
    this.ProbabilityUp.active = marked !== undefined;
    if (marked) this.ProbabilityUp.setPosition(marked.node.x, marked.node.y);
  }

  /** Lets lightning strike a cell from the bowl. The cell glows only after it. */
  strike(number: number, onDone: () => void) {
    const cell = this.cells[number - 1];
    const { x, y } = cell.node;
    const aim = { angle: (Math.atan2(y, x) * 180) / Math.PI, scaleX: Math.hypot(x, y) / BOLT.w };
    play(SoundType.national_ele);
    cell.raised.active = false;
    cell.sparkle();
    const bolt = tween(Object.assign(this.lightning, { ...aim, active: true }));
    for (let i = 0; i < BOLT.flashes; i++) {
      bolt
        .set({ scaleY: i % 2 ? -1 : 1, opacity: 255 })
        .delay(BOLT.seconds)
        .to(BOLT.seconds, { opacity: 90 });
    }
    bolt.set({ active: false }).call(onDone).start();
  }

  private cellOf(number: number): RingCell | undefined {
    return this.cells[number - 1];
  }

  private showPrize(number: number, legends: Legends) {
    const row = Data.practiceDrawGoodsConfig.at(number - 1);
    if (!row) return;
    const legend = Data.practiceLegendGoodsConfig.find(({ id }) => id === legends[row.id]);
    const goods = { icon: legend?.type ?? row.latticeType, num: legend?.num ?? row.num };
    this.cellOf(number)?.show(goods, row.latticeQuality, row.id in legends);
  }

  private stepOn(number: number, seconds: number) {
    this.#litCell = number;
    this.cellOf(number)?.pass(seconds);
    play(SoundType.national_lottery_loop);
  }
}

/** The place of a cell, from the ring's middle. Cells go clockwise from the upper left. */
function spotOf(index: number) {
  const last = SIDE - 1;
  const along = index % last;
  const sides = [
    [along, 0],
    [last, along],
    [last - along, last],
    [0, last - along],
  ];
  const [column, line] = sides[Math.floor(index / last)];
  return { x: (column - last / 2) * PITCH, y: (line - last / 2) * PITCH };
}

export function TreasureChart({ ring, bowl, y }: { ring: Ref<Ring>; bowl: Ref<LuckBowl>; y: number }) {
  const own = partsOf(Ring);
  const cells = refs(RingCell, CELLS);
  const layers = cells.map((cell, i) => cellLayers(cell, `cell${i + 1}`, spotOf(i)));
  return (
    <At name="ring" x={375} y={y}>
      <Ring ref={ring} parts={own} cells={cells} />
      <Picture path="images/holiday/chart" x={-307} y={-309} w={614} h={622} />
      <Bowl bowl={bowl} y={-13} />
      {layers.map(({ below }) => below)}
      {layers.map(({ middle }) => middle)}
      {layers.map(({ above }) => above)}
      <At name="rateUp" ref={own.ProbabilityUp} active={false}>
        <Tag text="activity_national42" y={CELL_SIZE / 2 + 13} max={130} />
      </At>
      <At name="lightning" ref={own.lightning} width={BOLT.w} height={BOLT.h} anchorX={0} active={false}>
        <Sprite path="images/holiday/bolt" />
      </At>
    </At>
  );
}
