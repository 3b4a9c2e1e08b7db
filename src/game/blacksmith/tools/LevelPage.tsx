/** A tool's attributes now and at the next level, and what that level costs: coins, or at a tier's end a task. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import {
  At,
  Bar,
  type Candy,
  CandyButton,
  type Click,
  color,
  Flat,
  Heading,
  List,
  PaidButton,
  showPrice,
  Text,
  Title,
} from '#game/common/widgets';
import { getGoodsNum } from '#game/data/lookups/goods';
import { getSmithTaskById } from '#game/data/lookups/smithy';
import type { ForgeTool } from '#game/data/records';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import type { MaskProgress } from '#game/module/MaskProgress';
import { taskProgress, taskText } from '../looks';
import { COLUMNS, type FixedEntry, FixedRow } from './attributeRows';

const FOOT = 530;

const byUuid = (values: Record<string, number> = {}) =>
  Object.entries(values).map(([uuid, value]): FixedEntry['now'] => [Number(uuid), value]);

export class LevelPage extends Component {
  level!: Label;
  rows!: BaseList<FixedEntry>;
  enhance!: Node;
  enhanceDot!: Node;
  price!: Label;
  ascent!: Node;
  task!: Label;
  bar!: MaskProgress;
  progress!: Label;
  ascend!: Candy;
  ascendDot!: Node;

  show(tool: ForgeTool) {
    const next = byUuid(tool.nextFixedAttr);
    const enough = tool.cost <= getGoodsNum('cast');
    i18nUtil.t(this.level, 'TJP_30', { 1: tool.icon[1], 2: tool.icon[2] });
    this.rows.setDataProvider(byUuid(tool.currFixedAttr).map((now, i) => ({ now, next: next[i] })));
    this.enhance.active = tool.cost !== 0;
    this.enhanceDot.active = enough;
    showPrice(this.price, tool.cost, { enough });
    this.ascent.active = tool.cost === 0 && next.length > 0;
    this.ascend.paint = tool.dot ? 'yellow' : 'grey';

    const [uuid, stored] = Object.entries(tool.task ?? {})[0] ?? [];
    const task = uuid === undefined ? undefined : getSmithTaskById(uuid);
    const [done, target] = task ? taskProgress(task, stored) : [0, 1];
    write(this.task, () => (task ? taskText(task) : ''));
    this.bar.Progress = Math.min(1, done / target);
    this.progress.string = `${done}/${target}`;
    this.ascendDot.active = done >= target;
  }
}

export function LevelPagePart({ page, upgrade }: { page: Ref<LevelPage>; upgrade: Click }) {
  const own = partsOf(LevelPage);
  const head = { y: 68, size: 25, anchor: 'middle', paint: color.muted, max: 156, strong: true } as const;
  return (
    <At name="levelPage">
      <LevelPage ref={page} parts={own} />
      <Title name="tier" label={own.level} x={54} y={68} size={33} anchor="start" max={310} />
      <Text text="TJP_28" x={32 + COLUMNS.now} {...head} />
      <Text text="TJP_29" x={32 + COLUMNS.next} {...head} />
      <Flat x={32} y={102} w={686} h={4} paint={color.paperEdge} />
      <List list={own.rows} item={<FixedRow />} x={32} y={120} w={686} h={186} spacing={0} />
      <PaidButton
        name="enhance"
        ref={own.enhance}
        text="HERO_XINXI_44"
        mark="ironOre"
        amount={{ label: own.price }}
        dot={own.enhanceDot}
        x={185}
        y={FOOT}
        size={[380, 124]}
        click={upgrade}
      />
      <At ref={own.ascent}>
        <Heading text="TJP_89" x={375} y={336} w={640} />
        <Flat x={32} y={370} w={686} h={142} radius={28} paint={color.paperDeep} />
        <Text label={own.task} x={375} y={406} size={27} anchor="middle" max={630} strong rich />
        <Bar bar={own.bar} label={own.progress} paint="yellow" x={72} y={442} w={606} h={42} />
        <CandyButton
          name="ascend"
          candy={own.ascend}
          text="TJP_36"
          dot={own.ascendDot}
          x={185}
          y={FOOT + 4}
          size="large"
          click={upgrade}
        />
      </At>
    </At>
  );
}
