/** The codex: a banner for each group of wares, in a library. */

import { partsOf, prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { lostHeight } from '#game/common/utils/nodes';
import { At, BelowNotch, Blocker, CandyButton, Flat, List, Page, PageHead, Top } from '#game/common/widgets';
import { BlacksmithDexView } from './BlacksmithDexView';
import { GroupCell } from './codex/BlacksmithDexItem';

export const bundles = ['blacksmith-codex', 'scenery-library'];

export default prefab(() => {
  const view = partsOf(BlacksmithDexView);
  return (
    <Page name="BlacksmithDexView">
      <BlacksmithDexView parts={view} />
      <Blocker />
      <Flat y={-200} w={750} h={1734} paint="#e8b98c" radius={0} />
      <At x={375} y={667}>
        <Scenery place="library" />
      </At>
      <Flat y={-200} w={750} h={1734} paint="#4b2c6b" alpha={0.45} radius={0} />
      <List
        list={view.list}
        item={<GroupCell />}
        y={152 + lostHeight(36)}
        w={750}
        h={1040}
        top={20}
        left={24}
        spacing={16}
      />
      <Top>
        <BelowNotch />
        <PageHead text="HERO_XINXI_29" back={[BlacksmithDexView, 'onClickClose']} />
      </Top>
      <CandyButton
        name="bonus"
        text="TJP_37"
        mark="rise"
        paint="blue"
        x={240}
        y={1204 + lostHeight(28)}
        click={[BlacksmithDexView, 'onClickBonus']}
      />
    </Page>
  );
});
