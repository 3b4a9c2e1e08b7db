/** What the dialogs about one thing have in common. They are 620 wide. */
import { partsOf, type Ref } from '#engine';
import { Goods } from '../cells';
import { At, BalancedText, color, HStack, Plate, Text, Title, Well } from '../widgets';
import { ItemSummary } from './ItemSummary';

export const INNER = { x: 36, w: 548 };

/** Icon, name, how many the player has, and a description in a well of the given height. */
export function ItemHead({ summary, wellHeight }: { summary: Ref<ItemSummary>; wellHeight: number }) {
  const own = partsOf(ItemSummary);
  return (
    <At>
      <ItemSummary ref={summary} parts={own} />
      <Goods item={own.icon} x={INNER.x + 8} y={70} size={144} preview={false} />
      <Title name="name" label={own.nameLab} x={214} y={118} w={364} h={80} size={34} anchor="start" />
      <Plate
        name="owned"
        ref={own.hasNode}
        x={214}
        y={184}
        h={44}
        padding={18}
        anchor="start"
        look={{ paint: color.paperDeep, width: 0 }}
      >
        <HStack gap={14}>
          <Text text="GOODS_XINXI_1" size={25} paint={color.muted} />
          <Text name="ownedCount" label={own.hasLab} size={27} strong />
        </HStack>
      </Plate>
      <Well {...INNER} y={238} h={wellHeight}>
        <BalancedText
          name="description"
          label={own.descLab}
          x={28}
          y={wellHeight / 2 + 3}
          w={INNER.w - 56}
          h={wellHeight - 16}
          anchor="start"
        />
      </Well>
    </At>
  );
}
