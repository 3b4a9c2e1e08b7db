/** The guild's hall, and before it one of the tab's two pages. */
import { Node, prefab, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, BelowNotch, Blocker, Page, Top } from '#game/common/widgets';
import { CorpsView } from './CorpsView';
import { HomePage } from './home/HomePage';
import { JoinPage } from './join/JoinPage';

export const bundles = ['scenery-guild'];

export default prefab(() => {
  const [mainNode, joinNode] = refs(Node, 2);
  return (
    <Page name="CorpsView">
      <CorpsView mainNode={mainNode} joinNode={joinNode} />
      <Blocker />
      <Top>
        <BelowNotch />
        <At x={375} y={667 - 274}>
          <Scenery place="guild" />
        </At>
      </Top>
      <JoinPage page={joinNode} />
      <HomePage page={mainNode} />
    </Page>
  );
});
