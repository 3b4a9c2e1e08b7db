/** One of the three queues under the map. */
import { Component, clock, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { At, Caption, color, Icon, type Pressable, Slab, Tappable, Text, Title } from '#game/common/widgets';
import { getQueueUnlockById } from '#game/data/lookups/modes';
import type { MineQueue } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { TimerManager } from '#game/module/timers/TimerManager';
import { caveGoods, QueueStatus } from '#game/rules/cave';
import { caveTypeOf, showTime } from './looks';

const SLOT = { w: 226, h: 104 };

/** The chapter and the section that open a queue, as values for a text. */
export function unlockOfQueue(number: number) {
  const [chapter, section] = getQueueUnlockById(number)?.unlockCondition ?? ['?', '?'];
  return { 1: chapter, 2: section };
}

export class QueueSlot extends Component {
  /** The number of the queue, from 1. */
  number = 1;
  empty!: Node;
  running!: Node;
  end!: Node;
  lock!: Node;
  goods!: Sprite;
  timeLab!: Label;
  totalLab!: Label;
  lockLab!: Label;

  private get clockName() {
    return `quene${this.number - 1}`;
  }

  /** Shows a queue. `onDue` is called one second after its mining has ended. */
  show(queue: MineQueue | undefined, onDue: () => void) {
    this.stop();
    this.node.active = queue !== undefined;
    if (!queue) return;
    this.empty.active = queue.status === QueueStatus.Empty;
    this.running.active = queue.status === QueueStatus.Mining;
    this.end.active = queue.status === QueueStatus.Finished;
    this.lock.active = queue.status === QueueStatus.Locked;
    this.goods.node.active = this.running.active || this.end.active;
    if (this.goods.node.active) this.goods.path = getRwdPath(caveGoods(caveTypeOf(queue)));
    this.totalLab.string = String(queue.total);
    i18nUtil.t(this.lockLab, 'MINING_TIPS30', unlockOfQueue(this.number));
    if (this.running.active) this.countUp(queue, onDue);
  }

  stop() {
    TimerManager.getClock(this.clockName)?.dispose();
  }

  private countUp({ start, gatherTime }: MineQueue, onDue: () => void) {
    const elapsed = () => Math.max(0, Math.floor(clock.now() / 1000) - start);
    const tick = () => showTime(this.timeLab, Math.min(elapsed(), gatherTime));
    const left = gatherTime - elapsed();
    const onOver = () => {
      this.stop();
      onDue();
    };
    if (left > 0) TimerManager.addClock(this.clockName, left + 1).registCallBack(this, onOver, tick);
    else tick();
  }
}

export function QueueSlotPart({ slot, number, ...box }: Pressable & { slot: Ref<QueueSlot>; number: number }) {
  const own = partsOf(QueueSlot);
  const plate = (paint: string) => (
    <Slab x={3} y={3} w={SLOT.w - 6} h={SLOT.h - 8} radius={30} paint={paint} cutY={8} rim={4} />
  );
  const line = { x: SLOT.w / 2, anchor: 'middle', max: SLOT.w - 30, paint: '#efe2ff', strong: true } as const;
  const name = () => <Text {...line} text="MINING_TIPS26" values={{ 1: number }} y={34} size={26} max={140} />;
  return (
    <Tappable name={`queue${number}`} {...box} {...SLOT}>
      <At name="null" ref={own.empty}>
        {[plate('#7b5bb2'), name()]}
        <Text {...line} text="MINING_TIPS32" y={66} size={23} />
      </At>
      <At name="lock" ref={own.lock}>
        {[plate('#6b5f80'), name()]}
        <Text {...line} label={own.lockLab} y={66} size={23} />
        <Icon icon="lock" x={SLOT.w - 26} y={22} size={40} />
      </At>
      <At name="running" ref={own.running}>
        {plate(color.blue)}
        {/* No `Title`, as the zero of its font looks like an O: "Oh Om". */}
        <Caption name="time" label={own.timeLab} x={84} y={46} size={33} anchor="start" max={124} />
      </At>
      <At name="end" ref={own.end}>
        {plate(color.yellow)}
        <Title name="total" label={own.totalLab} x={86} y={46} size={36} anchor="start" max={122} />
      </At>
      <Icon sprite={own.goods} x={46} y={46} size={64} />
      <QueueSlot ref={slot} parts={own} number={number} />
    </Tappable>
  );
}
