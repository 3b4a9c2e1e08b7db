/** A framed look at a land. */
import { Mask, type Ref } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, Box, Flat, type Sized } from '#game/common/widgets';

const RADIUS = 28;
const LAND_SCALE = 0.78;
/** Where the land's middle lies, as a share of the window's height. */
const HORIZON = 0.84;

export function LandWindow({ land, ...box }: Sized & { land: Ref<Scenery> }) {
  const frame = { w: box.w, h: box.h, radius: RADIUS };
  return (
    <Box name="land" {...box}>
      <Box w={box.w} h={box.h}>
        <Mask radius={RADIUS} />
        <At x={box.w / 2} y={box.h * HORIZON} scale={LAND_SCALE}>
          <Scenery ref={land} span={box.w / LAND_SCALE} />
        </At>
      </Box>
      <Flat {...frame} line={5} />
    </Box>
  );
}
