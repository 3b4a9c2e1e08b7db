/** A golem on a page, feet at x, y. */
import { type Ref, Skeleton } from '#engine';
import { Data } from '#game/data/Data';
import { golemSkin } from '#game/rules/golemSkin';
import { At, type Placed } from '../widgets';

/** Without an `id`, code gives the skeleton its skin. */
export function Golem({ id = 0, size, flip, skeleton, ...at }: Omit<Placed, 'children'> & GolemLook) {
  return (
    <At {...at}>
      <node scaleX={flip ? -size : size} scaleY={size}>
        <Skeleton
          ref={skeleton}
          path="spine/hero/Christmas_boss"
          skin={golemSkin(id, Data.DEggData.theme)}
          animation="idle"
        />
      </node>
    </At>
  );
}

interface GolemLook {
  id?: number;
  size: number;
  flip?: boolean;
  skeleton?: Ref<Skeleton>;
}
