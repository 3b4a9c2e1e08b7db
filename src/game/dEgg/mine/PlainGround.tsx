/** The background of the mine's full screens. */
import { Fill } from '#engine';
import { Blocker, type Placed } from '#game/common/widgets';
import { WALL } from './shaft/measures';
import { WallPatches } from './shaft/Shaft';

export const PlainGround = ({ paint, children }: Placed & { paint: string }) => (
  <Blocker>
    <Fill color={paint} />
    {children}
  </Blocker>
);

export const CaveGround = () => (
  <PlainGround paint={WALL.paint}>
    <WallPatches x={-WALL.w / 2} y={-WALL.h} times={2} />
  </PlainGround>
);
