/** Camp and class at the right edge of a frame. */
import type { Ref, Sprite } from '#engine';
import { Icon } from '../widgets';

export function HeroBadges({ camp, quality, role }: Record<'camp' | 'quality' | 'role', Ref<Sprite>>) {
  return (
    <>
      <Icon name="camp" sprite={camp} x={105} y={20} size={34} />
      <Icon name="quality" sprite={quality} x={105} y={54} size={35.5} />
      <Icon name="class" sprite={role} x={105} y={54} size={21} />
    </>
  );
}
