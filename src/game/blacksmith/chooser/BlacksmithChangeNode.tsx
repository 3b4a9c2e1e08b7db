/** One workshop in the chooser: a look into it, and whether it is in use or open. A locked one says what opens it. */

import { type Label, MAX_HEIGHT, Mask, type Node, partsOf, type Ref, refs } from '#engine';
import { At, CandyButton, type Click, color, Flat, Icon, Paper, Row, Slab, Text, Title } from '#game/common/widgets';
import { getSmithLockInfoById, getSmithTaskById } from '#game/data/lookups/smithy';
import { SmithyTaskKind, type SmithyTaskRow, type WorkshopRow } from '#game/data/tables';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { taskProgress, taskText } from '../looks';
import { smithy } from '../state';
import { type Room, RoomPart } from '../workshop/Room';

const SHEET = { x: 44, y: 950, w: 662 };
const TASK_PAINTS = { stage: '#00F10D', amount: '#FFFF48' };

class TaskLine extends BaseItem<{ task: SmithyTaskRow; stored?: number }> {
  text!: Label;
  count!: Label;
  finished!: Node;

  onData() {
    const { task, stored } = this.data;
    const [done, target] = taskProgress(task, stored);
    const paint = task.type === SmithyTaskKind.Stage ? TASK_PAINTS.stage : TASK_PAINTS.amount;
    write(this.text, () => taskText(task, (value) => `<color=${paint}>${value}</c>`));
    this.count.string = done < target ? `${done}/${target}` : '';
    this.finished.active = done >= target;
  }
}

export class BlacksmithChangeNode extends BaseItem<WorkshopRow> {
  room!: Room;
  locked!: Node;
  current!: Node;
  go!: Node;
  later!: Node;
  conditions!: Node;
  lines!: TaskLine[];

  onData() {
    const { id, taskGroup } = this.data;
    const { currentSmithy, unlockingSmithy } = smithy().smithyInfo;
    const lock = getSmithLockInfoById(id);
    this.room.show(id);
    this.locked.active = lock !== undefined && !lock.unlock;
    this.current.active = id === currentSmithy;
    this.go.active = id !== currentSmithy && Boolean(lock?.unlock);
    this.later.active = id > unlockingSmithy;
    this.conditions.active = id !== 1 && id <= unlockingSmithy;
    // Conditions that are met move up, and leave the room below to the button or the tag.
    this.conditions.y = this.locked.active ? 0 : 690;
    this.lines.forEach((line, i) => {
      const task = i < taskGroup.length ? getSmithTaskById(taskGroup[i]) : undefined;
      line.node.active = task !== undefined;
      if (task) line.data = { task, stored: lock?.Tasks?.[task.uuid] };
    });
  }
}

function TaskLinePart({ line, y }: { line: Ref<TaskLine>; y: number }) {
  const own = partsOf(TaskLine);
  return (
    <Row x={24} y={y} w={SHEET.w - 48} h={70} paint={color.slate}>
      <TaskLine ref={line} parts={own} />
      <Text label={own.text} x={24} y={32} paint={color.paper} max={420} strong rich />
      <Title label={own.count} x={SHEET.w - 68} y={32} size={29} anchor="end" max={140} />
      <Icon ref={own.finished} icon="check" x={SHEET.w - 88} y={32} size={46} />
    </Row>
  );
}

export function WorkshopPage({ page, onGo }: { page: Ref<BlacksmithChangeNode>; onGo: Click }) {
  const own = partsOf(BlacksmithChangeNode);
  const lines = refs(TaskLine, 3);
  return (
    <At x={375} y={667} width={750} height={MAX_HEIGHT} active={false}>
      <Mask />
      <BlacksmithChangeNode ref={page} parts={own} lines={lines} />
      <At x={-375} y={-667}>
        <RoomPart room={own.room} />
        <At name="locked" ref={own.locked}>
          <Flat y={-200} w={750} h={1734} paint={color.night} alpha={0.55} radius={0} />
          <Icon icon="lock" x={375} y={560} size={190} />
          <Title text="TJP_20" x={375} y={690} size={42} />
        </At>
        <Slab
          name="current"
          ref={own.current}
          x={185}
          y={1130}
          w={380}
          h={86}
          radius={42}
          paint="#3c9a3f"
          cutY={8}
          rim={4}
          width={6}
        >
          <Icon icon="check" x={50} y={41} size={52} />
          <Title text="TJP_18" x={216} y={40} size={28} max={264} />
        </Slab>
        <CandyButton name="go" ref={own.go} text="TJP_19" x={185} y={1120} size="large" click={onGo} main />
        <Slab ref={own.later} x={75} y={1120} w={600} h={86} radius={40} paint={color.slate} cutY={7}>
          <Text text="TJP_127" x={300} y={40} size={27} anchor="middle" paint={color.paper} max={550} strong />
        </Slab>
        <At name="conditions" ref={own.conditions}>
          <Paper {...SHEET} h={340}>
            <Text text="TJP_21" x={SHEET.w / 2} y={44} size={28} anchor="middle" paint={color.muted} strong />
            {lines.map((line, i) => (
              <TaskLinePart line={line} y={74 + i * 78} />
            ))}
          </Paper>
        </At>
      </At>
    </At>
  );
}
