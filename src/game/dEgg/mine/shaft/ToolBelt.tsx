/** The three tool buttons with their stock and a mark on the chosen one, and the tool that the finger drags. */
import { Component, easing, Label, Node, type Point, partsOf, type Ref, refs, Sprite, tween } from '#engine';
import { At, Icon, Picture, type Placed, showPrice, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import { MineTool, TOOL_GOODS } from '#game/rules/mining';
import { picturePath, TOOL_ICONS } from './measures';

const BUTTON = { w: 214, h: 196, step: 230 };
const LEFT_BEHIND_OPACITY = 70;

export const stockOf = (tool: MineTool) => Data.DEggMineData[TOOL_GOODS[tool]];

/** The buttons of the tools. All lists have the order of `MineTool`. */
export class ToolBelt extends Component {
  panels: Sprite[] = [];
  icons: Sprite[] = [];
  counts: Label[] = [];
  refusals: Node[] = [];
  carried!: Sprite;

  showStock() {
    for (const [tool, label] of this.counts.entries())
      showPrice(label, formatNum(stockOf(tool)), { enough: stockOf(tool) > 0 });
  }

  highlight(chosen: MineTool) {
    for (const [tool, panel] of this.panels.entries())
      panel.path = picturePath(tool === chosen ? 'panel_2' : 'panel_1');
  }

  carry(tool: MineTool, worldPoint: Point) {
    this.icons[tool].node.opacity = LEFT_BEHIND_OPACITY;
    this.carried.path = this.icons[tool].path;
    Object.assign(this.carried.node, this.node.toLocal(worldPoint), { active: true });
  }

  putBack() {
    this.carried.node.active = false;
    for (const { node } of this.icons) node.opacity = 255;
  }

  /** Marks the tool that cannot be used where the finger is. Without an argument, no tool is marked. */
  showRefusal(refused?: MineTool) {
    for (const [tool, sign] of this.refusals.entries()) {
      if (sign.active === (tool === refused)) continue;
      sign.stopTweens();
      Object.assign(sign, { x: 0, y: 0, active: tool === refused });
      if (!sign.active) continue;
      tween(sign).to(0.1, { x: 10, y: -2 }).to(0.1, { x: -8, y: 2 }).to(0.1, { x: 0, y: 0 }, easing.elasticOut).start();
    }
  }

  placeOf(tool: MineTool) {
    return this.icons[tool].node.toWorld();
  }

  receive(tool: MineTool) {
    this.showStock();
    this.bounce(tool, 1.1);
  }

  bounce(tool: MineTool, scale: number) {
    const { node } = this.panels[tool];
    node.stopTweens();
    tween(node).to(0.06, { scale }).to(0.18, { scale: 1 }, easing.backOut).start();
  }
}

export function ToolButtons({ belt, ...at }: Placed & { belt: Ref<ToolBelt> }) {
  const [panels, icons, counts, refusals] = [refs(Sprite, 3), refs(Sprite, 3), refs(Label, 3), refs(Node, 3)];
  const own = partsOf(ToolBelt);
  const { w, h, step } = BUTTON;
  return (
    <At {...at}>
      <ToolBelt ref={belt} parts={own} panels={panels} icons={icons} counts={counts} refusals={refusals} />
      {TOOL_ICONS.map((icon, tool) => (
        <Picture name={MineTool[tool]} sprite={panels[tool]} x={tool * step} w={w} h={h}>
          <Icon icon={icon} sprite={icons[tool]} x={w / 2} y={82} size={116} />
          <Title name="count" label={counts[tool]} x={w - 24} y={146} size={44} anchor="end" max={w - 48} />
          <At x={33} y={24}>
            <Icon name="cannot" ref={refusals[tool]} icon="forbidden" size={76} active={false} />
          </At>
        </Picture>
      ))}
      <Icon name="carried" sprite={own.carried} size={116} active={false} />
    </At>
  );
}
