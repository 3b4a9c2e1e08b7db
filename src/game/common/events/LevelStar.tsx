/** A level of a pass, on a star that is gold once it is reached. */
import type { Label, Ref, Sprite } from '#engine';
import { Icon, type Placed, Title } from '../widgets';

export const starPath = (state: 'reached' | 'ahead') => `images/pass/star-${state}`;

export function LevelStar({
  size,
  label,
  ...icon
}: Placed & { size: number; label: Ref<Label>; sprite?: Ref<Sprite> }) {
  return (
    <Icon {...icon} path={starPath('reached')} size={size * 1.2}>
      <Title name="level" label={label} y={3} size={size * 0.37} max={size * 0.5} />
    </Icon>
  );
}
