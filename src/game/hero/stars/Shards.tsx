/** The picture of a hero's shards, which pay for its stars. */
import type { Ref } from '#engine';
import { FramedFace, type HeroFace } from '#game/common/previews/HeroFace';
import { At, Icon, type Placed } from '#game/common/widgets';

/** A hero's face with the sign of a shard; x, y is its upper left corner. */
export function Shards({ face, size, ...at }: Placed & { face: Ref<HeroFace>; size: number }) {
  return (
    <At {...at}>
      <FramedFace face={face} size={size} />
      <Icon icon="shard" x={size * 0.9} y={size * 0.86} size={size * 0.48} />
    </At>
  );
}
