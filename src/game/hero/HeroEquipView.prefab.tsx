/** The forge: the piece floats over the anvil, its owner looks on, and its values lie on the sheet below. */
import { Fill, partsOf, prefab } from '#engine';
import { PreviewGoodsClick } from '#game/common/cells';
import { Scenery } from '#game/common/scenery/Scenery';
import { lostHeight } from '#game/common/utils/nodes';
import {
  At,
  BalancePill,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  Caption,
  Figure,
  HStack,
  Icon,
  LowerPaper,
  Page,
  RollingNumber,
  RoundButton,
  Slab,
  SlideIn,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { PieceCell } from './equipment/PieceCell';
import { ValueRows } from './equipment/PieceValues';
import { Shine, WideNameBand } from './flourishes';
import { HeroEquipView } from './HeroEquipView';

const SHEET_TOP = 664;
/** Where the owner stands on this page, and where the floor is in the painted forge. */
const FLOOR = 630;
const PAINTED_FLOOR = 1018;
const SIZE = 196;

export const bundles = ['scenery-workshop', 'icons-cells', 'icons-goods', 'icons-equipment'];

export default prefab(() => {
  const view = partsOf(HeroEquipView);
  const pill = (place: number) => ({ x: 114 + place * 153, y: 70, w: 148 });
  return (
    <Page name="HeroEquipView">
      <HeroEquipView parts={view} />
      <SlideIn />
      <Blocker>
        <Fill color="#d9b79c" />
      </Blocker>
      <Bottom>
        <At>
          <At ref={view.scene}>
            <At x={375} y={667 + FLOOR - PAINTED_FLOOR}>
              <Scenery place="workshop" />
            </At>
            <Figure skeleton={view.owner} x={120} y={FLOOR} scale={0.78} />
            <WideNameBand band={view.band} label={view.nameLab} y={142 + lostHeight(36)} />
            <PieceCell name="piece" piece={view.piece} x={375 - SIZE / 2} y={FLOOR - 184 - SIZE} size={SIZE}>
              <Shine ref={view.shine} w={SIZE} h={SIZE} radius={34} />
            </PieceCell>
            <Slab x={288} y={FLOOR - 39} w={174} h={54} radius={25} paint="#5a3a8e" cutY={5} rim={4}>
              <Icon icon="fist" x={33} y={25} size={44} />
              <Title name="power" x={106} y={25} size={30} max={104}>
                <RollingNumber ref={view.power} />
              </Title>
            </Slab>
            <At ref={view.resetBtn} x={638} y={SHEET_TOP - 120}>
              <RoundButton name="reset" mark="replay" size={80} click={[HeroEquipView, 'onClickReset']} />
              <Caption text="HERO_XINXI_46" x={40} y={88} size={24} />
            </At>
            <LowerPaper y={SHEET_TOP} />
            <At y={SHEET_TOP}>
              <ValueRows table={view.values} />
              <At ref={view.bottomNode}>
                <HStack name="cost" ref={view.cost} x={375} y={497}>
                  <Icon sprite={view.costIcon} size={48}>
                    <PreviewGoodsClick ref={view.costClick} />
                  </Icon>
                  <Text name="owned" label={view.ownedLab} size={30} strong />
                  <Text name="price" label={view.priceLab} size={30} strong />
                </HStack>
                <CandyButton
                  name="enhance"
                  ref={view.enhanceBtn}
                  x={205}
                  y={524}
                  size={[340, 108]}
                  mark="hammer"
                  markSprite={view.mark}
                  label={view.caption}
                  candy={view.candy}
                  click={[HeroEquipView, 'onClickEnhance']}
                />
              </At>
            </At>
          </At>
        </At>
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[HeroEquipView, 'onClickClose']} />
        {['blue', 'purple', 'yellow'].map((type, i) => (
          <BalancePill goods={type} {...pill(i)} />
        ))}
        <BalancePill name="classIron" goods="super1" balance={view.classIron} {...pill(3)} />
      </Top>
    </Page>
  );
});
