/** A place in a pack: its goods, or a plus over what can be chosen for it, one thing after the other. */
import { Component, Node, type Ref, ref, refs } from '#engine';
import { CommonRewardItem } from '#game/common/CommonRewardItem';
import { Goods } from '#game/common/cells';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, Box, color, Disc, Flat, Icon, Picture, type Placed, Pulse } from '#game/common/widgets';

const SECONDS_EACH = 1.2;

export class SlotFace extends Component {
  goods!: CommonRewardItem;
  empty!: Node;
  taste!: CommonRewardItem;

  #candidates: readonly GoodsEntry[] = [];
  #turn = 0;

  show(entry?: GoodsEntry, candidates: readonly GoodsEntry[] = []) {
    this.empty.active = !entry;
    this.goods.node.active = Boolean(entry);
    if (entry) this.goods.data = { ...entry };
    this.#candidates = entry ? [] : candidates;
    this.taste.node.active = this.#candidates.length > 0;
    this.unschedule(this.showNext);
    if (this.#candidates.length === 0) return;
    this.showNext();
    this.schedule(this.showNext, SECONDS_EACH);
  }

  private showNext() {
    this.taste.data = { ...this.#candidates[this.#turn++ % this.#candidates.length] };
  }
}

interface SlotProps extends Placed {
  size: number;
  face: Ref<SlotFace>;
  /** The plus leaves the middle to what can be chosen, and covers none of its signs. */
  hasTaste?: boolean;
}

export function Slot({ size, face, hasTaste, ...at }: SlotProps) {
  const [[goods, taste], empty] = [refs(CommonRewardItem, 2), ref(Node)];
  const plus = hasTaste ? { x: 8, y: size * 0.42, r: size / 6 } : { x: size / 2, y: size / 2, r: size / 4 };
  return (
    <Box {...at} w={size} h={size}>
      <SlotFace ref={face} {...{ goods, empty, taste }} />
      <Goods item={goods} size={size} preview={false} />
      <Picture name="empty" ref={empty} path="images/vip/emptySlot" w={size} h={size}>
        <Goods item={taste} size={size} preview={false} active={false} />
        <Badge name="add" {...plus} paint={color.green} icon="plus">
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

/** Lies behind the chosen cell. */
export const Ring = ({ size, ...at }: Placed & { size: number }) => (
  <Flat {...at} x={-9} y={-9} w={size + 18} h={size + 18} radius={30} paint={color.yellow} line={5} />
);
