/** What a defence screen looks like: figures and pet above, the heroes to choose below. */
import { Fill, Node, partsOf, refs, Skeleton } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { TROOP_SIZE } from '#game/battle/rules/formation';
import type { Place } from '#game/common/scenery/places';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  DarkBar,
  Figure,
  HStack,
  Icon,
  Page,
  PageHead,
  RollingNumber,
  SlideIn,
  Title,
  Top,
} from '#game/common/widgets';
import { PetPickerPart } from '../pets/PetPicker';
import { TroopEditorPart } from '../troop/TroopEditorPart';
import { DefenceScreen } from './DefenceScreen';
import { PetCushionPart } from './PetCushion';

/** The slots stand side by side, left of the pet's cushion. */
const ROW = { x: 74, step: 87, y: 740 };
const FIGURE_SCALE = 0.58;

interface DefencePageProps {
  name: string;
  screen: new () => DefenceScreen<unknown>;
  /** The scenery behind the figures. The prefab has to name its art bundle. */
  place: Place;
}

export function DefencePage({ name, screen: Screen, place }: DefencePageProps) {
  const own = partsOf(Screen);
  const [figures, places] = [refs(Skeleton, TROOP_SIZE), refs(Node, TROOP_SIZE)];
  return (
    <Page name={name}>
      <Screen parts={own} figures={figures} places={places} />
      <SlideIn />
      <Blocker>
        <Fill color="#9fdcf8" />
      </Blocker>
      <At x={375} y={477}>
        <Scenery place={place} />
      </At>
      <At name="figures">
        {figures.map((skeleton, slot) => (
          <Figure
            name={`slot${slot + 1}`}
            ref={places[slot]}
            skeleton={skeleton}
            x={ROW.x + slot * ROW.step}
            y={ROW.y}
            scale={FIGURE_SCALE}
            shadow={48}
            active={false}
          />
        ))}
      </At>
      <PetCushionPart x={600} y={732} cushion={own.cushion} click={[DefenceScreen, 'onClickPetAdd']} />
      <TroopEditorPart editor={own.editor} start={[DefenceScreen, 'onClickSave']} withoutFilters />
      <Top>
        <BelowNotch />
        <PageHead text="HERO_BUFF_267" back={[DefenceScreen, 'onClickClose']} />
        <DarkBar x={215} y={176} w={320} h={84} />
        <HStack x={375} y={217} gap={6}>
          <Icon icon="fist" size={55} />
          <Title name="power" size={46} max={220}>
            <RollingNumber ref={own.power} />
          </Title>
        </HStack>
      </Top>
      <PetPickerPart picker={own.picker} changeEvent={EventConst.CHANGE_DEFENCE_PET} />
    </Page>
  );
}
