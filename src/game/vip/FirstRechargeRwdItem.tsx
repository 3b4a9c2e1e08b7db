/** A reward of the first top-up. A hero's cell sparkles. */
import { Node, ref } from '#engine';
import { CommonRewardItem } from '#game/common/CommonRewardItem';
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
  const [icon, decoration] = [ref(CommonRewardItem), ref(Node)];
  return (
    <Box name="reward" w={SIZE} h={SIZE}>
      <FirstRechargeRwdItem {...{ icon, decoration }} />
      <Goods item={icon} size={SIZE} active={false} />
      <Sparks
        name="decoration"
        ref={decoration}
        places={[
          [4, 6, 15],
          [SIZE + 2, SIZE - 34, 11],
          [-2, SIZE - 40, 9],
        ]}
      />
    </Box>
  );
}
