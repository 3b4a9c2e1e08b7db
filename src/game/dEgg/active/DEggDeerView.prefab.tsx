/** The reindeer in its stable, with the grand prizes at its antlers and the small ones on its sledge. */
import { prefab } from '#engine';
import { CARDS_BUNDLES } from '#game/common/festival/CardsPage';
import { DrawButtons, drawParts, GrandPrizes, SmallPrizes } from '#game/common/festival/drawParts';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Balances,
  BelowNotch,
  Blocker,
  color,
  Flat,
  GroundShadow,
  Page,
  PageHead,
  Picture,
  type Placed,
  Pulse,
  SlideIn,
  Top,
} from '#game/common/widgets';
import { DEggDeerView, FEEDING } from './DEggDeerView';

export const bundles = [...CARDS_BUNDLES, 'festival-snow', 'scenery-stable'];

/** A thread that leads from an antler's tip to a grand prize. */
const Thread = (at: Placed) => (
  <At {...at}>
    <Flat x={-8} y={-8} w={16} h={92} paint={color.ink} radius={8} />
    <Flat x={-4} y={-4} w={8} h={84} paint={color.red} radius={4} />
  </At>
);

export default prefab(() => {
  const parts = drawParts(4);
  return (
    <Page name="DEggDeerView">
      <DEggDeerView {...parts} />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery place="stable" />
      </At>
      <GroundShadow x={375} y={878} r={150} />
      <At x={375} y={884}>
        <Pulse swell={1.015} seconds={2.6} />
        <Picture sprite={parts.giver} x={-260} y={-572} w={520} h={585} />
        <Thread x={-228} y={-484} turn={20} />
        <Thread x={228} y={-484} turn={-20} />
      </At>
      <GrandPrizes
        parts={parts}
        places={[
          [122, 526],
          [628, 526],
        ]}
      />
      <Picture path="images/festival/sledge" y={902} w={750} h={96} />
      <SmallPrizes parts={parts} y={862} />
      <DrawButtons parts={parts} mark="deerGrass" words={parts.captions.map((label) => ({ label }))} />
      <Top>
        <BelowNotch />
        <PageHead
          text="christma_23"
          back={[DEggDeerView, 'onClickClose']}
          help={[DEggDeerView, 'onClickHelp']}
          room={340}
        />
        <Balances of={[FEEDING.goods]} />
      </Top>
    </Page>
  );
});
