/** A bar with its count, which turns green when it is full. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import type { Progress } from '#game/data/records';
import type { MaskProgress } from '#game/module/MaskProgress';
import { Bar, type BarLook, type Placed } from '../widgets';

export class TaskProgress extends Component {
  bar!: MaskProgress;
  look!: BarLook;
  proLab!: Label;

  show([done, needed]: Progress) {
    this.bar.Progress = done >= needed ? 1 : done / needed;
    this.look.paint = done >= needed ? 'green' : 'blue';
    this.proLab.string = `${done}/${needed}`;
  }
}

export function CountBar({ progress, ...box }: Placed & { progress: Ref<TaskProgress>; w: number }) {
  const own = partsOf(TaskProgress);
  return (
    <Bar name="count" {...box} h={32} bar={own.bar} look={own.look} label={own.proLab}>
      <TaskProgress ref={progress} parts={own} />
    </Bar>
  );
}
