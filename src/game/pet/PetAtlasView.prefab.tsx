/** The manual's long sheet, in front of the library. */
import { Fill, partsOf, prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  CandyButton,
  Page,
  PageHead,
  Paper,
  Scroll,
  SlideIn,
  Top,
} from '#game/common/widgets';
import { ExBaseList } from '#game/module/ExBaseList';
import { GradeGroup } from './atlas/PetAtlasItem';
import { PetAtlasView } from './PetAtlasView';

export const bundles = ['scenery-library', 'pet-cells'];

export default prefab(() => {
  const list = partsOf(ExBaseList);
  const view = partsOf(PetAtlasView);
  const group = <GradeGroup />;
  return (
    <Page name="PetAtlasView">
      <PetAtlasView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#e9c095" />
      </Blocker>
      <Top>
        <At x={375} y={667 - 60}>
          <Scenery place="library" />
        </At>
        <Paper x={12} y={200} w={726} h={1600} radius={46} />
      </Top>
      <At active={false}>{group}</At>
      <Scroll
        scroll={list.scrollView}
        content={list.content}
        x={25}
        y={220}
        w={700}
        h={1114}
        stretch={{ top: 220, bottom: 0 }}
      />
      <ExBaseList ref={view.list} item={group} parts={list} top={14} bottom={30} />
      <Top>
        <BelowNotch />
        <PageHead text="HERO_XINXI_29" room={380} back={[PetAtlasView, 'onClickClose']} />
        <CandyButton
          name="bonus"
          x={530}
          y={62}
          size={[196, 78]}
          paint="blue"
          mark="rise"
          text="TJP_37"
          click={[PetAtlasView, 'onClickAdd']}
        />
      </Top>
    </Page>
  );
});
