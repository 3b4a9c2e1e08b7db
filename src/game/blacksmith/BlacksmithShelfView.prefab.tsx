/** The collection room's sheet, with a tab for the shelves and one for their upgrade. */

import { Node, partsOf, prefab, refs } from '#engine';
import { At, Box, Choice, CloseButton, Page, Paper, Ribbon, Tab, Veil } from '#game/common/widgets';
import { DialogAction, EffectType } from '#game/module/DialogAction';
import { BlacksmithShelfView } from './BlacksmithShelfView';
import { ContentsPage } from './shelves/BlacksmithShelfInfo';
import { UpgradePage } from './shelves/UpgradePage';

export default prefab(() => {
  const view = partsOf(BlacksmithShelfView);
  const [tabs, pages] = [refs(Choice, 2), refs(Node, 2)];
  return (
    <Page name="BlacksmithShelfView">
      <BlacksmithShelfView parts={view} tabs={tabs} pages={pages} />
      <Veil />
      <Box w={750} h={1334}>
        <DialogAction ref={view.panel} EffectType={EffectType.ScaleJump} Duration={0.26} />
        <At>
          <Tab
            name="contentsTab"
            text="TJP_55"
            choice={tabs[0]}
            x={48}
            y={146}
            w={252}
            click={[BlacksmithShelfView, 'onClickTab', '1']}
          />
          <Tab
            name="upgradeTab"
            text="COMMON_LV_UP"
            choice={tabs[1]}
            dot={view.upgradeDot}
            x={308}
            y={146}
            w={252}
            click={[BlacksmithShelfView, 'onClickTab', '2']}
          />
          <Paper x={20} y={224} w={710} h={1004} />
        </At>
        <ContentsPage ref={pages[0]} active={false} />
        <UpgradePage ref={pages[1]} active={false} />
        <Ribbon x={115} y={50} text="TJP_25" />
        <CloseButton x={660} y={72} click={[BlacksmithShelfView, 'onClickClose']} />
      </Box>
    </Page>
  );
});
