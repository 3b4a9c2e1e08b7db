/** The guild's hall as the background, with one of the tab's two pages in front of it. */
import { partsOf, prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, BelowNotch, Blocker, Page, Top } from '#game/common/widgets';
import { CorpsView } from './CorpsView';
import { HomePage } from './home/HomePage';
import { JoinPage } from './join/JoinPage';

export const bundles = ['scenery-guild'];

export default prefab(() => {
  const view = partsOf(CorpsView);
  return (
    <Page name="CorpsView">
      <CorpsView parts={view} />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={667 - 274}>
          <Scenery place="guild" />
        </At>
      </Top>
      <JoinPage page={view.joinNode} />
      <HomePage page={view.mainNode} />
    </Page>
  );
});
