/** A reward of the first top-up. A hero's cell sparkles. */
import { type Node, partsOf } from '#engine';
import { Goods } from '#game/common/cells';
import { CommonRewardItemTemp } from '#game/common/cells/CommonRewardItemTemp';
import { Box, Sparks } from '#game/common/widgets';

const SIZE = 110;

export class FirstRechargeRwdItem extends CommonRewardItemTemp {
  decoration!: Node;

  override onData() {
    super.onData();
    this.decoration.active = this.data?.icon.includes('hero_') ?? false;
  }
}

export function FirstRechargeCell() {
  const parts = partsOf(FirstRechargeRwdItem);
  return (
    <Box name="reward" w={SIZE} h={SIZE}>
      <FirstRechargeRwdItem parts={parts} />
      <Goods item={parts.icon} size={SIZE} active={false} />
      <Sparks
        name="decoration"
        ref={parts.decoration}
        places={[
          [4, 6, 15],
          [SIZE + 2, SIZE - 34, 11],
          [-2, SIZE - 40, 9],
        ]}
      />
    </Box>
  );
}
