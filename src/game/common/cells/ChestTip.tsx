/** What is in a chest: a tip that points down at it and stays on the page. */
import { Component, clamp, DESIGN_WIDTH, type Node, type Point, partsOf, type Ref } from '#engine';
import type { BaseContent } from '#game/module/BaseContent';
import { At, Cells, color, Picture, SlabLayers } from '../widgets';
import { Prize, type PrizeRecord } from './Prize';

const STEP = 104;
const PADDING = 30;
/** The least distance from the edges of the page. */
const MARGIN = 8;

export class ChestTipBox extends Component {
  plate!: Node;
  cells!: BaseContent;

  showAbove(chest: Node, goods: PrizeRecord[]) {
    const { x, y, width, height } = chest.worldBox;
    this.showAt({ x: x + width / 2, y: y + height }, goods);
  }

  /** `point` is in world coordinates. */
  showAt(point: Point, goods: PrizeRecord[]) {
    const { node, plate } = this;
    node.active = true;
    const at = node.parent?.toLocal(point) ?? point;
    node.setPosition(at.x, at.y);
    plate.width = PADDING + goods.length * STEP;
    plate.scale = Math.min(1, (DESIGN_WIDTH - 2 * MARGIN) / plate.width);
    const reach = MARGIN + (plate.width * plate.scale) / 2;
    plate.x = clamp(point.x, reach, DESIGN_WIDTH - reach) - point.x;
    this.cells.setData(goods);
  }

  hide() {
    this.node.active = false;
  }
}

/** Hidden until code shows it through `tip`. Put it last into its page. */
export function ChestTip({ tip }: { tip: Ref<ChestTipBox> }) {
  const own = partsOf(ChestTipBox);
  return (
    <At name="chestTip" active={false}>
      <ChestTipBox ref={tip} parts={own} />
      <At ref={own.plate} y={-83} width={STEP} height={120}>
        <SlabLayers paint={color.slate} radius={20} cutY={5} />
        <Cells cells={own.cells} item={<Prize size={94} />} gap={STEP - 94} y={-2} />
      </At>
      <Picture path="images/kit/tooltipTip" x={-22} y={-35} w={44} h={36} />
    </At>
  );
}
