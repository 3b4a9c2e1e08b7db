/** The buffs gained in this round. */
import { type Node, ref } from '#engine';
import { Box, popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getAbyssBuffById } from '#game/data/lookups/modes';
import { ClosableView } from '#game/module/ClosableView';
import { AbyssBuffItem, BuffCard, CARD } from './buffs/AbyssBuffItem';

const SCALE = 0.94;

export class AbyssBuffView extends ClosableView {
  content!: Node;
  nullNode!: Node;

  onOpen() {
    const buffs = Data.AbyssData.gotBuff.flatMap((id) => getAbyssBuffById(id) ?? []);
    this.nullNode.active = buffs.length === 0;
    this.content.destroyChildren();
    const cards = buffs.map((buff) => {
      const item = ref(AbyssBuffItem);
      const card = <BuffCard name={`buff${buff.id}`} item={item} scale={SCALE} />;
      item.value.show(buff);
      // Each card pops in inside a box of fixed size, so the grid can lay them out at once.
      this.content.addChild(
        <Box w={CARD.w * SCALE} h={CARD.h * SCALE}>
          {card}
        </Box>,
      );
      return card;
    });
    popOneByOne(cards, { scale: SCALE, apart: 0.03 });
  }
}
