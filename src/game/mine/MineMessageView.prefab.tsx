/** The defence log. If it is empty, a sleeping guard is shown. */
import { partsOf, prefab } from '#engine';
import { Dialog, Figure, List, Page, Well } from '#game/common/widgets';
import { MessageRow } from './MineMessageItem';
import { MineMessageView } from './MineMessageView';

const PANEL = { w: 690, h: 930, side: 28 };
const INNER = PANEL.w - 2 * PANEL.side;

export default prefab(() => {
  const view = partsOf(MineMessageView);
  return (
    <Page name="MineMessageView">
      <MineMessageView parts={view} />
      <Dialog w={PANEL.w} h={PANEL.h} title="MINING_TIPS48" close={[MineMessageView, 'onClickClose']}>
        <Well x={PANEL.side - 6} y={70} w={INNER + 12} h={PANEL.h - 122} />
        <Figure ref={view.nullNode} who="nap" x={PANEL.w / 2} y={600} shadow={90} />
        <List
          list={view.listView}
          item={<MessageRow w={INNER} />}
          x={PANEL.side - 2}
          y={76}
          w={INNER + 4}
          h={PANEL.h - 134}
          radius={20}
          top={6}
          bottom={6}
          spacing={14}
        />
      </Dialog>
    </Page>
  );
});
