/** A place in a pack: its goods, or a plus while nothing has been chosen for it. */
import { Component, type Node, partsOf, type Ref } from '#engine';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import { Goods } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, Box, color, Disc, Flat, Icon, Picture, type Placed, Pulse } from '#game/common/widgets';

export class SlotFace extends Component {
  goods!: CommonRewardItem;
  empty!: Node;

  show(entry?: GoodsEntry) {
    this.empty.active = !entry;
    this.goods.node.active = Boolean(entry);
    if (entry) this.goods.data = { ...entry };
  }
}

interface SlotProps extends Placed {
  size: number;
  face: Ref<SlotFace>;
}

export function Slot({ size, face, ...at }: SlotProps) {
  const own = partsOf(SlotFace);
  return (
    <Box {...at} w={size} h={size}>
      <SlotFace ref={face} parts={own} />
      <Goods item={own.goods} size={size} preview={false} />
      <Picture name="empty" ref={own.empty} path="images/vip/emptySlot" w={size} h={size}>
        <Badge name="add" x={size / 2} y={size / 2} r={size / 4} paint={color.green} icon="plus">
          <Pulse swell={0.9} seconds={2} />
        </Badge>
      </Picture>
    </Box>
  );
}

export function Badge({ r, paint, icon, children, ...at }: Placed & { r: number; paint: string; icon: string }) {
  return (
    <At {...at}>
      <Disc r={r + 2} paint={color.ink} />
      <Disc r={r - 2} paint={paint} />
      <Icon icon={icon} size={r * 1.42} />
      {children}
    </At>
  );
}

/** The ring behind the chosen cell. */
export const Ring = ({ size, ...at }: Placed & { size: number }) => (
  <Flat {...at} x={-9} y={-9} w={size + 18} h={size + 18} radius={30} paint={color.yellow} line={5} />
);
