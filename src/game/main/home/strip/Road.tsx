/**
 * Everything between the map and the buttons: the land, clouds, the fighting troop, the edge of the deck and the chest.
 */
import { BlockInput, Button, Mask, partsOf, type Ref } from '#engine';
import { BattleField } from '#game/battle/view/BattleField';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Box, type Click, color, Disc, Flat, Icon, Picture, Pulse, Sparks } from '#game/common/widgets';
import { CloudBank } from '../CloudBank';
import { CLOUDS_Y, DECK_Y, ROAD_Y } from '../layout';
import { IdleChest } from './IdleChest';
import { IdleStrip } from './IdleStrip';

/** At this size, both rows of fighters fit on the road of the land. */
const LAND = { scale: 0.62, span: 1210, y: 828 };
const CHEST = { x: 643, y: DECK_Y - 54, picture: 256, feet: 86 };
/** The middle of the fight, a little to the left, away from the chest. */
const FIELD_X = 355;
/** The left and right ends of the two rows of fighters. Nobody fights behind the chest. */
const ROOMS = [
  [-300, 190],
  [-300, 140],
] as const;
const DECK_PAINT = '#7d5cb8';

export function Road({ strip, onChest }: { strip: Ref<IdleStrip>; onChest: Click }) {
  const own = partsOf(IdleStrip);
  const height = DECK_Y + 10 - CLOUDS_Y;
  return (
    <At name="strip">
      <IdleStrip ref={strip} parts={own} />
      <Box y={CLOUDS_Y} w={750} h={height}>
        <Mask />
        <BlockInput />
        <At x={375} y={LAND.y - CLOUDS_Y} scale={LAND.scale}>
          <Scenery ref={own.land} span={LAND.span} />
        </At>
      </Box>
      <Flat name="mist" y={CLOUDS_Y - 14} w={750} h={28} paint={color.white} radius={0} />
      <CloudBank sprite={own.battleCloud} x={375} y={CLOUDS_Y} />
      <At name="field" x={FIELD_X} y={ROAD_Y}>
        <BattleField ref={own.field} figureScale={0.78} rooms={ROOMS} />
      </At>
      <Picture path="images/home/deck" y={DECK_Y - 20} w={750} h={48} />
      <Flat y={DECK_Y + 20} w={750} h={400} paint={DECK_PAINT} radius={0} />
      <Chest chest={own.chest} click={onChest} />
    </At>
  );
}

function Chest({ chest, click }: { chest: Ref<IdleChest>; click: Click }) {
  const own = partsOf(IdleChest);
  return (
    <At name="chest" x={CHEST.x} y={CHEST.y} width={190} height={210}>
      <IdleChest ref={chest} parts={own} />
      <Button click={click} />
      <Disc y={80} r={104} ry={18} paint={color.ink} opacity={56} />
      <At name="riches" ref={own.riches} active={false}>
        <Icon path="images/home/glow" y={-32} size={CHEST.picture} scale={0.9}>
          <Pulse swell={1.08} fadeTo={190} />
        </Icon>
        <Icon path="images/home/loot-behind" size={CHEST.picture} />
        <Sparks
          places={[
            [-92, -70, 13],
            [88, -92, 16],
          ]}
        />
      </At>
      <At ref={own.body} y={CHEST.feet}>
        <At y={-CHEST.feet}>
          <Icon name="belly" sprite={own.belly} size={CHEST.picture} />
          <Icon ref={own.lid} path="images/home/chest-lid" size={CHEST.picture} />
          <Icon path="images/home/chest-front" size={CHEST.picture} />
        </At>
      </At>
      <Icon path="images/home/loot-front" size={CHEST.picture} />
    </At>
  );
}
