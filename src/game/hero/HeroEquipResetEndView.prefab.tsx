/** The page of a refund. */
import { Node, prefab, ref, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { Triumph } from '#game/common/triumph/Triumph';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Cells, Figure, Page, Paper } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { HeroEquipResetEndView } from './HeroEquipResetEndView';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const [owner, cells, closeHint] = [ref(Skeleton), ref(BaseContent<GoodsEntry>), ref(Node)];
  return (
    <Page name="HeroEquipResetEndView">
      <HeroEquipResetEndView {...{ owner, cells, closeHint }} />
      <Triumph
        paint="#3f8fd8"
        text="COMMON_CONGRA"
        closeHint={closeHint}
        hintY={1086}
        close={[HeroEquipResetEndView, 'onClickClose']}
      >
        <Figure skeleton={owner} x={375} y={700} scale={1.15} footing={84} />
        <Paper x={25} y={766} w={700} h={260} />
        <Cells name="refund" cells={cells} x={375} y={890} gap={16} item={<GoodsCell size={148} />} />
      </Triumph>
    </Page>
  );
});
