/** The golden fish in its well, between the two grand prizes. */
import { prefab } from '#engine';
import { CARDS_BUNDLES } from '#game/common/festival/CardsPage';
import { DrawButtons, drawParts, GrandPrizes, SmallPrizes } from '#game/common/festival/drawParts';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Balances,
  BelowNotch,
  Blocker,
  GroundShadow,
  Note,
  Page,
  PageHead,
  Picture,
  Slab,
  SlideIn,
  Sparks,
  Top,
} from '#game/common/widgets';
import { NewYearWishView, PRAYING } from './NewYearWishView';

export const bundles = [...CARDS_BUNDLES, 'festival-island', 'scenery-dusk'];

export default prefab(() => {
  const parts = drawParts(4);
  return (
    <Page name="NewYearWishView">
      <NewYearWishView {...parts} />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery place="dusk" />
      </At>
      <Picture path="images/festival/lawn" x={45} y={716} w={660} h={270} />
      <GroundShadow x={375} y={766} r={190} />
      <Picture sprite={parts.giver} x={150} y={218} w={450} h={567} />
      <Sparks
        places={[
          [268, 440, 14],
          [486, 470, 18],
          [452, 396, 11],
        ]}
      />
      <GrandPrizes
        parts={parts}
        places={[
          [112, 440],
          [638, 440],
        ]}
      />
      <Slab x={72} y={842} w={606} h={160} radius={36} paint="#8a5fc4" cutY={14} width={6} rim={5} />
      <SmallPrizes parts={parts} y={920} />
      <DrawButtons parts={parts} mark="wishStone" words={[{ text: 'HERO_BUFF_238' }, { text: 'HERO_BUFF_239' }]} />
      {parts.captions.map((label, index) => (
        <Note label={label} x={195 + 360 * index} y={1276} size={22} max={290} />
      ))}
      <Top>
        <BelowNotch />
        <PageHead
          text="CJ_HD34"
          back={[NewYearWishView, 'onClickClose']}
          help={[NewYearWishView, 'onClickHelp']}
          room={340}
        />
        <Balances of={[PRAYING.goods]} />
      </Top>
    </Page>
  );
});
