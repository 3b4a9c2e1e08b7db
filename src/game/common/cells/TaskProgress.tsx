/** A bar with its count, which turns green when it is full. */
import { Component, Label, type Ref, ref } from '#engine';
import type { Progress } from '#game/data/records';
import { MaskProgress } from '#game/module/MaskProgress';
import { Bar, BarLook, type Placed } from '../widgets';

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
  const [bar, look, proLab] = [ref(MaskProgress), ref(BarLook), ref(Label)];
  return (
    <Bar name="count" {...box} h={32} bar={bar} look={look} label={proLab}>
      <TaskProgress ref={progress} {...{ bar, look, proLab }} />
    </Bar>
  );
}
