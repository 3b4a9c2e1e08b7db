/** The screen recorder's entry, for the home screen. */
import { Node, ref } from '#engine';
import { Caption, color, Entry, type Placed } from '../widgets';
import { RecordGate } from './RecordGate';

export function RecordButton(at: Omit<Placed, 'children'>) {
  const status = ref(Node);
  return (
    <Entry name="record" {...at} mark="camera" text="RECORD" click={[RecordGate, 'onClickNode']}>
      <RecordGate statusNode={status} />
      <Caption ref={status} name="recording" text="RECORD_RUNNING" x={39} y={-8} max={120} paint={color.lack} />
    </Entry>
  );
}
