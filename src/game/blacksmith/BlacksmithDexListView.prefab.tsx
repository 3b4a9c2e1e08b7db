/** The dialog with the list of a group's sets. */

import { partsOf, prefab } from '#engine';
import { Dialog, List, Page, Well } from '#game/common/widgets';
import { BlacksmithDexListView } from './BlacksmithDexListView';
import { SetRow } from './codex/BlacksmithDexListItem';

export default prefab(() => {
  const view = partsOf(BlacksmithDexListView);
  return (
    <Page name="BlacksmithDexListView">
      <BlacksmithDexListView parts={view} />
      <Dialog w={702} h={1134} title="HERO_XINXI_29" close={[BlacksmithDexListView, 'onClickClose']}>
        <Well x={24} y={66} w={654} h={1020} />
        <List
          list={view.list}
          item={<SetRow />}
          x={27}
          y={71}
          w={648}
          h={1012}
          radius={22}
          top={9}
          left={9}
          spacing={12}
        />
      </Dialog>
    </Page>
  );
});
