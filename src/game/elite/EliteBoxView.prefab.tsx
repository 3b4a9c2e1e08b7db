/** The dialog with the list of star boxes. */
import { partsOf, prefab } from '#engine';
import { Dialog, List, Page, Well } from '#game/common/widgets';
import { BoxRow } from './EliteBoxItem';
import { EliteBoxView } from './EliteBoxView';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(EliteBoxView);
  return (
    <Page name="EliteBoxView">
      <EliteBoxView parts={view} />
      <Dialog w={660} h={900} title="PIC_6" art="images/lettered/PIC_6" close={[EliteBoxView, 'onClickClose']}>
        <Well x={24} y={68} w={612} h={784} />
        <List
          list={view.list}
          item={<BoxRow />}
          x={27}
          y={73}
          w={606}
          h={774}
          radius={20}
          top={8}
          bottom={8}
          spacing={14}
        />
      </Dialog>
    </Page>
  );
});
