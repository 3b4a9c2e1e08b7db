/** The portal above; below, the sheet with the materials. */
import { Fill, partsOf, prefab } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BalancedText,
  BalancePill,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  Checkbox,
  color,
  HStack,
  List,
  LowerPaper,
  Page,
  PriceTag,
  RoundButton,
  SlideIn,
  Text,
  Top,
  Well,
} from '#game/common/widgets';
import { GrowthPart } from './artifacts/Growth';
import { MaterialCell } from './artifacts/HeroArtifactEnhanceItem';
import { HeroArtifactEnhanceView } from './HeroArtifactEnhanceView';

const SHEET_TOP = 500;
const GRID = { x: 24, y: 222, w: 702, h: 314 };

export const bundles = ['scenery-altar', 'icons-cells', 'icons-goods', 'icons-rare-goods'];

export default prefab(() => {
  const view = partsOf(HeroArtifactEnhanceView);
  return (
    <Page name="HeroArtifactEnhanceView">
      <HeroArtifactEnhanceView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#a796ea" />
      </Blocker>
      <Bottom>
        <At x={375} y={667 - 312}>
          <Scenery place="altar" />
        </At>
        <LowerPaper y={SHEET_TOP} />
        <GrowthPart growth={view.growth} sheet={SHEET_TOP} />
        <At y={SHEET_TOP}>
          <Well {...GRID} />
          <List
            name="materials"
            list={view.list}
            {...GRID}
            y={GRID.y + 5}
            h={GRID.h - 8}
            left={22}
            top={21}
            bottom={16}
            spacingX={12}
            spacingY={24}
            item={<MaterialCell />}
            grid
          />
          <BalancedText
            name="nothing"
            ref={view.nothing}
            text="HERO_BUFF_504"
            x={375}
            y={GRID.y + GRID.h / 2}
            w={560}
            size={28}
            paint={color.muted}
            strong
          />
          <Checkbox name="lock" choice={view.lock} x={32} y={550} click={[HeroArtifactEnhanceView, 'onClickToggle']} />
          <Text text="HERO_BUFF_507" x={96} y={576} size={24} max={618} />
          <HStack ref={view.cost} x={375} y={632} gap={8}>
            <Text text="HERO_BUFF_497" size={25} paint={color.muted} strong />
            <PriceTag name="cost" mark="gold" label={view.costLab} h={40} />
          </HStack>
          <CandyButton
            name="fill"
            ref={view.fillBtn}
            x={25}
            y={668}
            size={[300, 98]}
            paint="blue"
            text="HERO_BUFF_498"
            click={[HeroArtifactEnhanceView, 'onClickBtnFilling']}
          />
          <At ref={view.enhanceSpot}>
            <CandyButton
              name="enhance"
              x={225}
              y={662}
              size={[300, 110]}
              text="HERO_XINXI_44"
              candy={view.candy}
              click={[HeroArtifactEnhanceView, 'onClickBtnStrengthen']}
            />
          </At>
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton
          name="back"
          mark="back"
          x={20}
          y={60}
          size={76}
          click={[HeroArtifactEnhanceView, 'onClickClose']}
        />
        <BalancePill goods="gold" x={558} y={70} />
      </Top>
    </Page>
  );
});
