/** The list of the leaders, and the player's own line below it. */
import { partsOf, prefab } from '#engine';
import { RANK_ROW } from '#game/common/cells';
import { At, Dialog, List, Page, Well } from '#game/common/widgets';
import { StarRankRow } from './EliteRankItem';
import { EliteRankView } from './EliteRankView';

export const bundles = ['icons-ranks'];

export default prefab(() => {
  const view = partsOf(EliteRankView);
  return (
    <Page name="EliteRankView">
      <EliteRankView parts={view} />
      <Dialog w={690} h={1010} title="THRONE_TIPS3" close={[EliteRankView, 'onClickClose']}>
        <Well x={22} y={68} w={646} h={794} />
        <List
          name="leaders"
          list={view.list}
          item={<StarRankRow />}
          x={25}
          y={73}
          w={640}
          h={784}
          radius={20}
          top={7}
          bottom={7}
          spacing={RANK_ROW.gap}
        />
        <At name="own">
          <StarRankRow own={view.myRank} x={30} y={874} />
        </At>
      </Dialog>
    </Page>
  );
});
